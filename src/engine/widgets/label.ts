import { Component } from '../component';
import { layText, type TextRun } from './text-layout';

export type TextAlign = 'left' | 'center' | 'right';

const ANCHORS = { left: 0, bottom: 0, center: 0.5, middle: 0.5, right: 1, top: 1 };

/**
 * What all texts share. Sizes are in design units. A node without a width (with "wrap": without a
 * height) takes the size of its text and follows it.
 */
export abstract class TextBox extends Component {
  /** The width of a sign at size 1. An estimate, until the renderer puts in its font's widths. */
  static measure: (sign: string, bold: boolean) => number = estimatedWidth;

  size = 32;
  /** Distance from line to line; 0 takes 1.25 times the size. */
  lineHeight = 0;
  color = 0x4a2a17;
  bold = false;
  outlineWidth = 0;
  outlineColor = 0x4a2a17;
  align: TextAlign = 'center';
  verticalAlign: 'top' | 'middle' | 'bottom' = 'middle';
  /**
   * What happens to a text that is wider than the node: "none" lets it stick out, "wrap" breaks
   * lines, "shrink" breaks lines and makes the letters small enough to fit.
   */
  overflow: 'none' | 'wrap' | 'shrink' = 'none';
  // Not #private: copies of the node need these.
  private written = '';
  /** The size that `fit` last gave the node. A side that has another size was set by the scene. */
  private fitted: { width: number; height: number } | undefined;

  get text(): string {
    return this.written;
  }

  set text(value: string) {
    if (value === this.written) return;
    this.written = value;
    if (this.fitted) this.fit();
  }

  /** The parts of the text, as they are laid out. */
  abstract get runs(): TextRun[];

  override onLoad(): void {
    this.fit();
  }

  /** Sizes the node to the text. A new text does this by itself; call it after a change of style. */
  fit(): void {
    const { node, overflow, fitted = { width: 0, height: 0 } } = this;
    const fitsWidth = overflow === 'none' && node.width === fitted.width;
    const fitsHeight = overflow !== 'shrink' && node.height === fitted.height;
    this.fitted = fitted;
    if (!fitsWidth && !fitsHeight) return;
    const measure = (sign: string) => TextBox.measure(sign, this.bold);
    const { width, height } = layText(this.runs, this, node.localBox(), measure);
    // A text that is aligned to a side grows away from the node's position.
    if (fitsWidth && node.anchorX === 0.5) node.anchorX = ANCHORS[this.align];
    if (fitsHeight && node.anchorY === 0.5) node.anchorY = ANCHORS[this.verticalAlign];
    this.fitted = { width: fitsWidth ? width : 0, height: fitsHeight ? height : 0 };
    if (fitsWidth) node.width = width;
    if (fitsHeight) node.height = height;
  }
}

/** A text in one colour. */
export class Label extends TextBox {
  /**
   * A longer text that begins with the one shown. Room is kept for it, so that letters stay where
   * they are while the rest is being written.
   */
  keepsRoomFor = '';

  get runs(): TextRun[] {
    const { text, keepsRoomFor } = this;
    const rest = keepsRoomFor.startsWith(text) ? keepsRoomFor.slice(text.length) : '';
    return [{ text }, { text: rest, hidden: true }];
  }
}

/** A text with parts in other colours and line breaks: "有 <color=#67C119>1</c>/3<br>还差 2". */
export class RichText extends TextBox {
  get runs(): TextRun[] {
    return textRuns(this.text);
  }
}

/** Splits a rich text into runs of one colour. Unknown marks stay text. */
export function textRuns(text: string): TextRun[] {
  const runs: TextRun[] = [];
  const colors: number[] = [];
  const broken = text.replace(/<br ?\/?>/g, '\n');
  for (const piece of broken.split(/(<color=#[0-9a-fA-F]{6}>|<\/c(?:olor)?>)/)) {
    const opening = /^<color=#(.{6})>$/.exec(piece);
    if (opening) colors.push(Number.parseInt(opening[1] as string, 16));
    else if (/^<\/c(olor)?>$/.test(piece)) colors.pop();
    else if (piece) {
      const color = colors[colors.length - 1];
      runs.push(color === undefined ? { text: piece } : { text: piece, color });
    }
  }
  return runs;
}

/** The width of a sign at size 1, where no font can be asked. */
export function estimatedWidth(sign: string): number {
  return sign > '\u2e7f' ? 1 : 0.56;
}

/** How wide a line of text is, in design units. */
export function textWidth(text: string, size: number, bold = false): number {
  let width = 0;
  for (const sign of text) width += TextBox.measure(sign, bold);
  return width * size;
}
