import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Plugin } from 'vite';

/** The folder of the library that a module belongs to. */
const LIBRARY = /^[^\0]*\/node_modules\/(@[^/]+\/)?[^/]+/;

/** These get in as pixels, not as code, and their package brings no text of its licence. */
const EMOJI = `Noto Emoji (Apache-2.0)
Copyright Google Inc. The drawings were scaled, outlined and combined with the game's own.

${readFileSync(join(import.meta.dirname, 'licences/Apache-2.0.txt'), 'utf8')}`;

function noticeOf(folder: string): string {
  const { name, version, license } = JSON.parse(readFileSync(join(folder, 'package.json'), 'utf8'));
  const file = readdirSync(folder).find((file) => /^(licen[cs]e|copying)/i.test(file));
  if (!file) throw new Error(`${name} would be shipped, but brings no text of its licence`);
  return `${name} ${version} (${license})\n\n${readFileSync(join(folder, file), 'utf8')}`;
}

/** Adds the licences of the emoji, and of every library that has code in the build. */
export const licences: Plugin = {
  name: 'licences',
  apply: (_, { command, mode }) => command === 'build' && mode !== 'play',
  generateBundle(_, output) {
    const folders = Object.values(output)
      .flatMap((file) => (file.type === 'chunk' ? Object.entries(file.modules) : []))
      .filter(([, { renderedLength }]) => renderedLength > 0)
      .flatMap(([id]) => LIBRARY.exec(id.replaceAll('\\', '/'))?.[0] ?? []);
    const notices = [...[...new Set(folders)].sort().map(noticeOf), EMOJI];
    const source = notices.join(`\n${'='.repeat(80)}\n\n`);
    this.emitFile({ type: 'asset', fileName: 'licences.txt', source });
  },
};
