import type { PictureRef } from '../engine/picture';

/** Eyes, how far the brows drop towards the nose (degrees), how high they sit, mouth, extras. */
const MOODS = {
  neutral: ['open', 0, 0, 'smile'],
  happy: ['happy', -6, 4, 'grin'],
  smug: ['half', 8, 2, 'smirk'],
  angry: ['open', 24, -4, 'shout'],
  cross: ['open', 22, -4, 'sad'],
  sad: ['open', -20, 1, 'sad'],
  crying: ['shut', -24, 2, 'wail', 'tears'],
  shocked: ['wide', -8, 8, 'round'],
  hurt: ['tight', -18, 0, 'teeth', 'blush'],
  sleeping: ['shut', 0, 0, 'flat'],
} as const satisfies Record<string, readonly [string, number, number, string, string?]>;

export type Mood = keyof typeof MOODS;

/** Front and back picture of each hair style. */
const HAIR = {
  short: ['short'],
  slick: ['slick'],
  swept: ['swept'],
  bun: ['swept', 'bun'],
  long: ['fringe', 'long'],
  curly: ['curls', 'mop'],
  ponytail: ['swept', 'tail'],
  bob: ['fringe'],
  old: ['sides'],
  bald: [],
} as const satisfies Record<string, readonly [string?, string?]>;

/** What lies over the torso, and how far the sleeves go: 0 none, 1 short, 2 long. */
const TOPS = {
  shirt: ['', 1],
  suit: ['lapels', 2],
  dress: ['', 1],
  vest: ['', 0],
  apron: ['apron', 1],
  rags: ['rags', 0],
  bare: ['', 0],
} as const satisfies Record<string, readonly [string, number]>;

/** Who somebody is, in a few words. Colours are '#rrggbb'. */
export interface Look {
  hair?: keyof typeof HAIR;
  hairColor?: string;
  skin?: string;
  mood?: Mood;
  top?: keyof typeof TOPS;
  topColor?: string;
  /** Trousers, or bare legs under a skirt. */
  bottom?: 'trousers' | 'skirt';
  bottomColor?: string;
  shoeColor?: string;
  /** A woman has lashes and a blush. */
  woman?: boolean;
  /** 1 is a grown-up of 340 units. */
  size?: number;
  /** What the hand holds when the movement doesn't say. */
  hold?: string;
  /** Other looks of the same person, by the name of the skin. */
  skins?: Record<string, Look>;
}

/** A look worked out: pictures and tints as the doll draws them. */
export interface Outfit {
  mood: Mood;
  hold: string;
  size: number;
  woman: boolean;
  front?: PictureRef;
  back?: PictureRef;
  over?: PictureRef;
  sleeves: number;
  skirt: boolean;
  hair: number;
  skin: number;
  top: number;
  bottom: number;
  legs: number;
  shoe: number;
}

export const PICTURES = 'CommonRes/people/';
const ref = (folder: string, name?: string) => (name ? PICTURES + folder + name : undefined);
const rgb = (color: string) => Number.parseInt(color.slice(1), 16);

export function dress(look: Look): Outfit {
  const [front, back] = HAIR[look.hair ?? 'short'] as readonly [string?, string?];
  const top = look.top ?? 'shirt';
  const [over, sleeves] = TOPS[top];
  const skirt = (look.bottom ?? (top === 'dress' ? 'skirt' : 'trousers')) === 'skirt';
  const skin = rgb(look.skin ?? '#fbd3b4');
  const cloth = rgb(look.topColor ?? '#4f8fd6');
  const bottom = rgb(
    look.bottomColor ?? (top === 'dress' ? (look.topColor ?? '#4f8fd6') : '#3d4a66'),
  );
  return {
    mood: look.mood ?? 'neutral',
    hold: look.hold ?? '',
    size: look.size ?? 1,
    woman: look.woman ?? skirt,
    front: ref('hair/', front),
    back: ref('hair/', back),
    over: ref('', over),
    sleeves,
    skirt,
    hair: rgb(look.hairColor ?? '#4d3730'),
    skin,
    top: top === 'bare' || top === 'rags' ? skin : cloth,
    bottom,
    legs: skirt ? skin : bottom,
    shoe: rgb(look.shoeColor ?? '#2c2d38'),
  };
}

/** A mood's face as pictures, worked out once. */
export interface Face {
  eyes: PictureRef;
  tilt: number;
  lift: number;
  mouth: PictureRef;
  extra?: PictureRef;
}

export const FACES = Object.fromEntries(
  Object.entries(MOODS).map(
    ([mood, [eyes, tilt, lift, mouth, extra]]: [
      string,
      readonly [string, number, number, string, string?],
    ]) => [
      mood,
      {
        eyes: `${PICTURES}face/eyes-${eyes}`,
        tilt: (tilt * Math.PI) / 180,
        lift,
        mouth: `${PICTURES}face/mouth-${mouth}`,
        extra: ref('face/', extra),
      },
    ],
  ),
) as Record<Mood, Face>;
