import { stat } from 'node:fs/promises';
import { join } from 'node:path';
import { cardsIn } from '../../art/card';
import { stop } from '../command-line';
import { drawSet, folderOf } from './draw-set';
import { DrawingRunner } from './drawing-runner';
import { findFiles, PICTURE_FILE } from './find';

// Draws the sets whose paths hold the given text, or all, as they are shipped. Tells what each costs,
// and which of its pictures are only cards yet.
const [wanted = ''] = process.argv.slice(2);
const files = findFiles(PICTURE_FILE).filter((file) => file.includes(wanted));
if (files.length === 0) stop(`No file of pictures has "${wanted}" in its path`);
const runner = new DrawingRunner();
const reports = files.map(async (file) => {
  const set = await runner.read(file);
  const folder = folderOf(file, 'png');
  const { pages } = await drawSet(set, 'png', folder);
  const sizes = await Promise.all(pages.map(({ address }) => stat(join(folder, address))));
  const kilobytes = sizes.reduce((sum, { size }) => sum + size, 0) / 1024;
  const drawings = Object.values(set.drawings);
  const cards = drawings.flatMap(cardsIn);
  const count = `${drawings.length}`.padStart(4);
  const line = `${kilobytes.toFixed(1).padStart(7)} KB ${count} pictures  ${file}`;
  return cards.length > 0 ? `${line}  cards: ${cards.join(' ')}` : line;
});
for (const report of reports) console.log(await report);
await runner.close();
