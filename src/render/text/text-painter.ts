import { type Box, type Letter, layText, type Matrix, type Node, TextBox } from '../../engine';
import { type Brush, PIECE_LENGTH, PIXELS, type Pieces } from '../brush';
import type { GlyphPage } from './glyph-page';
import type { Face, Glyphs } from './glyphs';

/** Letters that are painted in one go. */
interface Run {
  page: GlyphPage;
  color: number;
  /** Index of the first piece, and of the one after the last. */
  first: number;
  end: number;
}

/** The letters of a text, drawn for one scale. */
class Drawing {
  /** In pixels from the node's anchor. */
  readonly pieces: Pieces;
  readonly runs: Run[] = [];

  constructor(
    /** Pixels per design unit. */
    readonly density: number,
    pieceCount: number,
  ) {
    this.pieces = new Float32Array(pieceCount * PIECE_LENGTH);
  }

  /** Whether the GPU has all letters. */
  get isReady(): boolean {
    return !this.runs.some(({ page }) => page.isFresh);
  }

  get isDropped(): boolean {
    return this.runs.some(({ page }) => page.destroyed);
  }
}

type Look = ReturnType<typeof lookOf>;

/** What is cached for a text between frames. */
class TextView {
  look: Look | undefined;
  size = 0;
  letters: Letter[] = [];
  /** Whether the letters are still to be drawn. */
  isDue = false;
  /** Pixels per design unit for which the letters are drawn. */
  density = 0;
  latestDensity = 0;
  shown: Drawing | undefined;
  /** The same letters for a new scale. They take over when the GPU has them, so the text never blinks. */
  next: Drawing | undefined;
}

export class TextPainter {
  readonly #matrix: Matrix = { ...PIXELS };

  constructor(private readonly glyphs: Glyphs) {
    TextBox.measure = (sign, bold) => glyphs.width(sign, bold);
  }

  paint(text: TextBox, node: Node, brush: Brush): void {
    text.painted ??= new TextView();
    const view = text.painted as TextView;
    const { a, b, c, d, tx, ty } = brush.matrix;
    const density = Math.sqrt(Math.abs(a * d - b * c));
    this.#update(view, text, node, density);
    if (view.isDue) {
      // A long list would hold up its screen with rows that are scrolled to later, if at all.
      if (this.glyphs.isBusy && !brush.reaches(boxOf(view))) return;
      view.next = this.#draw(view, text);
      view.isDue = false;
    }
    const drawing = this.#choose(view);
    if (!drawing) return;

    const matrix = this.#matrix;
    const isUpright = density === drawing.density && b === 0 && c === 0 && a > 0 && a === -d;
    // Unrotated letters are snapped to whole pixels, which keeps them sharp.
    matrix.a = isUpright ? 1 : a / drawing.density;
    matrix.b = b / drawing.density;
    matrix.c = -c / drawing.density;
    matrix.d = isUpright ? 1 : -d / drawing.density;
    matrix.tx = isUpright ? Math.round(tx) : tx;
    matrix.ty = isUpright ? Math.round(ty) : ty;
    brush.matrix = matrix;
    this.#keep(drawing);
    for (const { page, color, first, end } of drawing.runs) {
      brush.dip(page, color);
      brush.paint(drawing.pieces, first, end);
    }
  }

  /** Keeps the letters as they were last painted. */
  keep({ painted }: TextBox): void {
    this.#keep((painted as TextView | undefined)?.shown);
  }

