/*
 * Turns a mood and a running time into the pictures of a face. A table gives each mood its eyes,
 * brows, mouth and sometimes an extra picture; the functions then swap the eyes for a blink or the
 * mouth for a talking one. They keep no state, so the same seconds give the same face.
 */
import type { Picture } from '../../engine/picture';
import type { Mood } from '../look';
import art from '../wardrobe/doll.pictures';

/**
 * Taken from the picture names: `wideEyes` yields 'wide'. `eyesAt` also builds names that end in
 * `Lashes`, so a new kind needs both pictures.
 */
type Eyes = keyof typeof art extends infer Name
  ? Name extends `${infer Kind}Eyes`
    ? Kind
    : never
  : never;

/** Eyes; how far the brows' inner ends drop (degrees) and how high they sit; the mouth; the rest. */
const face = (eyes: Eyes, frown: number, lift: number, mouth: Picture, extra?: Picture) => ({
  eyes,
  frown,
  lift,
  mouth,
  extra,
});

export const FACES: Record<Mood, ReturnType<typeof face>> = {
  neutral: face('open', 0, 1, art.smileMouth),
  happy: face('open', -6, 4, art.grinMouth),
  laughing: face('happy', -8, 3, art.grinMouth),
  smug: face('half', 10, 0, art.smirkMouth),
  sly: face('glare', 20, -1, art.grinMouth),
  love: face('hearts', -10, 4, art.grinMouth, art.flush),
  shy: face('happy', -18, 1, art.smileMouth, art.flush),
  determined: face('open', 12, -1, art.smileMouth),
  cross: face('glare', 24, -4, art.sadMouth),
  angry: face('glare', 32, -4, art.shoutMouth, art.vein),
  disgusted: face('half', 16, -3, art.wavyMouth),
  worried: face('open', -20, 2, art.wavyMouth, art.sweat),
  sad: face('sad', -22, 2, art.sadMouth),
  crying: face('shut', -26, 0, art.wailMouth, art.tears),
  scared: face('wide', -24, 5, art.teethMouth, art.sweat),
  shocked: face('wide', -6, 7, art.roundMouth),
  hurt: face('tight', -20, 0, art.teethMouth, art.sweat),
  dizzy: face('dizzy', -16, 3, art.wavyMouth),
  tired: face('half', -14, -1, art.flatMouth),
  sleeping: face('shut', -6, -1, art.flatMouth),
};

const BLINKING: ReadonlySet<Eyes> = new Set(['open', 'glare', 'half', 'sad']);
const BLINK_EVERY_SECONDS = 3.7;
const BLINK_SECONDS = 0.12;

export function eyesAt(eyes: Eyes, lashes: boolean, seconds: number): Picture {
  // The blink fills the end of each cycle, from 3.58 to 3.7 seconds: at 7.3 seconds the remainder
  // is 3.6, so the eyes are shut.
  const blinks =
    BLINKING.has(eyes) && seconds % BLINK_EVERY_SECONDS > BLINK_EVERY_SECONDS - BLINK_SECONDS;
  return art[`${blinks ? 'shut' : eyes}${lashes ? 'Lashes' : 'Eyes'}`];
}

/** The talking mouth smiles, so only these may change into it. */
const CHEERFUL: ReadonlySet<Picture> = new Set([art.smileMouth, art.grinMouth, art.smirkMouth]);

/** Opens and closes in an uneven beat, as syllables do. */
export function speakingMouth(mouth: Picture, seconds: number): Picture {
  // At 0.1 seconds the sines add up to about 1.73 and the mouth opens; at 0.2 they give about
  // -0.66 and the mood's own mouth returns.
  if (Math.sin(seconds * 23) + Math.sin(seconds * 14) <= 0) return mouth;
  return CHEERFUL.has(mouth) ? art.talkMouth : art.roundMouth;
}
