import { Label, type Node, type RichText, textRuns } from '../../engine';
import { type Brush, PIXELS } from '../brush';
import { renew } from '../renew';
import type { Face, Glyph, Glyphs } from './glyphs';
import { type Letter, layText } from './layout';

type Text = Label | RichText;

const STYLE = [
  'text',
  'size',
  'lineHeight',
  'bold',
  'outlineWidth',
  'align',
  'verticalAlign',
  'overflow',
] as const;
const BOX = ['x', 'y', 'width', 'height'] as const;

/** What is remembered of a text from frame to frame. */
class TextView {
  readonly style: Text = new Label();
  readonly box = { x: 0, y: 0, width: 0, height: 0 };
  size = 0;
  letters: Letter[] = [];
  face: Face | undefined;
  outline: Face | undefined;
  /** The drawn letters, one for each letter of the text. */
  glyphs: Glyph[] = [];
  outlines: Glyph[] = [];
  /** Pixels per design unit for which they were drawn. */
  density = 0;
  latestDensity = 0;
}

export class TextPainter {
  readonly #views = new WeakMap<Text, TextView>();

  constructor(private readonly glyphs: Glyphs) {}

  paint(text: Text, node: Node, brush: Brush): void {
    let view = this.#views.get(text);
    if (!view) {
      view = new TextView();
      this.#views.set(text, view);
    }
    const { matrix } = brush;
    const { a, b, c, d } = matrix;
    const density = Math.sqrt(Math.abs(a * d - b * c));
    this.#update(view, text, node, density);
    const onPixels = density === view.density && b === 0 && c === 0 && a > 0 && a === -d;
    const paint = onPixels ? paintOnPixels : paintStretched;
    view.outlines.forEach((glyph, index) => {
      brush.dip(glyph.page, glyph.coloured ? undefined : text.outlineColor);
      paint(brush, glyph, view.letters[index] as Letter, view.density);
    });
    view.glyphs.forEach((glyph, index) => {
      const letter = view.letters[index] as Letter;
      brush.dip(glyph.page, glyph.coloured ? undefined : (letter.color ?? text.color));
      paint(brush, glyph, letter, view.density);
    });
  }

  /** Brings the letters up to date with the label. */
  #update(view: TextView, text: Text, node: Node, density: number): void {
    const restyled = renew(view.style, text, STYLE);
    if (renew(view.box, node.localBox(), BOX) || restyled) {
      const runs = text instanceof Label ? [{ text: text.text }] : textRuns(text.text);
      const measure = (sign: string) => this.glyphs.width(sign, text.bold);
      const { size, letters } = layText(runs, text, view.box, measure);
      Object.assign(view, { size, letters });
      this.#choose(view, text);
    }
    // While a label grows or shrinks, the letters that it has are stretched. Once it holds its size
    // they are drawn anew.
    const holds = density === view.latestDensity || !view.density;
    view.latestDensity = density;
    if (holds && density !== view.density) {
      view.density = density;
      this.#choose(view, text);
    }
    this.#fill(view.glyphs, view.face, view.letters);
    this.#fill(view.outlines, view.outline, view.letters);
  }

  #choose(view: TextView, { bold, outlineWidth }: Text): void {
    const pixels = view.size * view.density;
    view.face = this.glyphs.face(pixels, bold);
    view.outline = outlineWidth
      ? this.glyphs.face(pixels, bold, outlineWidth * view.density)
      : undefined;
    view.glyphs = [];
    view.outlines = [];
  }

  #fill(glyphs: Glyph[], face: Face | undefined, letters: Letter[]): void {
    if (!face) return;
    letters.forEach(({ sign }, index) => {
      const glyph = glyphs[index];
      // Its texture may have left while the text was hidden.
      if (glyph && !glyph.page.destroyed) this.glyphs.show(glyph);
      else glyphs[index] = this.glyphs.find(face, sign);
    });
  }
}

type PaintGlyph = (brush: Brush, glyph: Glyph, letter: Letter, density: number) => void;

/** Sharp: each pixel of the letter on a pixel of the screen. */
const paintOnPixels: PaintGlyph = (brush, glyph, { x, y }, density) => {
  const { matrix } = brush;
  // The text moves as a whole, its letters don't tremble against each other.
  const left = Math.round(matrix.tx) + Math.round(x * density) - glyph.originX;
  const top = Math.round(matrix.ty) - Math.round(y * density) - glyph.originY;
  brush.matrix = PIXELS;
  const { u0, v0, u1, v1 } = glyph;
  brush.paint(left, top, left + glyph.width, top + glyph.height, u0, v0, u1, v1);
  brush.matrix = matrix;
};

const paintStretched: PaintGlyph = (brush, glyph, { x, y }, density) => {
  const left = x - glyph.originX / density;
  const top = y + glyph.originY / density;
  const right = left + glyph.width / density;
  const bottom = top - glyph.height / density;
  brush.paint(left, top, right, bottom, glyph.u0, glyph.v0, glyph.u1, glyph.v1);
};
