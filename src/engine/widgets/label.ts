import { Component } from '../component';

export type TextAlign = 'left' | 'center' | 'right';

/** What all texts of a label share. Sizes are in design units. */
export abstract class TextBox extends Component {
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
}

/** A text in one colour. */
export class Label extends TextBox {
  text = '';
  /**
   * A longer text that begins with the one shown. Room is kept for it, so that letters stay where
   * they are while the rest is being written.
   */
  keepsRoomFor = '';
}

/** A text with parts in other colours: "有 <color=#67C119>1</c>/3". */
export class RichText extends TextBox {
  text = '';
}

export interface TextRun {
  text: string;
  /** The part's own colour, if it has one. */
  color?: number;
}

/** Splits a rich text into runs of one colour; what isn't a colour mark stays text. */
export function textRuns(text: string): TextRun[] {
  const runs: TextRun[] = [];
  const colors: number[] = [];
  for (const piece of text.split(/(<color=#[0-9a-fA-F]{6}>|<\/c(?:olor)?>)/)) {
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

/**
 * About how wide a line of text is, in design units: full-width signs take one size, others a good
 * half. For placing things beside a text, where a few units don't matter.
 */
export function textWidth(text: string, size: number): number {
  let width = 0;
  for (const sign of text) width += sign.charCodeAt(0) > 0x2e7f ? 1 : 0.56;
  return width * size;
}
