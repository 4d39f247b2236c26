/** From a posture to the place of every bone. Runs for everybody in every frame. */
import { clamp, type Matrix } from '../../engine/geometry';
import type { Limb, Mount } from '../look';
import type { Build } from './build';
import { ARM, DEGREE, LEG, lengthOf, reach, set, shift, xOf, yOf } from './joints';
import type { Posture } from './posture';

// Lengths in design units.
const TRUNK = 100;
const NECK_TO_HEAD = 59;
const WRIST_TO_GRIP = 12;
const ANKLE = 12;
const HIP_TO_WAIST = 36;
const SKIRT = 78;
const GOWN = 124;
const COVER = 230;
const BED_HIPS = 60;
/** How far a knee's joint can be before the middle of a gown, and the share of the gown above it. */
const KNEE_IN_GOWN = { room: 24, share: 0.62 };
/** The shares of its width and length that long hair keeps when its owner lies on it. */
const LYING_MANE = { width: 0.88, length: 0.62 };

/** How far a neck bends, in degrees. */
const NECK_LIMIT = 22;

const between = (from: number, to: number, share: number) => from + (to - from) * share;
const unit = (): Matrix => ({ a: 1, b: 0, c: 0, d: 1, tx: 0, ty: 0 });
const matrices = <Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, unit()])) as Record<Name, Matrix>;

export type Side = Record<Limb, Matrix>;
export type MiddleBone = Exclude<Mount, Limb> | 'shadow' | 'seat' | 'trunk' | 'neck';
const side = (): Side => matrices('upperArm', 'forearm', 'hand', 'grip', 'thigh', 'shin', 'foot');

/** Bones lie in the units of a grown-up, around the place between the feet. */
export class Bones {
  readonly near = side();
  readonly far = side();
  readonly middle = matrices<MiddleBone>(
    'shadow',
    'back',
    'mane',
    'nape',
    'seat',
    'trunk',
    'gown',
    'skirt',
    'neck',
    'chest',
    'waist',
    'head',
    'face',
    'eyes',
    'cover',
  );
  /** Lies or sits low enough to be under a blanket. */
  inBed = false;
  /** The trunk before it gets its width. Shoulders and wrists are placed in this space. */
  readonly #spine = unit();

