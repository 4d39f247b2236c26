import { goHome, goToMap } from '../../src/features/places/shared/map/map.steps';
import { readPending } from '../../src/features/story/chats/chats.steps';
import { conversation, pendingIndex } from '../../src/features/story/script.steps';
import { awaitTask, currentTask } from '../../src/features/story/tasks/tasks.steps';
import type { TaskName } from '../../src/rules/story/task-ids';
import type { Player } from '../player';

/** Reads all that is due until that task has begun, and ends where the last line was read. */
export async function readUpTo(player: Player, task: TaskName): Promise<void> {
  const goesOn = async () => (await currentTask(player)) === task || !!(await pendingIndex(player));
  for (;;) {
    await player.until(goesOn, 10, `${task}, or a conversation`);
    if ((await currentTask(player)) === task) return awaitTask(player, task);
    await goAndRead(player);
  }
}

/** The pigeon flies only in the ancient quarter, the traders wait in the town, and the wife at home. */
export async function goAndRead(player: Player): Promise<void> {
  const { type, jsonName } = conversation(await pendingIndex(player)).chat;
  if (type === 'XG') await goToMap(player, 'GuChangJing');
  else if (type === 'DH' && jsonName !== 'DH_LinShan') await goToMap(player, 'CityPrefab');
  else await goHome(player);
  await readPending(player);
}
