import { type Clip, Curve, type Picture } from '../engine';
import type { Recipe } from '../sound/recipe';

/** How a part lies, as against its drawing: y grows downward, and angles are in degrees. */
export interface Pose {
  x: number;
  y: number;
  /** Clockwise about the joint. */
  turn: number;
  /** About the upright line through the joint, as a door does: above 0 its right side comes near. */
  swing: number;
  scaleX: number;
  scaleY: number;
  /** 0 to 1; passed on to the parts that hang on it. */
  opacity: number;
}

export const AS_DRAWN: Readonly<Pose> = {
  x: 0,
  y: 0,
  turn: 0,
  swing: 0,
  scaleX: 1,
  scaleY: 1,
  opacity: 1,
};
export const CHANNELS = Object.keys(AS_DRAWN) as (keyof Pose)[];

/** One part at one moment. Numbers glide from key to key; a picture is swapped at once. */
export interface Key extends Partial<Pose> {
  /** Both scales at once. */
  scale?: number;
  /** `null` shows nothing. */
  picture?: Picture | null;
}

/** An animation of a prop. Each starts from the rest pose, unless its key 0 says otherwise. */
export interface PropClip<Part extends string = string> extends Clip {
  /** Glides back to its start at the end, so that it can repeat. Others end on their last key. */
  loop?: boolean;
  /** Heard when it starts. */
  sound?: Recipe;
  /** By the time in seconds, and then by part. */
  keys: Record<number, Partial<Record<Part, Key>>>;
}

export function numbersOf({ scale, picture: _, ...numbers }: Key): Partial<Pose> {
  return scale === undefined ? numbers : { scaleX: scale, scaleY: scale, ...numbers };
}

/** What a clip does with one part. */
export class PartMotion {
  readonly #curves: { channel: keyof Pose; curve: Curve }[] = [];
  readonly #swaps: { at: number; picture: Picture | null }[] = [];

  constructor(clip: PropClip, part: string, rest: Readonly<Pose>) {
    const keys = Object.entries(clip.keys)
      .map(([at, parts]) => ({ at: Number(at), key: parts[part] ?? {} }))
      .sort((a, b) => a.at - b.at);
    for (const { at, key } of keys) {
      if (key.picture !== undefined) this.#swaps.push({ at, picture: key.picture });
    }
    for (const channel of CHANNELS) {
      const values = new Map<number, number>();
      for (const { at, key } of keys) {
        const value = numbersOf(key)[channel];
        if (value !== undefined) values.set(at, value);
      }
      if (values.size === 0) continue;
      if (!values.has(0)) values.set(0, rest[channel]);
      this.#curves.push({ channel, curve: new Curve(values, clip.loop ? clip.length : 0) });
    }
  }

  /** Writes into the part's state what the clip sets at that time, and leaves the rest. */
  apply(seconds: number, state: { pose: Pose; picture: Picture | null | undefined }): void {
    for (const { channel, curve } of this.#curves) state.pose[channel] = curve.at(seconds);
    for (const { at, picture } of this.#swaps) if (at <= seconds) state.picture = picture;
  }
}
