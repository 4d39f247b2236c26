/** The geometry of bones. All of it works in place, so that a frame allocates no matrices. */
import { clamp, type Matrix } from '../../engine/geometry';

export const DEGREE = Math.PI / 180;

/** Two bones with a hinge between them; lengths in design units. */
interface Hinged {
  upper: number;
  lower: number;
  /** The only way that the hinge folds: forward (1) or back (-1). */
  way: 1 | -1;
  /** A limb that folds tightly points at the player: its upper bone then looks this much shorter. */
  shortest: number;
}
export const ARM: Hinged = { upper: 42, lower: 36, way: 1, shortest: 0.64 };
export const LEG: Hinged = { upper: 48, lower: 46, way: -1, shortest: 1 };
const FOLD_LIMIT = 150 * DEGREE;
/** If a hand or foot comes nearer than this to its shoulder or hip, the limb is drawn shorter. */
const TIGHT = 52;

export const xOf = (m: Matrix, x: number, y: number) => m.a * x + m.c * y + m.tx;
export const yOf = (m: Matrix, x: number, y: number) => m.b * x + m.d * y + m.ty;
/** `Math.hypot` takes many times as long. */
export const lengthOf = (x: number, y: number) => Math.sqrt(x * x + y * y);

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

/** Lays a bone like another, at a point of that one's space. */
export function shift(m: Matrix, like: Matrix, x: number, y: number): void {
  m.tx = xOf(like, x, y);
  m.ty = yOf(like, x, y);
  m.a = like.a;
  m.b = like.b;
  m.c = like.c;
  m.d = like.d;
}

/**
 * Turns the two bones, which hang from the place of the upper one, so that their end comes as near
 * to (x, y) as it can. Returns the turn of the lower one.
 */
export function reach(
  upper: Matrix,
  lower: Matrix,
  limb: Hinged,
  x: number,
  y: number,
  width: number,
): number {
  const dx = x - upper.tx;
  const dy = y - upper.ty;
  const distance = lengthOf(dx, dy);
  const shown = clamp(distance / TIGHT, limb.shortest, 1);
  const first = limb.upper * shown;
  const second = limb.lower;
  const cos = (distance ** 2 - first ** 2 - second ** 2) / (2 * first * second);
  const fold = Math.acos(clamp(cos, Math.cos(FOLD_LIMIT), 1)) * limb.way;
  const turn =
    Math.atan2(dx, -dy) - Math.atan2(second * Math.sin(fold), first + second * Math.cos(fold));
  set(upper, upper.tx, upper.ty, turn, width, shown);
  set(lower, xOf(upper, 0, -limb.upper), yOf(upper, 0, -limb.upper), turn + fold, width);
  return turn + fold;
}
