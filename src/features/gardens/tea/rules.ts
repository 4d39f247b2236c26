import { Common5 } from '../../../core/common5';
import { type TeaPlot, User } from '../../../core/save';
import {
  BagManager,
  ChaChangManager,
  MainTaskIdEnum,
  TaskManager,
  UserManager,
} from '../../../rules';
import { DailyPlots } from '../shared/daily-plots';

/** The price of the plantation, in yuanbao. */
export const curGameZujin = 15_000;
const PLOTS = 6;

/** Pays for the plantation and makes it the player's. Returns whether the yuanbao were enough. */
export function buyPlantation(): boolean {
  if (UserManager.getCurYuanBao() < curGameZujin) return false;
  UserManager.subYuanBao(curGameZujin);
  User.setUserHeTong({ ...User.getUserHeTong(), buyChaChang: true });
  TaskManager.finishIfCurrent(MainTaskIdEnum.SignForPlantation);
  return true;
}

export const TEA_PLOTS = new DailyPlots<TeaPlot>({
  key: 'ChaChang',
  count: PLOTS,
  area: '秦氏部落',
  read: User.getChaChangList,
  write: User.setChaChangList,
  dress(goods) {
    const colours = Common5.getNumberFromArray(0, PLOTS, PLOTS);
    return goods.map((good, index) => ({ ...good, colorIndex: colours[index] ?? 0 }));
  },
  whenPicked() {
    if (ChaChangManager.taskGoods().every(BagManager.holds)) {
      TaskManager.finishIfCurrent(MainTaskIdEnum.PickManualTeas);
    }
  },
});
