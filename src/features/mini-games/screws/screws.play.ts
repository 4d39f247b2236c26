/*
 * Plays the screw puzzle through its screens, from a level under way to a win, a loss or a prop.
 * Each run starts in town from a prepared save, enters the workshop and then compares what is seen
 * with the stored progress. The prepared columns and trays are small enough to work out by hand
 * which screws merge, which go to the part and when the tray is full.
 */
import { expect, type Player, playThrough } from '../../../../tests/player';
import type { ScrewProgress } from '../../../core/save';
import { Good } from '../../../rules/good';
import { newProgress } from '../../../rules/screws/puzzle';
import { openBanquetHall } from '../../businesses/tavern/tavern.steps';
import { countOf } from '../../goods/bag/bag.steps';
import { goToPlace, inTown } from '../../places/shared/map/map.steps';
import { takeAward } from '../shared/draw-game.steps';
import { earnCertificate, progressOf, takeScrew, winLevel } from './screws.steps';

/** In town, with a level under way. */
const underWay = (progress: Partial<ScrewProgress>) =>
  inTown('RenovateTavern', { saveGameProgressData_nls: { ...newProgress(), ...progress } });

/** Level 3, whose target is 6; each column begins with its own number. */
const ONE_PLACE_LEFT = underWay({
  curGuanQiaNum: 3,
  fangZhiQu_cellData: [4, 3, 2, 2],
  muBiaoQu_cellData: [6, 6, 6],
  paiQu_cellData: [6, 1, 2, 3, 4, 5, 1, 1].map((front) => [front, 5, 2, 6, 1, 3, 4]),
});

const LOST_LEVEL_2 = underWay({ curGuanQiaNum: 2, fangZhiQu_cellData: [4, 3, 2, 2, 1] });

/**
 * Level 1 needs 16 screws of number 4, so the one at the front of the first column wins it.
 */
const ONE_SCREW_LEFT = underWay({
  muBiaoQu_cellData: Array(15).fill(4),
  paiQu_cellData: [[4], [], [], [], [], [], [], []],
});

const tray = async (player: Player) => (await progressOf(player)).fangZhiQu_cellData;

const certificates = (player: Player) => countOf(player, Good.Certificate);

playThrough(
  'the first level earns the certificate for the banquet hall',
  inTown('RenovateTavern'),
  async (player) => {
    await earnCertificate(player);
    // One at once, and one from the popup.
    expect(await certificates(player)).toBe(2);
    expect(await progressOf(player)).toMatchObject({ curGuanQiaNum: 2, muBiaoQu_cellData: [] });
    expect(await player.isSeen('daluosi')).toBe(true);
    // Other sounds may have played as well. The second one comes when the wrench has finished its
    // turn.
    expect(await player.sounds()).toEqual(
      expect.arrayContaining(['GameDls/sound/合成螺丝', 'GameDls/sound/拧完螺丝后播一遍']),
    );
    await openBanquetHall(player);
    expect(await player.save()).toMatchObject({ curJuQingUnLockIndex: 'WX_14' });
  },
);

playThrough('a dealt level is won', LOST_LEVEL_2, async (player) => {
  // The start of the game has dealt the lost level again.
  await goToPlace(player, 'daluosi');
  expect(await certificates(player)).toBe(1);
  await winLevel(player);
  await player.wait(0.5);
  await player.tap('下一关');
  await player.see('第3关');
  // Still the one from before the win: the second level adds none.
  expect(await certificates(player)).toBe(1);
});

