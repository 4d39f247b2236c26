import { join } from 'node:path';
import { normalizePath, type Rolldown } from 'vite';

const FIRST_SCENE = 'src/features/story/scenes/lin-jia-da-yuan';
/** What these import has to be there before the first scene can be played. */
export const BEGINNING = [
  'src/main.ts',
  `${FIRST_SCENE}/LinJiaDaYuan.screen.ts`,
  'src/ui/GuideMskNode.screen.ts',
];

let needed: Set<string> | undefined;

function isNeededFirst(id: string, graph: Rolldown.ChunkingContext): boolean {
  if (!needed) {
    needed = new Set(
      BEGINNING.map((file) => normalizePath(join(import.meta.dirname, '../..', file))),
    );
    // It grows while it is gone through.
    for (const module of needed) {
      for (const imported of graph.getModuleInfo(module)?.importedIds ?? []) needed.add(imported);
    }
  }
  return needed.has(id);
}

/**
 * The first visit gets its code in one file, to save requests. Everything else is split by who uses
 * it, so that a screen costs only what it imports.
 */
export const firstVisit: Rolldown.CodeSplittingOptions = {
  groups: [
    {
      name: (id, graph) => (isNeededFirst(id, graph) ? 'game' : null),
      debugName: 'game',
      // A player who comes back has no use for the scene itself.
      test: (id) => !id.includes(FIRST_SCENE),
    },
  ],
};
