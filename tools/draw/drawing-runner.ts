import { join } from 'node:path';
import { createServer, type EnvironmentModuleNode, type ViteDevServer } from 'vite';
import type { Drawing, drawingOf, SetOptions } from '../../art/drawing';
import type { PictureSet } from '../../src/engine/picture';
import { root } from './find.ts';

/** What one file draws. */
export interface DrawingSet {
  drawings: Record<string, Drawing>;
  options: SetOptions;
}

/** Runs drawing code. After a change it runs only the files again that depend on the changed one. */
export class DrawingRunner {
  #server: Promise<ViteDevServer> | undefined;
  readonly #read = new WeakMap<PictureSet, DrawingSet>();

  /** `file` is a path from the root. The answer stays the same object until the set changes. */
  async read(file: string): Promise<DrawingSet> {
    const server = await this.#open();
    const { default: set } = (await server.ssrLoadModule(`/${file}`)) as { default?: PictureSet };
    const kit = (await server.ssrLoadModule('/art/drawing.ts')) as { drawingOf: typeof drawingOf };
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
    const { moduleGraph } = (await this.#open()).environments.ssr;
    const path = join(root, file).replaceAll('\\', '/');
    const modules = new Set<EnvironmentModuleNode>(moduleGraph.getModulesByFile(path));
    // The set grows while it is gone through.
    for (const module of modules) for (const other of module.importedModules) modules.add(other);
    return [...modules].flatMap((module) => module.file ?? []);
  }

  async noteChange(path: string): Promise<void> {
    (await this.#server)?.environments.ssr.moduleGraph.onFileChange(path);
  }

  async close(): Promise<void> {
    const server = this.#server;
    this.#server = undefined;
    await (await server)?.close();
  }

  #open(): Promise<ViteDevServer> {
    this.#server ??= createServer({
      root,
      configFile: false,
      logLevel: 'silent',
      appType: 'custom',
      cacheDir: 'node_modules/.vite-drawings',
      optimizeDeps: { noDiscovery: true },
      server: { middlewareMode: true, ws: false, watch: null },
    });
    return this.#server;
  }
}
