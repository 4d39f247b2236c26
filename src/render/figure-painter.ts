/*
 * Turns a figure's pose into textured rectangles. The rig hands each part to a callback, which
 * combines the part's matrix with the node's and paints the loaded patches through the brush. The
 * same posing, with other callbacks, serves to look for missing parts and to keep pictures that
 * aren't painted.
 */
import type { Matrix, PartSink, Skeleton } from '../engine';
import { type Brush, PIXELS } from './brush';
import type { Pictures } from './picture-pages';
import { FLAT } from './quads';

/** Paints the parts of posed figures directly, without allocating objects. */
export class FigurePainter {
  #brush!: Brush;
  #node: Readonly<Matrix> = PIXELS;
  #silhouette = false;
  /**
   * A copy, because it is overwritten for each part and `PIXELS` is shared.
   */
  readonly #part: Matrix = { ...PIXELS };
  #lacksPart = false;

  constructor(private readonly pictures: Pictures) {}

  paint(figure: Skeleton, brush: Brush): void {
    // The frame before can't stand forever. Then nobody is better than clothes without a body.
    if (this.pictures.hasWaited && !this.#isWhole(figure)) return;
    this.#brush = brush;
    // Has to be read before the brush is given `#part`, or the node's own matrix would be lost.
    this.#node = brush.matrix;
    this.#silhouette = figure.silhouette;
    brush.matrix = this.#part;
    figure.rig.pose(figure.clip, figure.time, figure.skin, this.#paintPart, figure.overlay);
  }

  keep({ rig, clip, time, skin, overlay }: Skeleton): void {
    rig.pose(clip, time, skin, (picture) => this.pictures.keep(picture), overlay);
  }

  #isWhole({ rig, clip, time, skin, overlay }: Skeleton): boolean {
    // The callback only ever sets this to true, so a figure found incomplete earlier would
    // otherwise stay so.
    this.#lacksPart = false;
    rig.pose(clip, time, skin, this.#lookForPart, overlay);
    return !this.#lacksPart;
  }

  #lookForPart: PartSink = (picture) => {
    for (const patch of this.pictures.patchesOf(picture))
      if (!this.pictures.show(patch)) this.#lacksPart = true;
  };

  #paintPart: PartSink = (picture, tint, { a, b, c, d, tx: x, ty: y }, alpha) => {
    const node = this.#node;
    const part = this.#part;
    // Node matrix times part matrix, written in place, so the brush sees it without being told.
    // With a node scaled by 2 at tx 10, a part at x 3 lands at 2 · 3 + 10 = 16.
    part.a = node.a * a + node.c * b;
    part.b = node.b * a + node.d * b;
    part.c = node.a * c + node.c * d;
    part.d = node.b * c + node.d * d;
    part.tx = node.a * x + node.c * y + node.tx;
    part.ty = node.b * x + node.d * y + node.ty;
    for (const patch of this.pictures.patchesOf(picture)) {
      const placed = this.pictures.show(patch);
      if (!placed) continue;
      if (this.#silhouette) this.#brush.dip(placed.texture, undefined, alpha, FLAT, placed);
      else this.#brush.dip(placed.texture, tint, alpha, 0, placed);
      this.#brush.paint(patch.centred);
    }
  };
}
