import parts from '../../art/people/pictures';
import { type Picture, pictureNamed } from '../engine/picture';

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

/** The picture before the face, the one behind the head, and whether that hangs on both sides. */
export const HAIR = {
  short: ['short'],
  slick: ['slick'],
  messy: ['messy'],
  swept: ['swept'],
  bun: ['swept', 'bun'],
  topknot: ['slick', 'bun'],
  long: ['fringe', 'long'],
  bob: ['fringe'],
  curly: ['curls', 'mop'],
  ponytail: ['swept', 'tail'],
  pigtails: ['fringe', 'tail', true],
  old: ['sides'],
  bald: [],
} as const satisfies Record<string, readonly [string?, string?, boolean?]>;

interface Top {
  /** What lies over the torso; `dyed` in the colour of the cloth. */
  over?: string;
  dyed?: boolean;
  sleeves?: 'short' | 'long';
  cuffs?: boolean;
  /** Length of a skirt that belongs to it; 1 reaches the knees. */
  skirt?: number;
}
export const TOPS = {
  tee: { sleeves: 'short' },
  shirt: { over: 'collar', sleeves: 'long' },
  suit: { over: 'lapels', sleeves: 'long', cuffs: true },
  apron: { over: 'apron', sleeves: 'short' },
  dress: { sleeves: 'short', skirt: 1 },
  robe: { over: 'robe', sleeves: 'long', skirt: 1.34 },
  vest: { over: 'vest', dyed: true },
  rags: { over: 'rags', dyed: true },
  bare: { over: 'chest' },
} satisfies Record<string, Top>;

export type Mood = keyof typeof MOODS;

/** Who somebody is, in a few words. Colours are '#rrggbb'. */
export interface Look {
  hair?: keyof typeof HAIR;
  hairColor?: string;
  beard?: boolean;
  glasses?: boolean;
  /** A picture that is laid over the head, middle on middle. */
  hat?: Picture;
  skin?: string;
  mood?: Mood;
  top?: keyof typeof TOPS;
  topColor?: string;
  /** Trousers, or a skirt over bare legs; dresses and robes have one of their own. */
  bottom?: 'trousers' | 'skirt';
  bottomColor?: string;
  shoeColor?: string;
  /** Lashes and a blush; by default whoever wears a dress or a skirt. */
  woman?: boolean;
  /** 1 is a grown-up of 340 units. Children have larger heads. */
  size?: number;
  /** 1.2 is stout. */
  build?: number;
  /** What the hand holds when the movement doesn't say. */
  hold?: string;
  /** Other looks of the same person, by the name of the skin. */
  skins?: Record<string, Look>;
}

export const picture = (name: string) => pictureNamed(parts, name) as Picture;
const maybe = (folder: string, name?: string) => (name ? picture(folder + name) : undefined);

export const HANDS = { hand: picture('hand'), point: picture('point'), palm: picture('palm') };
export type Hand = keyof typeof HANDS;

/** The picture of a thing in the hand. */
export const held = (name: string): Picture => picture(`held/${name}`);

const rgb = (color: string) => Number.parseInt(color.slice(1), 16);

/** The colour of limbs on the far side. */
const shaded = (color: number) =>
  (((color >> 16) * 0.88) << 16) | ((((color >> 8) & 255) * 0.86) << 8) | ((color & 255) * 0.87);

/** A colour on the near and on the far side. */
type Pair = readonly [near: number, far: number];
const pair = (color: number): Pair => [color, shaded(color)];

export type Outfit = ReturnType<typeof dress>;

/** Works a look out into the pictures and tints that the doll draws. */
export function dress(look: Look) {
  const { top = 'tee', topColor = '#4f8fd6', size = 1 } = look;
  const { over, dyed, sleeves, cuffs, skirt: own }: Top = TOPS[top];
  const [front, back, twice] = HAIR[look.hair ?? 'short'] as readonly [string?, string?, boolean?];
  const skirt = own ?? (look.bottom === 'skirt' ? 1 : 0);
  const skin = pair(rgb(look.skin ?? '#fbd3b4'));
  const cloth = pair(rgb(topColor));
  const bottom = pair(rgb(look.bottomColor ?? (own ? topColor : '#3d4a66')));
  return {
    mood: look.mood ?? 'neutral',
    hold: look.hold ?? '',
    size,
    headSize: size ** -0.4,
    build: look.build ?? 1,
    woman: look.woman ?? (skirt > 0 && top !== 'robe'),
    front: maybe('hair/', front),
    back: maybe('hair/', back),
    twice,
    hair: rgb(look.hairColor ?? '#4d3730'),
    beard: look.beard,
    glasses: look.glasses,
    hat: look.hat,
    skin,
    torso: picture(skirt ? 'bodice' : 'torso'),
    top: sleeves ? cloth : skin,
    over: maybe('', over),
    overColor: dyed ? cloth[0] : 0xffffff,
    arms: sleeves === 'long' ? cloth : skin,
    shortSleeves: sleeves === 'short',
    cuffs,
    skirt,
    bottom,
    shin: picture(skirt ? 'calf' : 'shin'),
    shins: skirt ? skin : bottom,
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
