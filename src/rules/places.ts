import { GMManager } from '../core/base/gm-manager';
import { User } from '../core/save';
import { GameType, PrefabManage } from '../core/screens';

/** The ordinal of the main task with which a place opens. */
export const TASK_OF_PLACE: Partial<Record<GameType, number>> = {
  [GameType.FanLaji]: 1,
  [GameType.DiTanMaiHuo]: 3,
  [GameType.XiaoMaibu]: 4,
  [GameType.ShouLieChang]: 6,
  [GameType.GDaoYeShouGou]: 9,
  [GameType.SaiChe]: 9,
  [GameType.HJHA]: 12,
  [GameType.BingHu]: 15,
  [GameType.NiFengKuaiDi]: 16,
  [GameType.TaoFen]: 17,
  [GameType.FengWeiHotel]: 18,
  [GameType.WZ_firstLevelSelectView]: 18,
  [GameType.Game_dls]: 19,
  [GameType.DianYingTouZi]: 20,
  [GameType.MeiShiJieChanYe]: 22,
  [GameType.HuXinGongYuan]: 23,
  [GameType.GuPiao]: 25,
  [GameType.FangChan]: 25,
  [GameType.YeLianChang]: 29,
  [GameType.SignHeTong]: 32,
  [GameType.KaiKuangFirstView]: 32,
  [GameType.ChaChang]: 35,
  [GameType.BaiCaoJi]: 40,
  [GameType.JiaLiGong]: 45,
  [GameType.QinWangLing]: 49,
  [GameType.WangHouGong]: 56,
  [GameType.FKSC_Level1]: 60,
};

/** Opens a place and marks its building on the maps as new. */
export function openPlace(place: GameType, isMarked = true): void {
  User.setCanInterGameList(place);
  PrefabManage.preloadPrefabByType(place);
  const building = PrefabManage.getPrefabInfoByGameType(place)?.cityNodeName;
  if (building && isMarked) User.addUnLockGameNameTab(building);
}

/** Whether the player may enter a place. */
export function isPlaceOpen(place: GameType): boolean {
  return GMManager.getToggleStatus_AllGameOpen() || User.getCanInterGameList().includes(place);
}

/** How many main tasks are missing until the place opens. */
export function tasksUntilOpen(place: GameType): number {
  return (TASK_OF_PLACE[place] ?? 0) - User.getCurTaskIndex();
}
