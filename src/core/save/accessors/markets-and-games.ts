/*
 * Changes holdings, per-index flags and running totals directly in the shared gameData. Factories
 * build the repeated accessors: they take a field name and look the field up again on each call,
 * so a list that was replaced meanwhile is picked up. Reading flags also writes, because the
 * stored list is padded before it is handed out.
 */
import type { TextMap } from '../field';
import { askForSave } from '../plain-accessors';
import type { FangChanHolding, StockHolding } from '../shapes';
import { gameData } from '../user-game-data';

/** Accessors for a list of flags that is padded to `count` entries. */
function flags(name: 'isKuaiDiKaiQi' | 'qingWangLingBaoXiangStatus') {
  const get = (count: number): boolean[] => {
    const list = gameData[name];
    // A list of 2 with a count of 5 gains three false entries; those beyond the count stay.
    for (let i = 0; i < count; i++) list[i] ||= false;
    return list;
  };
  return {
    get,
    init(count: number): void {
      // Padding comes first, since fill never lengthens an array.
      get(count).fill(false, 0, count);
      askForSave();
    },
    set(count: number, index: number, value: boolean): void {
      get(count)[index] = value;
      askForSave();
    },
  };
}

/** Adds to a running total. */
function adder(name: 'kaikuangNum' | 'ditanSaleGoodsIndex' | 'diaoyuNum') {
  return (amount: number): void => {
    gameData[name] += amount;
    askForSave();
  };
}

const courierBoxes = flags('isKuaiDiKaiQi');
const tombChests = flags('qingWangLingBaoXiangStatus');

/** Stores a holding, updating the existing record in place if there is one. */
function hold<T extends object>(holdings: TextMap<T>, name: string, holding: T): void {
  // Merging into the old record keeps references to it valid.
  holdings[name] = Object.assign(holdings[name] ?? {}, holding);
}

export const marketAndGameAccessors = {
  setMyStockData({ stockName, buyPrice, prossess }: StockHolding): void {
    // Asks for no save itself, unlike setMyFangChanData.
    hold(gameData.myStockData, stockName, { stockName, buyPrice, prossess });
  },

  setMyFangChanData({ FangChanName, buyPrice, prossess }: FangChanHolding, save = true): void {
    hold(gameData.myFangChanData, FangChanName, { FangChanName, buyPrice, prossess });
    if (save) askForSave();
  },

  getIsKuaiDiKaiQi: courierBoxes.get,
  setIsKuaiDiKaiQi: courierBoxes.set,
  initKuaiDiKaiQi: courierBoxes.init,

  getQingWangLingBaoXiangStatus: tombChests.get,
  setQingWangLingBaoXiangStatus: tombChests.set,
  initQingWangLingBaoXiangStatus: tombChests.init,

  setKaikuangNum: adder('kaikuangNum'),
  setDitanSaleGoodsIndex: adder('ditanSaleGoodsIndex'),
  setDiaoyuNum: adder('diaoyuNum'),
};
