import type { DayUnlockData, RestaurantRecord } from './shapes';

/**
 * What the save record asks of parts of the game that build on it or load after it. Each puts
 * itself here when its code arrives (`services.TaskManager = TaskManager`); until then the record
 * does without.
 */
export interface Services {
  TaskManager?: {
    finishCurMainTask(id: number): void;
    /** The player's IQ has changed: a task waits for that. */
    checkIsFinish563(iq: number): void;
    /**
     * `subtitle` of the main task with that id; with id 0, between tasks, that of the last one
     * before the story index.
     */
    getTaskIndex(id: number, juQingIndex: string): number | undefined;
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
