import type { TextureSource } from 'pixi.js';
import type { Box, Matrix } from '../engine';
import { cut, type Region } from './clip';
import type { Quads } from './quads';

const WHITE = 0xffffff;

/**
 * Rectangles with their places on a texture, eight numbers each: left, top, right, bottom in the
 * space of what is painted, then the same on the texture, from 0 to 1.
 */
export type Pieces = Float32Array;
export const PIECE_LENGTH = 8;

/** The part of a texture that the places of pieces refer to, in shares of its sides. */
export interface TextureWindow {
  u: number;
  v: number;
  width: number;
  height: number;
}
const WHOLE: TextureWindow = { u: 0, v: 0, width: 1, height: 1 };

/** The space of the screen itself, in pixels. */
export const PIXELS: Readonly<Matrix> = { a: 1, b: 0, c: 0, d: 1, tx: 0, ty: 0 };

/** Paints rectangles of a node's space onto the screen, as far as the masks around it allow. */
export class Brush {
  /** From the space of what is painted into pixels of the screen. */
  matrix: Readonly<Matrix> = PIXELS;
  region: Region | undefined;
  /** 0 to 1 */
  alpha = 1;
  tint = WHITE;
  /** Size of the screen in pixels. */
  width = 0;
  height = 0;
  #window = WHOLE;
  /** The rectangle at hand, as a polygon (see `cut`). Reused, so that a frame allocates nothing. */
  readonly #quad = Array.from({ length: 16 }, () => 0.5);

  constructor(private readonly quads: Quads) {}

  /**
   * Sets the texture of the next rectangles. The colour is multiplied with the node's tint; the
   * effect is `GREY` or `FLAT`.
   */
  dip(texture: TextureSource, color = WHITE, alpha = 1, effect = 0, window = WHOLE): void {
    this.#window = window;
    this.quads.ink(texture, mix(this.tint, color), this.alpha * alpha, effect);
  }

  paint(pieces: Pieces, first = 0, end = pieces.length / PIECE_LENGTH): void {
    const { quads, region } = this;
    const window = this.#window;
    const quad = this.#quad;
    for (let at = first * PIECE_LENGTH; at < end * PIECE_LENGTH; at += PIECE_LENGTH) {
      const left = pieces[at] as number;
      const top = pieces[at + 1] as number;
      const right = pieces[at + 2] as number;
      const bottom = pieces[at + 3] as number;
      if (!this.#isOnScreen(left, top, right, bottom)) continue;
      quad[2] = quad[14] = window.u + (pieces[at + 4] as number) * window.width;
      quad[3] = quad[7] = window.v + (pieces[at + 5] as number) * window.height;
      quad[6] = quad[10] = window.u + (pieces[at + 6] as number) * window.width;
      quad[11] = quad[15] = window.v + (pieces[at + 7] as number) * window.height;
      if (region) this.#paintInside(region, quad);
      else quads.add(quad);
    }
  }

  /** Whether anything of a box would be seen. */
  reaches({ x, y, width, height }: Box): boolean {
    if (!this.#isOnScreen(x, y, x + width, y + height)) return false;
    return !this.region || this.region.some((part) => cut(this.#quad, part).length > 0);
  }

  /** Brings the corners of a rectangle into the polygon at hand, unless it lies beside the screen. */
  #isOnScreen(left: number, top: number, right: number, bottom: number): boolean {
    const { width, height } = this;
    const { a, b, c, d, tx, ty } = this.matrix;
    const x0 = a * left + c * top + tx;
    const y0 = b * left + d * top + ty;
    const x1 = a * right + c * top + tx;
    const y1 = b * right + d * top + ty;
    const x2 = a * right + c * bottom + tx;
    const y2 = b * right + d * bottom + ty;
    const x3 = x0 + x2 - x1;
    const y3 = y0 + y2 - y1;
    if (x0 < 0 && x1 < 0 && x2 < 0 && x3 < 0) return false;
    if (y0 < 0 && y1 < 0 && y2 < 0 && y3 < 0) return false;
    if (x0 > width && x1 > width && x2 > width && x3 > width) return false;
    if (y0 > height && y1 > height && y2 > height && y3 > height) return false;
    const quad = this.#quad;
    quad[0] = x0;
    quad[1] = y0;
    quad[4] = x1;
    quad[5] = y1;
    quad[8] = x2;
    quad[9] = y2;
    quad[12] = x3;
    quad[13] = y3;
    return true;
  }

  #paintInside(region: Region, polygon: number[]): void {
    for (const part of region) {
      const left = cut(polygon, part);
      this.quads.add(left);
      if (left === polygon) return;
    }
  }
}

/** Multiplies two colours. Runs as often as `patchesOf`, so it has no closure either. */
function mix(first: number, second: number): number {
  if (first === WHITE) return second;
  if (second === WHITE) return first;
  return (
    mixChannel(first, second, 16) | mixChannel(first, second, 8) | mixChannel(first, second, 0)
  );
}

function mixChannel(first: number, second: number, shift: number): number {
  return Math.round((((first >> shift) & 255) * ((second >> shift) & 255)) / 255) << shift;
}
