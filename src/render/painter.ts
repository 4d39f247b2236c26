import {
  type Box,
  covers,
  drawOrder,
  Mask,
  type Matrix,
  type Node,
  Skeleton,
  Sprite,
  TextBox,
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
  /** What lies beneath an opaque node in this frame, and isn't painted. */
  #covered: Node[] = [];
  /** One matrix for each depth of the tree, reused in every frame. */
  readonly #matrices: Matrix[] = [];

  constructor(
    private readonly quads: Quads,
    private readonly pictures: Pictures,
    glyphs: Glyphs,
  ) {
    this.#brush = new Brush(quads);
    this.#sprites = new SpritePainter(pictures);
    this.#figures = new FigurePainter(pictures);
    this.#texts = new TextPainter(glyphs);
  }

  /** `view` turns the world into pixels of a screen of the given size. */
  paint(root: Node, view: Matrix, width: number, height: number): void {
    Object.assign(this.#brush, { width, height });
    this.#covered = [];
    this.#visit(root, view, 0, 1);
  }

  /** Keeps the pictures and letters of covered screens, so that the way back to them is instant. */
  keepCovered(): void {
    for (const node of this.#covered) this.#keep(node);
  }

  #keep({ shown, opacity, components, children }: Node): void {
    if (!shown || opacity === 0) return;
    for (const component of components) {
      if (!component.awake) continue;
      if (component instanceof Sprite && component.picture) this.pictures.keep(component.picture);
      else if (component instanceof TextBox) this.#texts.keep(component);
      else if (component instanceof Skeleton) this.#figures.keep(component);
    }
    for (const child of children) this.#keep(child);
  }

  /** Nodes come in many classes, which makes their fields slow to read: each is read once. */
  #visit(node: Node, parent: Matrix, depth: number, above: number, region?: Region): void {
    const alpha = (above * node.opacity) / 255;
    if (alpha < 0.002) return;
    const matrix = this.#place(node, parent, depth);
    if (!matrix) return;
    if (node.opacity === 255 || !holdsFigure(node)) {
      this.#paint(node, matrix, depth, alpha, region);
      return;
    }
    // Else joints and legs would show through a dress.
    this.quads.beginLayer();
    this.#paint(node, matrix, depth, 1, region);
    this.quads.endLayer(alpha);
  }

  #paint(node: Node, matrix: Matrix, depth: number, alpha: number, region?: Region): void {
    const brush = this.#brush;
    let inner = region;
    for (const component of node.components) {
      // On a shown node, that is the same as enabled.
      if (!component.awake) continue;
      brush.matrix = matrix;
      brush.region = region;
      brush.alpha = alpha;
      brush.tint = node.tint;
      if (component instanceof Sprite) this.#sprites.paint(component, node, brush);
      else if (component instanceof TextBox) this.#texts.paint(component, node, brush);
      else if (component instanceof Skeleton) this.#figures.paint(component, brush);
      else if (component instanceof Mask) {
        const box = node.localBox();
        const cutsNothing = !component.inverted && fills(matrix, box, brush);
        if (!cutsNothing) inner = clip(region, matrix, box, component.inverted);
      }
    }
    const children = drawOrder(node);
    const first = alpha === 1 ? this.#firstSeen(children, matrix, depth + 1) : 0;
    if (first > 0) this.#covered.push(...children.slice(0, first));
    for (let index = first; index < children.length; index++) {
      const child = children[index] as Node;
      if (child.shown) this.#visit(child, matrix, depth + 1, alpha, inner);
    }
  }

  /** The index of the topmost of some siblings that covers the screen, or else 0. */
  #firstSeen(siblings: readonly Node[], parent: Matrix, depth: number): number {
    for (let index = siblings.length - 1; index > 0; index--) {
      const node = siblings[index] as Node;
      if (!node.opaque || !node.shown || node.opacity < 255) continue;
      const matrix = this.#place(node, parent, depth);
      if (matrix && fills(matrix, node.localBox(), this.#brush)) return index;
    }
    return 0;
  }

  /** From the node's space into pixels; nothing when it is scaled to nothing. */
  #place(node: Node, parent: Matrix, depth: number): Matrix | undefined {
    const { x, y, angle, scaleX, scaleY } = node;
    if (!scaleX || !scaleY) return undefined;
    let matrix = this.#matrices[depth];
    if (!matrix) {
      matrix = { ...PIXELS };
      this.#matrices[depth] = matrix;
    }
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

function holdsFigure({ components, children }: Node): boolean {
  return (
    components.some((component) => component.awake && component instanceof Skeleton) ||
    children.some((child) => child.shown && child.opacity > 0 && holdsFigure(child))
  );
}

/**
 * Whether a box holds the pixels in all four corners of a screen. Beside the widest stage, rounding can
 * leave a part of a pixel free, which nothing fills.
 */
function fills(matrix: Matrix, box: Box, { width, height }: Brush): boolean {
  const holds = (x: number) => covers(matrix, box, x, 0.5) && covers(matrix, box, x, height - 0.5);
  return holds(1.5) && holds(width - 1.5);
}
