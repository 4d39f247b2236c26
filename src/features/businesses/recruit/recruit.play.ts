import { expect, type Player, playThrough } from '../../../../tests/player';
import { downtown, goToPlace } from '../../places/shared/map/map.steps';
import { hire } from './recruit.steps';

const SEWER = 2;
const NOBODY = { unLockTab: [], zhaoMuTime: 0, zhaoMuBeiShu: 1 };
const LEAVING = { unLockTab: [0], zhaoMuTime: 6, zhaoMuBeiShu: 2 };

const townRecords = async (player: Player) => (await player.save()).meiNvZhaoMuData as unknown[];

playThrough('three secretaries are hired', downtown('FindDragonPendant'), async (player) => {
  await goToPlace(player, 'rk_meiShiCheng');
  await player.tap('招募模特');
  await player.see('单个招募效果持续1小时');
  expect(await player.isSeen('btnLeft')).toBe(false);
  for (const [page, times] of [2, 4, 8].entries()) {
    await hire(player, page);
    await player.see(`收益已提升至${times}倍`);
    await player.wait(4);
  }
  await player.see('2:59:');
  expect(await player.isSeen('btnRight')).toBe(false);
  await player.tap('page_2/btnZhaoMuAD');
  await player.wait(3);
  expect(await player.sees('收益已提升至')).toBe(false);
  expect(await townRecords(player)).toMatchObject([{ unLockTab: [0, 1, 2] }, NOBODY, NOBODY]);
  await player.tap('meiNvZhaoMu/exitRoom');
  expect(await player.exists('meiNvZhaoMu')).toBe(false);
});

playThrough(
  'a secretary who has left is offered again at the next visit',
  { task: 'RenovateTavern', save: { meiNvZhaoMuData: [NOBODY, NOBODY, LEAVING] } },
  async (player) => {
    await player.open('MeiNvZhaoMu', SEWER);
    await player.see('后刷新');
    await player.until(async () => !(await player.sees('后刷新')), 12);
    await player.see('已招募');
    await player.tap('meiNvZhaoMu/exitRoom');
    await player.open('MeiNvZhaoMu', SEWER);
    await hire(player, 0);
    expect((await townRecords(player))[SEWER]).toMatchObject({ zhaoMuBeiShu: 2 });
  },
);

playThrough(
  'a tea farmer who has left is offered again at once',
  { task: 'EarnGrainMoney', scene: 'ChaChangZhaoMu', save: { chaChangZhaoMuData: LEAVING } },
  async (player) => {
    await player.see('后刷新');
    await player.until(async () => !(await player.sees('后刷新')), 12);
    for (const page of [0, 1, 2]) {
      await hire(player, page);
      await player.wait(4);
    }
    expect((await player.save()).chaChangZhaoMuData).toMatchObject({ zhaoMuBeiShu: 8 });
  },
);

playThrough(
  'the smelter gets five engines',
  { task: 'SmeltYuanbao', scene: 'YeLianChangZhaoMu' },
  async (player) => {
    for (const page of [0, 1, 2, 3, 4]) {
      await hire(player, page);
      await player.wait(4);
    }
    expect((await player.save()).yeLianChangZhaoMuData).toMatchObject({ zhaoMuBeiShu: 6 });
  },
);

playThrough(
  'a closed video hires nobody, and frees the button',
  { task: 'EarnGrainMoney', scene: 'ChaChangZhaoMu', videos: 'closed' },
  async (player) => {
    for (let tries = 0; tries < 2; tries++) {
      await player.tap('page_0/btnZhaoMuAD');
      await player.see('广告未观看完', 10);
      await player.until(async () => !(await player.sees('广告未观看完')), 10);
    }
    expect((await player.save()).chaChangZhaoMuData).toEqual(NOBODY);
  },
);
