import { expect, playThrough } from '../../../../tests/player';
import { JADES } from '../../../rules/good';
import { goToPlace, inTown } from '../../places/shared/map/map.steps';
import { goodsHeld, takeAward } from '../shared/draw-game.steps';
import { rakeJades } from './sewer.steps';

playThrough('the rake brings the three jades', inTown('ForgeMap'), async (player) => {
  await rakeJades(player);
  expect(await goodsHeld(player)).toEqual(expect.arrayContaining(JADES));
  expect(await player.save()).not.toMatchObject({ curJuQingUnLockIndex: 'WX_25' });
});

playThrough(
  'digs are free, and videos open the tools',
  inTown('LeaseTavern', { money: 0, bagGoodsList: [] }),
  async (player) => {
    await goToPlace(player, 'taofen');
    await player.see('300 (0/2)');
    await player.moment('lent');
    await player.tap('疏 通');
    await takeAward(player);
    await player.tap('toggle2');
    await player.see('60');
    await player.tap('toggle3');
    await player.see('(1/2)');
    expect(await player.isSeen('toggle2/selected')).toBe(true);
    await player.tap('疏 通');
    await player.tap('toggle3');
    await takeAward(player);
    expect(await player.isSeen('toggle3/selected')).toBe(true);
    expect(await goodsHeld(player)).not.toEqual([]);
    expect(await player.save()).toMatchObject({
      money: 0,
      taofenArray: { tanhuang: 1, xichen: 2 },
    });
  },
);

playThrough(
  'no video is offered during a dig',
  { ...inTown('LeaseTavern'), videos: 'closed' },
  async (player) => {
    await goToPlace(player, 'taofen');
    await player.tap('toggle1');
    await player.tap('疏 通');
    await player.tap('五连掏');
    await player.wait(1.5);
    expect(await player.sees('广告未观看完')).toBe(false);
    await takeAward(player);
    await player.tap('五连掏');
    await player.see('广告未观看完');
  },
);
