import { GameType } from '../../../core/base/game-type';
import { PrefabManage } from '../../../core/screens/prefab-manage';
import { after, type Component } from '../../../engine';
import type { TaskResult } from './TaskResult.screen';

export { BOARD_BUTTON, portrait, resultBoard } from './board';
export type { TaskResultText } from './texts';

const RETRY_SECONDS = 3;

/** Opens the result of a scene. The scene has no other way out, so a failed load is tried again. */
export function showTaskResult(owner: Component, fill: (result: TaskResult) => void): void {
  const whenMissed = () => after(RETRY_SECONDS, () => showTaskResult(owner, fill), owner);
  PrefabManage.open(GameType.TaskResult, { owner, whenMissed }, fill);
}
