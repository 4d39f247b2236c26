import { join } from 'node:path';
import { playFiles } from '../tests/player/play-files';
import { root } from './bundle';
import { inStudio, writePictures } from './shot/studio';

// Makes contact sheets of all screens that are built, as a phone shows them.
const { files, problems } = await inStudio(playFiles(), (studio) =>
  studio.evaluate((page) => page.shootScreens()),
);
await writePictures(join(root, 'build/sheets/screens'), files);
for (const problem of problems) console.error(problem);
if (problems.length > 0) process.exitCode = 1;
