import { state } from '../common5/state';

/** How a place was entered. */
export enum ENTERTYPE {
  XUANGUAN,
  TONGGUAN,
  TIAOZHUAN,
  CHONGWAN,
}
const ENTERED = ['选关', '通关', '跳转', '重玩'];

/** How a place was left. */
export enum OUTTYPE {
  CHENGGONG,
  TIAOZHUAN,
  FANHUI,
  SHIBAI,
}
const LEFT = ['成功离开', '跳转离开', '返回离开', '失败离开'];

export type OPER_TYPE = 'AD' | 'Btns' | 'Enter' | 'Out' | 'StayTime' | 'LoadTime' | 'OnHide';

const BUTTONS = '普通按钮点击集合';
/** From this many button presses on, each one is reported. */
const BATCH_SIZE = 12;

/**
 * Records what the player does: screens entered and left, buttons pressed, time spent. There is no
 * server for it yet, so `ReportSend` is empty.
 */
export const ZaVuDurizo = {
  /** The screen, level or popup that the reports belong to. */
  OperateName: 'default',
  /** The values reported when the game is hidden. */
  onHideState: state.onHideState,
  /** Names of the buttons pressed in this run of the game, each followed by a comma. */
  CustomClicks: '',
  // In milliseconds since the epoch
  loadingTime: 0,
  loadingFinishTime: 0,
  stayTime: 0,

  ReportSend(_operation: OPER_TYPE, _what: string | number, _result?: number): void {},

  /** A rewarded video has ended: 1 when it was watched to its end, else 0. */
  ADReport(name: string, result = 1, place?: string): void {
    report(place, 'AD', name, result);
  },

  BtnsReport(button: string, group = BUTTONS, place?: string): void {
    ZaVuDurizo.CustomClicks += `${button},`;
    if (ZaVuDurizo.CustomClicks.split(',').length > BATCH_SIZE) report(place, 'Btns', group);
  },

  EnterReport(how: ENTERTYPE = ENTERTYPE.XUANGUAN, place?: string): void {
    report(place, 'Enter', ENTERED[how] ?? '选关');
  },

  OUTReport(how: OUTTYPE = OUTTYPE.FANHUI, place?: string): void {
    if (place) ZaVuDurizo.OperateName = place;
    ZaVuDurizo.checkSendBtnsReport();
    report(place, 'Out', LEFT[how] ?? '返回离开');
  },

  /** Reports the button presses so far, if there were any. */
  checkSendBtnsReport(): void {
    if (ZaVuDurizo.CustomClicks) report(undefined, 'Btns', BUTTONS);
  },

  StayTimeReport(seconds: number, place?: string): void {
    report(place, 'StayTime', seconds);
  },

  /** The game was hidden. */
  OnHideReport2(name: string, hideState: typeof state.onHideState, place?: string): void {
    ZaVuDurizo.onHideState = hideState;
    report(place, 'OnHide', name);
  },

  SetCurGame(name: string): void {
    ZaVuDurizo.OperateName = name;
  },

  setLoadingTime(time: number): void {
    ZaVuDurizo.loadingTime = time;
  },

  getLoadingTime: (): number => ZaVuDurizo.loadingTime,

  setLoadingFinishTime(time: number): void {
    ZaVuDurizo.loadingFinishTime = time;
  },

  /** When the player came to the game, or back to it. */
  setStayTime(time: number): void {
    ZaVuDurizo.stayTime = time;
  },

  getStayTime: (): number => ZaVuDurizo.stayTime,

  /** Empty until there is a server that needs a user id. */
  getOpenUserId(): void {},
};

function report(
  place: string | undefined,
  operation: OPER_TYPE,
  what: string | number,
  result?: number,
): void {
  if (place) ZaVuDurizo.OperateName = place;
  ZaVuDurizo.ReportSend(operation, what, result);
}