  #keep(drawing: Drawing | undefined): void {
    for (const { page } of drawing?.runs ?? []) this.glyphs.show(page);
  }

  #choose(view: TextView): Drawing | undefined {
    const { shown, next } = view;
    if (next && (!shown || shown.isDropped || next.isReady)) {
      view.shown = next;
      view.next = undefined;
    } else this.#keep(next);
    return view.shown;
  }

  /** Notes what has changed since the text was last painted. */
  #update(view: TextView, text: TextBox, node: Node, density: number): void {
    const restyled = !view.look || !looksLike(view.look, text, node);
    // While a label's scale is animated, its glyphs are stretched. They are redrawn once it has
    // settled.
    const holds = density === view.latestDensity || view.density === 0;
    view.latestDensity = density;
    const rescaled = holds && density !== view.density;
    if (rescaled) view.density = density;
    if (restyled) {
      this.#layOut(view, text, node);
      view.shown = view.next = undefined;
    }
    if (restyled || rescaled || (view.next ?? view.shown)?.isDropped) view.isDue = true;
  }

  #layOut(view: TextView, text: TextBox, node: Node): void {
    const measure = (sign: string) => this.glyphs.width(sign, text.bold);
    view.look = lookOf(text, node);
    Object.assign(view, layText(text.runs, text, node.localBox(), measure));
  }

  #draw(view: TextView, { bold, color, outlineWidth, outlineColor }: TextBox): Drawing {
    const { density, letters } = view;
    const pixels = view.size * density;
    const drawing = new Drawing(density, letters.length * (outlineWidth ? 2 : 1));
    if (outlineWidth) {
      const outline = this.glyphs.face(pixels, bold, outlineWidth * density);
      this.#add(drawing, letters, outline, () => outlineColor);
    }
    const face = this.glyphs.face(pixels, bold);
    this.#add(drawing, letters, face, (letter) => letter.color ?? color);
    return drawing;
  }

  #add(
    { density, pieces, runs }: Drawing,
    letters: readonly Letter[],
    face: Face,
    colorOf: (letter: Letter) => number,
  ) {
    let run = runs[runs.length - 1];
    let index = run?.end ?? 0;
    for (const letter of letters) {
      const glyph = this.glyphs.find(face, letter.sign);
      const color = glyph.coloured ? 0xffffff : colorOf(letter);
      if (!run || run.page !== glyph.page || run.color !== color) {
        run = { page: glyph.page, color, first: index, end: index };
        runs.push(run);
      }
      const left = Math.round(letter.x * density) - glyph.originX;
      const top = -Math.round(letter.y * density) - glyph.originY;
      const { width, height, u0, v0, u1, v1 } = glyph;
      pieces.set([left, top, left + width, top + height, u0, v0, u1, v1], index * PIECE_LENGTH);
      run.end = ++index;
    }
  }
}

/** Around all letters, in the node's space. */
function boxOf({ letters, size }: TextView): Box {
  const [xs, ys] = [letters.map(({ x }) => x), letters.map(({ y }) => y)];
  const [x, y] = [Math.min(...xs), Math.min(...ys) - size];
  return { x, y, width: Math.max(...xs) + 2 * size - x, height: Math.max(...ys) + 2 * size - y };
}

/** All that changes which letters are drawn where. */
function lookOf(label: TextBox, { width, height, anchorX, anchorY }: Node) {
  const { text, size, lineHeight, bold, color, outlineWidth, outlineColor } = label;
  const { align, verticalAlign, overflow } = label;
  const style = { text, size, lineHeight, bold, color, outlineWidth, outlineColor };
  return { ...style, align, verticalAlign, overflow, width, height, anchorX, anchorY };
}

/** Runs for every text in every frame: a loop over the names of the fields takes far longer. */
function looksLike(look: Look, label: TextBox, node: Node): boolean {
  return (
    look.text === label.text &&
    look.size === label.size &&
    look.lineHeight === label.lineHeight &&
    look.bold === label.bold &&
    look.color === label.color &&
    look.outlineWidth === label.outlineWidth &&
    look.outlineColor === label.outlineColor &&
    look.align === label.align &&
    look.verticalAlign === label.verticalAlign &&
    look.overflow === label.overflow &&
    look.width === node.width &&
    look.height === node.height &&
    look.anchorX === node.anchorX &&
    look.anchorY === node.anchorY
  );
}
