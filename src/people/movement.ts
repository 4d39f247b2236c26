import type { Clip } from '../engine/rig';
import type { Garment, Mood } from './look';

type Point = readonly [x: number, y: number];

export type Hand = 'loose' | 'fist' | 'point' | 'open';

/**
 * How a body is held. Lengths are a grown-up's design units, y up; turns are degrees, positive
 * towards where the person faces. "Near" is the side of the player.
 */
export interface Pose {
  hip: Point;
  lean: number;
  /** Nods the head against the trunk. */
  head: number;
  /** Turns the face: 1 is fully ahead, or up. */
  look: Point;
  /** Brings the near shoulder so many units forward. */
  twist: number;
  /** The wrists, seen from the neck and turning with the trunk. The mouth is at (17, 23). */
  near: Point;
  far: Point;
  /** Degrees by which things in the hands are tilted. */
  tilt: number;
  /** The ankles. */
  nearFoot: Point;
  farFoot: Point;
  /** Lifts the heels. */
  nearHeel: number;
  farHeel: number;
}

/** The parts of a pose that change at once, without a transition. */
export interface Switches {
  nearHand: Hand;
  farHand: Hand;
  /** The far forearm comes before the body and the face. */
  farInFront: boolean;
  /** The face that belongs to the movement, until the scene asks for another. */
  mood: Mood | undefined;
  speaks: boolean;
}

/** One moment of a movement. What it leaves out glides on to its next key. */
export type Key = Partial<Pose & Switches>;

/** Standing, kneeling, sitting or lying: the pose that movements start from. */
export interface Stance extends Partial<Pose> {
  /** Height of the seat or the bed that the pose is measured from. Without it, it stays as it was. */
  level?: number;
}

/**
 * Something that a person does, once or again and again. The wrists of its keys are places; all
 * other numbers count from the stance, so that one can talk or cry in any of them.
 */
export interface Movement extends Clip {
  /** By the time in seconds. After its last key each number returns to its first. */
  keys: Readonly<Record<number, Key>>;
  /** The person takes this stance for it, and keeps it afterwards. */
  stance?: Stance;
  /** Seconds that the body takes to glide into it. */
  glide?: number;
  /** What an empty hand holds meanwhile. */
  holds?: Garment;
}
