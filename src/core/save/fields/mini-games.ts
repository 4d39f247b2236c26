import type { KeyValue } from '../data-manage-util';
import { flag, list, number, record, recordOrNull, slots } from '../field';
import type { ScrewProgress } from '../shapes';

/** Mini-games. Free plays (`…FreeNum`) come back every day. */
export const miniGames = {
  laJiFreeNum: number(3).daily(),
  FanLajiTimeStamp: number(0).daily(),
  bingHuFreeNum: number(5).daily(),
  BingHuTimeStamp: number(0).daily(),
  saiCheFreeNum: number(3).daily(),

  isKuaiDiKaiQi: slots(false).daily(),
  /** Blind boxes left to open today. */
  kuaiDiMangHeNum: number(4).daily(),

  /** Hunting ground: videos watched for the bow and for the rifle, throws left of the net. */
  shouLiChang_gongJianAd: number(0).as('getSLCGongJianAd', 'setSLCGongJianAd'),
  shouLiChang_lieQiangAd: number(0).as('getSLCLieQiangAd', 'setSLCLieQiangAd'),
  shouLiChang_wangAd: number(0).as('getSLCWangAd', 'setSLCWangAd'),

  /** Sewer: videos watched for its tools. */
  taofenArray: record({ tanhuang: 0, xichen: 0 }),

  diaoyuNum: number(0),
  diaoyu_data: list<KeyValue>({ dataCol: '', dataVal: undefined }).as(
    'getDiaoyuData',
    'setDiaoyuData',
  ),

  saveGameProgressData_nls: recordOrNull<ScrewProgress>({
    curGuanQiaNum: 1,
    muBiaoQu_cellData: [0],
    fangZhiQu_cellData: [0],
    paiQu_cellData: [[0]],
    freePaixu: 0,
    freeJInshouzhi: 0,
    guankaCaowei: [0],
    isTongGuan: false,
  }),

  /** Three cups: plays made, plays left today, and which odds apply. */
  YunshiChallenge: number(0),
  sanXianGuiDongFreeNum: number(5).daily(),
  sanXianGuiDongVDTime: number(0).daily(),
  sanXianGuiDongRateIndex: number(0),

  jiaLiGongFreeNum: number(1).daily(),

  /** Tomb: which chests are open, and openings left today. */
  qingWangLingBaoXiangStatus: slots(false),
  qingQangLingFreeNum: number(4).daily(),

  /** The second poem puzzle was won; it rewards only once. */
  isFinishFKSC: flag(false),
};
