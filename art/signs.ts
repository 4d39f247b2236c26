import { type Colour, darker, lighter } from './colour';
import { combine, type Drawing, place } from './drawing';
import { thing } from './emoji';
import { down, glow } from './paint';
import { box, disc, GOLD, RED, RIM_SHADE, shape, sliced, stroke } from './ui';

/** A round button with a white sign, drawn in a square of 72 units. */
export function roundButton(colour: Colour, sign: string): Drawing {
  return combine(
    72,
    76,
    disc(36, 40, 36, darker(colour, 0.45)),
    disc(36, 36, 36, down(lighter(colour, 0.12), colour)),
    shape('M6 33a30 30 0 0 1 60 0q-30 9 -60 0Z', lighter(colour, 0.32)),
    `<g transform="translate(0 2)">${stroke(sign, darker(colour, 0.45), 10)}</g>`,
    stroke(sign, '#fff', 10),
  );
}

export const SIGN = {
  cross: 'M25 25L47 47M47 25L25 47',
  back: 'M52 36H22M33 23L20 36L33 49',
  plus: 'M36 22V50M22 36H50',
  minus: 'M22 36H50',
};

/** A mark laid over something, like a sticker with a white edge. */
function sticker(width: number, height: number, path: string, colour: Colour): Drawing {
  return combine(
    width,
    height,
    stroke(path, '#fff', 26),
    `<g transform="translate(0 2)">${stroke(path, darker(colour, 0.35), 15)}</g>`,
    stroke(path, colour, 15),
  );
}
export const tick = () => sticker(96, 84, 'M16 44L38 66L80 18', '#3fb45f');
export const cross = () => sticker(84, 84, 'M18 18L66 66M66 18L18 66', RED);

export const hand = () =>
  thing('backhand-index-pointing-up-light-skin-tone', { size: 110, turn: -28 });

/** Shows which way to drag; it can be drawn out to any length. */
export function dragArrow(): Drawing {
  const path = 'M0 24H64V6L112 40L64 74V56H0Z';
  return sliced(combine(118, 80, shape(path, '#fff')), 10, 0, 60, 0);
}

export function redDot(): Drawing {
  return combine(32, 32, disc(16, 16, 16, '#fff'), disc(16, 16, 12.5, down('#ff6a55', '#e2362e')));
}

/** Marks buttons that play a rewarded video. */
export function video(): Drawing {
  const holes = [8, 18.5, 29, 39.5].map(
    (x) => box(x, 4, 6, 4, 1.5, '#6b3a1c') + box(x, 38, 6, 4, 1.5, '#6b3a1c'),
  );
  return combine(
    54,
    46,
    box(0, 0, 54, 46, 9, '#fff'),
    ...holes,
    box(4, 11, 46, 24, 3, down('#ffb03a', '#f07f1b')),
    shape(
      'M22 15.500Q22 13.500 24 14.500L36 21.500Q37.500 23 36 24.500L24 31.500Q22 32.500 22 30.500Z',
      '#fff',
    ),
  );
}

/** Covers a clue that isn't found yet. */
export function clueCover(): Drawing {
  return combine(
    104,
    104,
    box(0, 4, 104, 100, 22, darker(RIM_SHADE, 0.3)),
    box(0, 0, 104, 100, 22, RIM_SHADE),
    box(5, 5, 94, 90, 17, down('#d79a55', '#bd7d3c')),
    `<g transform="translate(0 3)">${question('#8f531f')}</g>`,
    question('#fff3da'),
  );
}
const question = (colour: Colour) =>
  stroke('M37 38a15 15 0 1 1 22 13.500q-7 4 -7 11', colour, 10) + disc(52, 77, 6.2, colour);

/** A golden ring for a portrait; `disc` fits into it as ground or mask. */
export function headFrame(): Drawing {
  const ring = (r: number, colour: string, width: number) =>
    `<circle cx="60" cy="60" r="${r}" fill="none" stroke="${colour}" stroke-width="${width}"/>`;
  return combine(120, 120, ring(55.5, RIM_SHADE, 9), ring(56, GOLD, 6), ring(55, '#ffe39a', 2));
}

/** A soft light behind rewards. */
export const light = () => ({
  ...combine(256, 256, disc(128, 128, 128, glow('#fff9d8', '#ffef9e90', '#ffe27a00'))),
  scale: 0.5,
});

export const shadow = () => ({
  ...combine(
    128,
    40,
    `<ellipse cx="64" cy="20" rx="64" ry="20" fill="${glow('#2a140a70', '#2a140a60', '#2a140a00')}"/>`,
  ),
  scale: 0.75,
});

/** A gold ingot. */
export function yuanbao(size = 96): Drawing {
  const svg =
    // the hull, its lower shade, the hollow, the lump in the middle
    shape(
      'M4 34C8 26 18 30 26 36C38 44 58 44 70 36C78 30 88 26 92 34C94 58 80 78 48 78C16 78 2 58 4 34Z',
      down('#ffd95c', '#f5a623', '#d97f12'),
    );
  return {
    width: size,
    height: size,
    svg: place({ width: 96, height: 96, svg }, 0, 0, { width: size }),
  };
}
