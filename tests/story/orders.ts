import { pickGood } from '../../src/features/gardens/shared/garden.steps';
import { haggleAndDeliver, orderOf } from '../../src/features/goods/dealer/dealer.steps';
import { throwStones } from '../../src/features/mini-games/curling/curling.steps';
import { openBlindBox } from '../../src/features/mini-games/express/express.steps';
import { turnTablet } from '../../src/features/mini-games/palace/palace.steps';
import { goodsHeld, takeAward } from '../../src/features/mini-games/shared/draw-game.steps';
import { openChest } from '../../src/features/mini-games/tomb/tomb.steps';
import { goToMap, goToPlace } from '../../src/features/places/shared/map/map.steps';
import { BagGoodsConfig } from '../../src/rules/goods/tables/story';
import type { Player } from '../player';

/** No order takes as many goes, even where only each fifth brings one of its ten goods. */
const MOST_GOES = 80;
const CHESTS = 5;

/** A place where the dealer's goods are found. */
interface Source {
  building: string;
  /** One try for that good; `goes` went before it. */
  go(player: Player, good: number, goes: number): Promise<unknown>;
}

const byVideo = (building: string, button: string): Source => ({
  building,
  async go(player) {
    await player.tap(button);
    await takeAward(player);
    await player.wait(0.5);
  },
});

const byPicking = (building: string, list: Parameters<typeof pickGood>[1]): Source => ({
  building,
  go: (player, good) => pickGood(player, list, good),
});

/** By the goods' draw key. */
const SOURCES: Record<string, Source> = {
  ShouLie: byVideo('shoulie', '五连发'),
  Dustbin: byVideo('lajitong', '翻个够'),
  Diaoyu: byVideo('diaoyu', '五连竿'),
  TaoFen: byVideo('taofen', '五连掏'),
  IceWorld: { building: 'binghu', go: (player) => throwStones(player, '五连投') },
  NiFengKuaidi: { building: 'kuaidi', go: openBlindBox },
  JiaLiGong: { building: 'rk_jiaLiGong', go: turnTablet },
  QinWangLing: {
    building: 'rk_qinWangLing',
    async go(player, _good, goes) {
      if (goes % CHESTS === 0) await player.tap('刷新宝箱');
      await openChest(player, goes % CHESTS);
    },
  },
  ChaChang: byPicking('rk_chuShiBuLuo', 'chaChangList'),
  BaiCaoJi: byPicking('rk_yuHuaYuan', 'baiCaoJiList'),
  GuShu: byPicking('rk_yuHuaYuan', 'guShuList'),
};

/** From a home or a map: gathers all that the dealer asks for, and sells it at her best price. */
export async function fillOrder(player: Player): Promise<void> {
  const goods = (await orderOf(player)).map(({ goodId }) => goodId);
  const { GMGameType = '', shangRenType } =
    BagGoodsConfig.find(({ goodId }) => goodId === goods[0]) ?? {};
  const source = SOURCES[GMGameType];
  if (!source) throw new Error(`Where are the goods [${goods}] found?`);

  await goToPlace(player, source.building);
  await player.wait(0.5);
  for (let goes = 0; ; goes++) {
    const held = await goodsHeld(player);
    const lacking = goods.find((good) => !held.includes(good));
    if (!lacking) break;
    if (goes === MOST_GOES) throw new Error(`${goes} goes brought no ${lacking}`);
    await source.go(player, lacking, goes);
  }
  await player.tap('exitRoom');
  await goToMap(player, shangRenType === 1 ? 'CityPrefab' : 'GuChangJing');
  await haggleAndDeliver(player);
}
