import { flag, list, map, number, text } from '../field';
import type { BagEntry } from '../shapes';

/** The player's identity, clock, currencies and bag. */
export const player = {
  /** The player's id on the data server; empty until the first login there. */
  userId: text('').kept(),
  /**
   * The player has reset his game, and the server still has the copy of the old one: it must not
   * replace the new one.
   */
  isRestarted: flag(false).restartsAs(true),
  otherPlatformUserID: text('').kept().as('getOtherplatformUserid', 'setOtherplatformUserid'),
  /** The server's copy, if there is any, has not been weighed against this game. */
  firstIn: flag(true),
  /** True until the main scene has loaded once. */
  firstInNew: flag(true).restartsAs(false),

  /** Game day, counted from 1. */
  day: number(1),
  timeHour: number(0).as('getTimeHour', ''),
  timeMin: number(0).as('getTimeMin', ''),
  /** Weekday of the last start, 0 for Sunday, and its time in milliseconds since the epoch. */
  lastOnlineTime: number(0).kept(),
  lastOnlineTimestamp: number(0).kept(),
  isNewDay: flag(false).fleeting().as('', ''),

  /** Gold. */
  money: number(0),
  yuanBao: number(0),
  userIQ: number(50),
  /** Layout of the currency bar: 0 until yuanbao matter. */
  jinBiYuanBaoShowStatus: number(0),

  /** The chosen head picture, and those to choose from. */
  headImg: text('headImg1'),
  headImgUnlock: list('', ['headImg1']),

  bagGoodsList: list<BagEntry>({ goodId: 0, goodNum: 1 }),
  /** Paid for, but not handed over yet: amounts by "gold", "yuanbao" or the id of a good. */
  dues: map(0).as('*', ''),

  /** Tags of first entries that were reported since the program was started. */
  dadianListGame: map(false).daily().fleeting(),
  /** Today's reward for entering from the side bar is taken. */
  isFinishCeBianLanAward: flag(false)
    .daily()
    .as('getFinishCeBianLanAward', 'setFinishCeBianLanAward'),
};
