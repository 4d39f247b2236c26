import { levelFiles } from '../../build/levels';
import type { StartOptions } from '../app/start';
import { GameType, screenTypes } from '../core/screens';
import { screenTable } from '../core/screens/screen-table';
import { drawOrder, type Node, stage } from '../engine';

/** Rows of the screen table that have no screen. Every other row must open. */
const MERE_ROWS = [
  GameType.JRMK_KuaiDi,
  GameType.LajiResult,
  GameType.WZ_GameMainZC,
  GameType.JiuDianKaiYe,
  GameType.DaJieJu,
];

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
  const rows = screenTable.filter(({ gameType }) => !MERE_ROWS.includes(gameType));
  const screens = rows.map(({ gameType }) => ({ scene: GameType[gameType] as string }));
  return [...screens, ...levelFiles.map(([level]) => ({ level }))];
}
