import type { Player } from '../../../../../tests/player';
import type { TaskName } from '../../../../rules/story/task-ids';

type MapName = 'CityPrefab' | 'ShiQuPrefab' | 'GuChangJing';

const on = <Map extends MapName>(scene: Map, task: TaskName, save = {}) => ({ scene, task, save });

// Beginnings of play-throughs that start on a map.
export const inTown = (task: TaskName, save = {}) => on('CityPrefab', task, save);
export const downtown = (task: TaskName, save = {}) => on('ShiQuPrefab', task, save);
export const inQuarter = (task: TaskName, save = {}) => on('GuChangJing', task, save);

const ANCIENT_PLACES = [
  'rk_xiaoYanZhanChang',
  'rk_wangGong',
  'rk_wangHouGong',
  'rk_chuJunGong',
  'rk_qinWangLing',
  'rk_yuHuaYuan',
  'rk_jiaLiGong',
  'rk_chuShiBuLuo',
];

function mapOf(building: string): MapName {
  if (ANCIENT_PLACES.includes(building)) return 'GuChangJing';
  return building.startsWith('rk_') || building === '玉佩卡槽' ? 'ShiQuPrefab' : 'CityPrefab';
}

async function leaveBy(player: Player, button: string): Promise<void> {
  await player.tap(button);
  await player.loaded();
}

/** Through the gate between the two ages, either way. */
async function passGate(player: Player): Promise<void> {
  const wasThere = await player.exists('GuChangJing');
  await player.tap('玉佩卡槽');
  await player.until(async () => (await player.exists('GuChangJing')) !== wasThere);
  await player.wait(0.6);
}

/** From either home or any map. Nothing else may be open. */
export async function goToMap(player: Player, map: MapName): Promise<void> {
  await player.loaded();
  if (await player.exists('出门')) await leaveBy(player, '出门');
  if (await player.exists('GuChangJing')) {
    if (map === 'GuChangJing') return;
    await passGate(player);
  }
  const byBus = map === 'GuChangJing' ? 'ShiQuPrefab' : map;
  if (!(await player.exists(byBus))) await leaveBy(player, '市区');
  if (map === 'GuChangJing') await passGate(player);
}

/** Goes to a building of any map, such as "ditan" or "rk_jiuLou", and taps it. */
export async function goToPlace(player: Player, building: string): Promise<void> {
  await goToMap(player, mapOf(building));
  await leaveBy(player, building);
}

/** From either home or any map. */
export async function goHome(player: Player): Promise<void> {
  await player.loaded();
  if (!(await player.exists('出门'))) await leaveBy(player, '回家');
}
