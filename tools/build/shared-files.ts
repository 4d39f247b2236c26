import { join } from 'node:path';
import { normalizePath, type Rolldown } from 'vite';

/** What many screens share. All else comes with the screen or bundle that uses it. */
const SHARED =
  /node_modules|src\/(engine|sound|core|ui|kit|render|hosts)\/(?!.*\.(screen|pictures)\.ts)/;

const FIRST_SCENE = 'src/features/story/scenes/lin-jia-da-yuan';
/** What these import has to be there before the first scene can be played. */
const BEGINNING = [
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

/** Two files for all that is shared: what the first scene needs, and the rest. */
export const sharedFiles: Rolldown.CodeSplittingOptions = {
  groups: [
    {
      name: (id, graph) => (isNeededFirst(id, graph) ? 'game' : null),
      debugName: 'game',
      // A player who comes back has no use for the scene itself.
      test: (id) => !id.includes(FIRST_SCENE),
      priority: 1,
    },
    { name: 'later', test: SHARED },
  ],
};
