/*
 * Plays the antiques market through its screens, from the map to the appraisal, and checks the
 * outcome against the visible texts and the save. Runs that need a known piece start from a
 * prepared offer with antique 5 on the first slot and just enough gold for it, so the money is 0
 * once it is bought. What a sale then brings can be read straight from the balance.
 */
import { idOf } from '../../../../tests/goods';
import { expect, type Player, playThrough } from '../../../../tests/player';
import { goToPlace } from '../../places/shared/map/map.steps';
import { appraise, buyPiece, fillFoodStreet, offerOf } from './antiques.steps';

/** On the first slot lies the figurine's head, for 800,000. */
const todayAntiqueIdList = [5, 18, 13, 11, 4, 18].map((goodId) => ({ goodId, isBuy: false }));
/**
 * The caller's fields are spread last, so they replace the money and the offer given here.
 */
const withHead = (save = {}) => ({
  task: 'OpenFiveStalls' as const,
  save: { money: 800_000, todayAntiqueIdList, ...save },
});

async function buyHead(player: Player): Promise<void> {
  await goToPlace(player, 'rk_guWanShiChang');
  await player.wait(1.5);
  await buyPiece(player, 0);
}

/** The controls of the appraisal that can be seen. */
async function controls(player: Player): Promise<string[]> {
  // Sorting frees the expected lists from the order of the controls on the screen.
  return (await player.texts()).filter((text) => /^鉴定 |获取次数|卖出|放入背包/.test(text)).sort();
}

playThrough(
  'recipes from the market fill the food street',
  { task: 'OpenFiveStalls' },
  async (player) => {
    await fillFoodStreet(player);
    expect(await player.save()).toMatchObject({ curJuQingUnLockIndex: 'WX_18' });
  },
);

const GENUINE = { name: '俑头', price: '480万', goodId: idOf('真俑头') };
const FAKE = { name: '假俑头', price: '40万', goodId: idOf('假俑头') };
/**
 * Six pieces at 800,000 use up the 4,800,000 exactly. Their 18 steps exceed one allowance of five,
 * so this run also passes through the refill by video.
 */
const SIX_HEADS = {
  money: 6 * 800_000,
  todayAntiqueIdList: todayAntiqueIdList.map((entry) => ({ ...entry, goodId: 5 })),
};

playThrough(
  'six heads are judged, and the stall is sold out',
  withHead(SIX_HEADS),
  async (player) => {
    await goToPlace(player, 'rk_guWanShiChang');
    for (const slot of todayAntiqueIdList.keys()) {
      await buyPiece(player, slot);
      // Each price is read before its step: the 800,000 paid, then 960,000 and 1,920,000 from the
      // table. The third step brings the verdict.
      for (const price of ['80万', '96万', '192万']) {
        expect(await player.texts()).toContain(price);
        await appraise(player);
      }
      // The verdict is drawn by chance, so either one is accepted, and name, price and bag entry
      // must then agree with it.
      const { name, price, goodId } = (await player.texts()).includes(FAKE.name) ? FAKE : GENUINE;
      await player.moment(`verdict ${name}`);
      expect(await player.texts()).toEqual(expect.arrayContaining([name, price]));
      expect(await controls(player)).not.toContain('提前卖出');
      await player.tap('放入背包');
      expect((await player.save()).bagGoodsList).toContainEqual(
        expect.objectContaining({ goodId }),
      );
    }
    // Leaving and returning shows that a sold-out offer is not drawn anew: its six entries remain,
    // and needsOffer asks for an empty list.
    await player.tap('huxingongyuanLayer/exitRoom');
    await goToPlace(player, 'rk_guWanShiChang');
    await player.wait(0.1);
    expect((await offerOf(player)).every(({ isBuy }) => isBuy)).toBe(true);
    expect(await player.isSeen('slot0')).toBe(false);
    expect(await player.save()).toMatchObject({ money: 0 });
  },
);

// Two steps raise the price to 1,920,000, which is paid once or twice onto a balance of 0.
for (const [sale, money] of [
  ['提前卖出', 1_920_000],
  ['翻倍卖出', 3_840_000],
] as const) {
  playThrough(`${sale} after two steps`, withHead(), async (player) => {
    await buyHead(player);
    await appraise(player);
    expect(await controls(player)).toEqual(['翻倍卖出', '鉴定 4/5']);
    await appraise(player);
    await player.tap(sale);
    await player.until(async () => !(await player.exists('jiandingLayer')));
    expect(await player.save()).toMatchObject({ money });
  });
}

playThrough(
  'the last free step ends the double sale',
  withHead({ appraisalIndex: 1 }),
  async (player) => {
    await buyHead(player);
    await player.tap('jiandingBtn');
    // Read while the step still runs: beginStep takes the last appraisal at the start, not at the
    // end.
    expect(await controls(player)).toEqual(['获取次数']);
    await player.wait(2);
    await player.tap('获取次数');
    await player.see('鉴定 5/5');
    await player.tap('jiandingBtn');
    // This tap falls into the running step and takes nothing: the count goes from 5 to 4, not to
    // 3.
    await player.tap('jiandingBtn');
    await player.wait(2);
    expect(await controls(player)).toEqual(['提前卖出', '鉴定 4/5']);
  },
);

playThrough(
  'closed videos give nothing, and leaving drops the piece',
  { ...withHead({ appraisalIndex: 0 }), videos: 'closed' },
  async (player) => {
    await buyHead(player);
    const { bagGoodsList } = await player.save();
    for (const button of ['获取次数', '翻倍卖出', '获取次数']) {
      await player.tap(button);
      await player.see('广告未观看完');
      await player.wait(4);
    }
    await player.tap('jiandingLayer/exitRoom');
    await player.tap('刷新古董');
    await player.see('广告未观看完');
    expect(await player.save()).toMatchObject({ money: 0, appraisalIndex: 0, bagGoodsList });
    // The slot stays sold although the piece was neither sold on nor put in the bag.
    expect((await offerOf(player))[0]).toEqual({ goodId: 5, isBuy: true });
  },
);

playThrough('too dear a piece and a closed popup cost nothing', withHead(), async (player) => {
  await goToPlace(player, 'rk_guWanShiChang');
  // Slot 2 holds antique 13 at 1,120,000, more than the 800,000 in hand.
  await player.tap('slot2');
  await player.see('金币不足！');
  await player.tap('slot0');
  await player.tap('fangruBeibao/closeBtn');
  expect(await player.save()).toMatchObject({ money: 800_000, todayAntiqueIdList });
});
