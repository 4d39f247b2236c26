/*
 * Plays through the grocery as a player would, by taps and swipes, and checks what is seen and
 * what is saved. The first plays follow tasks of the story that need goods from the shop. The
 * later ones start in the shop with a fixed shelf and purse from `stocked`, so that counts and
 * prices can be worked out beforehand.
 */
import { idOf } from '../../../../tests/goods';
import { expect, playThrough } from '../../../../tests/player';
import { Good } from '../../../rules/good';
import { handIn } from '../../goods/bag/bag.steps';
import { goHome, goToPlace, inTown } from '../../places/shared/map/map.steps';
import { currentTask } from '../../story/tasks/tasks.steps';
import { buyBirthTools, buyGood, goShopping, openSlot, shelfOf } from './grocery.steps';

playThrough(
  'the tools for the birth are bought and brought home',
  { task: 'BuyBirthTools' },
  async (player) => {
    await buyBirthTools(player);
    await goHome(player);
    expect(await currentTask(player)).toBe('DeliverBaby');
  },
);

playThrough(
  'the first shelf lacks the swaddling cloth',
  { task: 'BuyBirthTools' },
  async (player) => {
    await goToPlace(player, 'xiaomaibu');
    await player.see('没你要的？');
    const shelf = await shelfOf(player);
    // The slots are compared by place, so this fixes the order of the first shelf as well as its
    // stock of two each. Slot 1 is left open.
    expect([shelf[0], shelf[2], shelf[3]]).toEqual(
      [Good.Gauze, Good.Scissors, Good.Medicine].map((goodId) => ({ goodId, saveNum: 2 })),
    );
    expect(shelf.map(({ goodId }) => goodId)).not.toContain(Good.Swaddle);
    await player.tap('心愿清单');
    await player.see('交 货');
  },
);

// Each entry holds the task, the good that ends it and the index the story is at afterwards.
for (const [task, good, next] of [
  ['BuyFireworks', Good.Fireworks, 'WX_4'],
  ['BuyNewClothes', Good.NewClothes, 'DH_9'],
] as const) {
  playThrough(`buying its good ends ${task}`, { task, save: { money: 10_000 } }, async (player) => {
    await goShopping(player, good);
    expect(await player.save()).toMatchObject({ curJuQingUnLockIndex: next });
  });
}

playThrough(
  'the last piece of the disguise starts the next task',
  inTown('BuyDisguise', { money: 165_000 }),
  async (player) => {
    await goToPlace(player, 'xiaomaibu');
    for (const good of [Good.Wig, Good.GoldGlasses, Good.Tie]) await buyGood(player, good);
    // Three of the four pieces must not be enough, so the task is checked before the last one too.
    expect(await currentTask(player)).toBe('BuyDisguise');
    await buyGood(player, Good.MuscleShirt);
    expect(await currentTask(player)).toBe('DisguiseHero');
  },
);

playThrough(
  'the milk powder is bought, and counts only at home',
  { task: 'BuyMilkPowder' },
  async (player) => {
    await goShopping(player, Good.MilkPowder);
    // Buying isn't enough here: the task has to be still the same in town, and ends after the
    // powder is handed in at home.
    expect(await currentTask(player)).toBe('BuyMilkPowder');
    await goHome(player);
    await handIn(player);
    expect(await player.save()).toMatchObject({ money: 0, curJuQingUnLockIndex: 'WX_7' });
  },
);

/** Fifteen eggs at 2 gold, no lollipops, and two fireworks at 7000. */
const stocked = (money: number) => ({
  task: 'DeliverBaby' as const,
  scene: 'XiaoMaibu' as const,
  save: {
    money,
    kuaiDiList: [15, 0, 2, 1, 3, 5, 5, 5, 5].map((saveNum, n) => ({
      goodId: n === 2 ? Good.Fireworks : idOf('鸡蛋') + n,
      saveNum,
    })),
  },
});

playThrough(
  'the count keeps within the stock, and the price within the purse',
  stocked(29),
  async (player) => {
    // Slot 1 holds none, so the tap must not open the popup.
    await openSlot(player, 1);
    expect(await player.isSeen('tankuang')).toBe(false);
    await openSlot(player, 0);
    // The count starts at 1, and minus has to leave it there.
    await player.tap('minus');
    await player.see('数量：1');
    // A tap lands in the middle of the slider: half of 15 is 7.5, rounded up to 8.
    await player.tap('numSlider');
    await player.see('数量：8');
    await player.swipe('numSlider', -200, 0);
    await player.see('数量：1');
    await player.swipe('numSlider', 200, 0);
    // The swipe has already taken all 15, so plus must not go beyond them.
    await player.tap('plus');
    await player.see('数量：15');
    // Fifteen eggs cost 30, one more than the 29 in the purse. One fewer costs 28, which leaves 1
    // gold and 1 egg.
    await player.tap('btn_open');
    await player.see('余额不足，请去地摊或者商人处换钱再来！');
    await player.tap('minus');
    await player.tap('btn_open');
    await player.wait(1);

    // The restart shows that the purchase was saved, and not just drawn on the screen.
    await player.restart();
    expect(await player.save()).toMatchObject({ money: 1 });
    expect((await shelfOf(player))[0]).toEqual({ goodId: idOf('鸡蛋'), saveNum: 1 });
  },
);

playThrough(
  'a video leads from good to good, and fireworks end no other task',
  stocked(7002),
  async (player) => {
    await player.tap('全部兑换');
    // Slot 1 is empty and gets skipped, so the fireworks follow the eggs. The money is what the
    // player has before each purchase: 7002, then 7000 after one egg.
    for (const [price, money] of [
      ['单价：2', 7002],
      ['单价：7000', 7000],
    ] as const) {
      await player.see(price);
      expect((await player.save()).money).toBe(money);
      // Lets the popup's glide of 0.3 seconds end before it is tapped.
      await player.wait(0.4);
      // The second tap must neither buy another piece nor buy the next good; the money seen
      // afterwards would show it.
      await player.doubleTap('btn_open');
    }
    // What he doesn't buy, he closes, and sees the next one.
    for (let place = 4; place <= 9; place++) {
      // The places count from 1, so 4 to 9 are the slots 3 to 8. Closing the ninth ends the round.
      await player.see(`（${place}/9）`);
      await player.wait(0.4);
      await player.tap('closeBtn');
    }
    expect(await player.isSeen('tankuang')).toBe(false);
    // The purse held exactly one egg and one firework, hence 0. The task is still the one it
    // started with, though fireworks end another.
    expect([(await player.save()).money, await currentTask(player)]).toEqual([0, 'DeliverBaby']);
  },
);

playThrough(
  'a closed video leaves the shelf',
  { ...stocked(0), videos: 'closed' },
  async (player) => {
    await player.tap('重新进货');
    await player.see('广告未观看完');
    // Without a finished video the reward doesn't run, so the saved shelf must equal the one the
    // play began with.
    expect(await shelfOf(player)).toEqual(stocked(0).save.kuaiDiList);
  },
);
