import type { MainTaskInfo } from '../../core/save';
import type { DrawGameKey } from '../draw-game-key';
import { BIRTH_TOOLS, DISGUISE, Good, JADES, MANUAL_TEAS } from '../good';
import { type MainTaskIdEnum, SubTaskIdEnum } from './task-ids';
import { TASK_TEXTS } from './texts/tasks';
import type { TaskText } from './texts/types';

/** A main task. */
export interface TaskConfig extends TaskText {
  TaskId: MainTaskIdEnum;
  /** Its ordinal, from 1. */
  subtitle: number;
  /** The story index that becomes current when it is finished; empty for none. */
  finishUnLockJuQingIndex: string;
  /** It is played at home, so the way there is marked. */
  isAtHome: boolean;
  includeSubTaskId: readonly SubTaskIdEnum[];
  needFinishSubTaskId: SubTaskIdEnum;
  /** The good that the player hands in from the bag. */
  needGoodId?: number;
  /** The good that ends the task as soon as a draw has brought it. */
  findGoodId?: number;
  /** The place whose draws must yield the task's goods. */
  GMGameType?: DrawGameKey;
  /** A forcing draw of that place gives the first of these that the bag lacks. */
  GMGoodIdArray?: readonly number[];
  /** The shopping list. */
  taskCaiGouDan?: readonly number[];
}

interface Row {
  next?: string;
  place?: DrawGameKey;
  goods?: Good[];
  /** A draw of the good ends the task. */
  finds?: true;
  /** The player hands the good in. */
  handsIn?: true;
  isAtHome?: true;
  /** Where the draw forces only some of the goods. */
  forced?: Good[];
}

const ROWS: Record<number, Row> = {
  501: { next: 'WX_1', isAtHome: true },
  502: { next: 'WX_2', place: 'Dustbin', goods: [Good.Board], isAtHome: true },
  503: { next: 'DH_3' },
  504: { place: 'XiaoMaibu', goods: BIRTH_TOOLS, forced: [Good.Swaddle], isAtHome: true },
  505: { next: 'WX_3', isAtHome: true },
  507: { next: 'DH_4', place: 'ShouLie', goods: [Good.Chicken], handsIn: true },
  508: { next: 'WX_4', place: 'XiaoMaibu', goods: [Good.Fireworks] },
  509: { next: 'WX_5' },
  510: {},
  511: { next: 'WX_7', place: 'XiaoMaibu', goods: [Good.MilkPowder], handsIn: true },
  512: { next: 'DH_7', isAtHome: true },
  513: { next: 'DH_8' },
  514: { next: 'DH_9', place: 'XiaoMaibu', goods: [Good.NewClothes], handsIn: true },
  515: { next: 'WX_9', isAtHome: true },
  516: { next: 'WX_10', place: 'IceWorld', goods: [Good.PhoenixPendant], finds: true },
  517: { next: 'WX_12' },
  518: { next: 'WX_13' },
  519: { next: 'DH_10' },
  520: { next: 'WX_14' },
  521: { next: 'WX_15' },
  522: { next: 'WX_16', isAtHome: true },
  523: { next: 'WX_17' },
  524: { next: 'WX_18' },
  525: { next: 'DH_11', place: 'Diaoyu', goods: [Good.DragonPendant], finds: true },
  526: { next: 'WX_20' },
  527: { next: 'WX_21' },
  530: { next: 'WX_22' },
  531: { next: 'WX_23' },
  532: { next: 'WX_25', place: 'TaoFen', goods: JADES },
  533: { next: 'WX_26' },
  534: { next: 'WX_28', isAtHome: true },
  535: { next: 'WX_30' },
  536: { next: 'XG_1' },
  537: { next: 'XG_2' },
  538: { next: 'XG_4' },
  539: { next: 'XG_QL1', place: 'ShouLie', goods: [Good.DragonTally], finds: true },
  540: { next: 'XG_QL2' },
  541: { next: 'XG_8' },
  542: { next: 'XG_QL3', place: 'Diaoyu', goods: [Good.TigerTally], finds: true },
  543: { next: 'DH_13', place: 'BaiCaoJi', goods: [Good.SnowLotus], handsIn: true },
  544: { next: 'XG_11' },
  545: { next: 'XG_QL6' },
  546: { next: 'XG_13' },
  547: { next: 'DH_14', place: 'IceWorld', goods: [Good.BirdTally], finds: true },
  548: { next: 'XG_16' },
  549: { next: 'XG_18', place: 'JiaLiGong', goods: [Good.TortoiseTally], finds: true },
  550: { next: 'XG_QL8' },
  551: { next: 'XG_19' },
  552: { next: 'XG_QL9', place: 'QinWangLing', goods: [Good.QilinTally], finds: true },
  553: { next: 'XG_20' },
  554: { next: 'XG_23', place: 'NiFengKuaidi', goods: [Good.ChuManual], finds: true },
  555: { next: 'XG_QL10', place: 'ChaChang', goods: MANUAL_TEAS },
  556: { next: 'XG_QL11' },
  557: { place: 'XiaoMaibu', goods: DISGUISE, forced: [Good.Wig] },
  558: { next: 'XG_24', isAtHome: true },
  559: { next: 'XG_25' },
  560: { next: 'XG_26' },
  561: { next: 'XG_27' },
  562: { next: 'XG_QL13' },
  563: {},
  564: { next: 'XG_28', place: 'QinWangLing', goods: [Good.QinManual], finds: true },
  565: { next: 'XG_29' },
  566: { next: 'XG_30' },
  567: { place: 'Diaoyu', goods: [Good.RoyalSeal], finds: true },
};

/** All main tasks in the order of the story, which is that of their ids. */
export const taskTable: readonly TaskConfig[] = Object.entries(ROWS).map(
  (
    [id, { next = '', place, goods = [], finds, handsIn, isAtHome = false, forced = goods }],
    position,
  ) => ({
    TaskId: Number(id),
    ...(TASK_TEXTS[Number(id)] as TaskText),
    subtitle: position + 1,
    finishUnLockJuQingIndex: next,
    isAtHome,
    includeSubTaskId: [],
    needFinishSubTaskId: SubTaskIdEnum.SubTask_None,
    ...(finds && { findGoodId: goods[0] }),
    ...(handsIn && { needGoodId: goods[0] }),
    ...(place && { GMGameType: place, GMGoodIdArray: forced, taskCaiGouDan: goods }),
  }),
);

/** Game days that the player has for a task. */
const DAYS_ALLOWED = 10000;

/** What the save holds of a task that starts on that day. */
export function taskRecord(Id: MainTaskIdEnum, StartDay: number): MainTaskInfo {
  return { Id, StartDay, EndDay: StartDay + DAYS_ALLOWED, IsFinish: false };
}
