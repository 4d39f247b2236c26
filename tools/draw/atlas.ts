import sharp from 'sharp';
import type { Drawing } from '../../art/drawing';
import type { Frame } from '../../src/engine/picture';
import { type Box, pack } from './pack';
import { type Bitmap, rasterise } from './raster';

/** Pictures of at least so many pixels get a page, and with it 256 colours, of their own. */
const LARGE = 400_000;
/** Clear pixels between two pictures. */
const GAP = 2;

export interface DrawnAtlas {
  frames: Record<string, Frame>;
  /** The pages as PNG files. */
  pages: Buffer[];
}

/**
 * Draws the pictures and packs them. Pictures with the same pixels are stored once; those of one
 * folder ('ui/…') share pages, for they also share colours, and a page has only 256.
 */
export async function makeAtlas(pictures: Record<string, Drawing>): Promise<DrawnAtlas> {
  const drawn = await Promise.all(
    Object.entries(pictures).map(async ([path, drawing]) => {
      const bitmap = await rasterise(drawing).catch((error) => {
        throw new Error(`${path} can't be drawn: ${error.message}`);
      });
      return { path, drawing, bitmap, key: `${bitmap.w} ${bitmap.pixels.toString('latin1')}` };
    }),
  );

  const stored = new Map<string, Bitmap>();
  const groups = new Map<string, Bitmap[]>();
  for (const { path, bitmap, key } of drawn) {
    if (stored.has(key)) continue;
    stored.set(key, bitmap);
    const group = bitmap.w * bitmap.h < LARGE ? path.slice(0, path.indexOf('/') + 1) : path;
    groups.set(group, [...(groups.get(group) ?? []), bitmap]);
  }

  const pages: PageWithContent[] = [...groups.values()].flatMap((bitmaps) =>
    pack(bitmaps, bitmaps.length > 1 ? GAP : 0).map(({ w, h, places }) => ({
      w,
      h,
      content: [...places].map(([i, box]) => ({ bitmap: bitmaps[i] as Bitmap, box })),
    })),
  );
  const places = new Map(
    pages.flatMap(({ content }, page) =>
      content.map(({ bitmap, box }) => [bitmap, { page, ...box }]),
    ),
  );

  const frames: Record<string, Frame> = {};
  for (const { path, drawing, bitmap, key } of drawn) {
    const { width, height, slice } = drawing;
    const { scale, left, top } = bitmap;
    frames[path] = {
      ...(places.get(stored.get(key) as Bitmap) as Box & { page: number }),
      scale,
      width,
      height,
      ...(left && { left: round(left / scale) }),
      ...(top && { top: round(top / scale) }),
      ...(slice && { slice }),
    };
  }
  return { frames, pages: await Promise.all(pages.map(encode)) };
}

interface PageWithContent {
  w: number;
  h: number;
  content: { bitmap: Bitmap; box: Box }[];
}

/** Palette PNG: a quarter of the bytes, and drawings have few colours anyway. */
function encode({ w, h, content }: PageWithContent): Promise<Buffer> {
  const page = Buffer.alloc(w * h * 4);
  for (const { bitmap, box } of content) {
    const { pixels, full } = bitmap;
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
  // Backdrops are large and flat: fewer colours and no dithering save a third of their bytes.
  const colours = content.length > 1 ? { quality: 100, dither: 0.6 } : { quality: 80, dither: 0 };
  return sharp(page, { raw: { width: w, height: h, channels: 4 } })
    .png({ palette: true, effort: 8, compressionLevel: 9, ...colours })
    .toBuffer();
}

const round = (units: number) => Math.round(units * 100) / 100;
