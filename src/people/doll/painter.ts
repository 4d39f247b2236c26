/** Hands out the parts of a posed doll, back to front. */
import type { Matrix } from '../../engine/geometry';
import type { Picture } from '../../engine/picture';
import type { PartSink } from '../../engine/rig';
import type { Limb, Mood } from '../look';
import type { Hand, Switches } from '../movement';
import art from '../wardrobe/doll.pictures';
import type { Bones, MiddleBone } from './bones';
import { eyesAt, FACES, speakingMouth } from './faces';
import { DEGREE, set, shift, xOf, yOf } from './joints';
import { type Outfit, type Part, WHITE } from './outfit';

/** A doll at one moment. */
export interface Moment {
  outfit: Outfit;
  /**
   * Belongs to the doll, whose next `at` rearranges it, so paint a moment before posing the same
   * doll again.
   */
  bones: Bones;
  /** From the space of the bones into that of the node; it scales and mirrors, but doesn't turn. */
  place: Matrix;
  switches: Switches;
  mood: Mood;
  speaks: boolean;
  /** Drives blinking, tears and the mouth. */
  seconds: number;
  /** Who is carried. */
  load?: Moment | undefined;
}

const LEG: Limb[] = ['thigh', 'shin', 'foot'];
const TRUNK: MiddleBone[] = ['trunk', 'neck', 'chest'];
const TRUNK_WITH_SKIRTS: MiddleBone[] = [...TRUNK, 'gown', 'skirt', 'waist'];
/**
 * The trunk comes after gown and skirt here, so that the belly covers them. The waist stays last
 * in both orders, which keeps belts visible.
 */
const TRUNK_OVER_SKIRTS: MiddleBone[] = ['gown', 'skirt', ...TRUNK, 'waist'];
const HANDS: Record<Hand, Picture> = {
  loose: art.looseHand,
  fist: art.fistHand,
  point: art.pointHand,
  open: art.openHand,
};
const TEAR_SECONDS = 0.7;
/** Brows and tears are placed in this, so that a frame allocates nothing. */
const spare: Matrix = { a: 1, b: 0, c: 0, d: 1, tx: 0, ty: 0 };
/** The part at hand, in the space of the node. */
const placed: Matrix = { ...spare };

/**
 * The order of the calls is the only depth there is: whatever is put later covers what came
 * before, so moving a line changes what hides what.
 */
export function paint(doll: Moment, put: PartSink, shadow = true): void {
  const { outfit, bones, switches } = doll;
  if (shadow) paintPart(doll, put, art.shadow, WHITE, bones.middle.shadow);
  paintMiddle(doll, put, 'back');
  paintMiddle(doll, put, 'mane');
  paintMiddle(doll, put, 'nape');
  paintLimb(doll, put, 'far', 'upperArm');
  if (!switches.farInFront) paintForearm(doll, put, 'far', switches.farHand);
  // Nothing of the legs may stick out of a blanket.
  const covered = bones.inBed && outfit.middle.cover !== undefined;
  if (!covered) paintLegs(doll, put);
  const dressed = outfit.bellyInFront ? TRUNK_OVER_SKIRTS : TRUNK_WITH_SKIRTS;
  for (const bone of covered ? TRUNK : dressed) paintMiddle(doll, put, bone);
  paintHead(doll, put);
  // Comes after the carrier's trunk and head but before the near arm, which therefore closes over
  // the one carried. The carrier's shadow serves for both.
  if (doll.load) paint(doll.load, put, false);
  // Somebody who lies has the arms under the blanket; somebody who sits has them on it.
  const lies = Math.abs(bones.middle.neck.d) < 0.5;
  // For an unscaled neck, `d` is the cosine of its turn, so 0.5 means 60 degrees: a neck turned by
  // 80 degrees gives 0.17 and counts as lying. The blanket is put either here or after the near
  // arm, never twice.
  if (covered && !lies) paintMiddle(doll, put, 'cover');
  if (switches.farInFront) paintForearm(doll, put, 'far', switches.farHand);
  paintLimb(doll, put, 'near', 'upperArm');
  paintForearm(doll, put, 'near', switches.nearHand);
  if (covered && lies) paintMiddle(doll, put, 'cover');
}

