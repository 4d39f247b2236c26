import type { Drawing } from '../drawing';
import { faint, mirrored, oval, shape, stroke } from '../shapes';
import { facePart } from './part';

const INK = '#34211d';
const LIP = '#96402f';
const MOUTH = '#78202a';
const TONGUE = '#f0807c';
const WHITE = '#ffffff';

const dot = (x: number) =>
  oval(x, 5, 7, 9, INK) +
  oval(x + 2.4, 1.2, 2.7, 3.2, WHITE) +
  oval(x - 2.2, 9.6, 1.6, 1.6, '#9a7364');
const dots = dot(-22) + dot(22);
const ball = (x: number) =>
  oval(x, 4, 12, 13.5, INK) + oval(x, 4, 9.6, 11, WHITE) + oval(x, 4.5, 4, 4.6, INK);

/** Eyes come as a pair, so that the light falls on both from the same side. */
const EYES = {
  open: dots,
  shut: mirrored(0, stroke('M13 5Q22 13 31 5', INK, 3.6)),
  happy: mirrored(0, stroke('M13 8Q22-4 31 8', INK, 4)),
  // The lid is skin: it takes the tint of the head in another picture, so here it is only a line.
  half:
    mirrored(
      0,
      shape('M14.6 3H29.4Q29 14 22 14T14.6 3Z', INK) + stroke('M12 3Q22 0 33 2', INK, 3.4),
    ) +
    oval(-19.5, 6, 2.4, 2, WHITE) +
    oval(24.5, 6, 2.4, 2, WHITE),
  wide: ball(-22) + ball(22),
  tight: mirrored(0, stroke('M31-3L15 5L31 12', INK, 4.2)),
};

const MOUTHS = {
  smile: stroke('M-11 27Q0 38 11 27', LIP, 3.6),
  smirk: stroke('M-9 31Q5 36 13 24', LIP, 3.6),
  sad: stroke('M-9 34Q0 25 9 34', LIP, 3.6),
  flat: stroke('M-7 31Q0 29 7 31', LIP, 3.6),
  grin:
    shape('M-15 24Q0 27 15 24Q14 42 0 42T-15 24Z', MOUTH) +
    shape('M-13.5 25.500Q0 28 13.5 25.500L12.5 30Q0 32-12.5 30Z', WHITE) +
    oval(0, 38.5, 7, 3, TONGUE),
  shout:
    shape('M0 21C10 21 14 27 14 34S9 43 0 43S-14 41-14 34S-10 21 0 21Z', MOUTH) +
    shape('M-9 24.500Q0 20 9 24.500L8 27.500Q0 25-8 27.500Z', WHITE) +
    oval(0, 39, 8.5, 3.6, TONGUE),
  wail: shape('M-16 40Q-17 23 0 23T16 40Q8 35 0 38T-16 40Z', MOUTH) + oval(0, 34.5, 7.5, 3, TONGUE),
  round: oval(0, 33, 6.5, 8.5, MOUTH),
  talk: oval(0, 32, 8, 6.5, MOUTH) + oval(0, 35.5, 5, 2.4, TONGUE),
  teeth:
    shape('M-10 25H10Q15 25 15 31.500T10 38H-10Q-15 38-15 31.500T-10 25Z', LIP) +
    shape('M-9.5 28H9.500Q12 28 12 31.500T9.5 35H-9.500Q-12 35-12 31.500T-9.5 28Z', WHITE) +
    stroke('M-5.5 28V35M0 28V35M5.5 28V35', '#d8b5a8', 1.4),
};

export const FACE: Record<string, Drawing> = {
  ...Object.fromEntries(
    Object.entries(EYES).map(([name, svg]) => [`eyes-${name}`, facePart(48, svg)]),
  ),
  ...Object.fromEntries(
    Object.entries(MOUTHS).map(([name, svg]) => [`mouth-${name}`, facePart(48, svg)]),
  ),
  /** Turns and moves about its own middle, and takes the colour of the hair. */
  brow: facePart(14, shape('M-11 3Q-1-6 11 0Q13 2 10 3.500Q0-1-9 5.500Q-13 6-11 3Z', '#d0d0d0')),
  lashes: facePart(48, mirrored(0, stroke('M28.5 1L35-4M29.5 5L36 2.5', INK, 2.4))),
  blush: facePart(48, faint(0.42, mirrored(0, oval(35, 20, 8.5, 5.5, '#ff7770')))),
  glasses: facePart(
    60,
    mirrored(
      0,
      `<circle cx="22" cy="5" r="14.5" fill="#ffffff" fill-opacity="0.25" stroke="#3c3a44" stroke-width="3"/>`,
    ),
    stroke('M-7.5 3Q0-1 7.5 3M36.5 3L47 0M-36.5 3L-47 0', '#3c3a44', 3),
  ),
  /** Takes the colour of the hair. */
  beard: facePart(
    80,
    // The second part of the path is a hole for the mouth.
    shape(
      'M-45 16Q-34 26-16 21Q0 15 16 21Q34 26 45 16Q44 48 16 62Q0 72-16 62Q-44 48-45 16ZM-15 31Q-12 41 0 41T15 31Q8 25 0 26T-15 31Z',
      '#c6c6c6',
    ),
    stroke('M-22 44Q-18 54-12 59M22 44Q18 54 12 59M0 50V63', '#9b9b9b', 2),
  ),
  tears: facePart(
    60,
    mirrored(
      0,
      shape(
        'M31 10C37 18 38.5 22 38.5 26.500A7 7 0 0 1 24.5 26.500C24.5 22 27 17 31 10Z',
        '#5cb8f2',
      ) + oval(28.5, 27, 2, 3.4, '#d8f1ff'),
    ),
  ),
};
