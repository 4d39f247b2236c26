/*
 * Plays through the tavern as a player would, tapping names and captions and comparing the screen
 * and the save with exact sums. Each scenario starts from a named point of the story with its own
 * gold and goods, so none depends on another. The figures hang together: an income per second,
 * such as 134, returns in the minute rate, in the bills and in the gold of the opening. Changed
 * prices or incomes in the rules mean new numbers here.
 */
import { expect, type Player, playThrough } from '../../../../tests/player';
import { zhaopinMoney } from '../../../rules/businesses/cashier';
import { Good } from '../../../rules/good';
import { downtown } from '../../places/shared/map/map.steps';
import {
  climbTo,
  enterTavern,
  finishRenovation,
  openBanquetHall,
  openRestaurant,
} from './tavern.steps';

const CERTIFICATE = [{ goodId: Good.Certificate, goodNum: 1 }];
const NO_GOLD = '余额不足，请去地摊或者商人处换钱再来！';

/**
 * Reads the save afresh at each call, so two calls around an action give the difference it made.
 */
const gold = async (player: Player) => (await player.save()).money as number;
/**
 * The income that waits uncollected in each restaurant, in the order of the save.
 */
const kept = async (player: Player) =>
  ((await player.save()).FengWeiHotelList as { baoliuEarnMoney: number }[]).map(
    ({ baoliuEarnMoney }) => baoliuEarnMoney,
  );

// When 'RenovateTavern' begins the tavern is bought and empty, and at 'CastHeroine' all nine
// restaurants operate.

playThrough(
  'the first restaurant opens, earns and grows',
  downtown('RenovateTavern', { money: 50_000 }),
  async (player) => {
    await enterTavern(player);
    expect(await player.isSeen('手指箭头')).toBe(true);
    await player.tap('食谱升级');
    await player.see('还没有菜馆营业');
    expect(await player.isSeen('header')).toBe(false);
    await player.tap('FengWeiHotelLevel/closeBtn');
    // The start money of 50,000 does not reach for 180,000, so this has to be refused.
    await player.tap('18万开业');
    await player.see(`${NO_GOLD}！`);
    await player.wait(4);
    expect(await player.isSeen('手指箭头')).toBe(false);

    await openRestaurant(player, 0);
    // The start money is spent, and 2010 is 15 times the income of 134 per second.
    expect(await gold(player)).toBe(2010);
    await player.see('00:00:50', 12);
    await player.see('134/秒', 60);
    await player.wait(5);
    // The finger stays down while the gold is read, which shows that touching a bill collects it
    // without waiting for the release.
    const finger = await player.touch('storey0/bill[0]');
    const collected = (await gold(player)) - 2010;
    await finger.lift();
    expect(collected).toBeGreaterThanOrEqual(5 * 134);
    // Income arrives in whole seconds, so what was collected is a multiple of 134.
    expect(collected % 134).toBe(0);
    // Another second may have passed since the touch, so one more 134 is allowed to be waiting.
    expect((await kept(player))[0]).toBeLessThanOrEqual(134);
    await player.wait(0.3);

    await player.tap('食谱升级');
    // 134 * 60 = 8040.
    await player.see('8040/分');
    await player.tap('shengjiBtn');
    await player.see('7119');
    await player.tap('升级x10');
    await player.see(NO_GOLD);
    // Closing and opening the list again brings the step back to a single level, with the price of
    // 648.
    await player.tap('FengWeiHotelLevel/closeBtn');
    await player.tap('食谱升级');
    await player.see('648');
    await player.tap('升级x1');
    await player.see('等级：51');
    await player.see('收益：4440/分');
    // Only the price of the one level is gone; the refused purchase of ten has cost nothing.
    expect(await gold(player)).toBe(2010 + collected - 648);
    await player.tap('FengWeiHotelLevel/closeBtn');
    await player.see('74/秒');

    await player.tap('FengWeiHotel/exitRoom');
    await enterTavern(player);
    expect(await player.isSeen('手指箭头')).toBe(false);
  },
);

playThrough(
  'storey by storey up to the banquet hall',
  downtown('RenovateTavern', { bagGoodsList: CERTIFICATE }),
  async (player) => {
    await enterTavern(player);
    // Each renovation is finished before the next storey is opened, from the ground floor to the
    // ninth.
    for (let storey = 0; storey <= 8; storey++) {
      await openRestaurant(player, storey);
      await finishRenovation(player, storey);
    }
    await player.see('2207/秒');
    await player.swipe({ x: -290, y: 200 }, 0, -400);
    await player.wait(4);
    // The certificate is still in the bag: opening the banquet hall asks for it but does not use
    // it up.
    expect(await player.save()).toMatchObject({
      curJuQingUnLockIndex: 'WX_14',
      bagGoodsList: CERTIFICATE,
    });
  },
);

