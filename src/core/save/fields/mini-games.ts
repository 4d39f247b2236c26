import type { KeyValue } from '../data-manage-util';
import { flag, list, number, record, recordOrNull, records } from '../field';
import type { ScrewProgress } from '../shapes';

/** Mini-games. Free plays (`…FreeNum`) come back every day. */
export const miniGames = {
  laJiFreeNum: number(3).daily(),
  FanLajiTimeStamp: number(0).daily(),
  bingHuFreeNum: number(5).daily(),
  BingHuTimeStamp: number(0).daily(),
  saiCheFreeNum: number(3).daily(),

  isKuaiDiKaiQi: list<boolean>().daily(),
  /** Blind boxes left to open today. */
  kuaiDiMangHeNum: number(4).daily(),

  /** Hunting ground: videos watched for the bow and for the rifle, throws left of the net. */
  shouLiChang_gongJianAd: number(0).as('getSLCGongJianAd', 'setSLCGongJianAd'),
  shouLiChang_lieQiangAd: number(0).as('getSLCLieQiangAd', 'setSLCLieQiangAd'),
  shouLiChang_wangAd: number(0).as('getSLCWangAd', 'setSLCWangAd'),

  /** Sewer: videos watched for its tools. */
  taofenArray: record(() => ({ tanhuang: 0, xichen: 0 })),

  diaoyuNum: number(0),
  diaoyu_data: records<KeyValue>().as('getDiaoyuData', 'setDiaoyuData'),

  saveGameProgressData_nls: recordOrNull<ScrewProgress>(),

  /** Three cups: plays made, plays left today, and which odds apply. */
  YunshiChallenge: number(0),
  sanXianGuiDongFreeNum: number(5).daily(),
  sanXianGuiDongVDTime: number(0).daily(),
  sanXianGuiDongRateIndex: number(0),

  jiaLiGongFreeNum: number(1).daily(),

  /** Tomb: which chests are open, and openings left today. */
  qingWangLingBaoXiangStatus: list<boolean>(),
  qingQangLingFreeNum: number(4).daily(),

  /** The second poem puzzle was won; it rewards only once. */
  isFinishFKSC: flag(false),
};
