import { LogUtils } from '../core/base/log-utils';
import { Common5 } from '../core/common5';
import { ZaVuDurizo } from '../core/reports/za-vu-durizo';

/** Tells the operation reporter what was touched; only levels of the level list are watched. */
export function reportTouch(name: string): void {
  LogUtils.log_custom(`[GameReport]++++++++++++++++++++++>${name}`);
  const level = Common5.selectGameInfo;
  if (level) ZaVuDurizo.BtnsReport(name, level.titleUrl);
}
