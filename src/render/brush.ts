import type { TextureSource } from 'pixi.js';
import type { Matrix } from '../engine';
import { cut, type Region } from './clip';
import type { Quads } from './quads';

const WHITE = 0xffffff;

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

  constructor(private readonly quads: Quads) {}

  /**
   * Chooses what the next rectangles are painted with. The colour joins the tint of the node; the
   * effect is `GREY` or `FLAT`.
   */
  dip(texture: TextureSource, color = WHITE, alpha = 1, effect = 0): void {
    this.quads.ink(texture, mix(this.tint, color), this.alpha * alpha, effect);
  }

  /** A rectangle, given by two corners, and where these lie on the texture, from 0 to 1. */
  paint(
    x0: number,
    y0: number,
    x1: number,
    y1: number,
    u0: number,
    v0: number,
    u1: number,
    v1: number,
  ): void {
    const { a, b, c, d, tx, ty } = this.matrix;
    const ax = a * x0 + c * y0 + tx;
    const ay = b * x0 + d * y0 + ty;
    const bx = a * x1 + c * y0 + tx;
    const by = b * x1 + d * y0 + ty;
    const cx = a * x1 + c * y1 + tx;
    const cy = b * x1 + d * y1 + ty;
    const dx = a * x0 + c * y1 + tx;
    const dy = b * x0 + d * y1 + ty;
    const { quads, region, width, height } = this;
    if (ax < 0 && bx < 0 && cx < 0 && dx < 0) return;
    if (ay < 0 && by < 0 && cy < 0 && dy < 0) return;
    if (ax > width && bx > width && cx > width && dx > width) return;
    if (ay > height && by > height && cy > height && dy > height) return;
    if (region) {
      this.#paintInside(region, [ax, ay, u0, v0, bx, by, u1, v0, cx, cy, u1, v1, dx, dy, u0, v1]);
      return;
    }
    quads.corner(0, ax, ay, u0, v0);
    quads.corner(1, bx, by, u1, v0);
    quads.corner(2, cx, cy, u1, v1);
    quads.corner(3, dx, dy, u0, v1);
  }

  #paintInside(region: Region, polygon: number[]): void {
    for (const part of region) {
      const left = cut(polygon, part);
      this.#paintPolygon(left);
      if (left === polygon) return;
    }
  }

  /** A convex polygon as quads that share its first corner. */
  #paintPolygon(polygon: number[]): void {
    const last = polygon.length / 4 - 1;
    for (let first = 1; first < last; first += 2) {
      [0, first, first + 1, Math.min(first + 2, last)].forEach((corner, index) => {
        const [x = 0, y = 0, u = 0, v = 0] = polygon.slice(corner * 4, corner * 4 + 4);
        this.quads.corner(index, x, y, u, v);
      });
    }
  }
}

/** One colour seen through the other. */
function mix(first: number, second: number): number {
  if (first === WHITE) return second;
  if (second === WHITE) return first;
  const channel = (shift: number) =>
    Math.round((((first >> shift) & 255) * ((second >> shift) & 255)) / 255) << shift;
  return channel(16) | channel(8) | channel(0);
}
