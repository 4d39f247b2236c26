import type { Hand, Mood } from './look';

type Point = readonly [x: number, y: number];

/**
 * How a body is held. Lengths are in design units, y up. Turns are in degrees; positive is forward,
 * to where the person faces.
 */
interface Pose {
  /** Moves the whole body over the ground. */
  place: Point;
  /** Moves the hips away from standing upright. */
  hip: Point;
  lean: number;
  /** Turns the shoulders: so many units does the near one come forward, and the far one go back. */
  twist: number;
  /** Turns the head against the torso. */
  head: number;
  /** Where the face looks: 1 is fully to the front or up. */
  look: Point;
  /** The wrists, seen from the neck and turning with the torso; near is the side of the viewer. */
  near: Point;
  far: Point;
  /** Turns what the near hand holds. */
  wrist: number;
  /** The ankles, on the ground. */
  nearFoot: Point;
  farFoot: Point;
  /** Turns the shoes: heel up is positive. */
  nearToe: number;
  farToe: number;
  /** Swells the chest, in hundredths. */
  breath: number;
}

/** What switches at once. */
export interface State {
  mood: Mood | '';
  /** The thing in the near hand: one of 'people/held/…', or the reference of any picture. */
  hold: string | undefined;
  /** The mouth moves. */
  speak: boolean;
  /** Arms: 0 behind the torso, 1 before it, 2 before the face. */
  nearArm: number;
  farArm: number;
  /** The elbow points back (1) or forward (-1). */
  nearElbow: number;
  farElbow: number;
  nearHand: Hand;
  farHand: Hand;
  /** The legs lie before the torso. */
  lap: boolean;
}

/** One moment. What it leaves out goes on as it was: glides to its next key, or stays. */
export type Key = Partial<Pose & State>;

export interface Movement {
  /** One turn in seconds. */
  length: number;
  /** Starts again at its end; others hold their last moment. */
  loop?: boolean;
  /** By the time in seconds. */
  keys: Record<number, Key>;
}

const STANDING: Pose = {
  place: [0, 0],
  hip: [0, 0],
  lean: 0,
  twist: 0,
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
const CALM: State = {
  mood: '',
  hold: undefined,
  speak: false,
  nearArm: 1,
  farArm: 0,
  nearElbow: 1,
  farElbow: 1,
  nearHand: 'hand',
  farHand: 'hand',
  lap: false,
};

/** The numbers of a pose; points are split into hipX, hipY and so on. */
type Numbers<K extends keyof Pose = keyof Pose> = K extends keyof Pose
  ? Pose[K] extends number
    ? K
    : `${K}${'X' | 'Y'}`
  : never;
export type Posture = Record<Numbers, number>;

function split(pose: Partial<Pose>): Partial<Posture> {
  const numbers: Record<string, number> = {};
  for (const [name, value] of Object.entries(pose)) {
    if (typeof value === 'number') numbers[name] = value;
    else [numbers[`${name}X`], numbers[`${name}Y`]] = value;
  }
  return numbers;
}

export const standing = () => split(STANDING) as Posture;

/** One number at one time, and how fast it changes there. */
interface Knot {
  at: number;
  to: number;
  slope: number;
}

interface Track {
  name: Numbers;
  knots: Knot[];
}

interface Moment {
  at: number;
  state: State;
}

/** A movement made ready to play. */
export interface Motion {
  length: number;
  loop: boolean;
  tracks: Track[];
  /** Those that turn the upper body. */
  turns: Track[];
  states: Moment[];
}

/** Rests where the value turns round and flows through elsewhere, so that it never overshoots. */
function smooth(knots: Knot[], loop: boolean): void {
  const rise = (a?: Knot, b?: Knot) => (a && b ? (b.to - a.to) / (b.at - a.at) : 0);
  const last = knots.length - 1;
  knots.forEach((knot, i) => {
    // The first and the last knot of a loop are the same moment.
    const before = loop && i === 0 ? rise(knots[last - 1], knots[last]) : rise(knots[i - 1], knot);
    const after = loop && i === last ? rise(knots[0], knots[1]) : rise(knot, knots[i + 1]);
    knot.slope = before * after > 0 ? (2 * before * after) / (before + after) : 0;
  });
}

export function prepare({ length, loop = false, keys }: Movement): Motion {
  const knotsOf = new Map(
    Object.entries(standing()).map(([name, to]) => [name, [{ at: 0, to, slope: 0 }]]),
  );
  let state = CALM;
  const states = [{ at: 0, state }];
  const moments = Object.entries(keys).map(([at, key]) => ({ at: Number(at), key }));
  for (const { at, key } of moments.sort((a, b) => a.at - b.at)) {
    const pose: Record<string, unknown> = {};
    const change: Record<string, unknown> = {};
    for (const [name, value] of Object.entries(key)) {
      (name in STANDING ? pose : change)[name] = value;
    }
    state = { ...state, ...change };
    states.push({ at, state });
    for (const [name, to] of Object.entries(split(pose))) {
      const knots = knotsOf.get(name) as Knot[];
      if (at === 0) knots.pop();
      knots.push({ at, to, slope: 0 });
    }
  }
  for (const knots of knotsOf.values()) {
    const first = knots[0] as Knot;
    const last = knots[knots.length - 1] as Knot;
    if (loop && last !== first && last.at < length) knots.push({ ...first, at: length });
    smooth(knots, loop);
  }
  const tracks = [...knotsOf].map(([name, knots]) => ({ name: name as Numbers, knots }));
  const turns = tracks.filter(({ name }) => name === 'head' || name === 'lean');
  return { length, loop, tracks, turns, states };
}

// From here on all is called for every person in every frame, and allocates nothing.

/** The time inside the movement: a loop starts again, others hold their end. */
export const within = ({ length, loop }: Motion, time: number) =>
  loop ? ((time % length) + length) % length : Math.min(Math.max(time, 0), length);

/** Fills the posture with the numbers of that moment. */
export function poseAt({ tracks }: Motion, time: number, posture: Posture): void {
  for (let i = 0; i < tracks.length; i++) {
    const { name, knots } = tracks[i] as Track;
    posture[name] = valueAt(knots, time);
  }
}

function valueAt(knots: Knot[], time: number): number {
  let i = 1;
  while (i < knots.length && (knots[i] as Knot).at <= time) i++;
  const from = knots[i - 1] as Knot;
  const to = knots[i];
  if (!to) return from.to;
  const span = to.at - from.at;
  const u = (time - from.at) / span;
  const v = 1 - u;
  const glide = from.to * v * v * (1 + 2 * u) + to.to * u * u * (1 + 2 * v);
  return glide + span * u * v * (from.slope * v - to.slope * u);
}

/** How far the upper body has turned in the last moment: what hangs from it stays behind. */
export function swing(motion: Motion, time: number): number {
  const before = within(motion, time - 0.12);
  let turned = 0;
  for (let i = 0; i < motion.turns.length; i++) {
    const { knots } = motion.turns[i] as Track;
    turned += valueAt(knots, time) - valueAt(knots, before);
  }
  return turned;
}

export function stateAt({ states }: Motion, time: number): State {
  let i = states.length - 1;
  while ((states[i] as Moment).at > time) i--;
  return (states[i] as Moment).state;
}
