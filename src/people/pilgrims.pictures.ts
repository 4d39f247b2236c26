/*
 * Draws the costume pieces of the pilgrims as vector pictures and exports them under the names by
 * which the looks pick them. Each piece is drawn through a helper that ties it to the head, the
 * chest or a part of a given size, so its coordinates are local to that part. Repeated details are
 * computed from an index instead of being written out.
 */
import { pictures } from '../../art/drawing';
import { chest, GOLD, head, moved, part, round, solid } from '../../art/people/part';
import { disc, oval, repeat, stroke } from '../../art/shapes';

/**
 * Shared by fur and tail so that the two match; PINK does the same for snout and ears.
 */
const FUR = '#c07a34';
const PINK = '#f7a8a8';

/**
 * In SVG paths y grows downwards. The five plates of monkCrown stand 24 apart and fan out by 9
 * degrees each: the first at -46 turned by -18, the middle one upright at 2, the last at 50 turned
 * by 18. The seven beads hang on half an ellipse in steps of 0.524 radians, or 30 degrees, from
 * [-24, -84] through [3, -38] to [30, -84].
 */
export default pictures({
  fur: head(
    solid(
      'M-34 54L-52 52L-50 42L-66 36L-60 24L-72 12C-74-40-44-68-8-68L0-82L8-68L22-78L24-64C54-56 68-30 62 6Q56-30 34-28Q20-28 14-14Q6-30-12-28C-42-24-44 10-30 24Q-40 38-34 54Z',
      FUR,
      5,
    ),
    solid(round(-56, 10, 17), FUR, 0) + disc(-55, 10, 10, '#ffc9a0'),
    repeat(2, (i) =>
      stroke(
        'M-64-28Q-30-46 6-42a8 8 0 1 0-5-11M62-30Q44-44 22-42a8 8 0 1 1 5-11',
        i ? '#ffd95a' : '#9a6a1c',
        i ? 5 : 8,
      ),
    ),
  ),
  tail: chest(
    repeat(2, (i) =>
      stroke('M-20 6Q-76 20-72-26Q-68-52-86-52Q-98-50-94-38', i ? FUR : '#7d4a22', i ? 9 : 13),
    ),
  ),
  tigerSkirt: part(
    70,
    solid(
      'M-27 0H28L42 50L24 44L12 58L-4 46L-20 58L-40 48Z',
      '#ffb03a',
      4,
      stroke('M-34 16l18 4M-38 34l20 2M36 18l-18 4M40 36l-18 0M-2 12v20', '#5a3420', 4),
    ),
  ),
  snout: head(
    solid(round(22, 22, 21, 14), PINK, 3),
    oval(15, 22, 3.5, 5.5, '#a85a62'),
    oval(30, 22, 3.5, 5.5, '#a85a62'),
  ),
  pigEars: head(
    solid('M48-40Q84-50 92-6Q74 2 58-12Z', PINK, 4),
    solid('M-46-36Q-44-80 4-78Q50-76 50-38Q2-52-46-36Z', '#443c58', 5) +
      solid(round(12, -58, 7), GOLD, 0),
    solid('M-36-38Q-84-50-84 22Q-56 28-42 0Z', PINK, 5, oval(-62, -4, 10, 17, '#ee8c94')),
  ),
  monkCrown: head(
    solid('M-58-28L-68 62L-52 58L-46-28Z', '#fff3d8', 0),
    solid('M-52-40Q-44-84 2-84Q48-84 54-40Z', '#cf3b35', 4),
    repeat(5, (i) =>
      moved(
        `translate(${-46 + i * 24} ${-32 - 5 * Math.sin(i * 0.785)}) rotate(${i * 9 - 18})`,
        solid('M-13 0V-28L0-44L13-28V0Z', GOLD, 2),
        oval(0, -18, 5, 9, '#cf3b35'),
      ),
    ),
  ),
  kasaya: part(
    136,
    solid(
      'M-27 0H28Q42 50 50 100Q0 124-48 84Q-40 40-27 0Z',
      '#d8322e',
      8,
      stroke(
        'M-50 30H50M-50 60H50M-50 90H50M-10 0V30M18 0V30M-24 30V60M6 30V60M32 30V60M-10 60V90M22 60V90M4 90V120',
        GOLD,
        2.5,
      ),
    ),
  ),
  stole: chest(
    solid(
      'M14-102L30-94L30-30H-27V-46Z',
      '#d8322e',
      4,
      stroke('M-20-52H32M0-76H32M10-76V-52M-6-52V-30', GOLD, 2.5),
    ),
  ),
  beads: chest(
    repeat(7, (i) =>
      solid(round(3 - 27 * Math.cos(i * 0.524), -84 + 46 * Math.sin(i * 0.524), 9), '#8a4a2c', 2),
    ),
  ),
});
