/*
 * Plays the smelter from chosen tasks and saves: first three jades are forged into the map, then
 * ore is smelted into yuanbao by hand and by the automatic run. The steps tap and wait like a
 * player, and the results are read from the save or from the texts on screen. Several waits are
 * part of the check, because a load is paid some seconds after the tap that starts it. The forging
 * runs lease the place before they enter; the later ones start from tasks at which they can enter
 * without that step.
 */
import { bagOf } from '../../../../tests/goods';
import { expect, type Player, playThrough } from '../../../../tests/player';
import { Good, JADES } from '../../../rules/good';
import { countOf } from '../../goods/bag/bag.steps';
import { digOre } from '../../markets/mine/mine.steps';
import { rakeJades } from '../../mini-games/sewer/sewer.steps';
import { leasePlace } from '../../places/contract/contract.steps';
import { dismissTaskPanel } from '../../story/tasks/tasks.steps';
import { enterSmelter, forgeMap, leaveSmelter, smeltUpTo } from './smelter.steps';

/**
 * Reads the save afresh on each call, so two calls around a wait show whether a payment fell
 * between them.
 */
const yuanbao = async (player: Player) => (await player.save()).yuanBao;
/**
 * Meant for toMatchObject, which ignores the other fields of the save; a strict comparison with it
 * would fail.
 */
const FINISHED = { curUnLockMainTaskInfo: { Id: 0, IsFinish: true } };

playThrough(
  'three jades become the map, and leaving loses none',
  { task: 'ForgeMap', save: { bagGoodsList: bagOf(JADES) } },
  async (player) => {
    await leasePlace(player, 'rk_yelianchang');
    await enterSmelter(player);
    await player.moment('jades');
    await player.tap('仿制藏宝图');
    await player.wait(0.5);
    await player.moment('lever');
    await player.wait(2.7);
    await player.moment('riding');
    await player.wait(2.3);
    await player.moment('forged');
    // The player leaves about 5.5 seconds after the tap (0.5 + 2.7 + 2.3), when the map has been
    // shown but not yet awarded.
    await leaveSmelter(player);
    // Gives a late award time to appear before the two checks that there was none.
    await player.wait(2);
    expect(await player.sees('恭喜获得')).toBe(false);
    expect((await player.save()).bagGoodsList).toEqual(bagOf(JADES));

    // The same three jades must suffice for a second attempt, which ends with the map as the only
    // good in the bag.
    await forgeMap(player);
    expect(await player.save()).toMatchObject({
      ...FINISHED,
      bagGoodsList: bagOf([Good.ForgedMap]),
    });
  },
);

playThrough('from the sewer to the map', { task: 'ForgeMap' }, async (player) => {
  await rakeJades(player);
  await leasePlace(player, 'rk_yelianchang');
  await forgeMap(player);
  expect(await player.save()).toMatchObject(FINISHED);
  // One jade kind stands for the three here; the run above compares the whole bag.
  expect([await countOf(player, Good.Nephrite), await countOf(player, Good.ForgedMap)]).toEqual([
    0, 1,
  ]);
});

playThrough(
  'two jades are not enough',
  { task: 'ForgeMap', save: { bagGoodsList: bagOf([Good.Nephrite, Good.Chalcedony]) } },
  async (player) => {
    await leasePlace(player, 'rk_yelianchang');
    await enterSmelter(player);
    await player.moment('lacking');
    await player.tap('仿制藏宝图');
    await player.see('道具不足');
  },
);

playThrough(
  'between the map and the gold there is no work',
  { task: 'TryForgedMap' },
  async (player) => {
    await enterSmelter(player);
    // Neither work nor hiring is offered, since currentMode gives 'closed' for a task after
    // ForgeMap and before SmeltYuanbao.
    for (const node of ['hcBtn', 'hechengCBT', 'zhaoMuNode'])
      expect(await player.isSeen(node)).toBe(false);
  },
);

