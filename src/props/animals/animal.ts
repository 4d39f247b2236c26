import type { Picture, Waitable } from '../../engine';
import type { Colour } from '../../people/colour';
import { effects } from '../../sound/effects';
import type { Recipe } from '../../sound/recipe';
import type { Place } from '../../ui/build';
import type { DrawnPoint, Part } from '../joint';
import { Prop } from '../prop';
import art from './animal.pictures';
import { MOVES, type Move } from './moves';

/** The colours of an animal. Give `marks` or `bib` the colour of the fur to do without them. */
export interface Coat {
  fur: Colour;
  /** Stripes or patches. */
  marks: Colour;
  /** Muzzle, belly and paws. */
  bib: Colour;
}

/** What makes the doll a cat, a dog or a pig. */
export interface Species {
  pictures: Record<'ear' | 'tail' | 'faceMarks' | 'backMarks' | 'nose', Picture> & {
    innerEar?: Picture;
    muzzle?: Picture;
  };
  coat: Coat;
  voice: Recipe;
  /** Of the whole animal, and of its body alone. */
  scale: number;
  girth: number;
  /** Ears that hang lie before the head, in the colour of the marks. */
  hangingEars?: boolean;
  /** How far the mouth lies below the middle of the head. */
  mouthY: number;
}

/** In units a second. */
const SPEEDS = { walk: 130, run: 420 };

const SIZE = [190, 160] as const;
const GROUND: DrawnPoint = [90, 160];
const BODY: DrawnPoint = [80, 102];
const HEAD: DrawnPoint = [130, 58];
const onHead = (x: number, y: number): DrawnPoint => [HEAD[0] + x, HEAD[1] + y];

/** The four-legged doll. Things can be fixed to its bones 'mouth', 'head', 'body' and 'tail'. */
export class Animal extends Prop<Move> {
  /** Walks to a place in its parent's space, and stands there. */
  walkTo(x: number, y: number): Waitable {
    return this.#go('walk', x, y);
  }

  runTo(x: number, y: number): Waitable {
    return this.#go('run', x, y);
  }

  /** Also ends the way that it is on. */
  override loop(move: Move): this {
    this.halt();
    return super.loop(move);
  }

  #go(gait: keyof typeof SPEEDS, x: number, y: number): Waitable {
    this.loop(gait);
    return this.travel(x, y, SPEEDS[gait] * this.scaleY, () => this.loop('stand'));
  }
}

function partsOf(species: Species, { fur, marks, bib }: Coat) {
  const { pictures: own, hangingEars, girth } = species;
  const leg = (x: number, far = false): Part<'all'> => ({
    picture: far ? art.farLeg : art.leg,
    colour: fur,
    on: 'all',
    at: [x, far ? 111 : 114],
  });
  const layer = <On extends string>(
    on: On,
    at: DrawnPoint,
    picture?: Picture,
    colour: Colour = '#fff',
  ) => ({
    picture: picture ?? null,
    colour,
    on,
    at,
  });
  const earColour = hangingEars ? marks : fur;
  const ears = {
    farEar: { ...layer('head', onHead(29, -29), own.ear, earColour), scaleX: -1 },
    farInnerEar: layer('farEar', onHead(29, -29), own.innerEar),
    ear: layer('head', onHead(-27, -29), own.ear, earColour),
    innerEar: layer('ear', onHead(-27, -29), own.innerEar),
  };
  const skull = {
    head: { ...layer('body', HEAD, art.head, fur), joint: onHead(-14, 26) },
    faceMarks: layer('head', HEAD, own.faceMarks, marks),
  };
  return {
    shadow: { picture: art.shadow, at: [86, 158] as const },
    all: { at: GROUND },
    tail: layer('body', [32, 92], own.tail, fur),
    farHind: leg(62, true),
    farHindPaw: layer('farHind', [62, 111], art.farPaw, bib),
    farFore: leg(118, true),
    farForePaw: layer('farFore', [118, 111], art.farPaw, bib),
    fore: leg(102),
    forePaw: layer('fore', [102, 114], art.paw, bib),
    hind: leg(46),
    hindPaw: layer('hind', [46, 114], art.paw, bib),
    body: { on: 'all' as const, at: BODY, joint: [46, 110] as const },
    trunk: {
      ...layer('body', BODY, art.body, fur),
      scaleX: girth ** 0.5,
      scaleY: girth,
      y: (1 - girth) * 24,
    },
    belly: layer('trunk', BODY, art.belly, bib),
    backMarks: layer('trunk', BODY, own.backMarks, marks),
    haunch: { ...layer('all', [54, 134], art.haunch, fur), opacity: 0 },
    ...(hangingEars ? { ...skull, ...ears } : { ...ears, ...skull }),
    muzzle: layer('head', HEAD, own.muzzle, bib),
    cheeks: layer('head', onHead(6, 13), art.cheeks),
    eyes: layer('head', onHead(6, -3), art.eyes),
    mouth: layer('head', onHead(6.5, species.mouthY), art.mouth),
    nose: layer('head', HEAD, own.nose),
  };
}

/** Makes the function that builds animals of one species. */
export const breed =
  (species: Species) =>
  (name: string, coat: Partial<Coat> = {}, place: Place = {}): Animal => {
    const { voice: sound, scale } = species;
    return new Animal(name)
      .build(
        {
          size: SIZE,
          origin: GROUND,
          parts: partsOf(species, { ...species.coat, ...coat }),
          clips: {
            ...MOVES,
            eat: { ...MOVES.eat, sound: effects.eat },
            bark: { ...MOVES.bark, sound },
            startle: { ...MOVES.startle, sound },
          },
          glideSeconds: 0.2,
          face: ['head', 44],
        },
        { scale, ...place },
      )
      .loop('stand');
  };
