import { idOf, idsOf } from '../../../../tests/goods';
import { expect, playThrough } from '../../../../tests/player';
import { GuideStage } from '../../../core/save';
import { Good } from '../../../rules/good';
import { orderOf } from '../../../rules/goods/order';
import { inBag, piecesInBag } from '../../goods/bag/bag.steps';
import { repairWindow } from '../../places/home/home.steps';
import { goToPlace, inTown } from '../../places/shared/map/map.steps';
import { takeAward } from '../shared/draw-game.steps';
import { fetchBoard } from './junkyard.steps';

playThrough(
  'the first rummage brings the board for the window',
  { task: 'RepairWindow' },
  async (player) => {
    await fetchBoard(player);
    expect(await inBag(player)).toMatchObject([{ goodId: Good.Board }]);
    expect([await player.exists('lajizhan'), await player.exists('CityPrefab')]).toEqual([
      false,
      false,
    ]);
    await repairWindow(player);
    expect(await player.save()).toMatchObject({
      firstStepIndex: GuideStage.Coat,
      curJuQingUnLockIndex: 'WX_2',
    });
  },
);

playThrough(
  'the tip about the board leaves the way out',
  inTown('RepairWindow'),
  async (player) => {
    await goToPlace(player, 'lajitong');
    await player.tap('翻个够');
    await takeAward(player);
    await player.see('重要提示');
    await player.tap('exitRoom');
    expect(await player.isSeen('lajitong')).toBe(true);
  },
);

playThrough(
  'a rummage brings one good, and a video five',
  inTown('SellBelongings'),
  async (player) => {
    await goToPlace(player, 'lajitong');
    await player.tap('翻一翻');
    await takeAward(player);
    await player.wait(2);
    expect([await piecesInBag(player), await player.sees('恭喜获得')]).toEqual([1, false]);

    await player.tap('翻个够');
    await takeAward(player);
    await player.wait(5);
    expect(await piecesInBag(player)).toBe(6);
    // The eleven cheapest never come with the video.
    expect((await inBag(player)).slice(1).every(({ goodId }) => goodId > idOf('独眼小熊'))).toBe(
      true,
    );
    expect(await player.sees('重要提示')).toBe(false);
  },
);

playThrough(
  'a closed video brings nothing',
  { ...inTown('SellBelongings'), videos: 'closed' },
  async (player) => {
    await goToPlace(player, 'lajitong');
    await player.tap('翻个够');
    await player.see('广告未观看完');
    await player.wait(2);
    expect([await piecesInBag(player), await player.sees('恭喜获得')]).toEqual([0, false]);
  },
);

playThrough(
  "every third rummage, and every video, serves the dealer's order",
  inTown('BuyMilkPowder', { daoyeGoodList: orderOf('垃圾桶') }),
  async (player) => {
    await goToPlace(player, 'lajitong');
    await player.tap('箭头向下');
    for (const button of ['翻一翻', '翻一翻', '翻一翻', '翻个够']) {
      await player.tap(button);
      await takeAward(player);
      await player.wait(0.5);
    }
    expect((await inBag(player)).map(({ goodId }) => goodId)).toEqual(
      expect.arrayContaining(idsOf('山海经', '周易')),
    );
    await player.tap('daoyeBtn');
    await player.see('交 货');
  },
);
