import type { Player } from '../../../../tests/player';
import { MANUAL_TEAS } from '../../../rules/good';
import { goToPlace } from '../../places/shared/map/map.steps';
import { pickGood } from '../shared/garden.steps';

/** The deed until it is signed, and the plantation afterwards. */
export async function goToPlantation(player: Player): Promise<void> {
  await goToPlace(player, 'rk_chuShiBuLuo');
  await player.wait(0.4);
}

/** Task SignForPlantation. It ends on the map. */
export async function signForPlantation(player: Player): Promise<void> {
  await goToPlantation(player);
  await player.see('一万五千元宝');
  await player.tap('签 约');
  await player.until(async () => !(await player.exists('ChaChangHeTong')));
}

/** Opens the scene of task SearchForVillageHead, above the plantation. */
export async function startSearch(player: Player): Promise<void> {
  await goToPlantation(player);
  await player.tap('startBtnTask541');
  await player.loaded();
}

/** Task PickManualTeas. It ends on the map. */
export async function pickManualTeas(player: Player): Promise<void> {
  await goToPlantation(player);
  for (const tea of MANUAL_TEAS) await pickGood(player, 'chaChangList', tea);
  await player.tap('ChaChang/exitRoom');
}
