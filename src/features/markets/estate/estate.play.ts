import { expect, type Player, playThrough } from '../../../../tests/player';
import type { FangChanPrice } from '../../../core/save';
import { goToPlace } from '../../places/shared/map/map.steps';

const goldOf = async (player: Player) => (await player.save()).money as number;

playThrough(
  'a house is bought, and sold at the next price',
  { task: 'BuyOutLinGroup', save: { money: 1_000_000 } },
  async (player) => {
    await goToPlace(player, 'rk_lianJiaFangChan');
    await player.see('还在犹豫什么？机会不要错过');
    await player.tap('茅草屋/buyNode');
    expect(await player.save()).toMatchObject({
      money: 0,
      myFangChanData: { 茅草屋: { buyPrice: 1_000_000 } },
    });
    await player.tap('旧平房/buyNode');
    await player.see('余额不足！');

    await player.tap('刷新房价');
    await player.see('新价出炉');
    const { 茅草屋 } = (await player.save()).FangChansData as Record<string, FangChanPrice>;
    expect(茅草屋?.curPrice).not.toBe(1_000_000);
    await player.see('购买价：100');
    await player.tap('茅草屋/saleNode');
    expect(await goldOf(player)).toBe(茅草屋?.curPrice);
    expect(await player.isSeen('茅草屋/buyNode')).toBe(true);

    await player.tap('大平层');
    await player.see('小复式');
    await player.tap('大别墅');
    await player.swipe('scrollNode', 0, 400);
    await player.wait(1);
    expect(await player.isSeen('欧式别墅/buyNode')).toBe(true);
    await player.tap('FangChan/exitRoom');
  },
);
