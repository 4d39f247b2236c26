/*
 * Plays scenarios in which a video arrives after the game has given up on it, and checks what
 * becomes of its reward. Each begins through `late` and asks with `askInVain`; then the player
 * leaves, pays, takes his goods or starts another round before the video comes. The bag, the save
 * or the screen must show the reward afterwards, without harm to what he has done meanwhile. The
 * order of the steps and the waits between them make up the case, so they cannot be moved freely.
 */
import { piecesInBag } from '../src/features/goods/bag/bag.steps';
import { stake as backCandidate, turnPage } from '../src/features/markets/curtain/curtain.steps';
import { sendCars } from '../src/features/mini-games/car-race/car-race.steps';
import { stake } from '../src/features/mini-games/cups/cups.steps';
import { takeAward } from '../src/features/mini-games/shared/draw-game.steps';
import { answer } from '../src/features/story/scenes/interview/interview.steps';
import { searchForVillageHead } from '../src/features/story/scenes/village-head-search/village-head-search.steps';
import { orderOf } from '../src/rules/goods/order';
import { bagOf } from './goods';
import { expect, type Player, playThrough } from './player';

// A video can appear when the game has stopped waiting for it and the player has gone on. Once he has
// watched it to the end it pays, wherever he is by then.

const late: typeof playThrough = (title, beginning, script) =>
  playThrough(title, { ...beginning, videos: 'late' }, script);

const GAVE_UP = '暂时没有视频';

/** Presses a button whose video comes too late. */
async function askInVain(player: Player, button: string) {
  await player.tap(button);
  // Returns as soon as the game gives up, with the video still on its way. What a script does
  // directly after this call happens before the reward.
  await player.see(GAVE_UP, 11);
}

for (const [scene, button] of [
  ['FanLaji', '翻个够'],
  ['ShouLieChang', '五连发'],
  ['BingHu', '五连投'],
  ['JiaLiGong', 'btnAD'],
] as const) {
  late(
    `the draws of ${scene} come to a player who has left`,
    { task: 'AttackGarden', scene, save: { jiaLiGongFreeNum: 0 } },
    async (player) => {
      await askInVain(player, button);
      await player.tap('exitRoom');
      // Counted after leaving and before the award, so the difference is what the video alone has
      // brought.
      const before = await piecesInBag(player);
      await takeAward(player);
      expect(await piecesInBag(player)).toBe(before + (scene === 'JiaLiGong' ? 3 : 5));
    },
  );
}

late(
  'a go that is under way ends before that of the video begins',
  { task: 'SellBelongings', scene: 'TaoFen' },
  async (player) => {
    await askInVain(player, '五连掏');
    const before = await piecesInBag(player);
    await player.tap('疏 通');
    await takeAward(player);
    // The player's own go pays first, with one piece. The five draws of the video follow, which
    // makes 1 + 5 = 6 more than before.
    expect(await piecesInBag(player)).toBe(before + 1);
    await takeAward(player);
    expect(await piecesInBag(player)).toBe(before + 6);
  },
);

late(
  'goods that were taken meanwhile are doubled',
  { task: 'SellBelongings', scene: 'FanLaji' },
  async (player) => {
    await player.tap('翻一翻');
    await player.see('恭喜获得');
    await player.wait(1);
    const before = await piecesInBag(player);
    await askInVain(player, '双倍领取');
    await player.tap('放入背包');
    expect(await piecesInBag(player)).toBe(before + 1);
    // The single piece is in the bag by now. The video arrives during this wait and has to add a
    // second one there, since the award box is closed.
    await player.wait(4);
    expect(await piecesInBag(player)).toBe(before + 2);
  },
);

late(
  'a double round while the table is taken',
  { task: 'SellBelongings', scene: 'HaoYunBaoPeng', save: { money: 1000 } },
  async (player) => {
    await stake(player, '10%');
    await askInVain(player, '二连开');
    await player.tap('btn_start');
    // Waits for the player's own round, whichever way it ends. Two stakes of 100 leave 1000 − 200
    // = 800 after a loss; a win brings 200 back and makes it 1000 again.
    await player.until(async () => {
      const texts = (await player.texts()).join();
      return texts.includes('恭喜您选对了') || texts.includes('运气不佳');
    }, 4);
    // Each of the two rounds has taken its stake.
    expect([800, 1000]).toContain((await player.save()).money);
  },
);

