/*
 * Draws the head and the features that lie on it, in coordinates around the middle of the head
 * except for the brow. The tables of eyes and mouths hold bare markup; two loops wrap each entry
 * as a part and store it in the face record under a prefixed name. The remaining features are
 * added to that record one by one.
 */
import type { Drawing } from '../drawing';
import { line, mirrored, oval, part, shape } from './part';

/**
 * Each S mirrors the control point before it, which keeps the crown and the chin smooth. The ears
 * are centred at x = 52, right at this edge, and drawn first, so the skull hides their inner
 * halves.
 */
const SKULL = 'M-51 0C-53-36-31-53 0-53S53-36 51 0C50 30 29 50 0 50S-50 30-51 0Z';

/** Everything on the head has the middle of the head as its joint. Skin shades, tinted. */
export const HEAD: Record<string, Drawing> = {
  head: part(
    66,
    mirrored(oval(52, 8, 10, 12, '#ffffff') + oval(53, 9, 5.5, 7.5, '#f2c4b4')),
    shape(SKULL, '#ffffff'),
    shape('M-47 20C-40 40-22 50 0 50S40 40 47 20C38 34 21 41 0 41S-38 34-47 20Z', '#f9e0d6'),
    line('M-4 18Q1 22 6 18', '#dfa08a', 3),
  ),
};

const DARK = '#33211d';
const LIP = '#8f3b2f';
const MOUTH = '#7c1f25';
const TONGUE = '#ee7d7a';

/**
 * Both glints are offset from x in the same direction: the large one lies at -19.8 and 24.2, where
 * a mirrored pair would have -24.2 and 24.2.
 */
const dot = (x: number) =>
  oval(x, 5, 6.4, 8, DARK) +
  oval(x + 2.2, 1.8, 2.3, 2.6, '#ffffff') +
  oval(x - 2, 8.6, 1.2, 1.2, '#8a6455');

/** Eyes come as a pair, so that the light falls on both from the same side. */
const EYES: Record<string, string> = {
  open: dot(-22) + dot(22),
  shut: mirrored(line('M13 5Q22 13 31 5', DARK, 3.6)),
  happy: mirrored(line('M13 8Q22-3 31 8', DARK, 4)),
  half:
    dot(-22) +
    dot(22) +
    mirrored(
      shape('M12-6H33V1Q22-1 12 1Z', '#f2cdb6') + line('M13 1.500Q22-1.500 32 1.500', DARK, 3.4),
    ),
  wide: [-22, 22]
    .map(
      (x) =>
        oval(x, 4, 11, 12.5, '#ffffff', `stroke="${DARK}" stroke-width="2.600"`) +
        oval(x, 4, 4, 4.6, DARK),
    )
    .join(''),
  tight: mirrored(line('M31-2L16 5L31 12', DARK, 4)),
};

/**
 * Nothing clips the tongues, so they have to fit the opening: in grin 38 + 3 meets its lowest
 * point at 41, in shout 38.5 + 3.5 meets 42.
 */
const MOUTHS: Record<string, string> = {
  smile: line('M-11 27Q0 38 11 27', LIP, 3.6),
  smirk: line('M-9 31Q4 34 12 25', LIP, 3.6),
  sad: line('M-9 34Q0 25 9 34', LIP, 3.6),
  flat: line('M-8 31Q0 29.500 8 31', LIP, 3.6),
  grin:
    shape('M-14 25H14Q13 41 0 41T-14 25Z', MOUTH) +
    shape('M-12.500 25H12.500L11.500 29H-11.500Z', '#ffffff') +
    oval(0, 38, 7, 3, TONGUE),
  shout:
    shape('M0 22C9 22 13 28 13 34S8 42 0 42S-13 40-13 34S-9 22 0 22Z', MOUTH) +
    oval(0, 38.5, 8, 3.5, TONGUE),
  wail: shape('M-15 39Q-16 24 0 24T15 39Q8 34 0 37T-15 39Z', MOUTH) + oval(0, 34, 7, 2.6, TONGUE),
  round: oval(0, 33, 6, 8, MOUTH),
  teeth:
    `<rect x="-12" y="26" width="24" height="11" rx="5" fill="#ffffff" stroke="${LIP}" stroke-width="3"/>` +
    line('M-5 27V36M1 27V36M7 27V36M-11 31.500H11', '#d9b8ac', 1.5),
};

export const FACE: Record<string, Drawing> = {};
// The key open becomes eyes-open, so renaming an entry of the table renames the picture.
for (const [name, svg] of Object.entries(EYES)) FACE[`eyes-${name}`] = part(48, svg);
for (const [name, svg] of Object.entries(MOUTHS)) FACE[`mouth-${name}`] = part(48, svg);
/** The brow turns and moves around its own middle, and takes the colour of the hair. */
FACE.brow = part(12, shape('M-10 2Q-1-5 10-1Q11 2 9 3Q0 0-9 5Q-11 4-10 2Z', '#c8c8c8'));
FACE.lashes = part(48, mirrored(line('M28 0L35-4M29 4L36 2', DARK, 2.4)));
FACE.blush = part(48, mirrored(oval(35, 20, 8.5, 5.5, '#ff7f78', 'opacity="0.45"')));
// The drop is 12 wide where the arc of radius 6 starts, which makes its bottom an exact half
// circle down to y = 32.
FACE.tears = part(
  60,
  mirrored(
    shape('M30 10C36 18 37 22 37 26A6 6 0 0 1 25 26C25 22 27 17 30 10Z', '#63bdf5') +
      oval(29, 27, 1.8, 3, '#d3efff'),
  ),
);
