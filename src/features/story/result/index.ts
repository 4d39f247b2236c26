import { GameType, PrefabManage } from '../../../core/screens';
import type { Component } from '../../../engine';
import type { TaskResult } from './TaskResult.screen';

export { BOARD_BUTTON, portrait, resultBoard } from './board';
export type { TaskResultText } from './texts';

/** Opens the result of a scene, which has no other way out. */
export function showTaskResult(owner: Component, fill: (result: TaskResult) => void): void {
  PrefabManage.open(GameType.TaskResult, { owner, mustCome: true }, fill);
}
