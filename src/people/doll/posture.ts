/** From the keys of a movement to the numbers of one moment. */
import { Curve } from '../../engine/curve';
import type { Key, Movement, Pose, Stance, Switches } from '../movement';

type Numbers<K extends keyof Pose = keyof Pose> = K extends keyof Pose
  ? Pose[K] extends number
    ? K
    : `${K}${'X' | 'Y'}`
  : never;

/** A pose with its points split into hipX, hipY and so on. */
export type Posture = Record<Numbers | 'level', number>;
type Channel = keyof Posture;

const UPRIGHT: Pose = {
  hip: [0, 106],
  lean: 0,
  head: 0,
  look: [0, 0],
  twist: 0,
  near: [-31, -90],
  far: [38, -87],
  tilt: 0,
  nearFoot: [-16, 12],
  farFoot: [15, 14],
  nearHeel: 0,
  farHeel: 0,
};
const CALM: Switches = {
  nearHand: 'loose',
  farHand: 'loose',
  farInFront: false,
  mood: undefined,
  speaks: false,
};
const GLIDE_SECONDS = 0.18;

function numbersOf(key: Key | Stance): Partial<Posture> {
  const numbers: Record<string, number> = {};
  for (const [name, value] of Object.entries(key)) {
    if (typeof value === 'number') numbers[name] = value;
    else if (Array.isArray(value)) [numbers[`${name}X`], numbers[`${name}Y`]] = value;
  }
  return numbers;
}

/** The numbers of a stance. `level` is used if the stance has none of its own. */
export const postureOf = (stance: Stance = {}, level = 0) =>
  numbersOf({ ...UPRIGHT, level, ...stance }) as Posture;

/** Takes a stance. Runs for everybody in every frame: a loop over the channels takes far longer. */
export function take(posture: Posture, stance: Posture): Posture {
  posture.hipX = stance.hipX;
  posture.hipY = stance.hipY;
  posture.lean = stance.lean;
  posture.head = stance.head;
  posture.lookX = stance.lookX;
  posture.lookY = stance.lookY;
  posture.twist = stance.twist;
  posture.nearX = stance.nearX;
  posture.nearY = stance.nearY;
  posture.farX = stance.farX;
  posture.farY = stance.farY;
  posture.tilt = stance.tilt;
  posture.nearFootX = stance.nearFootX;
  posture.nearFootY = stance.nearFootY;
  posture.farFootX = stance.farFootX;
  posture.farFootY = stance.farFootY;
  posture.nearHeel = stance.nearHeel;
  posture.farHeel = stance.farHeel;
  posture.level = stance.level;
  return posture;
}

const CHANNELS = Object.keys(postureOf()) as Channel[];
const isWrist = (channel: string) => /^(near|far)[XY]$/.test(channel);

interface Motion {
  tracks: { channel: Channel; curve: Curve; adds: boolean }[];
  switches: { at: number; to: Switches }[];
}

const motions = new WeakMap<Movement, Motion>();

function motionOf(movement: Movement): Motion {
  const known = motions.get(movement);
  if (known) return known;
  const knots = new Map<string, Map<number, number>>();
  const switches = [{ at: 0, to: CALM }];
  let to = CALM;
  for (const at of Object.keys(movement.keys)
    .map(Number)
    .sort((a, b) => a - b)) {
    const key = movement.keys[at] as Key;
    to = { ...to, ...key };
    switches.push({ at, to });
    for (const [channel, value] of Object.entries(numbersOf(key))) {
      const own = knots.get(channel) ?? new Map([[0, isWrist(channel) ? value : 0]]);
      knots.set(channel, own.set(at, value));
    }
  }
  const tracks = [...knots].map(([channel, keys]) => ({
    channel: channel as Channel,
    curve: new Curve(keys, movement.length),
    adds: !isWrist(channel),
  }));
  motions.set(movement, { tracks, switches });
  return { tracks, switches };
}

/** Lays a moment of a movement over the posture, and returns its switches. */
export function move(posture: Posture, movement: Movement, time: number): Switches {
  const { tracks, switches } = motionOf(movement);
  for (const { channel, curve, adds } of tracks)
    posture[channel] = curve.at(time) + (adds ? posture[channel] : 0);
  let now = CALM;
  for (const { at, to } of switches) if (at <= time) now = to;
  return now;
}

/** The switches of a gesture over another movement: what the gesture doesn't need stays as it was. */
export function switchedOver(below: Switches, gesture: Switches): Switches {
  const changes = Object.entries(gesture).filter(
    ([name, value]) => value !== CALM[name as keyof Switches],
  );
  return { ...below, ...Object.fromEntries(changes) };
}

/** Blends an earlier posture into this one while the movement begins (`Movement.glide` seconds). */
export function blend(posture: Posture, from: Posture, into: Movement, seconds: number): void {
  const done = seconds / (into.glide ?? GLIDE_SECONDS);
  if (done >= 1) return;
  const left = 1 - done * done * (3 - 2 * done);
  for (const channel of CHANNELS) posture[channel] += (from[channel] - posture[channel]) * left;
}
