/*
 * Lists, for each story index, what the end of its conversation sets off. `finishCurJuQing` makes
 * the next index current and then passes the row's entries, in the order written, to the handler
 * of the same key. The order of the rows carries meaning too: `lastTaskOrdinal` looks from the
 * current index onwards for the next row with a `start`. An empty row therefore does nothing when
 * its conversation ends but still holds a place in the story, so a row moved or left out shifts
 * the progress worked out for a save or a cloud copy.
 */
import { GateStage, HomeStage, WifeStage } from '../../core/save';
import { GameType } from '../../core/screens';
import type { DealerArea } from '../goods/areas';
import type { MainTaskIdEnum } from '../story/task-ids';

/** What can happen when a conversation ends. */
export interface Actions {
  /**
   * The task that begins. It also dates the row: `shellRateAt` counts a `shellRate` only if the
   * same row has a `start`, so the two belong together. While WX_7 is current, which starts
   * nothing, `lastTaskOrdinal` goes on to DH_6 with 512 and answers with the ordinal before that
   * task's. Ids have gaps, such as 504 to 507, so progress is compared by the ordinal in
   * `subtitle` and not by id.
   */
  start: MainTaskIdEnum;
  /**
   * The running task that this conversation itself completes, for a goal that consists of the
   * talk. DH_5 finishes 510, which WX_5 started just before, and DH_12 finishes 531 from WX_22.
   * Both rows leave out `start`, so no task is under way afterwards until a later row begins one:
   * WX_6 starts 511, and WX_24 starts 532 after the empty WX_23.
   */
  finish: MainTaskIdEnum;
  /** Places that open. */
  unlock: GameType[];
  /** The area of the dealer's new order. */
  dealer: DealerArea;
  /** Frames lit on the notebook's memory tree. */
  tree: number;
  /** The odds of the three cups. */
  shellRate: number;
  /** The story branch of the antique market. */
  antiqueBranch: GateStage;
  /** Which dealer stands in the town. */
  dealerStage: number;
  /** The look of the first home. */
  roomLook: HomeStage;
  /** The state of the second home. */
  newRoom: WifeStage;
  /** 1 when the currency bar shows yuanbao. */
  currencyBar: number;
}

/** Every story index in playing order, with what its end does, in the order written. */
export const CHAIN: Record<string, Partial<Actions>> = {
  DH_1: { start: 501, unlock: [GameType.FanLaji], tree: 1 },
  WX_1: { start: 502 },
  WX_2: {},
  DH_2: { start: 503, unlock: [GameType.DiTanMaiHuo], tree: 2 },
  DH_3: { start: 504, unlock: [GameType.XiaoMaibu] },
  WX_3: { start: 507, unlock: [GameType.ShouLieChang] },
  DH_4: { start: 508 },
  WX_4: { start: 509 },
  WX_5: { start: 510, unlock: [GameType.GDaoYeShouGou, GameType.SaiChe], dealer: '长白山脉' },
  DH_5: { finish: 510 },
  WX_6: { start: 511, shellRate: 1 },
  WX_7: { roomLook: HomeStage.BabyGone },
  DH_6: { start: 512, tree: 3 },
  DH_7: {},
  WX_8: { start: 513, unlock: [GameType.HJHA], dealer: '垃圾桶', shellRate: 2, tree: 4 },
  DH_8: { start: 514 },
  DH_9: { start: 515 },
  WX_9: { start: 516, unlock: [GameType.BingHu] },
  WX_10: {},
  WX_11: { start: 517, unlock: [GameType.NiFengKuaiDi], dealer: '顾氏快递', shellRate: 3 },
  WX_12: { start: 518, unlock: [GameType.TaoFen] },
  WX_13: {
    start: 519,
    unlock: [GameType.FengWeiHotel, GameType.WZ_firstLevelSelectView],
    dealer: '顾氏水产',
    shellRate: 4,
    tree: 5,
  },
  DH_10: { start: 520, unlock: [GameType.Game_dls] },
  WX_14: { start: 521, unlock: [GameType.DianYingTouZi] },
  WX_15: { start: 522, tree: 6 },
  WX_16: { start: 523, unlock: [GameType.MeiShiJieChanYe], dealer: '冰雪世界', shellRate: 5 },
  WX_17: { start: 524, unlock: [GameType.HuXinGongYuan] },
  WX_18: {},
  WX_19: { start: 525 },
  DH_11: {
    start: 526,
    unlock: [GameType.GuPiao, GameType.FangChan],
    dealer: '顾氏环卫',
    shellRate: 6,
    tree: 7,
  },
  WX_20: { start: 527, tree: 8 },
  WX_21: { antiqueBranch: GateStage.Jade, start: 530, tree: 9 },
  WX_22: { dealerStage: 1, dealer: '顾氏水产2', start: 531, tree: 10 },
  DH_12: { finish: 531 },
  WX_23: {},
  WX_24: { start: 532, unlock: [GameType.YeLianChang] },
  WX_25: { antiqueBranch: GateStage.ForgedMap, start: 533 },
  WX_26: {},
  WX_27: { start: 534, roomLook: HomeStage.SonSwapped },
  WX_28: {},
  WX_29: {
    start: 535,
    unlock: [GameType.SignHeTong, GameType.KaiKuangFirstView],
    currencyBar: 1,
    tree: 11,
  },
  WX_30: { antiqueBranch: GateStage.Identity, start: 536 },
  XG_1: { start: 537 },
  XG_2: {},
  XG_3: { dealer: '秦氏部落', unlock: [GameType.ChaChang], start: 538 },
  XG_4: {},
  XG_5: { start: 539, tree: 12 },
  XG_QL1: { tree: 13 },
  XG_6: { start: 540 },
  XG_QL2: {},
  XG_7: { start: 541 },
  XG_8: {},
  XG_9: { start: 542 },
  XG_QL3: { unlock: [GameType.BaiCaoJi], newRoom: WifeStage.Ill, start: 543 },
  DH_13: {},
  XG_QL4: { unlock: [GameType.XiaoYanZhanChang], start: 544 },
  XG_11: {},
  XG_12: {},
  XG_QL5: { start: 545 },
  XG_QL6: { dealer: '御花园', start: 546 },
  XG_13: {},
  XG_14: { start: 547 },
  DH_14: {},
  XG_QL7: { dealer: '顾氏环卫2', unlock: [GameType.JiaLiGong], start: 548 },
  XG_16: {},
  XG_17: { start: 549 },
  XG_18: { dealer: '长白山脉2', start: 550 },
  XG_QL8: { start: 551 },
  XG_19: { unlock: [GameType.QinWangLing], start: 552 },
  XG_QL9: { dealer: '秦王陵', start: 553 },
  XG_20: {},
  XG_21: {},
  DH_15: { start: 554 },
  XG_23: { start: 555 },
  XG_QL10: { dealer: '御花园2', start: 556 },
  XG_QL11: { start: 557 },
  XG_24: { unlock: [GameType.WangHouGong], start: 559 },
  XG_25: { tree: 14, start: 560 },
  XG_26: {},
  XG_QL12: { dealer: '佳丽宫', start: 561 },
  XG_27: { start: 562 },
  XG_QL13: { tree: 15, unlock: [GameType.FKSC_Level1], start: 563 },
  XG_28: { dealer: '秦王陵2', start: 565 },
  XG_29: { tree: 16, start: 566 },
  XG_30: { start: 567 },
};
