import { Common5 } from '../core/common5';
import { GameMgr } from '../core/save';
import { GameType, openPlaces, PrefabManage } from '../core/screens';
import { after, bundles } from '../engine';
import type { Reload } from '../hosts/reload';

/** The player sees for so long why the game goes away. */
const NOTICE_SECONDS = 1.2;

/**
 * Lets the game restart when only that brings a screen which the player asked for. It saves first,
 * and the player finds himself in the room, on the map or in the building where he was.
 */
export function restartWhereNeeded(reload: Reload): void {
  let isUnderWay = false;
  bundles.whenMissed = async (error) => {
    if (isUnderWay || !(await reload.isNeeded(error)) || isUnderWay) return;
    isUnderWay = true;
    PrefabManage.showLoading(true);
    Common5.showTips_custom('正在重新打开游戏，马上就好……');
    after(NOTICE_SECONDS, () => {
      const open = openPlaces().map((type) => GameType[type] as string);
      const places = open.length > 0 ? open : [...reload.screens];
      if (GameMgr.getInstance_custom().saveNow() && reload.start(places)) return;
      isUnderWay = false;
      PrefabManage.showLoading(false);
    });
  };
}

/** The screens that were open before a restart, as far as this version of the game has them. */
export function placesBefore({ screens }: Reload): GameType[] {
  return screens
    .map((name) => GameType[name as keyof typeof GameType])
    .filter((type) => type !== undefined);
}

/** Opens these places on top of each other. */
export function reopen([place, ...others]: GameType[]): void {
  if (place === undefined) return;
  PrefabManage.open(place, {}, () => reopen(others));
}
