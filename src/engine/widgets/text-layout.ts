import type { Box } from '../geometry';
import type { TextBox } from './label';
import { insideWords as placesInWords } from './words';

export interface Letter {
  sign: string;
  /** The left end of its baseline, in the node's space. */
  x: number;
  y: number;
  /** The letter's own colour, if it has one. */
  color: number | undefined;
}

export interface TextLayout {
  /** Size of the letters; smaller than asked for where the text had to shrink. */
  size: number;
  letters: Letter[];
  /** Of the longest line. */
  width: number;
  /** Of all lines together. */
  height: number;
}

export type TextStyle = Pick<
  TextBox,
  'size' | 'lineHeight' | 'align' | 'verticalAlign' | 'overflow'
>;

/** A part of a text. */
export interface TextRun {
  text: string;
  /** The part's own colour, if it has one. */
  color?: number;
  /** Not drawn, but laid out like the rest. */
  hidden?: boolean;
}

interface Sign extends TextRun {
  /** As a share of the size. */
  width: number;
  /** Its place in the whole text. */
  offset: number;
  /** It goes on with the word of the sign before it. */
  inWord: boolean;
}

interface Line {
  signs: Sign[];
  width: number;
}

/** The baseline's distance below the middle of its line, as a share of the size. */
const BASELINE_SHARE = 0.37;
const SMALLEST_SIZE = 8;

