import type { Mood } from './look';

type Point = readonly [x: number, y: number];

/**
 * How a body is held. Lengths are in design units, y up; turns are in degrees, forward (to where
 * the person faces) is positive. What a key leaves out keeps gliding between its neighbours.
 */
export interface Pose {
  /** Moves the hips away from standing upright. */
  hip?: Point;
  lean?: number;
  head?: number;
  /** Where the face looks: 1 is fully to the front or up. */
  look?: Point;
  /** The hands, seen from the neck and turning with the torso. */
  near?: Point;
  far?: Point;
  /** Turns the near hand and what it holds. */
  wrist?: number;
  /** The ankles, on the ground. */
  nearFoot?: Point;
  farFoot?: Point;
  /** Heel up is positive. */
  nearToe?: number;
  farToe?: number;
  /** Swells the chest, in hundredths. */
  breath?: number;
}

/** What switches at once and then stays. */
export interface State {
  mood?: Mood;
  /** The thing in the hand, '' for none. */
  hold?: string;
  /** The mouth moves. */
  speak?: boolean;
  /** Arms: 0 behind the torso, 1 before it, 2 before the face. */
  nearArm?: number;
  farArm?: number;
  /** Elbows point back (1) or forward (-1). */
  nearElbow?: number;
  farElbow?: number;
  nearHand?: 'hand' | 'point' | 'palm';
  farHand?: 'hand' | 'point' | 'palm';
  /** The legs lie before the torso. */
  lap?: boolean;
}

export type Key = Pose & State;

export interface Movement {
  /** One turn in seconds. */
  length: number;
  /** Starts again at its end; others hold their last moment. */
  loop?: boolean;
  /** By the time in seconds. */
  keys: Record<number, Key>;
}

const REST: Required<Pose> = {
  hip: [0, 0],
  lean: 0,
  head: 0,
  look: [0.6, 0],
  near: [-37, -95],
  far: [28, -94],
  wrist: 0,
  nearFoot: [-14, 12],
  farFoot: [12, 15],
  nearToe: 0,
  farToe: 0,
  breath: 0,
};

/** Where each number of a pose lies in the list that the doll reads. */
export const AT = {} as Record<keyof Pose, number>;
const rest: number[] = [];
for (const [name, value] of Object.entries(REST)) {
  AT[name as keyof Pose] = rest.length;
  rest.push(...([value].flat() as number[]));
}

/** One number over time, with the slope at each key. */
interface Track {
  at: number[];
  to: number[];
  slope: number[];
}

/** A movement made ready to play. */
export interface Motion {
  length: number;
  loop: boolean;
  tracks: Track[];
  states: { at: number; state: State }[];
}

/** Slopes without overshoot: the value rests where it turns round and flows through elsewhere. */
function slopes(at: number[], to: number[], loop: boolean): number[] {
  const last = at.length - 1;
  const rise = (i: number) => (to[i + 1]! - to[i]!) / (at[i + 1]! - at[i]!);
  const slope = at.map((_, i) => {
    const around = loop && last > 0 && (i === 0 || i === last);
    if (!around && (i === 0 || i === last)) return 0;
    const before = around ? rise(last - 1) : rise(i - 1);
    const after = around ? rise(0) : rise(i);
    return before * after > 0 ? (2 * before * after) / (before + after) : 0;
  });
  return slope;
}

export function prepare({ length, loop = false, keys }: Movement): Motion {
  const moments = Object.entries(keys)
    .map(([at, key]) => ({ at: Number(at), key }))
    .sort((a, b) => a.at - b.at);
  const tracks = rest.map((value): Track => ({ at: [0], to: [value], slope: [] }));
  const states = [{ at: 0, state: {} as State }];
  for (const { at, key } of moments) {
    const state = { ...states[states.length - 1]!.state };
    for (const [name, value] of Object.entries(key)) {
      if (!(name in AT)) {
        Object.assign(state, { [name]: value });
        continue;
      }
      [value].flat().forEach((number, i) => {
        const track = tracks[AT[name as keyof Pose] + i]!;
        if (at === 0) track.to[0] = number as number;
        else {
          track.at.push(at);
          track.to.push(number as number);
        }
      });
    }
    states.push({ at, state });
  }
  for (const track of tracks) {
    if (loop && track.at.length > 1 && track.at[track.at.length - 1]! < length) {
      track.at.push(length);
      track.to.push(track.to[0]!);
    }
    track.slope = slopes(track.at, track.to, loop);
  }
  return { length, loop, tracks, states };
}

/** The time inside the movement: wrapped or held. */
export const within = (motion: Motion, time: number) =>
  motion.loop
    ? ((time % motion.length) + motion.length) % motion.length
    : Math.min(Math.max(time, 0), motion.length);

export function valueAt(motion: Motion, channel: number, time: number): number {
  const { at, to, slope } = motion.tracks[channel]!;
  let i = at.length - 1;
  while (i > 0 && at[i]! > time) i--;
  if (i === at.length - 1) return to[i]!;
  const span = at[i + 1]! - at[i]!;
  const u = (time - at[i]!) / span;
  const v = 1 - u;
  return (
    to[i]! * v * v * (1 + 2 * u) +
    to[i + 1]! * u * u * (3 - 2 * u) +
    span * u * v * (slope[i]! * v - slope[i + 1]! * u)
  );
}

/** Fills `pose` with the numbers of that moment. */
export function poseAt(motion: Motion, time: number, pose: Float32Array): void {
  for (let i = 0; i < pose.length; i++) pose[i] = valueAt(motion, i, time);
}

export function stateAt(motion: Motion, time: number): State {
  let i = motion.states.length - 1;
  while (i > 0 && motion.states[i]!.at > time) i--;
  return motion.states[i]!.state;
}

export const POSE_SIZE = rest.length;
