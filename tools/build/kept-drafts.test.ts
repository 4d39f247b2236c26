/*
 * A counter in the made code shows whether a draft was made anew or kept from an earlier run.
 */
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, it, onTestFinished } from 'vitest';
import { KeptDrafts } from './kept-drafts.ts';

it('makes a draft again only when a source or the tool has changed', async () => {
  const root = mkdtempSync(join(tmpdir(), 'drafts-'));
  onTestFinished(() => rmSync(root, { recursive: true }));
  const [source, tool] = [join(root, 'coat.ts'), join(root, 'tool.ts')];
  writeFileSync(source, 'red');
  writeFileSync(tool, 'first');
  let made = 0;
  const make = async () => ({ code: `${readFileSync(source)} ${++made}`, sources: [source] });
  // Each run has its own instance, so a draft must outlast the object that kept it.
  const run = async () => (await new KeptDrafts(root, [tool]).get(join(root, 'a/b'), make)).code;

  expect([await run(), await run()]).toEqual(['red 1', 'red 1']);
  writeFileSync(source, 'blue');
  expect(await run()).toBe('blue 2');
  // The source stays blue, so the tool alone raises the count to 3.
  writeFileSync(tool, 'second');
  expect([await run(), await run()]).toEqual(['blue 3', 'blue 3']);
});
