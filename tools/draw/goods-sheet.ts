/**
 * `npm run sheet:goods` writes build/sheets/goods.png: every good's icon at 80 pixels, with its name.
 * `-- 1001-1126 160` shows a range of ids at another size. Also tells which icons are cut off.
 */
import { mkdir } from 'node:fs/promises';
import { join } from 'node:path';
import sharp from 'sharp';
import { combine, place } from '../../art/drawing';
import { ICONS } from '../../art/goods';
import { box, label } from '../../art/shapes';
import { ALL_GOODS } from '../../src/rules/goods/catalogue';
import { root } from './find';
import { type Bitmap, rasterise } from './raster';

const SHEET_PIXELS = 1800;
const NAME_PIXELS = 22;
const GAP_PIXELS = 10;

const [range, pixels = '80'] = process.argv.slice(2);
/**
 * A range of `1001-1126` keeps ids from 1001 to 1126, both included. A single `1001` leaves `last`
 * at infinity, so it means 1001 and up, and no argument keeps all goods.
 */
const [first = 0, last = Number.POSITIVE_INFINITY] = range?.split('-').map(Number) ?? [];
const size = Number(pixels);
const goods = ALL_GOODS.filter(({ goodId }) => goodId >= first && goodId <= last);
const columns = Math.floor(SHEET_PIXELS / (size + GAP_PIXELS));
/**
 * At 80 pixels a row takes 80 + 22 + 10 = 112 and a line holds 1800 / 90 = 20 cells, so cell 21
 * starts at left 95, top 117.
 */
const rowPixels = size + NAME_PIXELS + GAP_PIXELS;

const cells = goods.map(async ({ descStr }, i) => {
  const drawing = ICONS[descStr];
  const { pixels, w, h } = await rasterise(descStr, {
    ...combine(
      size,
      size + NAME_PIXELS,
      box(0, 0, size, size + NAME_PIXELS, 8, '#f6e3bf'),
      drawing ? place(drawing, 0, 0, { width: size }) : '',
      label(descStr, size / 2, size + 15, Math.min(15, size / descStr.length), '#43271c'),
    ),
    scale: 1,
  });
  // The icon is drawn again by itself, because in the cell the box behind it would put its own
  // pixels on the border.
  if (drawing && isCutOff(await rasterise(descStr, drawing))) console.log(`cut off: ${descStr}`);
  return {
    input: pixels,
    raw: { width: w, height: h, channels: 4 as const },
    left: (i % columns) * (size + GAP_PIXELS) + GAP_PIXELS / 2,
    top: Math.floor(i / columns) * rowPixels + GAP_PIXELS / 2,
  };
});

/** More than an outline's tip lies on the border of the drawing. */
function isCutOff({ pixels, w, h }: Bitmap): boolean {
  let count = 0;
  for (let i = 0; i < w * h; i++) {
    // Pixels lie row by row, four bytes each with alpha last. Going by pixel and not by side
    // counts a corner once.
    const [x, y] = [i % w, Math.floor(i / w)];
    const isBorder = x === 0 || x === w - 1 || y === 0 || y === h - 1;
    if (isBorder && (pixels[i * 4 + 3] ?? 0) > 240) count++;
  }
  return count > 8;
}

/**
 * A last row that is only partly filled still needs its full height: 45 goods in 20 columns give 3
 * rows.
 */
const height = Math.ceil(goods.length / columns) * rowPixels;
/**
 * The arguments become part of the name, as in `goods-1001-1126-160.png`, so a sheet of one range
 * doesn't replace that of another.
 */
const file = join(root, 'build/sheets', `${['goods', ...process.argv.slice(2)].join('-')}.png`);
await mkdir(join(root, 'build/sheets'), { recursive: true });
await sharp({ create: { width: SHEET_PIXELS, height, channels: 4, background: '#fff8ea' } })
  .composite(await Promise.all(cells))
  .png()
  .toFile(file);
console.log(file);
