import type { Player } from '../../../../tests/player';
import { goToPlace } from '../../places/shared/map/map.steps';

/** The longest that the curtain moves for a paid stake. */
const CURTAIN_SECONDS = 3.1;

/** To the next candidate, or with -1 to the one before. */
export async function turnPage(player: Player, way: 1 | -1 = 1): Promise<void> {
  await player.swipe('pageView', -240 * way, 0);
  await player.wait(0.4);
}

export async function stake(player: Player, times: number): Promise<void> {
  for (let n = 0; n < times; n++) {
    await player.tap('labM');
    await player.wait(CURTAIN_SECONDS);
    await player.moment('staked');
  }
}

/** The video's stake, until the result is there. */
export async function openCurtain(player: Player): Promise<void> {
  await player.tap('免费投资');
  await player.until(() => player.exists('finishLayer'), 20);
  await player.wait(0.6);
}

/** Task CastHeroine, from a home or a map, with 1,090,000 gold. It ends downtown. */
export async function castHeroine(player: Player): Promise<void> {
  await goToPlace(player, 'rk_wangHongJiDi');
  await stake(player, 3);
  await openCurtain(player);
  await player.tap('确 定');
  await player.tap('DianYingTouZi/exitRoom');
}

/** In the palace: backs the fifth contestant until the queen is arrested. */
export async function findHero(player: Player): Promise<void> {
  for (let page = 0; page < 4; page++) await turnPage(player);
  await stake(player, 3);
  await openCurtain(player);
  await player.tap('zhuJueTip/sure');
  await player.tap('确 定');
}

/** Task FindHeroInQueensPalace, from a home or a map, with 37,959 yuanbao. It ends in the ancient quarter. */
export async function findHeroInQueensPalace(player: Player): Promise<void> {
  await goToPlace(player, 'rk_wangHouGong');
  await findHero(player);
  await player.tap('WangHouGong/exitRoom');
}
