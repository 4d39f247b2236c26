import type { Colour } from '../colour';
import { centred } from '../drawing';
import { slab } from '../map';
import { box } from '../shapes';

/** A phone standing upright. What it shows is drawn around the middle of its glass. */
export const mobile = (glass: Colour, ...shown: string[]) =>
  centred(76, 100, slab(-27, -45, 54, 90, '#4a5060', 9), box(-21, -37, 42, 70, 3, glass), ...shown);
