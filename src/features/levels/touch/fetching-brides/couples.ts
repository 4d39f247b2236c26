import { glide, type Point } from '../../../../engine';
import type { Look } from '../../../../people/look';
import { wave } from '../../../../people/movements/basics';
import { type Person, person } from '../../../../people/person';
import { rosette, veil } from '../../../../people/wardrobe/accessories';
import {
  BLACK_HAIR,
  BROWN_HAIR,
  bun,
  longHair,
  shoes,
  shortHair,
  slickHair,
  suit,
  trousers,
} from '../../../../people/wardrobe/basics';
import { bob, crewCut, wavyHair } from '../../../../people/wardrobe/hair';
import { eveningDress } from '../../../../people/wardrobe/modern';
import type { SceneSet } from '../../../../props/set';

export const COUPLES = 10;
export const SIZE = 0.68;
const STEP_UP_SECONDS = 0.6;

const inTurn = <T>(list: readonly T[], n: number) => list[n % list.length] as T;

export const brideLook = (n: number): Look => ({
  woman: true,
  mood: 'worried',
  wears: [
    inTurn([longHair, bun, wavyHair, bob], n)(inTurn([BROWN_HAIR, BLACK_HAIR, '#c8884a'], n)),
    eveningDress(inTurn(['#fff', '#ffd4e0', '#fff', '#fff0c8'] as const, n), '#f2688c'),
    veil(),
  ],
});

export function groomLook(n: number): Look {
  const cloth = inTurn(['#39405c', '#5a6e9c', '#55464a', '#7a4a58'] as const, n);
  const hair = inTurn([slickHair, shortHair, crewCut], n);
  return { mood: 'worried', wears: [hair(), suit(cloth), trousers(cloth), shoes(), rosette()] };
}

/** A queue of people. `placeOf(rank)` is a place in the drawing's coordinates; rank 0 is next. */
function queue(
  set: SceneSet,
  people: Person[],
  placeOf: (rank: number) => Point & { scale: number },
) {
  const at = (rank: number, who: Person) => {
    const { x, y, scale } = placeOf(rank);
    return { ...set.at(x, y), scaleX: Math.sign(who.scaleX) * scale, scaleY: scale };
  };
  people.forEach((who, rank) => {
    const { x, y } = placeOf(rank);
    set.put(who, x, y).set(at(rank, who));
  });
  return {
    people,
    /** The others move up when the first has gone. */
    stepUp(gone: number): void {
      people.slice(gone).forEach((who, rank) => {
        glide(who, STEP_UP_SECONDS, at(rank, who), 'sineInOut');
      });
      people[gone]?.loop(wave);
    },
  };
}

const tenOf = (name: string, look: (n: number) => Look) =>
  Array.from({ length: COUPLES }, (_, n) => person(`${name}_${n}`, look(n)));

/** The brides wait along the hotel's carpet, the grooms along the near kerb. */
export function couples(set: SceneSet) {
  const brides = queue(set, tenOf('nvRenNode', brideLook), (rank) => ({
    x: 515 + (rank && (rank % 2 ? 46 : -46)),
    y: 712 - (rank && 46 + rank * 15),
    scale: SIZE - (rank && 0.08 + rank * 0.012),
  }));
  const facingLeft = tenOf('nanRenNode', groomLook).map((groom) => groom.face('left'));
  const grooms = queue(set, facingLeft, (rank) => ({
    x: 470 + (rank && 30 + rank * 46),
    y: 1200 - (rank && 20 + rank),
    scale: SIZE - (rank && 0.08),
  }));
  for (const side of [brides, grooms]) side.people[0]?.loop(wave);
  return { brides, grooms };
}
