/*
 * Plays the dealer's screen from prepared saves, and checks both what is seen and what is saved.
 * `ordering` builds a save from the game's own order rules, so goods and areas needn't be listed
 * here. The three runs cover haggling up to the limit with a delivery, refreshing with goods
 * lacking, and payment in yuanbao without a finished video.
 */
import { bagOf, idsOf } from '../../../../tests/goods';
import { expect, playThrough } from '../../../../tests/player';
import { GuideStage } from '../../../core/save';
import type { DealerArea } from '../../../rules/goods/areas';
import { orderOf } from '../../../rules/goods/order';

const DEALER_SCREEN = 57;
const goodsOf = (area: DealerArea) => orderOf(area).map(({ goodId }) => goodId);

/** Opens her screen with the order for an area, of whose goods the bag holds some twice. */
const ordering = (area: DealerArea, held = goodsOf(area), more = {}) => ({
  scene: 'GDaoYeShouGou' as const,
  save: {
    firstStepIndex: GuideStage.FirstOrder,
    curJuQingUnLockIndex: '',
    canInterGameList: [DEALER_SCREEN],
    daoyeGoodList: orderOf(area),
    bagGoodsList: bagOf(held, 2),
    ...more,
  },
});

// One raise takes the total from 11万 to 19万, and four more take it to 51万. Each adds the same 8万,
// so 80% is counted from the base value and not from the last price.
playThrough(
  'the first order is haggled over and delivered',
  ordering('长白山脉'),
  async (player) => {
    await player.wait(1);
    await player.see('收购总价：11万');
    await player.tap('加价出售');
    await player.see('收购总价：19万');
    await player.tap('加价出售', 4);
    await player.see('收购总价：51万');
    await player.see('410%');
    await player.tap('加价出售');
    await player.see('已经是最大议价');
    // At the top price a refresh is refused as well, with the same tip.
    await player.tap('刷新收购单');
    await player.see('已经是最大议价');

    await player.tap('交 货');
    expect(await player.sees('交 货')).toBe(false);
    // The bag held two of each good and the order takes one, so one of each is left.
    expect(await player.save()).toMatchObject({
      money: 510000,
      firstStepIndex: GuideStage.Jade,
      daoyeGoodList: [],
      bagGoodsList: bagOf(goodsOf('长白山脉')),
    });
  },
);

// The bag holds just one kind of goods, so the delivery is refused and the order stays open for
// haggling.
playThrough(
  'refreshes never lower the price',
  ordering('顾氏水产2', idsOf('耀州瓷')),
  async (player) => {
    await player.wait(1);
    await player.tap('交 货');
    await player.see('数量不够交货');
    await player.tap('加价出售');
    await player.tap('刷新收购单', 4);
    await player.see('已达最大刷新次数，提交订单可以重置刷新次数');
    const lines = (await player.save()).daoyeGoodList as { buyPercent: number }[];
    expect(lines).toHaveLength(8);
    // The run expects a lower bound instead of a fixed value, and then that the screen shows the
    // very percentage that was saved.
    expect(lines[0]?.buyPercent).toBeGreaterThanOrEqual(90);
    await player.see(`${lines[0]?.buyPercent}%`);
  },
);

// With videos closed early the raise isn't booked, so the yuanbao paid at the end is the price of
// the untouched order.
playThrough(
  'beyond the gate she pays in yuanbao',
  { ...ordering('秦王陵2', undefined, { jinBiYuanBaoShowStatus: 1 }), videos: 'closed' },
  async (player) => {
    await player.wait(1);
    await player.see('元宝');
    await player.see('秦王陵');
    await player.swipe('contentLayout', 0, 500);
    await player.wait(1);
    // Swiping the list puts the first hint away; tapping a good brings its source back.
    expect(await player.isSeen('huoyuanNode')).toBe(false);
    await player.tap('云梦秦简');
    await player.see('秦王陵');
    // Long enough for the hint to go away by itself.
    await player.wait(3.1);
    expect(await player.isSeen('huoyuanNode')).toBe(false);
    await player.tap('加价出售');
    await player.see('广告未观看完');
    await player.tap('交 货');
    expect(await player.save()).toMatchObject({ money: 0, yuanBao: 5282200 });
  },
);
