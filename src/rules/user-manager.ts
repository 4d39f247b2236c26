import { User } from '../core/save';
import type { GameType } from '../core/screens';
import { readDataByUrl, sendDataToUrl } from './cloud/cloud-text';
import { getShouYiTimes } from './income';
import { openPlace, tasksUntilOpen } from './places';
import { wallet } from './wallet';

/** The player's currencies, day and places. */
export const UserManager = {
  ...wallet,
  getShouYiTimes,

  getCurDay: User.getDay,
  setCurDay: (day: number): void => User.setDay(day),

  setCanInterGameList: openPlace,
  getCanInterGameList: User.getCanInterGameList,
  setCanInterGameListArray: (places: GameType[]): void => User.setCanInterGameListArray(places),
  getDisTaskNumByGameType: tasksUntilOpen,

  /** Whether the corner shop is sold out. */
  getXiaomaibuAllBuy: (): boolean => User.getKuaiDiList().every(({ saveNum }) => saveNum <= 0),

  sendDataToUrl,
  readDataByUrl,
};
