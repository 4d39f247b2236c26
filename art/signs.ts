import { type Colour, darker } from './colour';
import { combine, type Drawing, place } from './drawing';
import { down, glow } from './paint';
import { box, disc, oval, shape, stroke } from './shapes';
import { type ButtonColours, GOLD, INK, RED, RIM_SHADE, sliced } from './ui';

/** A round button with a white sign in its middle, (36, 36). */
export function roundButton([face, gloss, edge]: ButtonColours, sign: string): Drawing {
  return combine(
    72,
    77,
    disc(36, 41, 36, edge),
    disc(36, 36, 36, face),
    shape('M5 33a31 31 0 0 1 62 0q-31 9 -62 0Z', gloss),
    `<g transform="translate(0 3)">${stroke(sign, edge, 10)}</g>`,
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

/** Shows the player where to tap; the finger's tip is at (26, 12). */
export function hand(): Drawing {
  const fingers: [path: string, width: number][] = [
    ['M39 16V70', 21],
    ['M59 54V74', 19],
    ['M76 58V76', 18],
    ['M91 64V80', 16],
    ['M19 70L38 92', 19],
    ['M52 84H78V92H52Z', 44],
  ];
  const skin = (colour: Colour, wider: number) =>
    fingers.map(([path, width]) => stroke(path, colour, width + wider)).join('');
  const drawing = combine(
    120,
    140,
    box(34, 106, 64, 30, 9, INK),
    skin(INK, 9),
    box(38, 110, 56, 22, 6, '#fff'),
    skin('#ffd9b8', 0),
    stroke('M50 62V78M68 64V78M84 68V80', '#e8a67c', 3),
    stroke('M34 17V46', '#fff0e0', 4),
  );
  return combine(124, 140, place(drawing, 4, 4, { width: 112, turn: -20 }));
}

/** Shows which way to drag, to the right; it can be drawn out to any length. */
export function dragArrow(): Drawing {
  const path = 'M8 30H62V12L112 44L62 76V58H8Z';
  return sliced(
    combine(
      122,
      90,
      stroke(path, '#fff', 14),
      `<g transform="translate(0 3)">${stroke(path, '#b65c0d', 3)}${shape(path, '#b65c0d')}</g>`,
      stroke(path, '#f99d23', 3),
      shape(path, '#f99d23'),
      stroke('M10 34H60', '#ffd55f', 5),
    ),
    20,
    0,
    66,
    0,
  );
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
      'M22 15.500Q22 13.5 24 14.500L36 21.500Q37.5 23 36 24.500L24 31.500Q22 32.5 22 30.500Z',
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
  return { ...combine(120, 120, ring(55.5, RIM_SHADE, 9), ring(56, GOLD, 5.5)), scale: 1.2 };
}

/** A soft light behind rewards. */
export const light = () => ({
  ...combine(256, 256, disc(128, 128, 128, glow('#fff9d8', '#ffef9e90', '#ffe27a00'))),
  scale: 0.3,
});

export const shadow = () => ({
  ...combine(128, 40, oval(64, 20, 64, 20, glow('#2a140a70', '#2a140a60', '#2a140a00'))),
  scale: 0.75,
});

/** An ingot of gold, shaped like a boat with a hill in it. */
export function yuanbao(size: number): Drawing {
  const rim = 'M5 26C14 44 30 51 48 51S82 44 91 26';
  const drawing = combine(
    96,
    96,
    shape('M5 26C20 36 34 38 48 38S76 36 91 26C86 46 66 54 48 54S10 46 5 26Z', '#c4700f'),
    `<ellipse cx="48" cy="40" rx="22" ry="20" fill="${down('#ffe27a', '#f7b22c', '#d98314')}"/>`,
    `<ellipse cx="41" cy="29" rx="8" ry="4" transform="rotate(-24 41 29)" fill="#fff6c9"/>`,
    shape(`${rim}C90 58 80 80 64 80H32C16 80 6 58 5 26Z`, down('#ffd04a', '#f7ac26', '#dc8413')),
    shape('M17 50C20 64 27 74 36 74C29 68 25 60 24 53Z', '#ffe88f'),
    stroke(rim, '#ffe88f', 4),
  );
  return combine(size, size, place(drawing, 0, 0, { width: size }));
}
