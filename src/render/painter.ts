import {
  drawOrder,
  Label,
  Mask,
  type Matrix,
  type Node,
  RichText,
  Skeleton,
  Sprite,
} from '../engine';
import { Brush, PIXELS } from './brush';
import { clip, type Region } from './clip';
import { FigurePainter } from './figure-painter';
import type { Pictures } from './picture-pages';
import type { Quads } from './quads';
import { SpritePainter } from './sprite-painter';
import type { Glyphs } from './text/glyphs';
import { TextPainter } from './text/text-painter';

/** Walks the shown part of the node tree and paints it, back to front. */
export class Painter {
  readonly #brush: Brush;
  readonly #sprites: SpritePainter;
  readonly #figures: FigurePainter;
  readonly #texts: TextPainter;
  /** One matrix for each depth of the tree, reused in every frame. */
  readonly #matrices: Matrix[] = [];

  constructor(quads: Quads, pictures: Pictures, glyphs: Glyphs) {
    this.#brush = new Brush(quads);
    this.#sprites = new SpritePainter(pictures);
    this.#figures = new FigurePainter(pictures);
    this.#texts = new TextPainter(glyphs);
  }

  /** `view` turns the world into pixels of a screen of the given size. */
  paint(root: Node, view: Matrix, width: number, height: number): void {
    Object.assign(this.#brush, { width, height });
    this.#visit(root, view, 0, 1);
  }

  #visit(node: Node, parent: Matrix, depth: number, above: number, region?: Region): void {
    const alpha = (above * node.opacity) / 255;
    if (!node.shown || alpha < 0.002 || !node.scaleX || !node.scaleY) return;
    const matrix = this.#place(node, parent, depth);
    let inner = region;
    for (const component of node.components) {
      if (!component.enabled) continue;
      if (component instanceof Mask) {
        inner = clip(region, matrix, node.localBox(), component.inverted);
        continue;
      }
      const brush = this.#brush;
      brush.matrix = matrix;
      brush.region = region;
      brush.alpha = alpha;
      brush.tint = node.tint;
      if (component instanceof Sprite) this.#sprites.paint(component, node, brush);
      else if (component instanceof Skeleton) this.#figures.paint(component, brush);
      else if (component instanceof Label || component instanceof RichText) {
        this.#texts.paint(component, node, brush);
      }
    }
    if (node.children.length === 0) return;
    for (const child of drawOrder(node)) this.#visit(child, matrix, depth + 1, alpha, inner);
  }

  #place(node: Node, parent: Matrix, depth: number): Matrix {
    let matrix = this.#matrices[depth];
    if (!matrix) {
      matrix = { ...PIXELS };
      this.#matrices[depth] = matrix;
    }
    const { x, y, angle, scaleX, scaleY } = node;
    const { a, b, c, d } = parent;
    const turn = (angle * Math.PI) / 180;
    const cos = angle ? Math.cos(turn) : 1;
    const sin = angle ? Math.sin(turn) : 0;
    matrix.a = (a * cos + c * sin) * scaleX;
    matrix.b = (b * cos + d * sin) * scaleX;
    matrix.c = (c * cos - a * sin) * scaleY;
    matrix.d = (d * cos - b * sin) * scaleY;
    matrix.tx = a * x + c * y + parent.tx;
    matrix.ty = b * x + d * y + parent.ty;
    return matrix;
  }
}
