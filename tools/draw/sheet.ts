/**
 * A contact sheet of all pictures of a bundle, cut from its atlas as the game shows them:
 * `npx tsx tools/draw/sheet.ts CommonRes` writes build/sheets/CommonRes.png. Pictures with
 * nine-slice borders are shown as they are and stretched.
 */
import { mkdir, readFile } from 'node:fs/promises';
import { join } from 'node:path';
import sharp, { type OverlayOptions } from 'sharp';
import type { Atlas, Frame } from '../../src/engine/picture';
import { root } from './find';

const CELL = 250;
const NAME = 26;
const COLUMNS = 6;
const GROUND = '#b9c4b4';

const [bundle = 'CommonRes', filter = ''] = process.argv.slice(2);
const art = join(root, 'build/art');
const atlas: Atlas = JSON.parse(await readFile(join(art, bundle, 'atlas.json'), 'utf8'));

const cut = (frame: Frame, x = 0, y = 0, width = frame.w, height = frame.h) =>
  sharp(join(art, atlas.pages[frame.page] as string))
    .extract({ left: frame.x + x, top: frame.y + y, width, height })
    .png();

/** The picture with its middle drawn out to `width` × `height` pixels. */
async function stretched(frame: Frame, slice: number[], width: number, height: number) {
  const [left, top, right, bottom] = slice.map((units) => Math.round(units * frame.scale)) as [
    number,
    number,
    number,
    number,
  ];
  const columns = [
    { from: 0, size: left, to: 0, out: left },
    { from: left, size: frame.w - left - right, to: left, out: width - left - right },
    { from: frame.w - right, size: right, to: width - right, out: right },
  ];
  const rows = [
    { from: 0, size: top, to: 0, out: top },
    { from: top, size: frame.h - top - bottom, to: top, out: height - top - bottom },
    { from: frame.h - bottom, size: bottom, to: height - bottom, out: bottom },
  ];
  const pieces: OverlayOptions[] = [];
  for (const row of rows) {
    for (const column of columns) {
      if (!row.out || !column.out || !row.size || !column.size) continue;
      const piece = cut(frame, column.from, row.from, column.size, row.size);
      const input = await piece.resize(column.out, row.out, { fit: 'fill' }).toBuffer();
      pieces.push({ input, left: column.to, top: row.to });
    }
  }
  return sharp({ create: { width, height, channels: 4, background: '#0000' } })
    .composite(pieces)
    .png()
    .toBuffer();
}

const room = CELL - 16;
const shown: { name: string; png: Buffer }[] = [];
for (const [name, frame] of Object.entries(atlas.frames)) {
  if (!name.includes(filter)) continue;
  const fitted = await cut(frame).resize(room, room, { fit: 'inside', withoutEnlargement: true });
  shown.push({ name: `${name} ${frame.width}×${frame.height}`, png: await fitted.toBuffer() });
  if (!frame.slice) continue;
  const height = Math.min(room, frame.h);
  const size = [Math.max(room, frame.w), frame.h > 150 ? room : height] as const;
  const png = await stretched(frame, frame.slice, ...size);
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
