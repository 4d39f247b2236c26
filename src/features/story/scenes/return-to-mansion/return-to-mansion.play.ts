/*
 * Plays the comeback in four runs: straight through, with the photo last and an early exit,
 * against a deadline about to pass, and before its task has come. The runs share the steps for the
 * front door, so a change in the first act affects three of them.
 */
import { expect, playThrough } from '../../../../../tests/player';
import { goToPlace } from '../../../places/shared/map/map.steps';
import { tapSpots } from '../scenes.steps';
import { enterByFrontDoor, returnToMansion } from './return-to-mansion.steps';

playThrough(
  'the comeback',
  { task: 'ReturnToMansion', save: { ChongFanHaoMenTimes: 500 } },
  async (player) => {
    await returnToMansion(player);
    const save = await player.save();
    expect(save).toMatchObject({ isChongFanHaoMen: true, curJuQingUnLockIndex: 'WX_21' });
    // The run began with 500 and the count goes down, so a figure this high shows that it was set
    // anew.
    expect(save.ChongFanHaoMenTimes).toBeGreaterThan(86_000);
    await player.see('顾家大院');
  },
);

playThrough(
  'the photo comes last, and leaving keeps nothing',
  { task: 'ReturnToMansion' },
  async (player) => {
    await enterByFrontDoor(player);
    await tapSpots(player, 'yuPei2', 'xiaoHaiLian');
    await player.drag('手里照片', '林珊');
    // Outlasts the 1.5 seconds of tearing, after which the jade's spot would be back had it not
    // been found already.
    await player.wait(2);
    expect(await player.isSeen('yuPei2')).toBe(false);
    // The scraps on the floor are the same photo.
    await player.tap({ node: '放大撕碎的照片', x: 150, y: -550 });
    // That tap fell 150 to the right of the close-up's place and 550 below it, near (524, 1110),
    // and his half lands at (520, 1110).
    expect(await player.isSeen('特写')).toBe(false);
    await player.tap('ChongFanHaoMen/exitRoom');
    await player.wait(5);
    expect(await player.save()).toMatchObject({ isChongFanHaoMen: false });
    await returnToMansion(player);
  },
);

playThrough(
  'the deadline can no longer pass once all is found',
  { task: 'ReturnToMansion', save: { ChongFanHaoMenTimes: 60 } },
  async (player) => {
    await enterByFrontDoor(player);
    await tapSpots(player, 'yuPei2', 'xiaoHaiLian');
    await player.drag('手里照片', '林珊');
    // Lets the count run down to its last 3 seconds before the final clue is found.
    await player.until(async () => Number((await player.save()).ChongFanHaoMenTimes) <= 3, 60);
    await tapSpots(player, '放大撕碎的照片');
    await player.until(async () => !(await player.exists('ChongFanHaoMen')));
    expect(await player.exists('cfhmFailNode')).toBe(false);
    expect(await player.save()).toMatchObject({ isChongFanHaoMen: true });
  },
);

playThrough('before his time he is mocked at the gate', { task: 'LeaseTavern' }, async (player) => {
  await goToPlace(player, 'rk_daYuan');
  await player.wait(3);
  // Either jeer will do, as chance picks the speaker; the first comes after 1 second.
  expect((await player.texts()).join()).toMatch(/叫花子|要饭的/);
  expect(await player.exists('ChongFanHaoMen/statusNode2')).toBe(false);
  await player.tap('ChongFanHaoMen/exitRoom');
  expect(await player.exists('ChongFanHaoMen')).toBe(false);
});
