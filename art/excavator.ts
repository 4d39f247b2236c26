import { combine, place } from './drawing';
import { inked, rod, shadow, slab } from './map';
import { box, disc, repeat } from './shapes';

const ARM =
  rod('M58 52L86 12l22 30', '#ffc428', 7) + inked('M102 38l18 4q2 24-24 22q10-10 6-26Z', '#7c7888');
const CAB = inked('M12 66V44H30V22H58l8 26v18Z', '#ffc428') + slab(37, 29, 18, 18, '#bfe8fa', 3);
const TRACKS =
  slab(6, 66, 72, 18, '#54505c', 9) + repeat(4, (i) => disc(17 + i * 17, 75, 4.5, '#b8b4c0'));

/** The son's toy, which goes through the whole story with him. */
export const excavator = combine(124, 90, shadow(48, 84, 44, 5), ARM, CAB + TRACKS);

/** A part that lies about: where its middle is moved to, and how far it is turned. */
const lying = (part: string, [x, y]: [number, number], dx: number, dy: number, turn: number) =>
  `<g transform="translate(${dx} ${dy}) rotate(${turn} ${x} ${y})">${part}</g>`;

/** After his uncle has stamped on it. */
export const brokenExcavator = combine(
  190,
  104,
  shadow(92, 96, 88, 6),
  lying(ARM, [88, 40], 58, 34, 100) +
    lying(TRACKS, [42, 75], 44, 8, 8) +
    lying(CAB, [39, 44], 6, 30, -34),
);

const strip = (x: number, y: number, turn: number) =>
  `<g transform="rotate(${turn} ${x} ${y})">${box(x - 14, y - 5, 28, 10, 1, '#fff0c8')}</g>`;

/** Glued together, with more tape than toy. */
export const mendedExcavator = combine(
  124,
  90,
  place(excavator, 0, 0),
  strip(62, 50, 40) + strip(88, 18, -30) + strip(40, 66, 4) + strip(24, 50, 80),
);
