import { type Colour, darker, lighter } from './colour';
import { combine, type Drawing } from './drawing';
import { down } from './paint';
import { box, disc, shape, stroke } from './shapes';

/** The colours of the interface: all its parts are made of these. */
export const INK = '#4a2c1a';
export const CREAM = '#fff3da';
export const RIM = '#c88a48';
export const RIM_SHADE = '#96571f';
export const CELL = '#f2d6a6';
export const RED = '#dc4a3f';
export const GREEN = '#40b05e';
export const ORANGE = '#f99c22';
export const GOLD = '#f5c04a';
const BUBBLE = '#fff';

/** Left, top, right and bottom borders that keep their shape when the picture is stretched. */
export const sliced = (drawing: Drawing, ...slice: [number, number, number, number]): Drawing => ({
  ...drawing,
  slice,
});

/** The three colours of a button: its face, the light on it, its lower edge. */
export type ButtonColours = [face: Colour, gloss: Colour, edge: Colour];
export const BUTTONS = {
  green: ['#3fb15d', '#93e3a3', '#217a3d'],
  orange: ['#f99d23', '#ffd55f', '#b65c0d'],
  red: ['#e4533f', '#ffa189', '#a02d22'],
  blue: ['#3b9de6', '#97d8ff', '#1f67a6'],
} satisfies Record<string, ButtonColours>;

/** A glossy button with a thick lower edge; its text is centred in the upper 80 units. */
export function button([face, gloss, edge]: ButtonColours): Drawing {
  const drawing = combine(
    112,
    88,
    box(0, 10, 112, 78, 36, edge),
    box(0, 0, 112, 81, 36, face),
    // Both ends of the light lie in the outer slices.
    shape('M5 35a31 31 0 0 1 31 -31h40a31 31 0 0 1 31 31q-1 8 -24 8H29q-23 0 -24 -8Z', gloss),
    box(30, 9, 18, 6, 3, '#fffa'),
    stroke('M30 74H82', lighter(face, 0.25), 3),
  );
  return sliced(drawing, 50, 46, 32, 38);
}

/** The board of a popup: cream with a wooden rim, thicker at the bottom. */
export function panel(): Drawing {
  const drawing = combine(
    100,
    108,
    box(0, 12, 100, 96, 36, RIM_SHADE),
    box(0, 0, 100, 100, 36, down(lighter(RIM, 0.15), RIM)),
    box(7, 7, 86, 86, 29, '#e9c993'),
    box(7, 10, 86, 83, 28, CREAM),
  );
  return sliced(drawing, 40, 40, 40, 48);
}

/** A ribbon for the title of a popup, its two ends folded back. */
export function ribbon(colour: Colour): Drawing {
  const end = shape('M0 26h44v62H0l14 -31Z', darker(colour, 0.22));
  const fold = shape('M26 76h18v12Z', darker(colour, 0.55));
  const side = end + fold;
  const drawing = combine(
    200,
    88,
    side,
    `<g transform="translate(200 0) scale(-1 1)">${side}</g>`,
    box(26, 4, 148, 72, 8, darker(colour, 0.3)),
    box(26, 0, 148, 72, 8, down(lighter(colour, 0.16), colour, colour)),
    box(26, 7, 148, 2.5, 0, lighter(GOLD, 0.35)),
    box(26, 62, 148, 2.5, 0, GOLD),
  );
  return sliced(drawing, 60, 40, 60, 40);
}

/** A cream pill with a wooden rim, for the task of a level. */
export function titleFrame(): Drawing {
  const drawing = combine(
    96,
    76,
    box(0, 6, 96, 70, 35, RIM_SHADE),
    box(0, 0, 96, 72, 36, RIM),
    box(5, 5, 86, 62, 31, '#ecd0a0'),
    box(5, 8, 86, 59, 29.5, CREAM),
  );
  return sliced(drawing, 42, 36, 42, 36);
}

/** The frame of one item in a bag, a shop or a reward. */
export const cell = () => sliced(cellOf(64, 64), 22, 22, 22, 22);

export const cellOf = (width: number, height: number): Drawing =>
  combine(
    width,
    height,
    box(0, 0, width, height, 17, RIM),
    box(4, 4, width - 8, height - 8, 13, darker(CELL, 0.14)),
    box(4, 7, width - 8, height - 11, 13, CELL),
  );

/** A speech bubble. Its tail is made of two pictures, one behind it and one in front. */
export function bubble(): Drawing {
  const frame = combine(
    72,
    72,
    box(0, 0, 72, 72, 32, INK),
    box(4, 4, 64, 63, 28, '#f3e6d0'),
    box(4, 4, 64, 58, 28, BUBBLE),
  );
  return sliced(frame, 34, 34, 34, 34);
}

/** Points to the right. Laid over the bubble's border, it opens that. */
export const bubbleTail = () => combine(80, 48, shape('M0 5Q42 17 69 24Q42 31 0 43Z', BUBBLE));

export const bubbleTailOutline = () =>
  combine(80, 48, shape('M0 .5Q44 13 78 22.5Q81 24 78 25.5Q44 35 0 47.5Z', INK));

/** A plate for a number, dark and half clear. */
export const plate = () =>
  sliced(combine(56, 48, box(0, 0, 56, 48, 24, '#2c1a12b0')), 26, 22, 26, 22);

/** The dark strip behind the currencies at the top of the screen, one unit wide. */
export const topStrip = (): Drawing => ({
  ...combine(1, 112, box(0, 0, 1, 112, 0, down('#3b2318f5', '#4a2c1aa0'))),
  scale: 1,
});

/** The groove of a progress bar; `progressFill` lies 4 units inside it. */
export function progressTrack(): Drawing {
  const drawing = combine(
    44,
    32,
    box(0, 0, 44, 32, 16, '#5a3520'),
    box(4, 4, 36, 24, 12, '#3b2115'),
  );
  return sliced(drawing, 20, 15, 20, 15);
}

export function progressFill(colour: Colour): Drawing {
  const drawing = combine(
    32,
    24,
    box(0, 0, 32, 24, 12, down(lighter(colour, 0.1), colour, darker(colour, 0.15))),
    box(5, 4, 22, 6, 3, lighter(colour, 0.55)),
  );
  return sliced(drawing, 14, 11, 14, 11);
}

export function toggle(on: boolean): Drawing {
  const colour = on ? GREEN : '#a89884';
  const x = on ? 78 : 30;
  return combine(
    108,
    60,
    box(0, 0, 108, 60, 30, darker(colour, 0.35)),
    box(4, 4, 100, 52, 26, darker(colour, 0.1)),
    box(4, 8, 100, 48, 24, colour),
    disc(x, 32, 24, darker(colour, 0.4)),
    disc(x, 29, 24, '#fff'),
    disc(x, 31, 20, '#f1e9dc'),
  );
}
