import { mkdtemp, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { TestProject } from 'vitest/node';
import { bundle } from '../../tools/bundle';

declare module 'vitest' {
  interface ProvidedContext {
    /** The file that holds the game's `Bundle`, as JSON. */
    bundledGame: string;
  }
}

/** Bundles the game once for all headless play-throughs of a test run. */
export default async function bundleOnce(project: TestProject) {
  const folder = await mkdtemp(join(tmpdir(), 'game-'));
  let runs = 0;
  const write = async () => {
    const file = join(folder, `${runs++}.json`);
    await writeFile(file, JSON.stringify(await bundle('tests/player/game.ts')));
    project.provide('bundledGame', file);
  };
  await write().catch(({ message }) => {
    // Thrown, it would stand below "No test files found".
    console.error(message);
    process.exit(1);
  });
  project.onTestsRerun(write);
  return () => rm(folder, { recursive: true });
}
