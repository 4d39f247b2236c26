/** Records that the save record holds, by subject. Money may carry fractions, times are seconds. */

// Story

/** A main task; `Id` 0 means that none is under way. */
export interface MainTaskInfo {
  Id: number;
  /** Game days. */
  StartDay: number;
  EndDay: number;
  IsFinish: boolean;
}

export interface SubTaskInfo {
  Id: number;
  curProgressNum: number;
  targetProgressNum: number;
  IsFinish: boolean;
}

/** A step of a chat that the player has reached. */
export interface ChatRecordEntry {
  indexStr: string;
  isFinish: boolean;
  /** The id of the last transfer that the player has paid in it. The cloud text leaves it out. */
  paidUpTo?: number;
}

// Levels

/** The helps that the player has unlocked in one level. */
export interface LevelFlag {
  level: number;
  /** For each step of the level: 1 its tip, 2 its answer. */
  flag: number[];
}

/** Counters of the all-levels unlock. */
export interface DayUnlockData {
  DayUnlockAllNum: number;
  DayUnlockAllTime: number;
  DayUnlockAllTipNum: number;
  DayUnlockAllNum_rvjd: number;
  DayUnlockAllTime_rvjd: number;
}

// Goods

export interface BagEntry {
  goodId: number;
  goodNum: number;
  leftTimelinessNum?: number;
}

/** Something on offer today, and how many are left. */
export interface DailyGood {
  goodId: number;
  saveNum: number;
}

export interface TeaPlot extends DailyGood {
  colorIndex: number;
}

/** One line of the travelling trader's order. */
export interface DealerOrderLine {
  goodId: number;
  buyNum: number;
  buyPercent: number;
  /** Where the good is to be had. */
  gameType: string;
}

// Businesses

/** The girls who work for a business, by their places on the recruit screen. */
export interface RecruitRecord {
  unLockTab: number[];
  /** Seconds left. */
  zhaoMuTime: number;
  /** Multiplies the income while they work. */
  zhaoMuBeiShu: number;
}

export interface Business {
  IndustryId: number;
  isLock: boolean;
  levelNum: number;
  levelUpMoney: number;
  earnMoneyTime: number;
  earnMoney: number;
  timeAdd: number;
}

export interface RestaurantRecord extends Business {
  /** Seconds of renovation left. */
  zhuangxiuTime: number;
  baoliuEarnMoney: number;
  xaiofei: number;
}

/** A stall of the food street. */
export interface IndustryRecord extends Business {
  IndustryNum: number;
}

export interface DebtRecord {
  titleStr: string;
  titleType: number;
  qiankuanMoney: number;
  xuhuanMoney: number;
  shengyuDay: number;
  isTodayHuanwan: boolean;
  isHuanwan: boolean;
}

export interface ContractRecord {
  heTongId: number;
  isqianshu: boolean;
}

/** The contract of the food street. */
export interface BaoweiData {
  buildBlood?: number;
  zhiyuanPeople?: number;
  isQianYue: boolean;
}

// Markets

export interface Price {
  curPrice: number;
  /** The last change in percent, with one decimal. */
  curRate: string;
  riskAttributes: string;
}

export interface StockPrice extends Price {
  stockName: string;
}

export interface FangChanPrice extends Price {
  FangChanName: string;
}

interface Holding {
  buyPrice: number;
  /** How much of it the player holds. */
  prossess: number;
}

export interface StockHolding extends Holding {
  stockName: string;
}

export interface FangChanHolding extends Holding {
  FangChanName: string;
}

/** By how many percent something will rise. */
export interface Rise {
  id: number;
  rate: string;
}

// Mini-games

export interface YuerState {
  id: number;
  name: string;
  unlock: boolean;
  /** Videos watched to unlock the bait. */
  spTimes: number;
  freeTimes: number;
}

/** Progress in the screw puzzle. */
export interface ScrewProgress {
  muBiaoQu_cellData: number[];
  fangZhiQu_cellData: number[];
  paiQu_cellData: number[][];
  curGuanQiaNum: number;
  freePaixu: number;
  freeJInshouzhi: number;
  /** Places in the tray, for each level. */
  guankaCaowei: number[];
  isTongGuan: boolean;
}
