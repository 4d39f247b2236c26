import type { GameType } from '../base/game-type';
import type { BagEntry, DayUnlockData, RestaurantRecord } from './shapes';

/**
 * What the save record asks of parts of the game that build on it or load after it. Each puts
 * itself here when its code arrives (`services.TaskManager = TaskManager`); until then the record
 * does without. A cloud copy can come with the first screen: what it says of taverns and of the screw
 * puzzle is lost unless their managers are there by then.
 */
export interface Services {
  MainScene?: {
    enter(screen?: GameType): void;
    preload(): void;
    reopen(whenOpen: () => void): void;
  };
  TaskManager?: {
    finishCurMainTask(id: number): void;
    /** The player's IQ has changed: a task waits for that. */
    checkIsFinish563(iq: number): void;
    /** A day has begun: the task may have to be done by now. */
    checkIsTaskFail(day: number): void;
    /**
     * `subtitle` of the main task with that id; with id 0, between tasks, that of the last one
     * before the story index.
     */
    getTaskIndex(id: number, juQingIndex: string): number | undefined;
  };
  BagManager?: {
    /** What the shops know of a good; some goods have no record. */
    getGoodsProperty(goodId: number): { goodName: string; priceNum: number } | null | undefined;
    addBagList(goods: BagEntry): void;
  };
  /** The record keeps its counters. If it arrives late it finds them in the field `dayUnlock`. */
  DayUnlock?: {
    initData(data: Partial<DayUnlockData>): void;
    getData(): DayUnlockData;
    resetData(): void;
  };
  FengWeiManager?: {
    /** Builds the taverns from "level,renovation seconds" of each; there may be too few. */
    loadServerData(taverns: string[]): RestaurantRecord[];
    /** Gold a second from all taverns, before the IQ counts. */
    allIndustryMoney(): number;
  };
  IndustryManager?: {
    /** The same of the food street. */
    allIndustryMoney(): number;
  };
  NewDataManage_nls?: {
    setCurGuanQiaNum(level: number): void;
    getGuankaCaoweiObj(): number[];
    setFreeJInshouzhiIndex(uses: number): void;
    setFreePaixu(uses: number): void;
    setIsTongGuan(isDone: boolean): void;
  };
}

export const services: Services = {};
