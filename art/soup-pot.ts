/*
 * Draws a picture of 180 × 130 units from back to front: the handles, the clay body, a band of
 * light, the dark opening with the broth inside it, then the hen and the garnish. What comes later
 * covers what came before, so the order of the arguments matters.
 */
import { darker, lighter } from './colour';
import { combine, type Drawing } from './drawing';
import { disc, oval, repeat, shape, stroke } from './shapes';
import { edged } from './tones';

/**
 * Its lighter and darker shades below are derived from this one colour.
 */
const CLAY = '#a8603a';
const BLACK_HEN = '#4a4450';

/** A clay pot with a whole black hen in its broth. */
export const soupPot = (): Drawing =>
  combine(
    180,
    130,
    stroke('M16 62Q-2 64 10 82M164 62Q182 64 170 82', darker(CLAY, 0.3), 13),
    edged(shape('M14 48Q12 122 60 126H120Q168 122 166 48Z', CLAY)),
    stroke('M30 88Q90 106 150 88', lighter(CLAY, 0.3), 5),
    oval(90, 48, 78, 24, darker(CLAY, 0.35)),
    oval(90, 49, 68, 18, '#f2b84a'),
    edged(
      shape('M46 50Q44 16 88 16Q128 18 134 50Q90 62 46 50Z', BLACK_HEN),
      shape('M120 40Q136 8 146 10Q160 14 148 24Q142 44 130 50Z', BLACK_HEN),
    ),
    stroke('M64 36Q76 26 92 28', lighter(BLACK_HEN, 0.3), 5),
    repeat(4, (i) => disc(40 + i * 32, 58 - (i % 2) * 4, 4.5, '#e2483f')),
    repeat(3, (i) => disc(54 + i * 34, 61, 4, '#6cbf4a')),
  );
