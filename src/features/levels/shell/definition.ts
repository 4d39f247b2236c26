import type { BundleContent, ComponentClass } from '../../../engine';

/** A level. Its sounds, and the pictures that the kit asks for by a path, are a bundle of its name. */
export interface LevelDefinition extends Pick<BundleContent, 'sounds' | 'pictures'> {
  /** Its class, derived from `Level`. */
  script: ComponentClass;
  /** For a level without a record: its title and, for a countdown, its seconds. */
  unlisted?: { title: string; seconds?: number };
}

export type LevelSource = () => Promise<{ default: LevelDefinition }>;

/**
 * The default export of a file `<bundle>.level.ts`, or `map<id>.level.ts` for a find-the-items map.
 * The build finds it by that name.
 */
export function level(definition: LevelDefinition): LevelDefinition {
  return definition;
}
