import type { Picture } from '../../engine/picture';
import type { Mood } from '../look';
import art from '../wardrobe/doll.pictures';

type Eyes = keyof typeof art extends infer Name
  ? Name extends `${infer Kind}Eyes`
    ? Kind
    : never
  : never;

/** Eyes; how far the brows' inner ends drop (degrees) and how high they sit; the mouth; the rest. */
type Face = readonly [eyes: Eyes, frown: number, lift: number, mouth: Picture, extra?: Picture];

export const FACES: Record<Mood, Face> = {
  neutral: ['open', 0, 1, art.smileMouth],
  happy: ['open', -6, 4, art.grinMouth],
  laughing: ['happy', -8, 3, art.grinMouth],
  smug: ['half', 10, 0, art.smirkMouth],
  sly: ['glare', 20, -1, art.grinMouth],
  love: ['hearts', -10, 4, art.grinMouth, art.flush],
  shy: ['happy', -18, 1, art.smileMouth, art.flush],
  determined: ['open', 12, -1, art.smileMouth],
  cross: ['glare', 24, -4, art.sadMouth],
  angry: ['glare', 32, -4, art.shoutMouth, art.vein],
  disgusted: ['half', 16, -3, art.wavyMouth],
  worried: ['open', -20, 2, art.wavyMouth, art.sweat],
  sad: ['sad', -22, 2, art.sadMouth],
  crying: ['shut', -26, 0, art.wailMouth, art.tears],
  scared: ['wide', -24, 5, art.teethMouth, art.sweat],
  shocked: ['wide', -6, 7, art.roundMouth],
  hurt: ['tight', -20, 0, art.teethMouth, art.sweat],
  dizzy: ['dizzy', -16, 3, art.wavyMouth],
  tired: ['half', -14, -1, art.flatMouth],
  sleeping: ['shut', -6, -1, art.flatMouth],
};

const BLINKING: ReadonlySet<Eyes> = new Set(['open', 'glare', 'half', 'sad']);
const BLINK_EVERY_SECONDS = 3.7;
const BLINK_SECONDS = 0.12;

export function eyesAt(eyes: Eyes, lashes: boolean, seconds: number): Picture {
  const blinks =
    BLINKING.has(eyes) && seconds % BLINK_EVERY_SECONDS > BLINK_EVERY_SECONDS - BLINK_SECONDS;
  return art[`${blinks ? 'shut' : eyes}${lashes ? 'Lashes' : 'Eyes'}`];
}

/** The talking mouth smiles, so only these may change into it. */
const CHEERFUL: ReadonlySet<Picture> = new Set([art.smileMouth, art.grinMouth, art.smirkMouth]);

/** Opens and closes in an uneven beat, as syllables do. */
export function speakingMouth(mouth: Picture, seconds: number): Picture {
  if (Math.sin(seconds * 23) + Math.sin(seconds * 14) <= 0) return mouth;
  return CHEERFUL.has(mouth) ? art.talkMouth : art.roundMouth;
}
