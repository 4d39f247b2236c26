import { combine } from './drawing';
import { inked, rod, shadow, slab } from './map';
import { disc, repeat } from './shapes';

/** The son's toy, which goes through the whole story with him. */
export const excavator = combine(
  124,
  90,
  shadow(48, 84, 44, 5),
  rod('M58 52L86 12l22 30', '#ffc428', 7),
  inked('M102 38l18 4q2 24-24 22q10-10 6-26Z', '#7c7888'),
  inked('M12 66V44H30V22H58l8 26v18Z', '#ffc428') + slab(37, 29, 18, 18, '#bfe8fa', 3),
  slab(6, 66, 72, 18, '#54505c', 9) + repeat(4, (i) => disc(17 + i * 17, 75, 4.5, '#b8b4c0')),
);
