import { wires } from '../../base/wires';
import { EventMgr, kpd_Event } from '../../events';
import { askForSave } from '../plain-accessors';
import type { BagEntry } from '../shapes';
import { gameData } from '../user-game-data';

/**
 * No currency grows beyond this. So no level can be bought that costs more, and all that can ever be
 * earned is finite: the save would lose an infinite amount.
 */
const MOST = 1e290;

/** Sets a currency; what is not a number changes nothing. */
function currency(name: 'money' | 'userIQ' | 'yuanBao') {
  return (value: number, save = true): void => {
    if (!isNumber(value)) return;
    gameData[name] = Math.min(value, MOST);
    if (save) askForSave();
  };
}

function isNumber(value: unknown): value is number {
  return typeof value === 'number' && !Number.isNaN(value);
}

export const playerAccessors = {
  setMoney: currency('money'),
  setYuanBao: currency('yuanBao'),
  setUserIQ: currency('userIQ'),

  /** Adds IQ for a level that has not been won before. Returns whether it did. */
  setUserIQAdd(amount: number, level: number): boolean {
    if (gameData.successLevels.includes(level) || !isNumber(amount)) return false;
    gameData.userIQ += amount;
    wires.iqRaised(gameData.userIQ);
    askForSave();
    EventMgr.emitEvent_custom(kpd_Event.updatePeopleIQ, amount);
    return true;
  },

  setJinBiYuanBaoShowStatus(status: number, save = true): void {
    gameData.jinBiYuanBaoShowStatus = status;
    EventMgr.emitEvent_custom(kpd_Event.updateJinBiYuanBaoStatus);
    if (save) askForSave();
  },

  setTime(hour: number, minute: number): void {
    gameData.timeHour = hour;
    gameData.timeMin = minute;
    askForSave();
  },

  /** Unlocks a head picture. */
  setHeadImgUnlock(name: string): void {
    gameData.headImgUnlock.push(name);
    askForSave();
  },

  addBagGoodsList(goods: BagEntry): void {
    const held = gameData.bagGoodsList.find(({ goodId }) => goodId === goods.goodId);
    if (held) held.goodNum += goods.goodNum;
    else gameData.bagGoodsList.push({ ...goods });
    askForSave();
  },

  subBagGoodsList(id: number, count = 1): void {
    const bag = gameData.bagGoodsList;
    const held = bag.find(({ goodId }) => goodId === id);
    if (held) held.goodNum -= count;
    if (held && held.goodNum <= 0) bag.splice(bag.indexOf(held), 1);
    askForSave();
  },

  /** Marks the first entry that has this tag. */
  setDadianListGame(tag: string, mark: boolean): void {
    gameData.dadianListGame[tag] = mark;
    askForSave();
  },
};
