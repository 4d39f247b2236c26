/*
 * Keeps the player's progress as one text and restores it, through a table that pairs each key
 * with a writer and a reader. sendDataToUrl walks the table in order and joins what the writers
 * return; readDataByUrl splits a text, hands each value to the reader of its key, then derives two
 * indexes and asks for a save. Readers change the live player item by item, and readDataByUrl
 * applies whatever items it finds, so testing a text with isWhole is up to the caller. Since ";"
 * ends an item and ":" parts key from value, neither may occur inside a value.
 */
import { LogUtils } from '../../core/base/log-utils';
import { GameMgr, gameData, levelSlots, User, type YuerState } from '../../core/save';
import { DataManageUtil } from '../../core/save/data-manage-util';
import type { Contracts } from '../../core/save/fields/businesses';
import { restoredStalls } from '../businesses/food-street-table';
import { loadServerData } from '../businesses/tavern-table';
import { lastTaskOrdinal, shellRateAt, storyPlace } from '../chain/chain';
import { NewDataManage_nls, type ScrewProp } from '../screws';
import {
  amount,
  count,
  elements,
  flag,
  type Item,
  number,
  numberMap,
  numbers,
  plain,
  readRecord,
  recordMap,
  records,
  step,
  task,
  word,
  writeRecord,
} from './cloud-items';

const GOODS = { goodId: count, goodNum: count };
/** In the order of all texts that were ever written: a new one comes last. */
const CONTRACTS: Record<keyof Contracts, typeof word> = {
  buyDitan: word,
  buyChiTang: word,
  buildChiTang: word,
  isBuildChiTangFinish: word,
  buyKuaiDiZhan: word,
  buyXiaShuiDao: word,
  buyJiuGuan: word,
  buyJiTuan: word,
  buyDaYuan: word,
  buyYeLianChang: word,
  buyChaChang: word,
};
/** Slots of the street stall that can be unlocked. */
const STALL_SLOTS = [4, 5, 6];

/** Both lists, each entry once. */
const joined = <T>(known: T[], more: T[]): T[] => [...new Set([...known, ...more])];

/**
 * Accepts just the two exact words, so that a missing, empty or cut piece can be told from a real
 * "false".
 */
const isWord = (text?: string): boolean => text === 'true' || text === 'false';

/**
 * Kept as a function and called at each use, so that the items see the current progress. Where it
 * yields nothing, a writer such as that of guankaCaowei_nls returns undefined and its item is left
 * out.
 */
const screws = User.getSaveGameProgressData_nls;

/** A use counter of one of the puzzle's props. */
const screwProp = (prop: ScrewProp): Item =>
  step(
    () => screws()?.[prop],
    (uses) => NewDataManage_nls.setUses(prop, uses),
  );

/**
 * The copy of the player that the data server keeps: a text of items "key:value;" in this order.
 * What it doesn't carry stays as it is on the device that reads it.
 */
