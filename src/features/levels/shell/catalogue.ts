import { levelFiles } from '../../../../build/levels';
import { bundles } from '../../../engine';
import type { LevelDefinition, LevelSource } from './definition';

/** All levels, by their names, with the definitions of those that have loaded. */
const levels = new Map<string, LevelDefinition | undefined>();

export function provideLevel(name: string, source: LevelSource): void {
  levels.set(name, undefined);
  bundles.provide(name, async () => {
    const definition = (await source()).default;
    levels.set(name, definition);
    return definition;
  });
}

for (const [name, source] of levelFiles) provideLevel(name, source);

export const isLevel = (name: string): boolean => levels.has(name);

export function loadLevel(
  name: string,
  answer: (error: unknown, level?: LevelDefinition) => void,
): void {
  bundles.load(name, (error) => answer(error, error ? undefined : levels.get(name)));
}

/** Fetches a level so that it opens quickly later. A failure shows only when it is started. */
export function preloadLevel(name: string): void {
  if (isLevel(name)) bundles.preload(name);
}

/** The name of the level that the address bar asks for: "523" is "map523", or "map523v4". */
export function askedName(level: string, version?: number): string {
  const name = /^\d/.test(level) ? `map${level}` : level;
  return isLevel(`${name}v${version}`) ? `${name}v${version}` : name;
}
