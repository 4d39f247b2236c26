import type { PictureRef } from '../engine/picture';

/**
 * Eyes, how far the inner ends of the brows drop (degrees), how high the brows sit, the mouth, and
 * what else the face shows.
 */
const MOODS = {
  neutral: ['open', -6, 1, 'smile'],
  happy: ['happy', -6, 4, 'grin'],
  smug: ['half', 10, 3, 'smirk'],
  angry: ['open', 26, -4, 'shout'],
  cross: ['open', 24, -4, 'sad'],
  sad: ['open', -20, 1, 'sad'],
  crying: ['shut', -24, 2, 'wail', 'tears'],
  shocked: ['wide', -8, 9, 'round'],
  hurt: ['tight', -18, 1, 'teeth', 'blush'],
  sleeping: ['shut', -4, 0, 'flat'],
} as const satisfies Record<string, readonly [string, number, number, string, string?]>;

/** The picture before the face and the one behind the head. */
export const HAIR = {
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

/** What lies over the torso, the colour of that (or the cloth's), and the sleeves. */
export const TOPS = {
  tee: ['', '', 'short'],
  shirt: ['collar', '#ffffff', 'long'],
  suit: ['lapels', '#ffffff', 'long'],
  dress: ['', '', 'short'],
  apron: ['apron', '#ffffff', 'short'],
  vest: ['vest', '', 'none'],
  rags: ['rags', '', 'none'],
  bare: ['chest', '#ffffff', 'none'],
} as const satisfies Record<string, readonly [string, string, 'none' | 'short' | 'long']>;

export type Mood = keyof typeof MOODS;

/** Who somebody is, in a few words. Colours are '#rrggbb'. */
export interface Look {
  hair?: keyof typeof HAIR;
  hairColor?: string;
  skin?: string;
  mood?: Mood;
  top?: keyof typeof TOPS;
  topColor?: string;
  /** Trousers, or a skirt over bare legs; a dress has a skirt of its own. */
  bottom?: 'trousers' | 'skirt';
  bottomColor?: string;
  shoeColor?: string;
  /** Lashes, a blush, a narrower build; whoever wears a skirt has them anyway. */
  woman?: boolean;
  /** 1 is a grown-up of 340 units. */
  size?: number;
  /** What the hand holds when the movement doesn't say. */
  hold?: string;
  /** Other looks of the same person, by the name of the skin. */
  skins?: Record<string, Look>;
}

const PICTURES = 'CommonRes/people/';
export const picture = (name: string): PictureRef => PICTURES + name;
const maybe = (folder: string, name?: string) => (name ? PICTURES + folder + name : '');

export const HANDS = { hand: picture('hand'), point: picture('point'), palm: picture('palm') };
export type Hand = keyof typeof HANDS;

const things: Record<string, PictureRef> = {};
/** The picture of a thing in the hand; other pictures go by their full reference. */
export function held(name: string): PictureRef {
  things[name] ??= name.includes('/') ? name : picture(`held/${name}`);
  return things[name];
}

const rgb = (color: string) => Number.parseInt(color.slice(1), 16);

/** The colour of limbs on the far side. */
const shaded = (color: number) =>
  (((color >> 16) * 0.88) << 16) | ((((color >> 8) & 255) * 0.86) << 8) | ((color & 255) * 0.87);

/** A colour on the near and on the far side. */
type Pair = readonly [near: number, far: number];
const pair = (color: number): Pair => [color, shaded(color)];

export type Outfit = ReturnType<typeof dress>;

/** Works a look out into the pictures and tints that the doll draws; '' is no picture. */
export function dress(look: Look) {
  const {
    top = 'tee',
    topColor = '#4f8fd6',
    bottom = top === 'dress' ? 'skirt' : 'trousers',
  } = look;
  const [front, back] = HAIR[look.hair ?? 'short'] as readonly [string?, string?];
  const [over, overColor, sleeves] = TOPS[top];
  const skirt = bottom === 'skirt';
  const skin = pair(rgb(look.skin ?? '#fbd3b4'));
  const cloth = pair(rgb(topColor));
  const bottomColor = rgb(look.bottomColor ?? (top === 'dress' ? topColor : '#3d4a66'));
  return {
    mood: look.mood ?? 'neutral',
    hold: look.hold ?? '',
    size: look.size ?? 1,
    woman: look.woman ?? skirt,
    front: maybe('hair/', front),
    back: maybe('hair/', back),
    hair: rgb(look.hairColor ?? '#4d3730'),
    skin,
    torso: picture(top === 'dress' ? 'bodice' : 'torso'),
    top: sleeves === 'none' ? skin : cloth,
    over: maybe('', over),
    overColor: overColor ? rgb(overColor) : cloth[0],
    arms: sleeves === 'long' ? cloth : skin,
    shortSleeves: sleeves === 'short',
    cuffs: top === 'suit',
    skirt: skirt ? bottomColor : undefined,
    thighs: pair(bottomColor),
    shin: picture(skirt ? 'calf' : 'shin'),
    shins: skirt ? skin : pair(bottomColor),
    shoe: picture(skirt ? 'pump' : 'shoe'),
    shoes: pair(rgb(look.shoeColor ?? (skirt ? '#b8433f' : '#3a3b4a'))),
  };
}

/** The face of each mood. */
export const FACES = {} as Record<Mood, ReturnType<typeof face>>;

const face = ([eyes, tilt, lift, mouth, extra]: readonly [
  string,
  number,
  number,
  string,
  string?,
]) => ({
  eyes: picture(`face/eyes-${eyes}`),
  tilt: (tilt * Math.PI) / 180,
  lift,
  mouth: picture(`face/mouth-${mouth}`),
  extra: maybe('face/', extra),
});
for (const mood of Object.keys(MOODS) as Mood[]) FACES[mood] = face(MOODS[mood]);
