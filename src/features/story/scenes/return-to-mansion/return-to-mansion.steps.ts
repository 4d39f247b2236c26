import { expect, type Player } from '../../../../../tests/player';
import { goToPlace } from '../../../places/shared/map/map.steps';
import { tapSpots } from '../scenes.steps';

/** From a home or a map, through the first act, into the hall. */
export async function enterByFrontDoor(player: Player) {
  await goToPlace(player, 'rk_daYuan');
  // The title floats over the picture at first.
  await player.wait(3.5);
  for (const head of [0, 1]) {
    await player.drag(`layer1/content/icon[${head}]`, `layer1/影子${head}`);
  }
  await player.until(() => player.isSeen('GuideMskNode'));
  await tapSpots(player, 'menPai', 'xiaoHaiShou', 'yueMuLian', 'yuPei');
  await player.until(async () => !(await player.isSeen('layer1')));
}

/** Task ReturnToMansion. It ends downtown. */
export async function returnToMansion(player: Player) {
  await enterByFrontDoor(player);
  await player.drag('手里照片', '林珊');
  expect(await player.isSeen('yuPei2')).toBe(false);
  await player.until(() => player.isSeen('放大撕碎的照片'));
  await player.wait(0.5);
  await tapSpots(player, '放大撕碎的照片', 'xiaoHaiLian', 'yuPei2');
  await player.until(async () => !(await player.exists('ChongFanHaoMen')));
}
