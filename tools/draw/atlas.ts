import sharp from 'sharp';
import type { Drawing, SetOptions } from '../../art/drawing';
import type { Tile } from '../../src/engine/picture';
import { type Box, pack } from './pack.ts';
import { type Bitmap, rasterise, tilesOf } from './raster.ts';

/** Pictures of at least so many pixels get a page, and with it 256 colours, of their own. */
const LARGE_PIXELS = 400_000;
/** Clear pixels between two pictures. */
const GAP = 2;
/** The longest side of a page in pixels: every phone takes textures of this size. */
const PAGE_SIDE = 2048;
/** Pixels on a page of a set that loads on demand: nine icons, some 20 KB. */
const ON_DEMAND_PIXELS = 140_000;

/** "draft" is made ten times as fast, for the developer's own browser; "webp" is the smallest. */
export type PageFormat = 'draft' | 'png' | 'webp';

export interface DrawnAtlas {
  tiles: Record<string, Tile[]>;
  pages: { width: number; height: number; file: Buffer }[];
}

/**
 * Draws the pictures and packs them. Pictures with the same pixels are stored once; those of one
 * folder ('heads/…') share pages, for they also share colours, and a page has only 256.
 */
export async function makeAtlas(
  pictures: Record<string, Drawing>,
  format: PageFormat = 'png',
  { onDemand }: SetOptions = {},
): Promise<DrawnAtlas> {
  const drawn = await Promise.all(
    Object.entries(pictures).map(async ([path, drawing]) => {
      const whole = await rasterise(drawing).catch((error) => {
        throw new Error(`${path} can't be drawn: ${error.message}`);
      });
      return tilesOf(whole, PAGE_SIDE - 2 * GAP).map((bitmap) => ({
        path,
        bitmap,
        key: `${bitmap.w} ${bitmap.pixels.toString('latin1')}`,
      }));
    }),
  ).then((tiles) => tiles.flat());

  const stored = new Map<string, Bitmap>();
  const groups = new Map<string | Bitmap, Bitmap[]>();
  for (const { path, bitmap, key } of drawn) {
    if (stored.has(key)) continue;
    stored.set(key, bitmap);
    const group = pixelsOf(bitmap) < LARGE_PIXELS ? path.slice(0, path.indexOf('/') + 1) : bitmap;
    groups.set(group, [...(groups.get(group) ?? []), bitmap]);
  }

  const pages: PageWithContent[] = [...groups.values()]
    .flatMap((bitmaps) => (onDemand ? portions(bitmaps) : [bitmaps]))
    .flatMap((bitmaps) =>
      pack(bitmaps, bitmaps.length > 1 ? GAP : 0, PAGE_SIDE).map(({ w, h, places }) => ({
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

  const tiles: DrawnAtlas['tiles'] = {};
  for (const { path, bitmap, key } of drawn) {
    const { scale, left, top } = bitmap;
    tiles[path] ??= [];
    tiles[path].push({
      ...(places.get(stored.get(key) as Bitmap) as Box & { page: number }),
      scale,
      ...(left && { left: round(left / scale) }),
      ...(top && { top: round(top / scale) }),
    });
  }
  const files = pages.map(async (page) => ({
    width: page.w,
    height: page.h,
    file: await encode(page, format),
  }));
  return { tiles, pages: await Promise.all(files) };
}

const pixelsOf = ({ w, h }: Bitmap) => w * h;

/** Neighbours stay together: they are likely to be shown together. */
function portions(bitmaps: Bitmap[]): Bitmap[][] {
  const all: Bitmap[][] = [];
  let room = 0;
  for (const bitmap of bitmaps) {
    if (pixelsOf(bitmap) > room) {
      all.push([]);
      room = ON_DEMAND_PIXELS;
    }
    all.at(-1)?.push(bitmap);
    room -= pixelsOf(bitmap);
  }
  return all;
}

interface PageWithContent {
  w: number;
  h: number;
  content: { bitmap: Bitmap; box: Box }[];
}

/** Palette PNG: a quarter of the bytes, and drawings have few colours anyway. */
async function encode({ w, h, content }: PageWithContent, format: PageFormat): Promise<Buffer> {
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
  const image = sharp(page, { raw: { width: w, height: h, channels: 4 } });
  if (format === 'draft') return image.png({ compressionLevel: 1 }).toBuffer();
  // Backdrops are large and flat: fewer colours and no dithering save a third of their bytes.
  const colours = content.length > 1 ? { quality: 100, dither: 0.6 } : { quality: 80, dither: 0 };
  const png = await image
    .png({ palette: true, effort: 8, compressionLevel: 9, ...colours })
    .toBuffer();
  return format === 'png' ? png : sharp(png).webp({ lossless: true, effort: 6 }).toBuffer();
}

const round = (units: number) => Math.round(units * 100) / 100;