late(
  'a cleared road is kept for the next run',
  { task: 'MeetDealer', scene: 'SaiChe' },
  async (player) => {
    await player.tap('接到188个红包');
    await askInVain(player, '龙让路\n就一次');
    await sendCars(player);
    await player.see('重新开始');
    // Gives the video time to arrive while the crashed run is still on the screen.
    await player.wait(3);
    await player.tap('重新开始');
    await player.tap('龙让路\n就一次');
    await player.wait(0.1);
    // Neither the message nor `btn_ad` may be there: the press has used the road that was kept and
    // has not asked for another video.
    expect([await player.sees(GAVE_UP), await player.isSeen('btn_ad')]).toEqual([false, false]);
  },
);

late(
  'the packets of a crashed run, when the next has crashed, too',
  { task: 'MeetDealer', scene: 'SaiChe' },
  async (player) => {
    const count = async () => (await player.texts()).find((text) => text.endsWith('/188'));
    await player.tap('接到188个红包');
    await sendCars(player);
    const caught = await count();
    // With nothing caught, the last check could not tell a continued run from a new one, which
    // starts at 0.
    expect(caught).not.toBe('0/188');
    await askInVain(player, '复活继续');
    await player.tap('重新开始');
    await sendCars(player);
    await player.wait(4);
    await player.tap('重新开始');
    await player.wait(0.1);
    // The count must be that of the run for which the video was asked, not that of the second
    // crash.
    expect(await count()).toBe(caught);
  },
);

late(
  'plants that replace one being picked stay',
  { task: 'HealWife', scene: 'BaiCaoJi' },
  async (player) => {
    const ripe = async () => {
      const { baiCaoJiList } = await player.save();
      return (baiCaoJiList as { saveNum: number }[]).filter(({ saveNum }) => saveNum > 0).length;
    };
    await askInVain(player, 'btnRefresh');
    // The picking is under way when the video replaces the plants. Its end must not clear the new
    // plant in the same place.
    await player.tap('f_0');
    await player.see('恭喜获得');
    await player.wait(3);
    await player.tap('放入背包');
    // All six count as ripe, the picked place included.
    expect(await ripe()).toBe(6);
  },
);

late(
  'the headlines of the exchange',
  { task: 'BuyOutLinGroup', scene: 'GuPiao' },
  async (player) => {
    await askInVain(player, '查阅');
    // The headlines have to reach the player outside the exchange, where he asked for them.
    await player.tap('exitRoom');
    await player.see('悄悄告诉你');
  },
);

late(
  'the return on a candidate, to a player who has left',
  { task: 'CastHeroine', scene: 'DianYingTouZi' },
  async (player) => {
    await backCandidate(player, 3);
    await askInVain(player, '免费投资');
    await player.tap('exitRoom');
    await player.see('回报：');
    const { money, curJuQingUnLockIndex } = await player.save();
    // The return depends on chance, so either of the two sums will do.
    expect([1_635_000, 654_000]).toContain(money);
    expect(curJuQingUnLockIndex).toBe('WX_15');
  },
);

late(
  "the return on a candidate, while the next one's curtain rises",
  { task: 'CastHeroine', scene: 'DianYingTouZi', save: { money: 1_090_000 + 967_500 } },
  async (player) => {
    await backCandidate(player, 3);
    await askInVain(player, '免费投资');
    await turnPage(player);
    await player.tap('labM');
    await player.see('回报：');
    await player.wait(3);
    await backCandidate(player, 1);
    // The player starts with just the two stakes, 1,090,000 + 967,500, so what he has now is the
    // return of the first candidate: 1.5 × 1,090,000 = 1,635,000 or 0.6 × 1,090,000 = 654,000.
    expect([1_635_000, 654_000]).toContain((await player.save()).money);
  },
);

