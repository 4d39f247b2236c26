/**
 * A contact sheet of all pictures of a bundle, cut from its atlas as the game shows them:
 * `npx tsx tools/draw/sheet.ts CommonRes` writes build/sheets/CommonRes.png. Pictures with
 * nine-slice borders are shown as they are and stretched.
 */
import { mkdir, readFile } from 'node:fs/promises';
import { join } from 'node:path';
import sharp from 'sharp';
import type { Atlas, Frame } from '../../src/engine/picture';
import { cut, stretch } from './cut';
import { root } from './find';

const CELL = 250;
const NAME = 26;
const COLUMNS = 6;
const GROUND = '#b9c4b4';

const [bundle = 'CommonRes', filter = ''] = process.argv.slice(2);
const art = join(root, 'build/art');
const atlas: Atlas = JSON.parse(await readFile(join(art, bundle, 'atlas.json'), 'utf8'));

const page = (frame: Frame) => join(art, atlas.pages[frame.page] as string);

const room = CELL - 16;
const shown: { name: string; png: Buffer }[] = [];
for (const [name, frame] of Object.entries(atlas.frames)) {
  if (!name.includes(filter)) continue;
  const fitted = await cut(page(frame), frame).resize(room, room, {
    fit: 'inside',
    withoutEnlargement: true,
  });
  shown.push({ name: `${name} ${frame.width}×${frame.height}`, png: await fitted.toBuffer() });
  if (!frame.slice) continue;
  const height = Math.min(room, frame.h);
  const size = [Math.max(room, frame.w), frame.h > 150 ? room : height] as const;
  const png = await stretch(page(frame), frame, ...size);
  shown.push({ name: '', png: await sharp(png).resize(room, room, { fit: 'inside' }).toBuffer() });
}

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
    const { width: w = 0, height: h = 0 } = await sharp(png).metadata();
    return {
      input: png,
      left: (i % COLUMNS) * CELL + Math.round((CELL - w) / 2),
      top: Math.floor(i / COLUMNS) * (CELL + NAME) + Math.round((CELL - h) / 2),
    };
  }),
);
await mkdir(join(root, 'build/sheets'), { recursive: true });
const file = join(root, 'build/sheets', `${bundle}.png`);
await sharp({ create: { width, height, channels: 4, background: GROUND } })
  .composite([...overlays, { input: Buffer.from(labels) }])
  .png()
  .toFile(file);
console.log(file);