/** The head alone, without what hangs behind it. */
export function paintHead(doll: Moment, put: PartSink): void {
  const { outfit, seconds } = doll;
  const { head, face } = doll.bones.middle;
  const { woman = false, age } = outfit.look;
  const { eyes, frown, lift, mouth, extra } = FACES[doll.mood];
  paintPart(doll, put, art.head, outfit.skin, head);
  if (age === 'old') paintPart(doll, put, art.wrinkles, outfit.skin, face);
  if (woman || age === 'child' || age === 'baby') paintPart(doll, put, art.blush, WHITE, face);
  paintMiddle(doll, put, 'face');
  paintPart(doll, put, art.nose, outfit.skin, face);
  paintPart(doll, put, doll.speaks ? speakingMouth(mouth, seconds) : mouth, WHITE, face);
  paintPart(doll, put, eyesAt(eyes, woman, seconds), WHITE, face);
  // Starts at 1 because entry 0 is the bare head, already painted above. What garments add to the
  // head, such as hair, thus lies over eyes and mouth, while the brows still come on top of it.
  paintParts(doll, put, outfit.middle.head, head, 1);
  const turn = Math.atan2(face.b, face.a);
  const size = outfit.build.head;
  for (let side = -1; side < 2; side += 2) {
    // The brows sit at -11 and 37, either side of 13. With a frown of 24 they turn by -24 and 24
    // degrees, which lowers both inner ends, and the negative width mirrors the first brow.
    const x = 13 + side * 24;
    const tilt = side * frown * DEGREE;
    set(
      spare,
      xOf(face, x, 7 + lift),
      yOf(face, x, 7 + lift),
      turn + tilt,
      side * size,
      size * (woman || age === 'child' || age === 'baby' ? 0.8 : 1.2),
    );
    paintPart(doll, put, art.brow, outfit.brows, spare);
  }
  if (extra) {
    // Tears slide down up to 4 units and start again: at 1.05 seconds `run` is 0.5, so they hang 2
    // units lower. Other extras stay put. The copy in `spare` keeps the face bone itself unmoved.
    const run = extra === art.tears ? (seconds / TEAR_SECONDS) % 1 : 0;
    shift(spare, face, 0, 0);
    spare.ty -= run * 4;
    paintPart(doll, put, extra, WHITE, spare);
  }
  paintMiddle(doll, put, 'eyes');
}

function paintLegs(doll: Moment, put: PartSink): void {
  paintMiddle(doll, put, 'seat');
  for (const limb of LEG) paintLimb(doll, put, 'far', limb);
  for (const limb of LEG) paintLimb(doll, put, 'near', limb);
}

function paintForearm(doll: Moment, put: PartSink, side: 'near' | 'far', shape: Hand): void {
  const { hand, grip } = doll.outfit[side];
  const bone = doll.bones[side].hand;
  paintLimb(doll, put, side, 'grip');
  // Whatever the shape, the hand takes the tint of entry 0, so a dyed glove keeps its colour when
  // the fingers change. A grip forces the fist, painted after the held thing so that the fingers
  // close over it.
  paintPart(doll, put, HANDS[grip ? 'fist' : shape], hand?.[0]?.tint ?? WHITE, bone);
  paintParts(doll, put, hand, bone, 1);
  paintLimb(doll, put, side, 'forearm');
}

export function paintMiddle(doll: Moment, put: PartSink, bone: MiddleBone): void {
  paintParts(doll, put, doll.outfit.middle[bone], doll.bones.middle[bone]);
}

function paintLimb(doll: Moment, put: PartSink, side: 'near' | 'far', limb: Limb): void {
  paintParts(doll, put, doll.outfit[side][limb], doll.bones[side][limb]);
}

function paintParts(
  doll: Moment,
  put: PartSink,
  parts: Part[] | undefined,
  bone: Matrix,
  first = 0,
): void {
  for (let i = first; parts && i < parts.length; i++) {
    const { picture, tint } = parts[i] as Part;
    paintPart(doll, put, picture, tint, bone);
  }
}

function paintPart(
  { place }: Moment,
  put: PartSink,
  picture: Picture,
  tint: number,
  bone: Matrix,
): void {
  // A matrix product shortened by the rule that `place` has no turn: its `b` and `c` are taken as
  // 0. With `place.a` at -1 and `place.tx` at 50, a bone at 20 lands at 30. A turned `place` would
  // need the full product.
  placed.a = bone.a * place.a;
  placed.b = bone.b * place.d;
  placed.c = bone.c * place.a;
  placed.d = bone.d * place.d;
  placed.tx = bone.tx * place.a + place.tx;
  placed.ty = bone.ty * place.d + place.ty;
  // Every part is handed over in the same matrix, which the next one overwrites, so a sink that
  // needs it later has to copy the numbers.
  put(picture, tint, placed, 1);
}
