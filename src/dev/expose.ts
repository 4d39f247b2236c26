import { stage } from '../engine';
import type { Renderer } from '../render/renderer';

/**
 * Offers the running game to tests, tools and the console as the global `game`, with modules that
 * load when they are asked for. It can open any screen, so the packages that players get must not
 * contain it.
 */
export function expose(
  renderer: Renderer | undefined,
  modules: Record<string, () => Promise<object>>,
): void {
  if (!renderer) return;
  const counters = () => renderer.counters;
  Object.assign(globalThis, { game: { stage, counters, ...modules } });
}