playThrough(
  'the banquet hall alone will do',
  downtown('RenovateTavern', { money: 0, bagGoodsList: CERTIFICATE }),
  async (player) => {
    await openBanquetHall(player);
    // The hall needs no gold. The player starts with 0 and ends with 15 * 2207 = 33105, at the
    // same point of the story as after opening all storeys.
    expect(await player.save()).toMatchObject({ money: 15 * 2207, curJuQingUnLockIndex: 'WX_14' });
  },
);

// The videos break off early here, and the bag is not given a certificate.
playThrough(
  'without a certificate or a whole video nothing moves',
  { ...downtown('RenovateTavern'), videos: 'closed' },
  async (player) => {
    await enterTavern(player);
    await openRestaurant(player, 1);
    await player.tap('storey1/立即完成');
    await player.see('广告未观看完', 10);
    // The builder is still at work, so the unfinished video has not ended the renovation.
    await player.see('装修中');
    await climbTo(player, 8);
    await player.tap('storey8/KaiyeBtn');
    await player.see('请去技工学院获取设计师证');
    expect(await player.isSeen('storey8/KaiyeBtn')).toBe(true);
  },
);

playThrough(
  'all bills are collected at once, every five seconds',
  downtown('CastHeroine', { money: 0 }),
  async (player) => {
    await enterTavern(player);
    await player.wait(5);
    await player.tap('一键收取');
    const first = await gold(player);
    // The nine restaurants earn 8349 per second together, so five seconds bring at least 41745.
    expect(first).toBeGreaterThanOrEqual(5 * 8349);
    await player.wait(2);
    await player.tap('一键收取');
    // Two seconds after the first collection the button refuses, and the gold stays as it was.
    await player.see('您的操作太频繁了请稍后再试');
    expect(await gold(player)).toBe(first);
    // With the two seconds before, six have passed, which is enough for the button to work again.
    await player.wait(4);
    await player.tap('一键收取');
    expect(await gold(player)).toBeGreaterThan(first);
    await player.wait(1.5);
    await player.tap('食谱升级');
    // 8349 * 60 = 500940, shortened to 50万.
    await player.see('50万/分');
    await player.tap('FengWeiHotelLevel/closeBtn');
    await player.tap('智商提升');
    await player.see('8349/秒');
  },
);

playThrough(
  'the cashier is hired and trained',
  downtown('CastHeroine', { money: zhaopinMoney }),
  async (player) => {
    await enterTavern(player);
    expect(await player.isSeen('storey0/shouyinyuan')).toBe(false);
    await player.tap('收银员');
    await player.see('1级收银员技能');
    // Before she is hired there is no lower level to look back at and nothing to train.
    expect([
      await player.isSeen('btnLeft'),
      await player.isSeen('FengWeiHotelZhaoPin/shengjiNode'),
    ]).toEqual([false, false]);
    await player.tap('招聘');
    // No exact sum is expected, because gold can come in by itself once she works.
    expect(await gold(player)).toBeLessThan(1000);
    // Hiring gives level 1, so four trainings lead to the highest level, 5.
    for (const level of [2, 3, 4, 5]) {
      await player.tap('FengWeiHotelZhaoPin/shengjiNode');
      await player.see(`${level}级收银员技能`, 10);
      await player.wait(0.7);
    }
    await player.see('已满级');
    expect(await player.isSeen('btnRight')).toBe(false);
    await player.tap('btnLeft');
    await player.see('4级收银员技能');
    await player.tap('FengWeiHotelZhaoPin/closeBtn');

    await player.tap('一键收取');
    const before = await gold(player);
    await player.wait(3);
    expect(await player.isSeen('storey0/shouyinyuan')).toBe(true);
    // After three seconds nothing waits in the restaurants, yet the gold has grown: with a cashier
    // the income goes straight to the player.
    expect(await kept(player)).toEqual(Array(9).fill(0));
    expect(await gold(player)).toBeGreaterThan(before);
  },
);

playThrough(
  'a red packet that is left lying is paid at the next start, a taken one is not',
  downtown('RenovateTavern', { money: 230_000 }),
  async (player) => {
    await enterTavern(player);
    await openRestaurant(player, 0);
    // The 230,000 covers the first restaurant at 50,000 and this second one at 180,000.
    await player.tap('18万开业');
    await player.see('开业啦');
    await player.restart();
    await player.wait(1);
    // The packet taken at the first opening counts once, as 2010. The one left lying is worth 15
    // seconds of both incomes, 15 * 417 = 6255, which makes 8265 in all.
    expect(await gold(player)).toBe(2010 + 15 * (134 + 283));
  },
);
