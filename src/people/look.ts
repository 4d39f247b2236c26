import type { Picture } from '../engine/picture';
import type { Colour } from './colour';

export type { Colour };

export type Mood =
  | 'neutral'
  | 'happy'
  | 'laughing'
  | 'smug'
  | 'sly'
  | 'love'
  | 'shy'
  | 'determined'
  | 'cross'
  | 'angry'
  | 'disgusted'
  | 'worried'
  | 'sad'
  | 'crying'
  | 'scared'
  | 'shocked'
  | 'hurt'
  | 'dizzy'
  | 'tired'
  | 'sleeping';

export type Body = 'plain' | 'thin' | 'fat' | 'muscular' | 'pregnant';

/** Where a garment is worn, from the inside out. Each place holds one. */
export const SLOTS = [
  'feet',
  'legs',
  'body',
  'over',
  'hips',
  'neck',
  'back',
  'beard',
  'hair',
  'ears',
  'face',
  'head',
  'hand',
  'farHand',
  'cover',
] as const;
export type Slot = (typeof SLOTS)[number];

/** Parts that exist twice: on the near side, which faces the player, and on the far side. */
export type Limb = 'upperArm' | 'forearm' | 'hand' | 'grip' | 'thigh' | 'shin' | 'foot';

/** What a picture can be fixed to. It turns with it, and is stretched to fit the body. */
export type Mount =
  | Limb
  /** Like the nape, but gathered when the person lies: for long hair. */
  | 'mane'
  /** Behind the head; on the skin of the face; over hair and skull; before the eyes. */
  | 'nape'
  | 'face'
  | 'head'
  | 'eyes'
  /** On the trunk, and behind it. */
  | 'chest'
  | 'back'
  /** Like the chest, but stretched so that 50 units span the waist: for belts. */
  | 'waist'
  /** From the waist: a skirt reaches the knees 78 units below, a gown the ankles at 124. */
  | 'skirt'
  | 'gown'
  /** Over who lies, 230 units long. */
  | 'cover';

/** A picture of a garment, in its own colours or in the one given. */
export type Piece = readonly [mount: Mount, picture: Picture, colour?: Colour | 'skin'];

/** The parts of the body that cloth can cover closely. */
export type Cloth = 'trunk' | 'seat' | Exclude<Limb, 'grip'>;

/** Something that is worn or held, or hair. */
export interface Garment {
  /** It replaces the garment in the same slot; without a slot, like a bandage, it replaces none. */
  slot?: Slot;
  /** Parts of the body that take a colour: this is why a garment fits every body. */
  dyes?: { [part in Cloth]?: Colour };
  pieces?: readonly Piece[];
  /** Of hair: what sticks up, unless something is worn on the head. */
  cowlick?: Piece;
  /** Only on the limbs of that side. */
  side?: 'near' | 'far';
}

/** The skin colour of everybody without a `complexion`. */
export const COMPLEXION = '#ffdcc0';

/** Who somebody is. */
export interface Look {
  woman?: boolean;
  age?: 'baby' | 'child' | 'grown' | 'old';
  body?: Body;
  /** Where they differ from the body, as in the middle of a diet. */
  arms?: Body;
  legs?: Body;
  cheeks?: Body;
  complexion?: Colour;
  mood?: Mood;
  /** Hair and clothes. Of two for one slot the later is worn. */
  wears: readonly Garment[];
  /** Changes that the skeleton's `skin` switches on by name; their garments are put on top. */
  skins?: Readonly<Record<string, Partial<Look>>>;
}

/** The same person, who has put these on. */
export const wearing = (look: Look, ...garments: Garment[]): Look => ({
  ...look,
  wears: [
    ...look.wears.filter(({ slot }) => !slot || garments.every((other) => other.slot !== slot)),
    ...garments,
  ],
});

/** The same person in other clothes: only hair and beard stay. */
export const changedInto = (look: Look, ...garments: Garment[]): Look =>
  wearing(
    { ...look, wears: look.wears.filter(({ slot }) => slot === 'hair' || slot === 'beard') },
    ...garments,
  );

/** Any picture as a thing in the hand, which holds it by its middle. */
export const held = (picture: Picture, colour?: Colour): Garment => ({
  slot: 'hand',
  side: 'near',
  pieces: [colour ? ['grip', picture, colour] : ['grip', picture]],
});

export const inFarHand = (thing: Garment): Garment => ({ ...thing, slot: 'farHand', side: 'far' });

/** A scene's own picture on a part of the body, in the colours that it was drawn in. */
export const fixedTo = (mount: Mount, picture: Picture, slot?: Slot): Garment => ({
  ...(slot && { slot }),
  pieces: [[mount, picture]],
});
