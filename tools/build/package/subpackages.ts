import { basename, join, relative } from 'node:path';
import { normalizePath, type Plugin, type Rolldown } from 'vite';
import { findFiles, root } from '../../draw/find';
import { catalogueOf, coversOf, levelsOf } from '../catalogue';
import { type Contents, MAIN } from './contents';

/** Where the subpackages lie in the package, each in a folder of its name. */
export const FOLDER = 'packages';
/** The subpackage for pictures that several others show. It is fetched with the first of them. */
const SHARED = 'shared';

const idOf = (file: string) => normalizePath(join(root, file));
const RUNTIME = idOf('src/hosts/subpackages.ts');
const ENTRY = '\0subpackage:';
const folderOf = (home: string) => (home === MAIN ? '' : `${FOLDER}/${home}/`);

/**
 * Platforms for mini games load code only from subpackages that are named beforehand, and a
 * subpackage may require files only of its own and of the main package. So code lies in the one
 * subpackage that uses it, or else in the main package. Every file runs when it is first imported,
 * as on the page: a screen doesn't decode the pictures of its neighbours.
 */
export function subpackages({ homes }: Contents, entry: string): Plugin[] {
  const names = [...new Set([...homes.values(), SHARED])].filter((name) => name !== MAIN);
  const filesOf = (name: string) => [...homes.keys()].filter((file) => homes.get(file) === name);
  /** The packages that use each module. */
  const users = new Map<string, Set<string>>();
  /** The modules that run at the start. */
  let starting = new Set<string>();

  /** Where all these modules belong; `several` if not to one package. */
  function homeOf(modules: string[], several: string): string {
    const all = new Set(modules.flatMap((id) => [...(users.get(id) ?? [])]));
    if (all.has(MAIN)) return MAIN;
    return all.size === 1 ? ([...all][0] as string) : several;
  }

  const code: Plugin = {
    name: 'subpackages',
    buildStart() {
      for (const name of names) {
        this.emitFile({ type: 'chunk', id: ENTRY + name, fileName: `${folderOf(name)}game.js` });
      }
    },
    resolveId: (id) => (id.startsWith(ENTRY) ? id : null),
    load: {
      filter: { id: /^\0subpackage:|\/build\/\w+\.ts$/ },
      handler(id) {
        if (!id.startsWith(ENTRY)) return listOf(normalizePath(relative(root, id)), homes);
        const name = id.slice(ENTRY.length);
        const rows = filesOf(name).map((file) => `'${keyOf(file)}': () => import('${idOf(file)}')`);
        return `import { deliver } from '${RUNTIME}'; deliver('${name}', { ${rows.join()} });`;
      },
    },
    buildEnd() {
      starting = reachedFrom(idOf(entry), this, false);
      for (const name of [MAIN, ...names]) {
        for (const id of reachedFrom(name === MAIN ? idOf(entry) : ENTRY + name, this, true)) {
          users.set(id, (users.get(id) ?? new Set()).add(name));
        }
      }
    },
    outputOptions: (options) => ({
      ...options,
      chunkFileNames: ({ moduleIds }) => `${folderOf(homeOf(moduleIds, MAIN))}code/[hash].js`,
      // The platform runs game.js itself, so nothing may require it.
      codeSplitting: {
        groups: [{ name: 'start', test: (id) => starting.has(id) && id !== idOf(entry) }],
      },
    }),
    generateBundle(_, output) {
      for (const file of Object.values(output)) {
        if (file.type !== 'chunk') continue;
        const foreign = [...file.imports, ...file.dynamicImports].find(
          (other) => ![MAIN, packageOf(file.fileName)].includes(packageOf(other)),
        );
        if (foreign) this.error(`${file.fileName} requires ${foreign}, which may not be loaded`);
      }
    },
  };
  return [code, picturesIn((module) => folderOf(homeOf([module], SHARED)))];
}

/** The package that holds a file, by its path with forward slashes. */
export function packageOf(file: string): string {
  const [first, name = MAIN] = file.split('/');
  return first === FOLDER ? name : MAIN;
}

const keyOf = (file: string) => basename(file, '.ts');

/** One of the lists in build/, with only what is shipped, and its imports through subpackages. */
function listOf(list: string, homes: Contents['homes']): string | null {
  const files = [...homes.keys()];
  if (list === 'build/covers.ts')
    return coversOf(files.concat(findFiles(/\/cover\.pictures\.ts$/)));
  const write = { 'build/catalogue.ts': catalogueOf, 'build/levels.ts': levelsOf }[list];
  if (!write) return null;
  const code = write(files).replace(/=> import\('\.\.\/(.+?)'\)/g, (importing, path) => {
    const home = homes.get(`${path}.ts`);
    return home === MAIN ? importing : `=> importFrom(['${home}', '${SHARED}'], '${keyOf(path)}')`;
  });
  return `import { importFrom } from '${RUNTIME}';\n${code}`;
}

function reachedFrom(start: string, graph: Rolldown.PluginContext, later: boolean): Set<string> {
  const reached = new Set([start]);
  for (const id of reached) {
    const { importedIds = [], dynamicallyImportedIds = [] } = graph.getModuleInfo(id) ?? {};
    for (const other of importedIds.concat(later ? dynamicallyImportedIds : [])) reached.add(other);
  }
  return reached;
}

/** Puts each picture into the folder that is named for its module. */
function picturesIn(folderFor: (module: string) => string): Plugin {
  /** The files as the build made them, by the places where they belong. */
  const files = new Map<string, string>();
  return {
    name: 'pictures-in-subpackages',
    enforce: 'pre',
    resolveFileUrl({ moduleId, fileName }) {
      const place = `${folderFor(moduleId)}pictures/${fileName}`;
      files.set(place, fileName);
      return JSON.stringify(place);
    },
    generateBundle(_, output) {
      for (const [place, fileName] of files) {
        const file = output[fileName];
        if (file?.type !== 'asset') continue;
        this.emitFile({ type: 'asset', fileName: place, source: file.source });
      }
      // Also those of sets that nothing uses.
      for (const name of Object.keys(output)) if (/^[^/]+\.png$/.test(name)) delete output[name];
    },
  };
}
