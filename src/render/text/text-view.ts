import { type Box, Label, type Node, type TextBox, type TextRun, textRuns } from '../../engine';
import type { Face, Glyph, Glyphs } from './glyphs';
import { layText, type TextLayout } from './layout';

/** What the renderer remembers of a label from frame to frame. */
export class TextView {
  layout: TextLayout = { size: 0, letters: [] };
  /** The letters' pictures, one for each letter of the layout. */
  glyphs: Glyph[] = [];
  outlines: Glyph[] = [];
  /** Pixels per design unit for which the letters were drawn. */
  density = 0;
  #latestDensity = 0;
  #look = '';
  #text = '';
  #face: Face | undefined;
  #outline: Face | undefined;

  constructor(private readonly source: Glyphs) {}

  /** Brings the letters up to date with the label. */
  update(label: TextBox & { text: string }, node: Node, density: number): void {
    const { text, size, lineHeight, bold, outlineWidth, align, verticalAlign, overflow } = label;
    const look = `${size} ${lineHeight} ${bold} ${outlineWidth} ${align} ${verticalAlign} ${overflow} ${node.width} ${node.height} ${node.anchorX} ${node.anchorY}`;
    const isNew = text !== this.#text || look !== this.#look;
    if (isNew) {
      this.#text = text;
      this.#look = look;
      const runs: TextRun[] = label instanceof Label ? [{ text }] : textRuns(text);
      const box: Box = node.localBox();
      this.layout = layText(runs, label, box, (sign) => this.source.width(sign, bold));
    }
    if (this.#settles(density) || isNew) this.#choose(bold, outlineWidth);
    this.#fill(this.glyphs, this.#face);
    this.#fill(this.outlines, this.#outline);
  }

  /**
   * While a label grows or shrinks, the letters that it has are stretched; once it holds its size
   * they are drawn anew. Answers whether they have to be.
   */
  #settles(density: number): boolean {
    const holds = density === this.#latestDensity;
    this.#latestDensity = density;
    if (density === this.density || (!holds && this.density)) return false;
    this.density = density;
    return true;
  }

  #choose(bold: boolean, outlineWidth: number): void {
    const pixels = this.layout.size * this.density;
    const face = this.source.face(pixels, bold);
    const outline = outlineWidth
      ? this.source.face(pixels, bold, outlineWidth * this.density)
      : undefined;
    this.#face = face;
    this.#outline = outline;
    this.glyphs.length = 0;
    this.outlines.length = 0;
  }

  #fill(glyphs: Glyph[], face: Face | undefined): void {
    if (!face) return;
    const { letters } = this.layout;
    for (let i = 0; i < letters.length; i++) {
      const glyph = glyphs[i];
      if (glyph && !glyph.page.destroyed) this.source.touch(glyph);
      else glyphs[i] = this.source.glyph(face, (letters[i] as { sign: string }).sign);
    }
  }
}