late(
  'draws that wait for a go, to a player who leaves before its end',
  { task: 'SellBelongings', scene: 'TaoFen' },
  async (player) => {
    await askInVain(player, '五连掏');
    const before = await piecesInBag(player);
    // Delays the go so that the video comes while it is still running and its draws have to wait.
    await player.wait(2);
    await player.tap('疏 通');
    await player.wait(3);
    await player.tap('exitRoom');
    await takeAward(player);
    // Five, not six: the go that was left before its end brings nothing, but the draws of the
    // video are not lost with it.
    expect(await piecesInBag(player)).toBe(before + 5);
  },
);

late('the hint of a level, in the next', { level: 'jixiantaosheng' }, async (player) => {
  await askInVain(player, 'tishiAd');
  await player.tap('主页');
  await player.tap('退出关卡');
  await player.tap('落难老太');
  await player.wait(3);
  // Arrays must match in length here, so exactly one level may have its hint. The level entered
  // meanwhile must not get another.
  expect(await player.save()).toMatchObject({ wordGameAnswerUnlock: [{ flag: [1] }] });
});

late('a hint, while the player is offered more time', { level: 'example' }, async (player) => {
  await player.see('0:01', 90);
  await askInVain(player, 'tishiAd');
  await player.see('时间到', 2.9);
  // Time for the video to arrive while the offer is open. The hint must neither replace the offer
  // nor open on top of it.
  await player.wait(2);
  expect(await player.sees('时间到')).toBe(true);
  expect(await player.exists('tipPrefab')).toBe(false);
});

late(
  'a fee that the video would have saved',
  { task: 'DeliverBaby', save: { money: 12000 } },
  async (player) => {
    await player.tap('开始助产');
    await player.see('免费治疗', 62);
    await askInVain(player, '免费治疗');
    await player.tap('掏钱治病');
    await player.wait(0.1);
    // The fee is 10,000, so 12,000 − 10,000 = 2,000 remain until the video pays it back.
    expect(await player.save()).toMatchObject({ money: 2000 });
    await player.wait(4);
    expect(await player.save()).toMatchObject({ money: 12000 });
  },
);

late(
  'yuanbao that the video would have saved',
  { task: 'SearchForVillageHead', save: { yuanBao: 250_000 } },
  async (player) => {
    await searchForVillageHead(player, ['立即探查', '挽回损失', '休养生息']);
    // The loss of 100,000 has been taken in full; the video then returns it, from 150,000 to
    // 250,000.
    expect(await player.save()).toMatchObject({ yuanBao: 150_000 });
    await player.wait(4);
    expect(await player.save()).toMatchObject({ yuanBao: 250_000 });
  },
);

late(
  'a loan for the rent that was paid meanwhile',
  { task: 'LeaseFoodStreet', scene: 'MeiShiJieHeTong', save: { money: 480_000_000 } },
  async (player) => {
    await askInVain(player, '借币签约');
    await player.tap('签 约');
    // The rent takes all of the 480,000,000. The loan still comes afterwards, in the same amount,
    // though the contract no longer needs it.
    expect(await player.save()).toMatchObject({ money: 0 });
    await player.wait(4);
    expect(await player.save()).toMatchObject({ money: 480_000_000 });
  },
);

late(
  'a better price, to a player who has delivered',
  {
    scene: 'GDaoYeShouGou',
    save: { daoyeGoodList: orderOf('长白山脉'), bagGoodsList: bagOf(['卧龙', '凤雏']) },
  },
  async (player) => {
    await askInVain(player, '加价出售');
    await player.tap('交 货');
    const { money } = await player.save();
    await player.wait(4);
    // The delivery paid 110 parts and the video raises that to 190, so 1,100 would become 1,900.
    // The ratio is applied to all the money, which counts on a player who began with none. A
    // precision of −1 allows a difference of less than 5, for rounding.
    expect((await player.save()).money).toBeCloseTo(((money as number) * 190) / 110, -1);
  },
);

late('an assistant for a player who is trying again', { task: 'HireAssistant' }, async (player) => {
  await player.tap('startBtnTask522');
  // This answer fails the interview, which brings up both the new attempt and the button for the
  // video.
  await answer(player, 2);
  await player.see('再来一次', 20);
  await askInVain(player, '钞能力');
  // The new attempt is under way when the video comes, and the assistant has to appear all the
  // same.
  await player.tap('再来一次');
  await player.see('林家奸细', 10);
});
