import { random } from '../../../engine';
import { LogUtils } from '../../base/log-utils';
import { AppPlatform } from '../../platform/app-platform';
import { ZEVOR } from '../service/zevor';
import { type OPER_TYPE as Operation, ZaVuDurizo as reporter } from '../za-vu-durizo';

type HideState = typeof reporter.onHideState;

/** The kinds of reports by their names. */
export const OPER_TYPE: { readonly [Name in Operation]: Name } = {
  AD: 'AD',
  LoadTime: 'LoadTime',
  StayTime: 'StayTime',
  OnHide: 'OnHide',
  Out: 'Out',
  Enter: 'Enter',
  Btns: 'Btns',
};

const HIDE_VALUES = [
  'gold',
  'strength',
  'sendCardTimes',
  'unlockLevel',
  'removeTimes',
  'default1',
  'default2',
  'default3',
] as const;

/** The reporter, with the members that only a real `ReportSend` would need. */
export const ZaVuDurizo = Object.assign(reporter, {
  GameName: 'QTLKZ',
  GamePlatform: 'OTHER',
  GameVersion: '1.0.0',
  SubGame: 'default',
  SubGameRemake: 'default',
  UserUuid: null as unknown,
  /** Stands for a player whom no platform knows; valid for this run. */
  tmpUserid: '',
  postReqData: null as { method: 'POST'; url: string } | null,
  isSendLoadingTime: false,

  init(): void {},
  ReportContent(): void {},
  getGameVersion: (): string => ZaVuDurizo.GameVersion,
  SetCurOperateName: reporter.SetCurGame,

  setSubGame(name: string): void {
    ZaVuDurizo.SubGame = name;
  },

  setSubGameRemake(remark: string): void {
    ZaVuDurizo.SubGameRemake = remark;
  },

  SetUserUuid(id: unknown): void {
    ZaVuDurizo.UserUuid = id;
  },

  SetOnHideState(hideState: HideState): void {
    reporter.onHideState = hideState;
  },

  /** Reports the loading time, once per run. */
  LoadTimeReport(milliseconds: number, place?: string): void {
    if (place) reporter.SetCurGame(place);
    if (ZaVuDurizo.isSendLoadingTime) return;
    LogUtils.log_custom('send LoadTime');
    ZaVuDurizo.isSendLoadingTime = true;
    reporter.ReportSend(OPER_TYPE.LoadTime, milliseconds);
  },

  /** Like `OnHideReport2`, with the values one by one in the order of `HIDE_VALUES`. */
  OnHideReport(name: string, place?: string, ...values: number[]): void {
    for (const [i, key] of HIDE_VALUES.entries()) reporter.onHideState[key] = values[i] ?? 0;
    reporter.OnHideReport2(name, reporter.onHideState, place);
  },

  /** Whether a report could say who did what. Asks for the player's id when that is missing. */
  checkSendData(): boolean {
    if (!ZaVuDurizo.UserUuid) {
      if (AppPlatform.is_WECHAT_GAME_custom()) ZEVOR.getUserId().then(ZaVuDurizo.SetUserUuid);
      else reporter.getOpenUserId();
      return false;
    }
    if (reporter.OperateName === 'default') LogUtils.log_custom('OperateName需要设置');
    return reporter.OperateName !== 'default';
  },

  initPostReq(url: string): void {
    ZaVuDurizo.postReqData = { method: 'POST', url };
  },

  initOtherPlatformUser(): void {
    ZaVuDurizo.tmpUserid = random().toString(36).slice(2);
  },
});
