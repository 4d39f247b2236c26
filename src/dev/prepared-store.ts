import { SAVE_KEY } from '../core/platform/app-config';
import { type LocalStore, MemoryStore } from '../engine';
import { preparedSave } from '../rules/saves/prepared-save';
import type { TaskName } from '../rules/story/task-ids';

/** Holds the prepared save of a task, in memory: the game that the browser keeps stays as it is. */
export function preparedStore(task: TaskName | number): LocalStore {
  return new MemoryStore({ [SAVE_KEY]: JSON.stringify(preparedSave(task)) });
}