playThrough('a loss, a continue, and giving up', ONE_PLACE_LEFT, async (player) => {
  await goToPlace(player, 'daluosi');
  await player.tap('孔洞视频标');
  await player.until(async () => !(await player.isSeen('孔洞视频标')));
  // The tray holds four, and the extra place makes room for six. The 1 goes into the tray, the 6
  // is the target and goes to the part, and the 5 from column 5 fills the last place.
  await takeScrew(player, 1);
  await takeScrew(player, 0);
  expect(await player.isSeen('孔洞视频标')).toBe(false);
  await takeScrew(player, 5);
  await player.see('组装失败');
  await player.wait(0.5);
  await player.tap('continue');
  // Going on clears the tray but keeps the part: three target screws from the save and the one
  // just taken make 4 of 22.
  await player.until(async () => (await tray(player)).length === 0);
  await player.see('4/22');
  await player.loaded();
  expect(await player.isSeen('孔洞视频标')).toBe(true);

  while ((await tray(player)).length < 5) {
    const { paiQu_cellData: columns, fangZhiQu_cellData: held } = await progressOf(player);
    // Three equal screws merge, which would empty the tray again. So the loop takes the front with
    // the fewest copies in the tray, the leftmost on a tie. The 9 keeps an empty column from being
    // chosen.
    const copies = columns.map(([front]) => (front ? held.filter((n) => n === front).length : 9));
    await takeScrew(player, copies.indexOf(Math.min(...copies)));
  }
  await player.see('组装失败');
  await player.tap('确定');
  await goToPlace(player, 'daluosi');
  await player.see('0/22');
});

playThrough(
  'each prop is free once, and a closed video gives nothing',
  { ...ONE_PLACE_LEFT, videos: 'closed' },
  async (player) => {
    await goToPlace(player, 'daluosi');
    // The third screw of a column lies under the glass, which catches the tap.
    await expect(player.tap('luosi3_2')).rejects.toThrow('zhaoziNode');
    await player.tap('神指');
    await player.see('现在可点击场上任意一个螺丝');
    expect(await player.isSeen('神指/node2')).toBe(false);
    // No screw was taken with it, so it is still free.
    await player.restart();
    await goToPlace(player, 'daluosi');
    await player.tap('神指');
    await player.see('现在可点击场上任意一个螺丝');
    await player.wait(1.5);
    await player.tap('神指');
    await player.see('现在可点击场上任意一个螺丝');
    // A front screw leaves the cover off, so the prop is not used up yet. The next one, from
    // behind the front row, brings the cover back.
    await takeScrew(player, 0);
    await takeScrew(player, 3, 2);
    // The 6 went to the part, and the 2 from column 3 merged with the two in the tray into a 3.
    expect(await tray(player)).toEqual([4, 3, 3]);
    expect(await player.isSeen('zhaoziNode')).toBe(true);
    await player.tap('重排');
    await player.loaded();
    expect(await tray(player)).toEqual([]);

    await player.restart();
    await goToPlace(player, 'daluosi');
    const before = await progressOf(player);
    for (const offer of ['神指', '重排', '孔洞视频标']) {
      await player.tap(offer);
      await player.see('广告未观看完');
      // All three offers show the same message, so the next check could otherwise be met by the
      // last one.
      await player.wait(3);
    }
    expect([await progressOf(player), await player.isSeen('zhaoziNode')]).toEqual([before, true]);
  },
);

playThrough('a win that was left unseen comes back once', ONE_SCREW_LEFT, async (player) => {
  await goToPlace(player, 'daluosi');
  await player.tap('luosi0_0');
  // The level is already won, so dealing it anew is refused.
  await player.tap('重排');
  await player.see('当前关卡已经完成，等待下一关');
  await player.tap('exitRoom');
  await player.wait(4);
  // Leaving before the award gives nothing yet; it waits for the next visit.
  expect(await certificates(player)).toBe(0);
  await goToPlace(player, 'daluosi');
  await takeAward(player);
  await player.tap('下一关');
  await player.see('第2关');
});

playThrough('or at the next start of the game', ONE_SCREW_LEFT, async (player) => {
  await goToPlace(player, 'daluosi');
  await player.tap('luosi0_0');
  // Restarts right after the winning tap, so the win has to come from the save, and the award
  // appears without a visit to the workshop.
  await player.restart();
  await takeAward(player);
  expect([await certificates(player), (await progressOf(player)).curGuanQiaNum]).toEqual([2, 2]);
});
