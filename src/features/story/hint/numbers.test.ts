/*
 * Searches the sources of the features for literal tip numbers, which must be unique and run from
 * 0.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { expect, it } from 'vitest';

it('knows each walkthrough by a number of its own, without a gap', () => {
  const features = fileURLToPath(new URL('../..', import.meta.url));
  const owners: Record<string, string[]> = {};
  for (const file of readdirSync(features, { recursive: true, encoding: 'utf8' })) {
    // Tests use numbers of their own, such as the 5 for the hint in two acts.
    if (!file.endsWith('.ts') || file.endsWith('.test.ts')) continue;
    const code = readFileSync(`${features}/${file}`, 'utf8');
    for (const [, number = ''] of code.matchAll(/tipIndex: (\d+)/g)) {
      owners[number] = [...(owners[number] ?? []), file];
    }
  }
  const numbers = Object.keys(owners);
  expect(Object.values(owners).filter((files) => files.length > 1)).toEqual([]);
  // Integer keys come in ascending order, so 0, 1, 3 would meet 0, 1, 2 and fail.
  expect(numbers).toEqual(numbers.map((_, index) => `${index}`));
});
