import sharp from 'sharp';
import type { Drawing } from '../../art/drawing';
import { gradients } from '../../art/paint.ts';
import type { Piece } from './layout.ts';
import type { Box } from './pack';

/** Pixels per design unit where a drawing doesn't say: large pictures look sharp with fewer. */
const defaultScale = ({ width, height }: Drawing) => (Math.max(width, height) > 300 ? 1 : 1.5);

/** Pixels (RGBA) of a drawing, or of a part of it. */
export interface Bitmap extends Piece {
  pixels: Buffer;
  hasGradient: boolean;
  /** Sides where the drawing reaches its own border: neighbours have to join without a seam. */
  full: { left: boolean; top: boolean; right: boolean; bottom: boolean };
}

/** How many pixels a drawing has. */
export function pixelSize(drawing: Drawing): { w: number; h: number; scale: number } {
  const scale = drawing.scale ?? defaultScale(drawing);
  const pixels = (units: number) => Math.ceil(units * scale - 1e-6);
  return { w: pixels(drawing.width), h: pixels(drawing.height), scale };
}

export async function rasterise(path: string, drawing: Drawing): Promise<Bitmap> {
  const { w: width, h: height, scale } = pixelSize(drawing);
  const svg =
    `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" ` +
    `width="${width}" height="${height}" ` +
    `viewBox="0 0 ${width / scale} ${height / scale}">` +
    `<defs>${gradients(drawing.svg)}</defs>${drawing.svg}</svg>`;
  const raw = await sharp(Buffer.from(svg))
    .ensureAlpha()
    .raw()
    .toBuffer()
    .catch((error) => {
      throw new Error(`${path} can't be drawn: ${error.message}`);
    });
  // Flat drawings have clear pixels only at their edges. Sixteen steps do there, and pack better.
  if (!drawing.svg.includes('url(#')) {
    for (let i = 3; i < raw.length; i += 4) raw[i] = Math.round((raw[i] as number) / 17) * 17;
  }
  const full = { left: true, top: true, right: true, bottom: true };
  const hasGradient = /<(linear|radial)Gradient/.test(svg);
  return { path, pixels: raw, hasGradient, w: width, h: height, scale, left: 0, top: 0, full };
}

/** Without its clear borders. */
export function trimmed(bitmap: Bitmap): Bitmap {
  const box = inked(bitmap.pixels, bitmap.w, bitmap.h);
  const full = {
    left: box.x === 0,
    top: box.y === 0,
    right: box.x + box.w === bitmap.w,
    bottom: box.y + box.h === bitmap.h,
  };
  return { ...cropped(bitmap, box), full };
}

export function cropped(bitmap: Bitmap, { x, y, w, h }: Box): Bitmap {
  if (w === bitmap.w && h === bitmap.h) return bitmap;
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
