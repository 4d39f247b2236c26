/*
 * Plays the visit to the son from its start until the scene has closed by itself, with no result
 * to tap away.
 */
import { expect, type Player } from '../../../../../tests/player';
import { openSceneOf } from '../scenes.steps';

/** Task VisitSon. */
export async function visitSon(player: Player, spots = ['nvTouchArea', 'xiaoHaiTouchArea']) {
  await openSceneOf(player, 'VisitSon');
  for (const spot of spots) {
    // Checked before each tap, so the toy may not appear after just one spot.
    expect(await player.isSeen('挖机')).toBe(false);
    await player.tap(spot);
    await player.wait(2);
  }
  await player.drag('挖机', '门缝');
  await player.wait(3.6);
  await player.see('完成父子情感上的隔空交流');
  await player.until(async () => !(await player.exists('FuZiJiaoLiu')), 1);
}
