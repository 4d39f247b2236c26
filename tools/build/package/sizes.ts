import { readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { normalizePath } from 'vite';
import { MAIN } from './contents';
import { packageOf } from './subpackages';

const MB = 1024 * 1024;
/** The platforms take 4 MB. Every new player waits for all of it. */
const MAIN_BYTES = 3 * MB;
/** Douyin's limit. */
const ALL_BYTES = 20 * MB;
/** WeChat's tool stops at 100. */
const SUBPACKAGES = 90;

/** Bytes of the main package and of each subpackage. */
export type Sizes = Map<string, number>;

export function sizesIn(folder: string): Sizes {
  const sizes = new Map([[MAIN, 0]]);
  for (const file of readdirSync(folder, { recursive: true, encoding: 'utf8' }).sort()) {
    const entry = statSync(join(folder, file));
    const name = packageOf(normalizePath(file));
    if (entry.isFile()) sizes.set(name, (sizes.get(name) ?? 0) + entry.size);
  }
  return sizes;
}

export const totalOf = (sizes: Sizes) => [...sizes.values()].reduce((sum, bytes) => sum + bytes);

/** Why a platform would refuse the package. */
export function excessesOf(sizes: Sizes): string[] {
  return [
    (sizes.get(MAIN) ?? 0) > MAIN_BYTES && `The main package is over ${MAIN_BYTES / MB} MB.`,
    totalOf(sizes) > ALL_BYTES && `All packages together are over ${ALL_BYTES / MB} MB.`,
    sizes.size - 1 > SUBPACKAGES && `There are more than ${SUBPACKAGES} subpackages.`,
  ].filter((excess) => excess !== false);
}

export function tableOf(sizes: Sizes): string {
  const row = (bytes: number, what: string) =>
    `${(bytes / 1024).toFixed(0).padStart(6)} KB  ${what}`;
  return [
    ...[...sizes].map(([name, bytes]) => row(bytes, name === MAIN ? 'main package' : name)),
    row(totalOf(sizes), `in all, with ${sizes.size - 1} subpackages`),
  ].join('\n');
}
