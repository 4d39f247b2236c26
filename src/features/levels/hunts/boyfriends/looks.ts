import type { Colour, Garment, Look } from '../../../../people/look';
import { cap, glasses, hairBow, headband } from '../../../../people/wardrobe/accessories';
import {
  dress,
  earrings,
  longHair,
  pumps,
  shirt,
  shoes,
  shortHair,
  slickHair,
  suit,
  tee,
  trousers,
} from '../../../../people/wardrobe/basics';
import { crewCut, messyHair } from '../../../../people/wardrobe/hair';

export const GIRL: Look = {
  woman: true,
  mood: 'smug',
  wears: [longHair('#c8643c'), dress('#f0487c'), pumps('#fff'), earrings(), hairBow('#ffd05a')],
};

// The lengths share no factor, so no two of the fifty look alike.
const HAIRCUTS = [shortHair, slickHair, messyHair, crewCut];
const HAIR: Colour[] = ['#54434a', '#8a5a44', '#e8b84c', '#54434a', '#6c7cc8'];
const TOPS = [tee, shirt, suit];
const CLOTH: Colour[] = [
  '#4c9ce0',
  '#f6c23c',
  '#5cb878',
  '#e2574c',
  '#8c6cd0',
  '#f08c3c',
  '#3cb8c0',
];
const EXTRAS: Record<number, Garment> = { 2: glasses(), 5: cap(), 7: headband(), 9: glasses() };

const inTurn = <T>(list: readonly T[], n: number) => list[n % list.length] as T;

/** The boyfriend of that number. */
export function boyfriend(n: number): Look {
  const extra = EXTRAS[n % 11];
  return {
    wears: [
      inTurn(HAIRCUTS, n)(inTurn(HAIR, n)),
      trousers('#55607c'),
      inTurn(TOPS, n)(inTurn(CLOTH, n)),
      shoes(),
      ...(extra ? [extra] : []),
    ],
  };
}
