import { speakerLook, WIFE_DRESSED_UP, WIFE_EXPECTING, WIFE_IN_COAT } from '../../../people/cast';
import type { Look, Mood } from '../../../people/look';
import type { Movement } from '../../../people/movement';
import { cry, foldArms, laugh, point, talk } from '../../../people/movements/basics';
import { fidget, shiver, sigh, startle, think } from '../../../people/movements/feelings';
import type { ChatMsg } from '../../../rules';
import type { Speaker } from '../../../sound/speech';

interface Role {
  voice: Speaker;
  /** Of the name plate. */
  colour: number;
}

const HERO: Role = { voice: 'man', colour: 0x3f8fd8 };

/** By the `jsonName` of their chats. */
const PARTNERS: Record<string, Role> = {
  DH_LinShan: { voice: 'woman', colour: 0xe8688c },
  DH_ChuLiang: { voice: 'dry-woman', colour: 0x2f7f9a },
  DH_ChuLi: { voice: 'loud-girl', colour: 0xe2642e },
};

export const roleOf = (jsonName: string, { speaker }: ChatMsg): Role =>
  (speaker === 'other' && PARTNERS[jsonName]) || HERO;

/** By story index: the wife wears in the box what she wears in the room behind it. */
const OUTFITS: Record<string, Look> = {
  DH_1: WIFE_IN_COAT,
  DH_2: WIFE_IN_COAT,
  DH_3: WIFE_EXPECTING,
  DH_10: WIFE_DRESSED_UP,
  DH_11: WIFE_DRESSED_UP,
};

export const partnerLook = (name: string, index: string): Look =>
  OUTFITS[index] ?? speakerLook(name);

const GESTURES: Partial<Record<Mood, Movement>> = {
  laughing: laugh,
  smug: foldArms,
  sly: think,
  shy: fidget,
  worried: fidget,
  determined: point,
  angry: point,
  sad: sigh,
  tired: sigh,
  crying: cry,
  scared: shiver,
  hurt: shiver,
  shocked: startle,
};

/** What the body does during a line in that mood. */
export const gestureOf = (mood: Mood): Movement => GESTURES[mood] ?? talk;

/** Gestures that would look mechanical if they were repeated. */
export const isSingle = (gesture: Movement): boolean => gesture === startle || gesture === sigh;

const WARM = 0xffc27a;
const COLD = 0x7fa4ec;
const HOT = 0xff7058;
const LIGHTS: Partial<Record<Mood, number>> = {
  sad: COLD,
  crying: COLD,
  hurt: COLD,
  cross: HOT,
  angry: HOT,
  shocked: 0xfff0b0,
};

/** The colour of the light behind the speaker. */
export const lightOf = (mood: Mood): number => LIGHTS[mood] ?? WARM;
