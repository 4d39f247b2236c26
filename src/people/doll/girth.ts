/** Where a finger is on a person: less exact than the pictures, and without gaps between them. */
import type { Matrix } from '../../engine/geometry';
import type { Limb } from '../look';
import type { MiddleBone } from './bones';
import { lengthOf, xOf, yOf } from './joints';
import type { Moment } from './painter';

/** A point on a bone, and how far from there it can be touched, in units of a grown-up. */
type Disc<Bone> = readonly [Bone, x: number, y: number, radius: number];

const LIMBS: readonly Disc<Limb>[] = [
  ['upperArm', 0, 0, 24],
  ['forearm', 0, 0, 26],
  ['hand', 0, -8, 26],
  ['thigh', 0, 0, 38],
  ['shin', 0, 0, 30],
  ['foot', 8, 0, 26],
];
/** Of hair and skirts, they count if there are some. */
const MIDDLE: readonly Disc<MiddleBone>[] = [
  ['trunk', 0, 30, 44],
  ['trunk', 0, 70, 44],
  ['head', 0, 4, 72],
  // Knots, bows and plumes.
  ['head', 0, 62, 36],
  ['mane', -28, -62, 54],
  ['skirt', 0, -48, 56],
  ['gown', 0, -92, 52],
];

/** Whether a point in the space of the node is on the person, or on who is in his arms. */
export function isOn(doll: Moment, x: number, y: number): boolean {
  const { bones, outfit, place, load } = doll;
  const pointX = (x - place.tx) / place.a;
  const pointY = (y - place.ty) / place.d;
  const isNear = (bone: Matrix, x: number, y: number, radius: number) =>
    lengthOf(pointX - xOf(bone, x, y), pointY - yOf(bone, x, y)) <=
    radius * lengthOf(bone.a, bone.b);
  return (
    [bones.near, bones.far].some((side) =>
      LIMBS.some(([limb, ...disc]) => isNear(side[limb], ...disc)),
    ) ||
    MIDDLE.some(([bone, ...disc]) => outfit.middle[bone] && isNear(bones.middle[bone], ...disc)) ||
    (load !== undefined && isOn(load, x, y))
  );
}
