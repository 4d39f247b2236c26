/*
 * Plays the town map as a player would, tapping nodes by name and then reading the screen and the
 * save. A play starts from a story task, sometimes with save values laid over it, and most go to
 * the town through toTown. Several check the guide, which refuses taps on other places while it
 * points somewhere.
 */
import { expect, type Player, playThrough } from '../../../../tests/player';
import { GuideStage } from '../../../core/save';
import { Good } from '../../../rules/good';
import { readDialogue } from '../../story/dialogue/dialogue.steps';
import { goHome, goToMap, goToPlace } from '../shared/map/map.steps';

const toTown = (player: Player) => goToMap(player, 'CityPrefab');

playThrough(
  'income gathers in bubbles',
  { task: 'RenovateTavern', save: { money: 0, shouYiMoneyCount: { 快递: 500_000_000 } } },
  async (player) => {
    await toTown(player);
    await player.see('5亿', 1.5);
    await player.tap('收益_快递');
    const { money, shouYiMoneyCount } = await player.save();
    // Income may gather again before the save is read, so the bounds are loose: at least the full
    // 500,000,000 in hand and under 5000 in the new pile.
    expect(money).toBeGreaterThanOrEqual(500_000_000);
    expect((shouYiMoneyCount as Record<string, number>).快递).toBeLessThan(5000);
    await player.wait(2);
    // The emptied bubble stays away at first and returns as income builds up.
    expect(await player.isSeen('收益_快递')).toBe(false);
    await player.until(() => player.isSeen('收益_快递'), 3.2);
  },
);

playThrough(
  'a locked place says how far off it is',
  { task: 'SellBelongings', save: { firstStepIndex: GuideStage.Chicken } },
  async (player) => {
    await toTown(player);
    expect(await player.isSeen('ditan/jieSuoQiPao')).toBe(true);
    expect(await player.isSeen('binghu/lockedSign')).toBe(true);
    expect(await player.isSeen('daoye')).toBe(false);
    await player.tap('binghu');
    // The number counts the tasks still to do, so it depends on where this task stands in the
    // story.
    await player.see('还差12个任务解锁');
    await goHome(player);
    expect(await player.exists('CityPrefab')).toBe(false);
  },
);

playThrough('the guide leads to the bins', { task: 'RepairWindow' }, async (player) => {
  await toTown(player);
  // Home is refused only once the guide is up, so the play waits for it before trying.
  await player.until(() => player.isSeen('shouzhiNode'));
  await expect(player.tap('回家')).rejects.toThrow();
  await player.tap('lajitong');
  expect(await player.save()).toMatchObject({
    firstStepIndex: GuideStage.Coat,
    unLockGameNameTab: [],
  });
});

playThrough('the fireworks end their task', { task: 'LightFireworks' }, async (player) => {
  const good = { goodId: Good.Fireworks, goodNum: 1 };
  // Shows that the fireworks were in the bag at the start; without this, their absence at the end
  // would prove nothing.
  expect((await player.save()).bagGoodsList).toContainEqual(good);
  await goToPlace(player, '好运烟花');
  expect(await player.isSeen('好运烟花')).toBe(false);
  const save = await player.save();
  expect(save.curJuQingUnLockIndex).toBe('WX_5');
  expect(save.bagGoodsList).not.toContainEqual(good);
});

// A row holds the starting task, the trader who must be visible, and the story index and guide
// step expected in the save after tapping her.
for (const [task, figure, next, step] of [
  ['MeetDealer', '城镇商人', 'WX_6', GuideStage.Jade],
  ['MeetNewDealer', '商人妹妹', 'WX_23', GuideStage.WayDowntown],
] as const) {
  playThrough(
    `task ${task}: the trader talks, and the guide leads to her`,
    { task },
    async (player) => {
      await toTown(player);
      expect(await player.isSeen(figure)).toBe(true);
      // The dialogue has to be read first, as the guide appears after it.
      await readDialogue(player);
      await player.until(() => player.isSeen('shouzhiNode'));
      await player.moment('guide');
      await player.tap('daoye');
      expect(await player.isSeen('shouzhiNode')).toBe(false);
      await player.loaded();
      expect(await player.save()).toMatchObject({
        curJuQingUnLockIndex: next,
        firstStepIndex: step,
      });
    },
  );
}

// It opens straight in the town with the hunt's prize already in the bag, so the hunting place is
// refused and the way home works.
playThrough(
  'with the chicken in the bag, the guide leads home',
  {
    task: 'HuntChicken',
    scene: 'CityPrefab',
    save: { bagGoodsList: [{ goodId: Good.Chicken, goodNum: 1 }] },
  },
  async (player) => {
    await player.until(() => player.isSeen('shouzhiNode'));
    await expect(player.tap('shoulie')).rejects.toThrow();
    await goHome(player);
    expect(await player.exists('CityPrefab')).toBe(false);
  },
);
