/*
 * Lets the maps run on the stage with `shell` in place of the real level shell, and gives tests
 * the means to touch nodes and read the outcome. `clearStage` has to come before a map asks for
 * `Game.ins`, since it installs the replacement and forgets earlier calls.
 */
import { vi } from 'vitest';
import { visibleNodes } from '../src/core/base/sight';
import { Label, type Node, stage } from '../src/engine';
import type { ZhaoCha } from '../src/features/levels/maps/shared';
import { Game } from '../src/features/levels/shell/game';
import { finger, play } from './kit-fixture';

/** Stands in for the level shell, in tests of the maps' frame. */
export const shell = {
  play: {},
  setTimeScale: vi.fn(),
  stopTime: vi.fn(),
  decide: vi.fn(),
  showSuccess: vi.fn(),
  showFail: vi.fn(),
};

export function clearStage(): void {
  stage.clear();
  vi.clearAllMocks();
  vi.spyOn(Game, 'ins', 'get').mockReturnValue(shell as unknown as Game);
}

export const placeOf = (node: Node): [number, number] => [node.toWorld().x, node.toWorld().y];
export const tap = (...nodes: Node[]) => nodes.map((node) => finger(placeOf(node)));
export const tapItems = (map: ZhaoCha, ...names: string[]) =>
  tap(...names.map((name) => map.item(name)));
export const texts = () => visibleNodes(stage.root).flatMap((node) => node.get(Label)?.text ?? []);
/**
 * Successes first, then failures: `[1, 0]` is a map won once.
 */
export const results = () =>
  [shell.showSuccess, shell.showFail].map(({ mock }) => mock.calls.length);

/**
 * The finger rests on the target for 0.3 seconds, 18 steps, so the map can react before it lifts.
 */
export function drag(node: Node, [x, y]: [number, number]): void {
  stage.touches.start(1, ...placeOf(node));
  stage.touches.move(1, x, y);
  play(0.3);
  stage.touches.end(1, x, y);
  play(0.2);
}