  /** `breath` goes from -1 to 1. */
  arrange(pose: Posture, build: Build, breath: number): void {
    const { middle, near, far } = this;
    const level = pose.level / build.size;
    const lean = -(pose.lean + build.stoop) * DEGREE;
    const spine = set(this.#spine, pose.hipX, pose.hipY + level, lean);
    const swell = 1 + breath * 0.012;
    set(middle.trunk, spine.tx, spine.ty, lean, build.trunkWidth, swell);
    set(middle.seat, spine.tx, spine.ty, lean / 2, build.hips);
    set(middle.back, spine.tx, spine.ty, lean, build.chest, swell);
    // A belly pushes forward the clothes on it, but not the collar.
    const chest = set(
      middle.chest,
      xOf(spine, build.belly, 0),
      yOf(spine, build.belly, 0),
      lean,
      build.chest,
      swell,
    );
    chest.c -= (spine.a * build.belly) / TRUNK;
    chest.d -= (spine.b * build.belly) / TRUNK;
    const { x, y, girth } = build.belt;
    set(middle.waist, xOf(spine, x, y), yOf(spine, x, y), lean, girth, swell);
    set(middle.neck, xOf(spine, 0, TRUNK * swell), yOf(spine, 0, TRUNK * swell), lean);

    this.#head(pose, build, lean);
    const shoulder = 22 * build.shoulders;
    // On a broad body the wrists are further out, unless they are raised to the face.
    const nearAside = (shoulder - 22) * clamp(-pose.nearY / 60, 0, 1);
    const farAside = (shoulder - 22) * clamp(-pose.farY / 60, 0, 1);
    this.#arm(near, pose.twist - shoulder, pose.nearX - nearAside, pose.nearY, pose.tilt, build);
    this.#arm(
      far,
      shoulder - pose.twist / 2,
      pose.farX + farAside + build.belly,
      pose.farY,
      pose.tilt,
      build,
    );
    const apart = 14 * build.hips;
    this.#leg(
      near,
      -apart,
      pose.nearFootX + 14 - apart,
      pose.nearFootY + level,
      pose.nearHeel,
      build,
    );
    this.#leg(far, apart, pose.farFootX - 14 + apart, pose.farFootY + level, pose.farHeel, build);
    this.#skirts(build);
    this.#ground(level, build);
    // Somebody who sits up high enough is no longer covered by the blanket.
    this.inBed = pose.hipY < BED_HIPS;
  }

  #head(pose: Posture, build: Build, lean: number): void {
    const { neck, head, face, eyes, nape, mane } = this.middle;
    const turn = lean - clamp(pose.head - build.stoop, -NECK_LIMIT, NECK_LIMIT) * DEGREE;
    const width = build.head * build.cheeks;
    set(head, neck.tx, neck.ty, turn, width, build.head);
    shift(head, head, 0, NECK_TO_HEAD);
    // The face slides over the skull to where it looks.
    const x = pose.lookX * 4;
    const y = pose.lookY * 5;
    shift(face, head, x, y);
    shift(eyes, head, x, y);
    shift(nape, head, 0, 0);
    // When somebody lies, long hair is drawn shorter, or it would hang through floor and bed.
    const lying = clamp((lean / DEGREE - 65) / 20, 0, 1);
    set(
      mane,
      head.tx,
      head.ty,
      between(turn, lean, lying),
      width * between(1, LYING_MANE.width, lying),
      build.head * between(1, LYING_MANE.length, lying),
    );
  }

  #arm(arm: Side, shoulder: number, x: number, y: number, tilt: number, build: Build): void {
    const { neck } = this.middle;
    const { upperArm, forearm, hand, grip } = arm;
    set(upperArm, xOf(neck, shoulder, -15), yOf(neck, shoulder, -15), 0);
    const turn = reach(upperArm, forearm, ARM, xOf(neck, x, y), yOf(neck, x, y), build.arms);
    set(
      hand,
      xOf(forearm, 0, -ARM.lower),
      yOf(forearm, 0, -ARM.lower),
      turn,
      Math.sqrt(build.arms),
    );
    set(grip, xOf(hand, 0, -WRIST_TO_GRIP), yOf(hand, 0, -WRIST_TO_GRIP), -tilt * DEGREE);
  }

  #leg(leg: Side, hip: number, x: number, y: number, heel: number, build: Build): void {
    const { seat } = this.middle;
    const { thigh, shin, foot } = leg;
    // The far leg stands a little further back, and so higher in the picture.
    set(thigh, xOf(seat, hip / build.hips, 0), seat.ty + (hip > 0 ? 2 : 0), 0);
    reach(thigh, shin, LEG, x, Math.max(y, ANKLE), build.legs);
    set(
      foot,
      xOf(shin, 0, -LEG.lower),
      yOf(shin, 0, -LEG.lower),
      -heel * DEGREE,
      Math.sqrt(build.legs),
    );
  }

  /** A skirt hangs from the waist to between the knees; a gown goes on over legs that are straight. */
  #skirts(build: Build): void {
    const { near, far, middle } = this;
    const kneeX = (near.shin.tx + far.shin.tx) / 2;
    const kneeY = (near.shin.ty + far.shin.ty) / 2;
    const footX = (near.foot.tx + far.foot.tx) / 2;
    const footY = (near.foot.ty + far.foot.ty) / 2;
    const stretch = lengthOf(footX - this.#spine.tx, footY - this.#spine.ty);
    const straight = clamp((stretch - 62) / 20, 0, 1);
    this.#hang(middle.skirt, kneeX, kneeY, SKIRT, build);
    // A knee that comes forward takes the hem along.
    const waistX = middle.skirt.tx;
    const push = Math.max(near.shin.tx, far.shin.tx) - waistX - KNEE_IN_GOWN.room * build.skirt;
    const hemX = Math.max(footX, waistX + push / KNEE_IN_GOWN.share);
    this.#hang(
      middle.gown,
      kneeX + (hemX - kneeX) * straight,
      kneeY + (footY - kneeY) * straight,
      GOWN,
      build,
    );
  }

  #hang(cloth: Matrix, x: number, y: number, length: number, build: Build): void {
    const spine = this.#spine;
    cloth.tx = xOf(spine, build.belly, HIP_TO_WAIST);
    cloth.ty = yOf(spine, build.belly, HIP_TO_WAIST);
    cloth.c = (cloth.tx - x) / length;
    cloth.d = (cloth.ty - y) / length;
    // The waistline turns half as far as the legs do, and the cloth falls flat where it doesn't hang.
    const long = lengthOf(cloth.c, cloth.d) || 1;
    const width = build.skirt * (0.32 + 0.18 * (cloth.d / long) ** 2);
    cloth.a = (spine.a + cloth.d / long) * width;
    cloth.b = (spine.b - cloth.c / long) * width;
  }

  /** The shadow lies under all that is near the floor; a blanket goes from the chest to the feet. */
  #ground(level: number, build: Build): void {
    const { near, far, middle } = this;
    const spine = this.#spine;
    const low = clamp(1.5 - middle.head.ty / 120, 0, 1);
    const headX = spine.tx + (middle.head.tx - spine.tx) * low;
    const left = Math.min(spine.tx - 46, near.foot.tx - 24, headX - 50);
    const right = Math.max(spine.tx + 46, far.foot.tx + 38, headX + 50);
    const onFloor = level === 0 || near.foot.ty < 2 * ANKLE;
    set(middle.shadow, (left + right) / 2, 2, 0, onFloor ? (right - left) / 112 : 0);
    const from = Math.min(xOf(spine, 0, 84), spine.tx - 46);
    const to = Math.max(near.foot.tx, far.foot.tx) + 40;
    set(middle.cover, (from + to) / 2, level + 30, 0, (to - from) / COVER, 0.6 + 0.5 * build.hips);
  }
}