const ITEMS: Record<string, Item> = {
  money: number(User.getMoney, User.setMoney),
  userIQ: number(User.getUserIQ, User.setUserIQ),
  day: number(User.getDay, User.setDay),
  bagGood: {
    // An empty bag gives an empty string, not undefined, so "bagGood:;" is still written and the
    // reader learns that the bag is empty.
    write: () =>
      User.getBagGoodsList()
        .map((goods) => writeRecord(goods, GOODS, ','))
        .join('?'),
    read(text) {
      // An entry that readRecord can't read becomes an empty list, which flatMap drops: one bad
      // entry doesn't cost the others.
      const bag = elements(text).flatMap((goods) => readRecord(goods, GOODS, ',') ?? []);
      // A text with characters but no readable entry leaves the bag alone. An empty text passes,
      // because it stands for a bag that was emptied.
      if (text && bag.length === 0) return;
      User.setBagGoodsList(bag.map((goods) => ({ ...goods, leftTimelinessNum: 0 })));
    },
  },
  roomGoodStatus: number(User.getRoomGoodStatus, User.setRoomGoodStatus),
  fengweiHotel: {
    // The level doubles as the lock: an open tavern of level 3 with time 20 becomes "3,20", a
    // locked one "0,20" whatever its level.
    write: () =>
      User.getFengWeiHotelList()
        .map((tavern) => `${tavern.isLock ? 0 : tavern.levelNum},${tavern.zhuangxiuTime}`)
        .join('?'),
    read(text) {
      // Splitting an empty text gives one empty entry, not an empty list, so at least one digit is
      // required before the taverns are replaced.
      if (/\d/.test(text)) User.setFengWeiHotelList(loadServerData(text.split('?')));
    },
  },
  canInterGameList: numbers(User.getCanInterGameList, (places) => {
    // A union, not a replacement: with 1 and 2 open here and 2 and 3 in the text, the player has
    // 1, 2 and 3. Reading can't close a place.
    User.setCanInterGameListArray(joined(User.getCanInterGameList(), places));
  }),
  HeTong: {
    write: () => writeRecord(User.getUserHeTong(), CONTRACTS, '?'),
    read(text) {
      const words = text.split('?');
      // The position of a word decides its contract, so the order of CONTRACTS is part of the
      // format. From a text of nine words, indexes 0 to 8 are taken over and 9 and 10 become
      // false. Below index 9, anything but a proper word keeps the contract as it is, and an empty
      // text changes nothing.
      (Object.keys(CONTRACTS) as (keyof Contracts)[]).forEach((name, i) => {
        // Older copies lack the last two: nobody had signed those yet.
        if (isWord(words[i]) || (text && i >= 9)) User.getUserHeTong()[name] = words[i] === 'true';
      });
    },
  },
  NaiNaiStatus: number(User.getNaiNaiStatus, User.setNaiNaiStatus),
  nianHuoExistIdTab: numbers(User.getNianHuoExistIdTab, (goods) => {
    gameData.nianHuoExistIdTab = joined(User.getNianHuoExistIdTab(), goods);
  }),

  // Screw puzzle: without its board, so that the level begins anew
  curGuanQiaNum_nls: number(() => screws()?.curGuanQiaNum, NewDataManage_nls.setCurGuanQiaNum),
  guankaCaowei_nls: {
    write: () => screws()?.guankaCaowei.join(','),
    read: (text) => NewDataManage_nls.setSlots(text.split(',').map(amount)),
  },
  freeJInshouzhi_nls: screwProp('freeJInshouzhi'),
  freePaixu_nls: screwProp('freePaixu'),
  isTongGuan_nls: {
    write: () => screws()?.isTongGuan,
    read(text) {
      if (isWord(text)) NewDataManage_nls.setIsTongGuan(word(text));
    },
  },

  // Story
  curJuQingUnLockIndex: {
    write: User.getCurJuQingUnLockIndex,
    read: (text) => User.setCurJuQingUnLockIndex(text),
  },
  curUnLockMainTaskInfo: task(
    { Id: count, StartDay: count, EndDay: count, IsFinish: word },
    User.getCurUnLockMainTaskInfo,
    User.setCurUnLockMainTaskInfo,
  ),
  curUnLockSubTaskInfo: task(
    { Id: count, curProgressNum: count, targetProgressNum: count, IsFinish: word },
    User.getCurUnLockSubTaskInfo,
    User.setCurUnLockSubTaskInfo,
  ),
  firstStepIndex: step(User.getFirstStepIndex, User.setFirstStepIndex),

  taofen: {
    write: () => `${User.getTaofenArray().tanhuang}?${User.getTaofenArray().xichen}`,
    read(text) {
      // The defaults cover parts that are missing, and "|| 0" covers those that give no usable
      // number: "5" sets tanhuang to 5 and xichen to 0.
      const [tanhuang = 0, xichen = 0] = text.split('?').map((uses) => amount(uses) || 0);
      Object.assign(User.getTaofenArray(), { tanhuang, xichen });
    },
  },
  shoulie: {
    write: () => [User.getSLCGongJianAd(), User.getSLCLieQiangAd(), User.getSLCWangAd()].join('?'),
    read(text) {
      const [bow = 0, rifle = 0, net = 0] = text.split('?').map((uses) => amount(uses) || 0);
      User.setSLCGongJianAd(bow);
      User.setSLCLieQiangAd(rifle);
      User.setSLCWangAd(net);
    },
  },
  ditan: {
    // Takes the first three rows by position, so they must be those of slots 4, 5 and 6, the order
    // in which the reader assigns the words. Without rows the join is empty and turns into
    // undefined: the item is left out, and ditan1 is written in its place.
    write: () =>
      User.getDitanData()
        .slice(0, STALL_SLOTS.length)
        .map(({ dataVal }) => dataVal)
        .join('?') || undefined,
    read(text) {
      const words = text.split('?');
      const stall = User.getDitanData();
      for (const [i, slot] of STALL_SLOTS.entries()) {
        const key = `unlock_${slot}`;
        // A missing or empty word keeps the slot's own state, and "!!" makes a slot without one
        // closed. With "true?false", slot 4 opens, 5 closes and 6 stays as it was.
        const isOpen = words[i] ? word(words[i]) : !!DataManageUtil.getDataByDataCol(stall, key);
        DataManageUtil.setDataByDataCol(stall, key, isOpen);
      }
    },
  },
  /** Stands for a stall that was never opened. */
  ditan1: {
    // Null makes sendDataToUrl write the bare key, "ditan1;". Having no colon, it never reaches a
    // reader.
    write: () => (User.getDitanData().length > 0 ? undefined : null),
    read() {},
  },
  GameGuideStepIndex: step(User.getGameGuideStepIndex, User.setGameGuideStepIndex),
  ChatRecordData: {
    write: () =>
      Object.entries(User.getAllChatRecordData())
        .filter(([, steps]) => steps.length > 0)
        .map(([chat, steps]) => {
          const texts = steps.map(({ indexStr, isFinish }) => `${indexStr},${isFinish}`);
          // A chat looks like "3&a,true|b,false#". The "#" ends each group, so the reader's split
          // leaves an empty last piece, which it skips for want of a chat name.
          return `${chat}&${texts.join('|')}#`;
        })
        .join(''),
    read(text) {
      for (const group of text.split('#')) {
        const [chat, steps = ''] = group.split('&');
        if (!chat) continue;
        const known = User.getAllChatRecordData()[chat] ?? [];
        // Merges by indexStr: a step from the text replaces the known one in its old place, and
        // new steps go to the end. Known a false and b true, with "a,true|c,false" read, give a
        // true, b true, c false.
        const reached = new Map(known.map((step) => [step.indexStr, step]));
        for (const step of steps.split('|')) {
          const [indexStr, isFinish = ''] = step.split(',');
          if (indexStr) reached.set(indexStr, { indexStr, isFinish: word(isFinish) });
        }
        // A group without steps creates no empty record for a chat that has none yet.
        if (reached.size > 0) User.getAllChatRecordData()[chat] = [...reached.values()];
      }
    },
  },

  // Markets and businesses
  myStockData: recordMap(
    'stockName',
    { stockName: plain, buyPrice: count, prossess: count },
    User.getMyStockData,
    User.setMyStockDatCovre,
  ),
  myFangChanData: recordMap(
    'FangChanName',
    { FangChanName: plain, buyPrice: count, prossess: count },
    User.getMyFangChanData,
    (houses) => {
      gameData.myFangChanData = houses;
    },
  ),
  MeiShiHeTong: flag(
    () => User.getBaoweiData().isQianYue,
    (isQianYue) => User.setBaoweiData({ isQianYue }),
  ),
  wanFaShouYiData: numberMap(User.getAllGameShouYi, User.setAllGameShouYi),
  meiShiJieListData: records(
    {
      IndustryId: count,
      isLock: word,
      IndustryNum: count,
      levelNum: count,
      levelUpMoney: count,
      earnMoneyTime: count,
      earnMoney: count,
      timeAdd: count,
    },
    User.getIndustryList,
    (stalls) => User.setIndustryList(restoredStalls(stalls)),
  ),
  jieSuoBaseIQData: numberMap(User.getALlJieSuoBaseIQ, User.setALlJieSuoBaseIQ),
  daoyeGoodList: records(
    { goodId: count, buyNum: count, buyPercent: count, gameType: plain },
    User.getDaoyeGoodList,
    User.setDaoyeGoodList,
  ),

  // Levels
  rarEdUnLockList: numbers(User.getLevelAryy_custom, (slots) =>
    User.setLevelAryy_Cover(levelSlots((level) => slots[level] === 1)),
  ),
  successLevels: numbers(User.getSuccessLevels, User.setSuccessLevelsCover),

  daoYeIndex: step(User.getDaoyeIndex, User.setDaoyeIndex),
  guWanShiChangIndex: step(User.getGuWanShiChangIndex, User.setGuWanShiChangIndex),
  yuanBao: number(User.getYuanBao, User.setYuanBao),
  haomendaojishi: number(User.getChongFanHaoMenTimes, User.setChongFanHaoMenTimes),
  jinBiYuanBaoShowStatus: number(User.getJinBiYuanBaoShowStatus, User.setJinBiYuanBaoShowStatus),
  YBLeftTime: number(User.getAutoHeChangLeftTime, User.setAutoHeChangLeftTime),
  isChongFanHaoMen: flag(User.getIsChongFanHaoMen, User.setIsChongFanHaoMen),
  isFinishTask540: flag(User.getIsFinishTask540, User.setIsFinishTask540),
  isUnlockBaiCaoJiShuoMing: flag(User.getBaiCaoJiShuoMingUnlock, User.setBaiCaoJiShuoMingUnlock),
  newRoomStatus: number(User.getNewRoomStatus, User.setNewRoomStatus),
  xiaoYanZhanChangStatus: number(User.getXiaoYanZhanChangStatus, User.setXiaoYanZhanChangStatus),
  isFinishTask546: flag(User.getIsFinishTask546, User.setIsFinishTask546),
  treeUnlockIndex: number(User.getTreeUnlockIndex, User.setTreeUnlockIndex),
  isFinishTask556: flag(User.getIsFinishTask556, User.setIsFinishTask556),
  isFinishFKSC: flag(User.getIsFinishFKSC, User.setIsFinishFKSC),

  /** Baits 1 to 3. Only read: the fishing game builds its list of baits when it first opens. */
  diaoyu: {
    write() {},
    read(text) {
      const baits = DataManageUtil.getDataByDataCol(User.getDiaoyuData(), 'yuer');
      const parts = text.split('?');
      for (const bait of ((baits ?? []) as YuerState[]).slice(1, 4)) {
        // Each round takes the next three parts off the front, so the parts must follow the order
        // of the baits. "true?2?5?false?0?1" fills baits 1 and 2; bait 3 finds nothing, its unlock
        // is empty, and it stays untouched below.
        const [unlock = '', videos = '', free = ''] = parts.splice(0, 3);
        const state = {
          unlock: word(unlock),
          spTimes: amount(videos) || 0,
          freeTimes: amount(free) || 0,
        };
        if (unlock) Object.assign(bait, state);
      }
    },
  },
};

