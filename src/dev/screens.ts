import { levelFiles } from '../../build/levels';
import type { StartOptions } from '../app/start';
import { GameType } from '../core/base/game-type';
import { screenTypes } from '../core/screens/prefab-manage';
import { drawOrder, type Node, stage } from '../engine';
import { screens } from './inspect';

export interface ShownScreen {
  /** Its name in `GameType`. */
  name: string;
  node: Node;
}

/** The screens that are open and shown, the topmost last. */
export function shownScreens(node = stage.root, found: ShownScreen[] = []): ShownScreen[] {
  if (!node.shown) return found;
  const type = screenTypes.get(node);
  if (type !== undefined) found.push({ name: GameType[type] as string, node });
  for (const child of drawOrder(node)) shownScreens(child, found);
  return found;
}

/**
 * Everything that the game can be started at directly. The robot and the contact sheets go through
 * this list, so each kind of start option belongs here with all its values.
 */
export function directStarts(): StartOptions[] {
  return [...screens().map((scene) => ({ scene })), ...levelFiles.map(([level]) => ({ level }))];
}
