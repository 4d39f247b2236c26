import type { Player } from '../../../../../tests/player';

type MapName = 'CityPrefab' | 'ShiQuPrefab';

/** The buildings of downtown begin with "rk_". */
const mapOf = (building: string): MapName =>
  building.startsWith('rk_') || building === '玉佩卡槽' ? 'ShiQuPrefab' : 'CityPrefab';

async function leaveBy(player: Player, button: string): Promise<void> {
  await player.tap(button);
  await player.loaded();
}

/** From either home or either map. Nothing else may be open. */
export async function goToMap(player: Player, map: MapName): Promise<void> {
  await player.loaded();
  if (await player.exists('出门')) await leaveBy(player, '出门');
  if (!(await player.exists(map))) await leaveBy(player, '市区');
}

/** Goes to a building of the town or downtown, such as "ditan" or "rk_jiuLou", and taps it. */
export async function goToPlace(player: Player, building: string): Promise<void> {
  await goToMap(player, mapOf(building));
  await leaveBy(player, building);
}

/** From any map. */
export const walkHome = (player: Player) => leaveBy(player, '回家');
