import { gameData } from '../../core/save';
import { sendDataToUrl } from '../cloud/cloud-text';
import type { MainTaskIdEnum, TaskName } from '../story/task-ids';
import { preparedSave } from './prepared-save';

/** The cloud text of the prepared save of a task. */
export function preparedCloudText(task: TaskName | MainTaskIdEnum): string {
  // The text is written from the one record, so the player's fields make way for a moment.
  const own = { ...gameData };
  try {
    Object.assign(gameData, preparedSave(task));
    return sendDataToUrl();
  } finally {
    Object.assign(gameData, own);
  }
}
