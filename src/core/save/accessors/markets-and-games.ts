import { askForSave } from '../plain-accessors';
import type { FangChanHolding, StockHolding } from '../shapes';
import { gameData } from '../user-game-data';

/** Operations on a list of flags whose first `count` are always there. */
function flags(name: 'isKuaiDiKaiQi' | 'qingWangLingBaoXiangStatus') {
  const get = (count: number): boolean[] => {
    const list = gameData[name];
    for (let i = 0; i < count; i++) list[i] ||= false;
    return list;
  };
  return {
    get,
    init(count: number): void {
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

export const marketAndGameAccessors = {
  /** Notes how much the player holds of a stock, and its price. */
  setMyStockData({ stockName, buyPrice, prossess }: StockHolding): void {
    gameData.myStockData[stockName] = Object.assign(gameData.myStockData[stockName] ?? {}, {
      stockName,
      buyPrice,
      prossess,
    });
  },

  /** The same for a house. */
  setMyFangChanData({ FangChanName, buyPrice, prossess }: FangChanHolding, save = true): void {
    gameData.myFangChanData[FangChanName] = Object.assign(
      gameData.myFangChanData[FangChanName] ?? {},
      {
        FangChanName,
        buyPrice,
        prossess,
      },
    );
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
