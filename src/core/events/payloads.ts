import type { Node } from '../../engine';
import type { kpd_Event } from './event-enum';

/** The node that a component of the touch kit handled. */
interface Touched {
  targetNode: Node;
}

/** A restaurant of the tavern or a stall of the food street. */
interface Industry {
  IndustryId: number;
}

/** One of the replies that the player picks from; its level keeps more in the record. */
export interface Reply {
  str: string;
}

/** What the events carry, one row each. An event without a row carries nothing. */
export interface Payloads {
  // Start-up and platform
  [kpd_Event.kpd_PlatformLoginState_custom]: [login: { state: number; info: string }];
  [kpd_Event.kpd_ADKRQ_ClickQuit_custom]: [fromCaller?: unknown];

  // The player. A change is signed; 0 asks for a redraw only.
  [kpd_Event.updateMoney]: [change?: number];
  [kpd_Event.updateYuanBao]: [change?: number];
  [kpd_Event.updatePeopleIQ]: [change?: number];
  [kpd_Event.setHeadImg]: [pictureName: string];
  [kpd_Event.refreshFengWeiGirlSpine]: [animation: string];

  // Screens and story
  [kpd_Event.ExitCurLayerEvent]: [screen: { curGameName: string }];
  [kpd_Event.ExitBtnEvent]: [text: string];
  /** The `Id` is 0 while there is no task. */
  [kpd_Event.updateMainTask]: [task: { taskInfo: { Id: number } }];
  [kpd_Event.Event_HasNewMsg]: [hasNew: boolean];
  /** The income slot of the new business; -1 or nothing when it has none. */
  [kpd_Event.refreshJianZaoXinXi]: [areaIndex?: number];
  [kpd_Event.goodTouchMoveCheck]: [dragged: Node];

  // Goods
  [kpd_Event.updateBagDate]: [removed?: { goodId: number }];
  [kpd_Event.ViewpPoperty]: [goodId: number, count: number];

  // Businesses. `changeData` is the saved record of that restaurant or stall.
  [kpd_Event.updateIndustry]: [opened: Industry & { changeData: object }];
  [kpd_Event.updateIndustryLevelUp]: [raised: Industry & { changeData: object }];
  [kpd_Event.updateHotelZhuangXiu]: [renovating: Industry];
  [kpd_Event.soonFinishZhuangXiu]: [renovated: Industry];
  [kpd_Event.updateIndustryEarnMoneyTimePart]: [earning: Industry];

  // The screw puzzle
  [kpd_Event.ClickLuoSi]: [screw: { _numIndex: number; _lieIndex: number; _hangIndex: number }];
  [kpd_Event.LuosiScuucess]: [level: { curGuanQiaNum: number }];
  [kpd_Event.LuosiFail]: [level: { curGuanQiaNum: number }];

  // Levels and the touch kit
  [kpd_Event.unLockLevel]: [level?: number];
  [kpd_Event.NormalTouchEndCheck]: [tap: Touched];
  /** `jihuoNode` is the target that a collision drag hit. */
  [kpd_Event.NormalTouchMoveCheck]: [drop: Touched & { jihuoNode?: Node }];
  [kpd_Event.DirectTouchMoveCheck]: [swipe: Touched];
  [kpd_Event.NormalTouchMoveDirCheck]: [swipe: Touched];
  [kpd_Event.touchMoveCheck]: [silhouette: Touched];
  [kpd_Event.itemIconTouchTrue]: [drop: Touched];
  [kpd_Event.itemIconTouchFalse]: [drop: Touched];
  [kpd_Event.touchChaDianCheck]: [clue: { touchIndex: number }];
  [kpd_Event.GuiZeGameBtnClick]: [button: { touchIndex: number }];
  /** `touchIndex` is -1 when the choices were closed. */
  [kpd_Event.chooseResult]: [choice: { touchIndex: number; result?: string }];
  [kpd_Event.DuiChooseResult]: [choice: { touchIndex: number; duiChooseInfo: Reply }];
  /** Whether the background may be panned. */
  [kpd_Event.openBGMove]: [panning: { open: boolean }];
}

/** The arguments of an event's raise, and of its handlers. */
export type Payload<E extends kpd_Event> = E extends keyof Payloads ? Payloads[E] : [];

export type Listener<E extends kpd_Event> = (...payload: Payload<E>) => void;
