/*
 * Draws each chosen sheet as one SVG and turns it into a PNG. An exhibit is built on the engine's
 * shared stage, stepped to its moment and read back as markup, so exhibits have to be drawn one
 * after another. Rows stack downwards through top, and places fill a row through left.
 */
import { mkdirSync } from 'node:fs';
import sharp from 'sharp';
import { gradients } from '../../art/paint';
import { box, label } from '../../art/shapes';
import { markupOf } from '../../art/snapshot';
import { Node, stage } from '../../src/engine';
import { ANIMALS_AND_EFFECTS } from './animals-and-effects';
import { BEDS_AND_SEATS } from './beds-and-seats';
import { CUPBOARDS } from './cupboards';
import type { Exhibit } from './exhibit';

// Shows the furniture, the animals and the effects in their states: build/sheets/workshop-*.png.
// With a name, only that sheet.

const SHEETS = { ...CUPBOARDS, ...BEDS_AND_SEATS, ...ANIMALS_AND_EFFECTS };
const FOLDER = 'build/sheets';
const WIDTH = 2000;
/** Below the line that everything stands on: some floor, and the caption. */
const FLOOR_HEIGHT = 70;
const FRAME_SECONDS = 0.02;

function markupAfter({ build, seconds = 0.8 }: Exhibit): string {
  stage.clear();
  const place = stage.root.addChild(new Node());
  build(place);
  // The 1e-6 keeps rounding in the summed time from adding a step: 0.14 seconds takes 7 steps, not
  // 8.
  for (let time = 0; time < seconds - 1e-6; time += FRAME_SECONDS) stage.step(FRAME_SECONDS);
  return markupOf(place);
}

mkdirSync(FOLDER, { recursive: true });
for (const [name, { rows, wall = '#f3dfb8', zoom = 1 }] of Object.entries(SHEETS)) {
  // Part of a name is enough, and without an argument the empty string matches every sheet.
  if (!name.includes(process.argv[2] ?? '')) continue;
  const width = WIDTH / zoom;
  let svg = '';
  let top = 0;
  for (const { height, exhibits } of rows) {
    const line = top + height;
    svg +=
      box(0, top, width, height, 0, wall) +
      box(0, line - 50, width, 50 + FLOOR_HEIGHT, 0, '#c99468');
    const shares = exhibits.reduce((sum, { room = 1 }) => sum + room, 0);
    let left = 0;
    for (const exhibit of exhibits) {
      const room = ((exhibit.room ?? 1) * width) / shares;
      const x = left + room / 2;
      svg += `<g transform="translate(${x} ${line})">${markupAfter(exhibit)}</g>`;
      svg += label(exhibit.caption, x, line + FLOOR_HEIGHT - 14, 20, '#5a3620');
      left += room;
    }
    top = line + FLOOR_HEIGHT;
  }
  const file = `${FOLDER}/workshop-${name}.png`;
  // The viewBox is in units and the size in pixels: 'animals' is 1400 units high, so 1540 pixels
  // at zoom 1.1.
  const size = `width="${WIDTH}" height="${top * zoom}" viewBox="0 0 ${width} ${top}"`;
  // gradients() is given the markup of all rows, so it has to run after the loop.
  const whole = `<svg xmlns="http://www.w3.org/2000/svg" ${size}><defs>${gradients(svg)}</defs>${svg}</svg>`;
  await sharp(Buffer.from(whole)).png().toFile(file);
  console.log(file);
}
