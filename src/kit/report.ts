import { LogUtils } from '../core/base/log-utils';
import { Common5 } from '../core/common5';
import { ZaVuDurizo } from '../core/reports/za-vu-durizo';

export function logTouch(name: string): void {
  LogUtils.log_custom(`[GameReport]++++++++++++++++++++++>${name}`);
}

/** Logs a touch, and sends it to the analytics, but only while a level of the level list is selected. */
export function reportTouch(name: string): void {
  logTouch(name);
  const level = Common5.selectGameInfo;
  if (level) ZaVuDurizo.BtnsReport(name, level.titleUrl);
}
