import { dirname, join } from 'node:path';
import { build, normalizePath, type Plugin, type Rolldown } from 'vite';
import { ownSettings } from './own-settings';

export const root = join(import.meta.dirname, '..');

/** A module with all that it imports, as one script. */
export interface Bundle {
  /** Declares the variable `bundled`, which holds the module's exports. */
  code: string;
  /** The source map, as JSON. */
  map: string;
  /** The paths in the source map are relative to this folder. */
  folder: string;
}

/**
 * Bundles a module with the game's own build settings, for tests and tools. Running the script
 * again gives a new game within milliseconds. Pictures are drafts: see draw/draft.ts.
 */
export async function bundle(entry: string, plugins: Plugin[] = []): Promise<Bundle> {
  const folder = join(root, 'build');
  const { output } = (await build({
    ...ownSettings,
    root,
    mode: 'play',
    logLevel: 'error',
    plugins,
    build: {
      write: false,
      outDir: folder,
      minify: false,
      sourcemap: 'hidden',
      modulePreload: false,
      reportCompressedSize: false,
      rolldownOptions: {
        input: entry,
        preserveEntrySignatures: 'strict',
        output: {
          format: 'iife',
          name: 'bundled',
          strict: true,
          codeSplitting: false,
          sourcemapExcludeSources: true,
        },
      },
    },
  })) as Rolldown.RolldownOutput;
  const [{ code, map, fileName }] = output;
  return { code, map: `${map}`, folder: dirname(join(folder, fileName)) };
}

/** The same, and the play-throughs of these files are listed in tests/player/without-runner.ts. */
export function bundleWithPlayThroughs(entry: string, files: string[]): Promise<Bundle> {
  const standIn = join(root, 'tests/player/without-runner.ts');
  const imports = files.map((file) => `import ${JSON.stringify(normalizePath(file))};`).join('');
  const id = normalizePath(join(root, entry));
  return bundle(entry, [
    {
      name: 'with-play-throughs',
      enforce: 'pre',
      resolveId: { filter: { id: /^(vitest|\.\/play-through)$/ }, handler: () => standIn },
      transform: { filter: { id }, handler: (code) => code + imports },
    },
  ]);
}