/** The item that is written after all others, so that only a whole text has it. */
const END_KEY = 'isFinishTask567';

/**
 * A Map keeps the order of insertion, so the end item is written last as long as new items go into
 * ITEMS.
 */
const itemsByKey = new Map([
  ...Object.entries(ITEMS),
  [END_KEY, flag(User.getIsFinishTask567, User.setIsFinishTask567)],
]);

/** Some ten times what the richest player's text has. */
export const MAX_LENGTH = 100_000;

/** Whether a text still has its end. */
export function isWhole(text: string): boolean {
  // The key must start the text or follow a ";", and the closing ";" is required too: a text cut
  // right after "true" doesn't count as whole.
  return new RegExp(`(^|;)${END_KEY}:(true|false);$`).test(text);
}

/** Writes the player's cloud text. */
export function sendDataToUrl(): string {
  let text = '';
  for (const [key, { write }] of itemsByKey) {
    const value = write();
    // Undefined leaves the item out, null writes the key alone, and an empty string still counts
    // as a value.
    if (value !== undefined) text += value === null ? `${key};` : `${key}:${value};`;
  }
  LogUtils.log_custom('数据保存——++++===', text);
  return text;
}

/** Applies a cloud text to the player; without one nothing happens. */
export function readDataByUrl(text?: string | null): void {
  // An empty string gets past this: it changes no item, but the steps after the loop still run.
  if (typeof text !== 'string') return;
  for (const piece of text.split(';')) {
    // Pieces without a colon, such as "ditan1" or the rest after the last ";", have no value and
    // are skipped, as are unknown keys. Anything behind a second colon is lost.
    const [key = '', value] = piece.split(':');
    if (value !== undefined) itemsByKey.get(key)?.read(value);
  }
  // The text carries neither the ordinal by which places open nor the odds of the three cups.
  const task = lastTaskOrdinal(storyPlace());
  // Both indexes come from the same ordinal and are set together; without one, both keep their
  // values.
  if (task !== undefined) {
    User.setCurTaskIndex(task);
    User.setSanXianGuiDongRateIndex(shellRateAt(task));
  }
  GameMgr.getInstance_custom().saveGameData_custom();
}
