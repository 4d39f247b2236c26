import { basename } from 'node:path';
import type { Plugin } from 'vite';

/** Parts of PixiJS that only work on a page, and what is left of them elsewhere. */
const LEFT: Record<string, string> = {
  BrowserAdapter: 'export const BrowserAdapter = { getNavigator: () => ({ userAgent: "" }) };',
  isRenderingToScreen: 'export const isRenderingToScreen = () => false;',
};

/** What stops a package from being built. */
const FORBIDDEN = new RegExp(
  [
    // No platform for mini games has these. A field of such a name is harmless.
    String.raw`(?:(?<![.#\w$])|\b(?:globalThis|self)\.)(?:window|document|navigator|performance|localStorage)\.`,
    // Code that would be made or fetched while the game runs.
    String.raw`\b(?:eval|Function|importScripts|import)\(`,
  ].join('|'),
);

/** Not all phones of the last five years have these. */
const TOO_NEW = /\.at\(|\bObject\.hasOwn\(/;
/** In all other code `npm run check` finds them, and can tell a list's `at` from a curve's. */
const UNCHECKED = /node_modules|\/src\/(render|hosts)\//;

/** Keeps everything out of a package that the platforms can't run. */
export const withoutPage: Plugin = {
  name: 'without-page',
  config: () => ({ define: { 'performance.now': 'Date.now' } }),
  transform: {
    filter: { id: /pixi\.js\/lib\/.*\.mjs$/ },
    handler(code, id) {
      const left = LEFT[basename(id, '.mjs')];
      // Code that makes code is never reached: see `pixi.js/unsafe-eval`.
      return { code: left ?? code.replaceAll('new Function(', 'void ('), map: null };
    },
  },
  // Before minifying, which may name anything "at".
  renderChunk(_, { modules }) {
    for (const [id, { code }] of Object.entries(modules)) {
      const found = UNCHECKED.test(id) && TOO_NEW.exec(code ?? '');
      if (found) this.error(`${id} uses "${found[0]}", which older phones lack`);
    }
  },
  generateBundle(_, output) {
    for (const file of Object.values(output)) {
      const found = file.type === 'chunk' && FORBIDDEN.exec(file.code);
      if (!found) continue;
      const around = file.code.slice(Math.max(found.index - 60, 0), found.index + 60);
      this.error(`${file.fileName} uses "${found[0]}", which no package may:\n${around}`);
    }
  },
};
