import { basename, dirname, join, posix } from 'node:path';
import { normalizePath, type Plugin } from 'vite';

const RUNTIME = normalizePath(join(import.meta.dirname, '../../../src/hosts/subpackages.ts'));
const ENTRY = '\0subpackage:';
/** What every new player plays first: it comes with the main package, which is small enough. */
const MAIN = ['LinJiaDaYuan-screen', 'GuideMskNode-screen'];

/** Where the subpackages lie in the package, each in a folder of its name. */
export const FOLDER = 'packages';

const nameOf = (module: string) => basename(module).replace('.', '-');

/**
 * Platforms for mini games load code only as parts of the package that are named beforehand. So each
 * `import()` of the game becomes a subpackage, whose pictures lie in its folder.
 */
export function subpackages(): Plugin {
  return {
    name: 'subpackages',
    transform: {
      filter: { id: /\/src\/.*\.ts$|\/build\/(catalogue|levels)\.ts$/, code: /\bimport\(['"]/ },
      handler(code, id) {
        const fetching = code.replace(
          /(?<!typeof )\bimport\((['"])(.+?)\1\)/g,
          (importing, _quote, path) => {
            const name = nameOf(path);
            if (MAIN.includes(name)) return importing;
            const module = normalizePath(join(dirname(id), path));
            const fileName = `${FOLDER}/${name}/game.js`;
            this.emitFile({ type: 'chunk', id: `${ENTRY}${module}`, fileName });
            return `fetchSubpackage(${JSON.stringify(name)})`;
          },
        );
        return { code: `import { fetchSubpackage } from '${RUNTIME}';\n${fetching}`, map: null };
      },
    },
    resolveId: (id) => (id.startsWith(ENTRY) ? id : null),
    load(id) {
      if (!id.startsWith(ENTRY)) return null;
      const module = id.slice(ENTRY.length);
      return `
        import * as module from '${module}';
        import { deliver } from '${RUNTIME}';
        deliver(${JSON.stringify(nameOf(module))}, module);`;
    },
  };
}

/** Puts each picture into the folder of the code that shows it. */
export function picturesBesideCode(): Plugin {
  /** The files as the build made them, by the places where they belong. */
  const files = new Map<string, string>();
  return {
    name: 'pictures-beside-code',
    enforce: 'pre',
    resolveFileUrl({ chunkId, fileName }) {
      const place = posix.join(posix.dirname(chunkId), fileName);
      files.set(place, fileName);
      return JSON.stringify(place);
    },
    generateBundle(_, output) {
      for (const [place, fileName] of files) {
        const file = output[fileName];
        if (place === fileName || file?.type !== 'asset') continue;
        this.emitFile({ type: 'asset', fileName: place, source: file.source });
      }
      for (const fileName of files.values()) if (!files.has(fileName)) delete output[fileName];
    },
  };
}
