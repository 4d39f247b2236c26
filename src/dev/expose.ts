import { bundles, stage } from '../engine';
import type { Renderer } from '../render/renderer';

/**
 * Offers the running game to tests, tools and the console as the global `game`. It can open any
 * screen, so the packages that players get must not contain it. The entry passes `inspect` in
 * because a bundler keeps every `import()` of a module, even of an unused one.
 */
export function expose(renderer: Renderer | undefined, inspect: () => Promise<object>): void {
  if (!renderer) return;
  const counters = () => renderer.counters;
  Object.assign(globalThis, { game: { stage, bundles, counters, inspect } });
}
