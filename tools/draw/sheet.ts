/**
 * A contact sheet of the sets whose paths hold a text, cut from their atlases as the game shows them:
 * `npx tsx tools/draw/sheet.ts core/pictures [part of a picture's name]` writes
 * build/sheets/core-pictures.png. Pictures with nine-slice borders are also shown stretched.
 */
import { mkdir } from 'node:fs/promises';
import { join } from 'node:path';
import sharp from 'sharp';
import type { Frame } from '../../src/render/spread';
import { cut, stretch } from './cut';
import { drawSet, folderOf } from './draw-set';
import { DrawingRunner } from './drawing-runner';
import { findFiles, PICTURE_FILE, root } from './find';

const CELL = 250;
const NAME = 26;
const COLUMNS = 6;
const GROUND = '#b9c4b4';

const [wanted = 'core/pictures', filter = ''] = process.argv.slice(2);
const runner = new DrawingRunner();
/**
 * One entry per tile, so a drawing that was cut into several tiles fills several cells.
 */
const frames: { name: string; frame: Frame; page: string }[] = [];
for (const file of findFiles(PICTURE_FILE).filter((path) => path.includes(wanted))) {
  const set = await runner.read(file);
  const folder = folderOf(file, 'png');
  const { pages, tiles } = await drawSet(set, 'png', folder);
  for (const [name, drawing] of Object.entries(set.drawings)) {
    for (const tile of tiles[name] ?? []) {
      const page = join(folder, pages[tile.page]?.address as string);
      // The tile comes last, so its fields win over those of the drawing where both have them.
      frames.push({ name, frame: { ...drawing, ...tile }, page });
    }
  }
}
// Closed before the check below, so that the runner is also closed when nothing was found.
await runner.close();
if (frames.length === 0) throw new Error(`No file of pictures has "${wanted}" in its path`);

/**
 * Leaves at least 8 pixels clear on either side of a picture in its cell.
 */
const room = CELL - 16;
const shown: { name: string; png: Buffer }[] = [];
for (const { name, frame, page } of frames) {
  if (!name.includes(filter)) continue;
  // Large pictures shrink to 234 pixels at most, while small ones keep their own pixels.
  const fitted = await cut(page, frame).resize(room, room, {
    fit: 'inside',
    withoutEnlargement: true,
  });
  shown.push({ name: `${name} ${frame.width}×${frame.height}`, png: await fitted.toBuffer() });
  if (!frame.slice) continue;
  const height = Math.min(room, frame.h);
  // Wide enough to show the middle being stretched, but low frames keep their height: 100×80
  // becomes 234×80, and 100×200 becomes 234×234. A frame wider than the room keeps its width here
  // and is shrunk below.
  const size = [Math.max(room, frame.w), frame.h > 150 ? room : height] as const;
  const png = await stretch(page, frame, ...size);
  shown.push({ name: '', png: await sharp(png).resize(room, room, { fit: 'inside' }).toBuffer() });
}

/**
 * The index alone decides the cell, here and for the overlays, so both have to go through `shown`
 * in the same order. Number 7 is in column 1 of row 1: x = 250 + 125 = 375, y = 276 + 250 + 13 =
 * 539.
 */
const names = shown.map(({ name }, i) => {
  const x = (i % COLUMNS) * CELL + CELL / 2;
  const y = Math.floor(i / COLUMNS) * (CELL + NAME) + CELL + NAME / 2;
  return `<text x="${x}" y="${y}">${name}</text>`;
});
const width = COLUMNS * CELL;
const height = Math.ceil(shown.length / COLUMNS) * (CELL + NAME);
const labels =
  `<svg width="${width}" height="${height}" font-family="Noto Sans CJK SC" font-size="13" ` +
  `text-anchor="middle">${names.join('')}</svg>`;
const overlays = await Promise.all(
  shown.map(async ({ png }, i) => {
    // The size after fitting is known only from the PNG itself, and centring needs it.
    const { width: w = 0, height: h = 0 } = await sharp(png).metadata();
    return {
      input: png,
      left: (i % COLUMNS) * CELL + Math.round((CELL - w) / 2),
      top: Math.floor(i / COLUMNS) * (CELL + NAME) + Math.round((CELL - h) / 2),
    };
  }),
);
await mkdir(join(root, 'build/sheets'), { recursive: true });
/**
 * A slash in the wanted text would otherwise name a folder that doesn't exist.
 */
const file = join(root, 'build/sheets', `${wanted.replaceAll('/', '-')}.png`);
await sharp({ create: { width, height, channels: 4, background: GROUND } })
  .composite([...overlays, { input: Buffer.from(labels) }])
  .png()
  .toFile(file);
console.log(file);
