import sharp from 'sharp';
import type { Drawing } from '../../art/drawing';
import { gradients } from '../../art/paint.ts';
import type { Box } from './pack';

/** Pixels per design unit where a drawing doesn't say: large pictures look sharp with fewer. */
const defaultScale = ({ width, height }: Drawing) => (Math.max(width, height) > 300 ? 1 : 1.5);

/** The pixels of a drawing (RGBA) without its transparent borders. */
export interface Bitmap {
  pixels: Buffer;
  w: number;
  h: number;
  scale: number;
  /** How much was cut off at the left and top, in pixels. */
  left: number;
  top: number;
  /** Sides where the drawing reaches its own border: neighbours have to join without a seam. */
  full: { left: boolean; top: boolean; right: boolean; bottom: boolean };
}

export async function rasterise(drawing: Drawing): Promise<Bitmap> {
  const scale = drawing.scale ?? defaultScale(drawing);
  const width = Math.ceil(drawing.width * scale - 1e-6);
  const height = Math.ceil(drawing.height * scale - 1e-6);
  const svg =
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" ` +
    `viewBox="0 0 ${width / scale} ${height / scale}">` +
    `<defs>${gradients(drawing.svg)}</defs>${drawing.svg}</svg>`;
  const raw = await sharp(Buffer.from(svg)).ensureAlpha().raw().toBuffer();
  // Flat drawings have clear pixels only at their edges. Sixteen steps do there, and pack better.
  if (!drawing.svg.includes('url(#')) {
    for (let i = 3; i < raw.length; i += 4) raw[i] = Math.round((raw[i] as number) / 17) * 17;
  }
  // Nine-slice borders count from the picture's edge, so these pictures stay whole.
  const box = drawing.slice ? { x: 0, y: 0, w: width, h: height } : inked(raw, width, height);
  const full = {
    left: box.x === 0,
    top: box.y === 0,
    right: box.x + box.w === width,
    bottom: box.y + box.h === height,
  };
  return cropped({ pixels: raw, w: width, h: height, scale, left: 0, top: 0, full }, box);
}

/** Cuts a bitmap into equal tiles, none with a side longer than `limit` pixels. */
export function tilesOf(bitmap: Bitmap, limit: number): Bitmap[] {
  if (bitmap.w <= limit && bitmap.h <= limit) return [bitmap];
  const lanes = (size: number) => {
    const count = Math.ceil(size / limit);
    const step = Math.ceil(size / count);
    return Array.from({ length: count }, (_, i) => [i * step, Math.min(step, size - i * step)]);
  };
  return lanes(bitmap.h).flatMap(([y = 0, h = 0]) =>
    lanes(bitmap.w).map(([x = 0, w = 0]) => cropped(bitmap, { x, y, w, h })),
  );
}

function cropped(bitmap: Bitmap, { x, y, w, h }: Box): Bitmap {
  const pixels = Buffer.alloc(w * h * 4);
  for (let row = 0; row < h; row++) {
    const start = ((y + row) * bitmap.w + x) * 4;
    bitmap.pixels.copy(pixels, row * w * 4, start, start + w * 4);
  }
  return { ...bitmap, pixels, w, h, left: bitmap.left + x, top: bitmap.top + y };
}

/** The smallest rectangle with all pixels that aren't clear; one pixel when there are none. */
function inked(raw: Buffer, width: number, height: number) {
  let [left, top, right, bottom] = [width, height, -1, -1];
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      if (!raw[(y * width + x) * 4 + 3]) continue;
      if (x < left) left = x;
      if (x > right) right = x;
      if (y < top) top = y;
      bottom = y;
    }
  }
  if (right < 0) return { x: 0, y: 0, w: 1, h: 1 };
  return { x: left, y: top, w: right - left + 1, h: bottom - top + 1 };
}
