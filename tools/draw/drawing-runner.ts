import { join } from 'node:path';
import {
  createServer,
  createServerModuleRunnerTransport,
  type EnvironmentModuleNode,
  type ViteDevServer,
} from 'vite';
import { createNodeImportMeta, ESModulesEvaluator, ModuleRunner } from 'vite/module-runner';
import type { Drawing, drawingOf, SetOptions } from '../../art/drawing';
import type { PictureSet } from '../../src/engine/picture';
import { root } from './find.ts';

/** What one file draws. */
export interface DrawingSet {
  drawings: Record<string, Drawing>;
  options: SetOptions;
}

interface Workshop {
  server: ViteDevServer;
  runner: ModuleRunner;
}

/** Runs drawing code. After a change it runs only the files again that depend on the changed one. */
export class DrawingRunner {
  #workshop: Promise<Workshop> | undefined;
  readonly #read = new WeakMap<PictureSet, DrawingSet>();

  /** `file` is a path from the root. The answer stays the same object until the set changes. */
  async read(file: string): Promise<DrawingSet> {
    const { runner } = await this.#open();
    const { default: set } = await runner.import<{ default?: PictureSet }>(`/${file}`);
    const kit = await runner.import<{ drawingOf: typeof drawingOf }>('/art/drawing.ts');
    if (!set) throw new Error(`${file} needs an "export default pictures({ … })"`);
    const pictures = Object.entries(set);
    const read = this.#read.get(set) ?? {
      drawings: Object.fromEntries(pictures.map(([name, it]) => [name, kit.drawingOf(it)])),
      options: pictures[0]?.[1].atlas.onDemand ? { onDemand: true } : {},
    };
    this.#read.set(set, read);
    return read;
  }

  /** The full paths of all the code that a file which was read has run. */
  async sourcesOf(file: string): Promise<string[]> {
    const { moduleGraph } = (await this.#open()).server.environments.ssr;
    const path = join(root, file).replaceAll('\\', '/');
    const modules = new Set<EnvironmentModuleNode>(moduleGraph.getModulesByFile(path));
    // The set grows while it is gone through.
    for (const module of modules) for (const other of module.importedModules) modules.add(other);
    return [...modules].flatMap((module) => module.file ?? []);
  }

  async noteChange(path: string): Promise<void> {
    (await this.#workshop)?.server.environments.ssr.moduleGraph.onFileChange(path);
  }

  async close(): Promise<void> {
    const workshop = this.#workshop;
    this.#workshop = undefined;
    await (await workshop)?.server.close();
  }

  #open(): Promise<Workshop> {
    this.#workshop ??= openWorkshop();
    return this.#workshop;
  }
}

async function openWorkshop(): Promise<Workshop> {
  const server = await createServer({
    root,
    configFile: false,
    logLevel: 'silent',
    appType: 'custom',
    cacheDir: 'node_modules/.vite-drawings',
    optimizeDeps: { noDiscovery: true },
    server: { middlewareMode: true, ws: false, watch: null },
  });
  const transport = createServerModuleRunnerTransport({ channel: server.environments.ssr.hot });
  const runner = new ModuleRunner(
    {
      // By itself it gives up after a minute, but on a busy machine code may wait that long for its turn.
      transport: { ...transport, timeout: 0 },
      createImportMeta: createNodeImportMeta,
      sourcemapInterceptor: false,
      hmr: false,
    },
    new ESModulesEvaluator(),
  );
  return { server, runner };
}
