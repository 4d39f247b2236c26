/** From a posture to the place of every bone. Runs for everybody in every frame. */
import type { Matrix } from '../../engine/geometry';
import type { Limb, Mount } from '../look';
import type { Build } from './build';
import type { Posture } from './posture';

// Lengths in design units.
const TRUNK = 100;
const NECK_TO_HEAD = 59;
const UPPER_ARM = 42;
const FOREARM = 36;
const WRIST_TO_GRIP = 12;
const THIGH = 48;
const SHIN = 46;
const ANKLE = 12;
const HIP_TO_WAIST = 36;
const SKIRT = 78;
const GOWN = 124;
const COVER = 230;

/** How far a neck bends, and how far elbows and knees fold, in degrees. */
const NECK_LIMIT = 22;
const FOLD_LIMIT = 150;
const DEGREE = Math.PI / 180;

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
    'nape',
    'seat',
    'trunk',
    'gown',
    'skirt',
    'neck',
    'chest',
    'head',
    'face',
    'eyes',
    'cover',
  );
  /** The trunk without its width: shoulders and wrists are measured in it. */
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
    // A belly pushes forward what is worn on it, but not the collar.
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
    set(middle.neck, xOf(spine, 0, TRUNK * swell), yOf(spine, 0, TRUNK * swell), lean);

    this.#head(pose, build, lean);
    const shoulder = 22 * build.shoulders;
    // Wrists give way to a broad body.
    const aside = shoulder - 22;
    this.#arm(near, pose.twist - shoulder, pose.nearX - aside, pose.nearY, pose.tilt, build);
    this.#arm(far, shoulder - pose.twist / 2, pose.farX + aside, pose.farY, pose.tilt, build);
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
  }

  #head(pose: Posture, build: Build, lean: number): void {
    const { neck, head, face, eyes, nape } = this.middle;
    const turn = lean - clamp(pose.head - build.stoop, -NECK_LIMIT, NECK_LIMIT) * DEGREE;
    const width = build.head * build.cheeks;
    set(head, neck.tx, neck.ty, turn, width, build.head);
    set(head, xOf(head, 0, NECK_TO_HEAD), yOf(head, 0, NECK_TO_HEAD), turn, width, build.head);
    // The face slides over the skull to where it looks.
    const [x, y] = [pose.lookX * 4, pose.lookY * 5];
    Object.assign(eyes, set(face, xOf(head, x, y), yOf(head, x, y), turn, width, build.head));
    Object.assign(nape, head);
  }

  #arm(arm: Side, shoulder: number, x: number, y: number, tilt: number, build: Build): void {
    const { neck } = this.middle;
    const { upperArm, forearm, hand, grip } = arm;
    set(upperArm, xOf(neck, shoulder, -15), yOf(neck, shoulder, -15), 0);
    const turn = reach(
      upperArm,
      forearm,
      xOf(neck, x, y),
      yOf(neck, x, y),
      UPPER_ARM,
      FOREARM,
      1,
      build.arms,
    );
    set(hand, xOf(forearm, 0, -FOREARM), yOf(forearm, 0, -FOREARM), turn, Math.sqrt(build.arms));
    set(grip, xOf(hand, 0, -WRIST_TO_GRIP), yOf(hand, 0, -WRIST_TO_GRIP), -tilt * DEGREE);
  }

  #leg(leg: Side, hip: number, x: number, y: number, heel: number, build: Build): void {
    const { seat } = this.middle;
    const { thigh, shin, foot } = leg;
    // The far leg stands a little further back, and so higher in the picture.
    set(thigh, xOf(seat, hip / build.hips, 0), seat.ty + (hip > 0 ? 2 : 0), 0);
    reach(thigh, shin, x, Math.max(y, ANKLE), THIGH, SHIN, -1, build.legs);
    set(foot, xOf(shin, 0, -SHIN), yOf(shin, 0, -SHIN), -heel * DEGREE, Math.sqrt(build.legs));
  }

  /** A skirt hangs from the waist to between the knees; a gown goes on over legs that are straight. */
  #skirts(build: Build): void {
    const { near, far, middle } = this;
    const kneeX = (near.shin.tx + far.shin.tx) / 2;
    const kneeY = (near.shin.ty + far.shin.ty) / 2;
    const footX = (near.foot.tx + far.foot.tx) / 2;
    const footY = (near.foot.ty + far.foot.ty) / 2;
    const stretch = Math.hypot(footX - this.#spine.tx, footY - this.#spine.ty);
    const straight = clamp((stretch - 62) / 20, 0, 1);
    this.#hang(middle.skirt, kneeX, kneeY, SKIRT, build);
    this.#hang(
      middle.gown,
      kneeX + (footX - kneeX) * straight,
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
    const long = Math.hypot(cloth.c, cloth.d) || 1;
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
    set(
      middle.cover,
      (from + to) / 2,
      level + 32 * build.hips,
      0,
      (to - from) / COVER,
      1.1 * build.hips,
    );
  }
}

const clamp = (value: number, low: number, high: number) => Math.min(Math.max(value, low), high);
export const xOf = (m: Matrix, x: number, y: number) => m.a * x + m.c * y + m.tx;
export const yOf = (m: Matrix, x: number, y: number) => m.b * x + m.d * y + m.ty;

/** `turn` is in radians, counter-clockwise. */
export function set(m: Matrix, x: number, y: number, turn: number, width = 1, height = 1): Matrix {
  const cos = Math.cos(turn);
  const sin = Math.sin(turn);
  m.a = cos * width;
  m.b = sin * width;
  m.c = -sin * height;
  m.d = cos * height;
  m.tx = x;
  m.ty = y;
  return m;
}

/**
 * Turns two bones, which hang from the place of the upper one, so that their end comes as near to
 * (x, y) as it can. The joint folds only one way: forward (1) or back (-1). Answers the lower's turn.
 */
function reach(
  upper: Matrix,
  lower: Matrix,
  x: number,
  y: number,
  first: number,
  second: number,
  way: 1 | -1,
  width: number,
): number {
  const dx = x - upper.tx;
  const dy = y - upper.ty;
  const cos = (dx * dx + dy * dy - first * first - second * second) / (2 * first * second);
  const fold = Math.acos(clamp(cos, Math.cos(FOLD_LIMIT * DEGREE), 1)) * way;
  const turn =
    Math.atan2(dx, -dy) - Math.atan2(second * Math.sin(fold), first + second * Math.cos(fold));
  set(upper, upper.tx, upper.ty, turn, width);
  set(lower, xOf(upper, 0, -first), yOf(upper, 0, -first), turn + fold, width);
  return turn + fold;
}
