import { expect, type Player, playThrough } from '../../../../tests/player';
import { LEVEL_ORDER, recordOf } from '../../../rules/levels/records';

const AT_LIST = { scene: 'WZ_firstLevelSelectView' };

const isLocked = (player: Player, level: string) => player.isSeen(`${level}/lock`);

playThrough('the pages of the list', AT_LIST, async (player) => {
  const pages = Math.ceil(LEVEL_ORDER.length / 6);
  await player.see(`1/${pages}`);
  expect(await isLocked(player, '落难老太')).toBe(false);
  for (const level of ['公主请起床', '穿衣服', '西游演唱会', '乱飙谈判', '爱的囚牢']) {
    expect(await isLocked(player, level), level).toBe(true);
  }
  expect(await player.isSeen('pageNew/left')).toBe(false);
  await player.swipe('穿衣服', -260, 0);
  await player.see(`2/${pages}`);
  expect(await player.sees('解锁关卡')).toBe(false);
  await player.tap('pageNew/right', pages - 2);
  await player.wait(0.5);
  const titles = LEVEL_ORDER.slice(6 * (pages - 1)).map((level) => recordOf(level).title2);
  expect(await player.texts()).toEqual(expect.arrayContaining([`${pages}/${pages}`, ...titles]));
  expect(await player.isSeen('pageNew/right')).toBe(false);
  await player.tap('pageNew/left');
  await player.see(`${pages - 1}/${pages}`);
});

playThrough('videos unlock one level, or all for a day', AT_LIST, async (player) => {
  await player.tap('穿衣服');
  await player.see('0/3');
  await player.tap('解锁本关');
  await player.until(async () => !(await isLocked(player, 'page1/穿衣服')));
  expect(await isLocked(player, 'page1/爱的囚牢')).toBe(true);

  await player.tap('爱的囚牢');
  await player.see('解锁全部');
  await player.tap('解锁全部');
  await player.see('1/3');
  await player.restart();
  await player.tap('爱的囚牢');
  await player.see('1/3');
  await player.tap('解锁全部');
  await player.see('2/3');
  await player.tap('解锁全部');
  await player.until(async () => !(await player.exists('LevelUnlock')));
  expect(await isLocked(player, 'page1/爱的囚牢')).toBe(false);
});

playThrough(
  'without a level only the day is offered',
  { scene: 'WZ_LevelUnlock' },
  async (player) => {
    await player.see('0/3');
    expect(await player.sees('解锁本关')).toBe(false);
    await player.tap('解锁全部');
    await player.see('1/3');
  },
);

playThrough(
  'cleared levels wear a medal and light the milestones',
  {
    ...AT_LIST,
    save: { successLevels: [14, 0, 1, 2, 4, 3], levelNum_Array: [1, 1, 1, 1, 1, 1] },
  },
  async (player) => {
    await player.see('已通关5关');
    expect(await player.isSeen('穿衣服/success')).toBe(true);
    expect(await player.isSeen('爱的囚牢/xuanzhong')).toBe(true);
    expect(await player.isSeen('panzi1/发光钞票')).toBe(true);
    expect(await player.isSeen('panzi2/发光钞票')).toBe(false);
  },
);

playThrough('the camp downtown', { task: 'LeaseTavern', scene: 'ShiQuPrefab' }, async (player) => {
  await player.tap('rk_zongCaiXunLianYing');
  await player.see('每过1关智商+1');
  await player.tap('firstLevelSelectView/exitRoom');
  expect(await player.sees('每过1关智商+1')).toBe(false);
});