playThrough(
  'by hand with four times the output',
  {
    task: 'SmeltYuanbao',
    videos: 'closed',
    save: {
      yuanBao: 0,
      bagGoodsList: bagOf([Good.GoldOre], 5),
      yeLianChangZhaoMuData: { unLockTab: [0, 1, 2], zhaoMuTime: 600, zhaoMuBeiShu: 4 },
    },
  },
  async (player) => {
    await enterSmelter(player);
    await player.see('效率x4');
    await player.moment('gold');
    await player.tap('冶炼元宝');
    // A load at x4 takes up to four tons: 5 - 4 leaves 1.
    await player.see('当前金矿石1吨');
    await player.tap('冶炼元宝');
    await player.see('机器运行中请稍后');
    await player.wait(4.5);
    // Still nothing after 4.5 seconds; one second later the load has paid 20, which is 5 yuanbao
    // times 4.
    expect(await yuanbao(player)).toBe(0);
    await player.wait(1);
    expect(await yuanbao(player)).toBe(20);
    await player.moment('paid');

    // Videos are closed in this run, so the automatic run must not start and its remaining time
    // stays 0.
    await player.tap('自动冶炼');
    await player.see('广告未观看完');
    expect(await player.save()).toMatchObject({ autoHeChangLeftTime: 0 });

    // The last ton pays a full load, at once for a player who leaves.
    await player.tap('冶炼元宝');
    // The ore is now used up, and this tap is answered with the lack of it although the load is
    // still running.
    await player.tap('冶炼元宝');
    await player.see('没有可合成的原料');
    await leaveSmelter(player);
    expect(await yuanbao(player)).toBe(40);
    // Longer than a load takes, so a second payment for the load already paid on leaving would
    // show up here.
    await player.wait(6);
    expect(await yuanbao(player)).toBe(40);
  },
);

playThrough(
  'the load on the belt is paid after the game was closed',
  { task: 'SmeltYuanbao', save: { yuanBao: 0, bagGoodsList: bagOf([Good.GoldOre], 3) } },
  async (player) => {
    await enterSmelter(player);
    await player.tap('冶炼元宝');
    await player.wait(6);
    await player.tap('冶炼元宝');
    await player.restart();
    await enterSmelter(player);
    // The first load paid 5 before the second went onto the belt; that one pays its 5 after the
    // restart. Two of the three tons are gone.
    expect([await yuanbao(player), await countOf(player, Good.GoldOre)]).toEqual([10, 1]);
  },
);

playThrough(
  'the automatic run does not count its first smelt',
  { task: 'SmeltYuanbao', save: { yuanBao: 0, bagGoodsList: bagOf([Good.GoldOre], 3) } },
  async (player) => {
    await enterSmelter(player);
    await player.see('效率 x N');
    await player.tap('自动冶炼');
    // The last digit of the seconds is left open, so the check holds for ten seconds of the
    // countdown.
    await player.see('自动合成剩余：29:5', 10);
    await player.wait(7);
    // Three tons bring 15 in the save, but the counter on screen leaves out the first 5 and shows
    // 10.
    expect(await player.texts()).toContain('已产生元宝：10');
    expect([await yuanbao(player), await countOf(player, Good.GoldOre)]).toEqual([15, 0]);
    expect(await player.isSeen('hcBtn')).toBe(false);
  },
);

for (const [task, total] of [
  ['SmeltYuanbao', 20_000],
  ['EarnGrainMoney', 200_000],
] as const) {
  playThrough(
    `${task}: the last thousand yuanbao, from the mine and with full staff`,
    { task, save: { yuanBao: total - 1000 } },
    async (player) => {
      // An old save is put back on this task, and told so.
      if (task === 'EarnGrainMoney') await dismissTaskPanel(player);
      // The ore must be in the bag first, because smeltUpTo throws as soon as ten seconds bring no
      // more yuanbao. At 5 yuanbao a ton, the missing 1000 would take 200 tons.
      await digOre(player, 250);
      await smeltUpTo(player, total);
      expect(await player.save()).toMatchObject({
        ...FINISHED,
        yeLianChangZhaoMuData: { zhaoMuBeiShu: 6 },
      });
    },
  );
}
