import { join } from 'node:path';
import { playFiles } from '../tests/player/play-files';
import { root } from './bundle';
import { inStudio, writePictures } from './shot/studio';

// Draws every screen and level as a phone shows it, on contact sheets; fails on any error.
const { files, problems } = await inStudio(playFiles(), (studio) =>
  studio.evaluate((page) => page.shootScreens()),
);
await writePictures(join(root, 'build/sheets/screens'), files);
for (const problem of problems) console.error(problem);
if (problems.length > 0) process.exitCode = 1;
