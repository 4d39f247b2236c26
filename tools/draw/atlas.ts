import sharp, { type Sharp } from 'sharp';
import type { Drawing, SetOptions } from '../../art/drawing';
import type { Tile } from '../../src/engine/picture';
import { layOut, type PageLayout, tileBoxes, tilesOf } from './layout.ts';
import { type Bitmap, cropped, rasterise, trimmed } from './raster.ts';

/** Browsers take WebP, which is a fifth smaller. */
export type PageFormat = 'png' | 'webp';

export interface DrawnAtlas {
  tiles: Record<string, Tile[]>;
  pages: { width: number; height: number; file: Buffer }[];
}

/** Draws pictures as they are shipped: without clear borders, and the same pixels only once. */
export async function makeAtlas(
  pictures: Record<string, Drawing>,
  format: PageFormat = 'png',
  { onDemand }: SetOptions = {},
): Promise<DrawnAtlas> {
  const drawing = Object.entries(pictures).map(async ([path, drawing]) => {
    const whole = await rasterise(path, drawing);
    // Nine-slice borders count from the picture's edge, so these pictures stay whole.
    const bitmap = drawing.slice ? whole : trimmed(whole);
    return tileBoxes(bitmap).map((box) => cropped(bitmap, box));
  });
  const pieces = (await Promise.all(drawing)).flat();

  const keyOf = ({ w, pixels }: Bitmap) => `${w} ${pixels.toString('latin1')}`;
  const stored = new Map<string, Bitmap>();
  for (const piece of pieces) if (!stored.has(keyOf(piece))) stored.set(keyOf(piece), piece);

  const pages = layOut([...stored.values()], onDemand);
  const files = pages.map(async (page) => ({
    width: page.w,
    height: page.h,
    file: await encode(page, format),
  }));
  return {
    tiles: tilesOf(pieces, pages, (piece) => stored.get(keyOf(piece)) as Bitmap),
    pages: await Promise.all(files),
  };
}

/** Puts the pixels of a page together. */
export function paintPage({ w, h, content }: PageLayout<Bitmap>): Sharp {
  const page = Buffer.alloc(w * h * 4);
  for (const { piece, box } of content) {
    const { pixels, full } = piece;
    const row = (y: number) => pixels.subarray(y * box.w * 4, (y + 1) * box.w * 4);
    const put = (y: number, from: Buffer) => {
      const start = ((box.y + y) * w + box.x) * 4;
      from.copy(page, start);
      // Where a picture reaches its own border, the border goes on for a pixel into the gap:
      // else the gap shines through between two tiles.
      if (full.left && box.x) from.copy(page, start - 4, 0, 4);
      if (full.right && box.x + box.w < w) from.copy(page, start + box.w * 4, (box.w - 1) * 4);
    };
    for (let y = 0; y < box.h; y++) put(y, row(y));
    if (full.top && box.y) put(-1, row(0));
    if (full.bottom && box.y + box.h < h) put(box.h, row(box.h - 1));
  }
  return sharp(page, { raw: { width: w, height: h, channels: 4 } });
}

/** With a palette: a quarter of the bytes, and drawings have few colours anyway. */
async function encode(page: PageLayout<Bitmap>, format: PageFormat): Promise<Buffer> {
  // Backdrops and flat colours look the same with fewer shades and no dithering, at a quarter less.
  const isFine = page.content.length > 1 && page.content.some(({ piece }) => piece.hasGradient);
  const colours = isFine ? { quality: 100, dither: 0.6 } : { quality: 80, dither: 0 };
  const png = await paintPage(page)
    .png({ palette: true, effort: 8, compressionLevel: 9, ...colours })
    .toBuffer();
  return format === 'png' ? png : sharp(png).webp({ lossless: true, effort: 6 }).toBuffer();
}