/** One letter, or an emoji with all that belongs to it. Some mini-game engines lack `\p{…}`. */
const SIGNS = /[^\r](?:\ufe0f|[\u{1f3fb}-\u{1f3ff}]|\u200d[^\r\n])*/gu;
const WORD = /[\w.,%+\-'À-ɏ]/;
const NEVER_FIRST = /[!%),.:;?\]}’”…、。〉》」』】〕！），．：；？］｝～]/;
const NEVER_LAST = /[([{‘“〈《「『【〔（［｛]/;

/** Gives each letter its place in the node's rectangle. `measure` returns widths at size 1. */
export function layText(
  runs: TextRun[],
  style: TextStyle,
  box: Box,
  measure: (sign: string) => number,
): TextLayout {
  const signs = signsOf(runs, measure);
  const used = signs.reduce((sum, { width }) => sum + width, 0);
  // Finding the words takes far longer than the rest, and most texts are one short line.
  if (used * style.size > lineWidth(style, box) || signs.some(({ text }) => text === '\n')) {
    const inWords = placesInWords(runs.map(({ text }) => text).join(''));
    for (const sign of signs) sign.inWord = inWords.has(sign.offset);
  }
  const size = style.overflow === 'shrink' ? fittingSize(signs, style, box) : style.size;
  const lay = style.align === 'center' ? balance : breakLines;
  const lines = lay(signs, lineWidth(style, box) / size, style.overflow === 'wrap');
  const lineHeight = heightOf(style, size);

  const room = box.height - lines.length * lineHeight;
  const above = { top: 0, middle: room / 2, bottom: room }[style.verticalAlign];
  const letters: Letter[] = [];
  lines.forEach((line, index) => {
    const spare = box.width - line.width * size;
    let x = box.x + { left: 0, center: spare / 2, right: spare }[style.align];
    const y = box.y + box.height - above - (index + 0.5) * lineHeight - BASELINE_SHARE * size;
    for (const { text, width, color, hidden } of line.signs) {
      if (text.trim() && !hidden) letters.push({ sign: text, x, y, color });
      x += width * size;
    }
  });
  const width = Math.max(...lines.map((line) => line.width)) * size;
  return { size, letters, width, height: lines.length * lineHeight };
}

function signsOf(runs: TextRun[], measure: (sign: string) => number): Sign[] {
  let begin = 0;
  return runs.flatMap(({ text: all, color, hidden }) => {
    const own = [...all.matchAll(SIGNS)].map(({ 0: text, index }) => {
      const offset = begin + index;
      return { text, color, hidden, width: measure(text), offset, inWord: false };
    });
    begin += all.length;
    return own;
  });
}

function lineWidth({ overflow }: TextStyle, box: Box): number {
  return overflow === 'none' || !box.width ? Number.POSITIVE_INFINITY : box.width;
}

function heightOf({ lineHeight, size: full }: TextStyle, size: number): number {
  return ((lineHeight || full * 1.25) * size) / full;
}

/** The largest size with which the text stays inside the box. */
function fittingSize(signs: Sign[], style: TextStyle, box: Box): number {
  const fits = (size: number): boolean => {
    const width = lineWidth(style, box) / size;
    const lines = breakLines(signs, width, false);
    const height = (lines.length - 1) * heightOf(style, size) + size;
    return (!box.height || height <= box.height) && lines.every((line) => line.width <= width);
  };
  if (fits(style.size)) return style.size;
  let small = Math.min(SMALLEST_SIZE, style.size);
  let large = style.size;
  while (large - small > 0.5) {
    const middle = (small + large) / 2;
    if (fits(middle)) small = middle;
    else large = middle;
  }
  return small;
}

/** Where a sentence pauses. */
const PAUSE = /[!,.:;?，。！？：；、…]/;

/**
 * Makes centred lines pleasant to read, without adding any: they end where the sentence pauses or,
 * where it doesn't, are alike in length.
 */
function balance(signs: Sign[], width: number, insideWords: boolean): Line[] {
  const lines = breakLines(signs, width, insideWords);
  if (lines.length < 2) return lines;
  for (let end = lines[0]?.signs.length ?? 0; end > 0; end--) {
    const before = signs[end - 1] as Sign;
    const after = signs[end];
    if (!after || !PAUSE.test(before.text) || !mayBreak(before, after)) continue;
    const rest = balance(signs.slice(end), width, insideWords);
    if (rest.length >= lines.length) break;
    return [...breakLines(signs.slice(0, end), width, insideWords), ...rest];
  }
  const narrower = Math.max(...lines.map((line) => line.width)) - 0.1;
  const next = breakLines(signs, narrower, insideWords);
  const fits = next.length === lines.length && next.every((line) => line.width <= narrower);
  return fits ? balance(signs, narrower, insideWords) : lines;
}

/**
 * Breaks between words. A word longer than its line breaks between full-width signs, but not where
 * punctuation forbids it.
 */
function breakLines(signs: Sign[], width: number, insideWords: boolean): Line[] {
  const lines: Line[] = [];
  let start = 0;
  /** The latest place where the line may end. */
  let end = 0;
  /** The same, but inside a Chinese word. */
  let endInWord = 0;
  let used = 0;
  const close = (to: number, next: number) => {
    let last = to;
    while (last > start && signs[last - 1]?.text === ' ') last--;
    const own = signs.slice(start, last);
    lines.push({ signs: own, width: own.reduce((sum, sign) => sum + sign.width, 0) });
    start = next;
  };
  for (let i = 0; i < signs.length; i++) {
    const sign = signs[i] as Sign;
    if (sign.text === '\n') {
      close(i, i + 1);
      end = start;
      used = 0;
      continue;
    }
    if (i > start && mayBreak(signs[i - 1] as Sign, sign)) {
      if (sign.inWord) endInWord = i;
      else end = i;
    }
    used += sign.width;
    // With a tolerance for rounding: the width may be exactly the sum of these signs.
    if (used <= width + 1e-6 || i === start || sign.text === ' ') continue;
    if (end <= start) end = endInWord;
    if (end <= start && !insideWords) continue;
    close(end > start ? end : i, end > start ? end : i);
    end = start;
    used = 0;
    for (let k = start; k <= i; k++) used += (signs[k] as Sign).width;
  }
  close(signs.length, signs.length);
  return lines;
}

function mayBreak(before: Sign, after: Sign): boolean {
  if (after.text === ' ' || NEVER_FIRST.test(after.text) || NEVER_LAST.test(before.text)) {
    return false;
  }
  return !(WORD.test(before.text) && WORD.test(after.text));
}
