import { join } from 'node:path';
import { normalizePath, type Rolldown } from 'vite';

const FIRST_SCENE = 'src/features/story/scenes/mansion';
/** What these import has to be there before the first scene can be played. */
export const BEGINNING = [
  'src/main.ts',
  `${FIRST_SCENE}/LinJiaDaYuan.screen.ts`,
  'src/ui/GuideMskNode.screen.ts',
];
const RULES = ['src/rules/resources.bundle.ts'];
/** A player who comes back begins in one of these. */
const FIRST_HOME = ['src/features/places/home/MyRoom.screen.ts'];
const SECOND_HOME = ['src/features/places/second-home/NewRoom.screen.ts'];

const imported = new Map<string[], Set<string>>();

/** Some files, with all that they import. */
function neededBy(files: string[], graph: Rolldown.ChunkingContext): Set<string> {
  let needed = imported.get(files);
  if (!needed) {
    needed = new Set(files.map((file) => normalizePath(join(import.meta.dirname, '../..', file))));
    // It grows while it is gone through.
    for (const module of needed) {
      for (const id of graph.getModuleInfo(module)?.importedIds ?? []) needed.add(id);
    }
    imported.set(files, needed);
  }
  return needed;
}

function fileOf(id: string, graph: Rolldown.ChunkingContext): string | null {
  const isIn = (files: string[]) => neededBy(files, graph).has(id);
  if (isIn(BEGINNING)) return 'game';
  if (isIn(RULES)) return 'rules';
  return isIn(FIRST_HOME) && isIn(SECOND_HOME) ? 'homes' : null;
}

/**
 * The first visit gets its code in one file, and a player who comes back in a few more: that saves
 * requests, and packs better. Everything else is split by who uses it, so that a screen costs only
 * what it imports.
 */
export const firstVisit: Rolldown.CodeSplittingOptions = {
  groups: [
    {
      name: fileOf,
      debugName: 'game',
      // A player who comes back has no use for the scene itself.
      test: (id) => !id.includes(FIRST_SCENE),
    },
  ],
};
