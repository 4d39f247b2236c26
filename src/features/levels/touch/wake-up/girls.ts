/*
 * Describes the girls: their looks, the garments added later and the movements they play. A
 * movement has a length and keys, which map a time within that length to a pose; a later key names
 * just what changes. The helpers sitting and lying supply a common stance, so that movements in
 * bed differ in limbs and not in place. Those on the ladder share a foot position instead.
 */
import type { Garment, Look } from '../../../../people/look';
import type { Movement } from '../../../../people/movement';
import { into, LYING, sitUp } from '../../../../people/movements/basics';
import { hairBow } from '../../../../people/wardrobe/accessories';
import { bun, shorts, tee, trousers } from '../../../../people/wardrobe/basics';
import { bob, ponytail } from '../../../../people/wardrobe/hair';
import { hoodie, pyjamas, sneakers } from '../../../../people/wardrobe/modern';
import art from './girls.pictures';

/** The "princess" of the upper bunk. */
export const PRINCESS: Look = {
  woman: true,
  mood: 'sleeping',
  wears: [bob('#e8a860'), pyjamas('#ffb0c8'), { slot: 'head', pieces: [['head', art.crown]] }],
};
export const FAN_HAIR = '#7a4e42';
/** The girl of the lower bunk, who adores a singer. */
export const FAN: Look = {
  woman: true,
  mood: 'sleeping',
  wears: [bun(FAN_HAIR), tee('#a8e0c0'), shorts('#fff0b8'), hairBow()],
};
/**
 * The strap is a garment on the chest with no slot, as it is worn over the hoodie and not in place
 * of it.
 */
export const EARLY_BIRD: Look = {
  woman: true,
  mood: 'cross',
  wears: [
    ponytail(),
    hoodie('#585064'),
    trousers('#454050'),
    sneakers('#fff'),
    { pieces: [['chest', art.strap]] },
  ],
};

// The princess's answer to each attack, with which she sleeps on.
export const PEG: Garment = { pieces: [['eyes', art.peg]] };
export const EARMUFFS: Garment = { slot: 'ears', pieces: [['head', art.earmuffs]] };
export const SWIM_RING: Garment = { slot: 'hips', pieces: [['chest', art.swimRing]] };
export const RED_NOSE: Garment = { pieces: [['eyes', art.redNose]] };
/**
 * This and the next garment are one mask in two positions, hence the same slot and the same body
 * part.
 */
export const MASK_DOWN: Garment = { slot: 'face', pieces: [['eyes', art.maskDown]] };
export const MASK_UP: Garment = { slot: 'face', pieces: [['eyes', art.maskUp]] };

const PURPLE = '#9a62d8';
/**
 * The dyes colour the shins and feet that the figure already has; just the white stripes are drawn
 * on top.
 */
export const STOCKINGS: Garment = {
  dyes: { shin: PURPLE, foot: PURPLE },
  pieces: [['shin', art.legStripes]],
};

/** Back against the pillow, away from the ladder. */
const SITTING = { ...sitUp.stance, hip: [-44, 18], nearFoot: [40, 14], farFoot: [58, 20] } as const;
/**
 * Fixes one seat for these movements, so changing from chatter to rage moves arms and back but
 * does not shift her on the mattress.
 */
const sitting = (length: number, keys: Movement['keys']): Movement => ({
  length,
  glide: 0.2,
  stance: SITTING,
  keys,
});
const lying = (length: number, keys: Movement['keys']): Movement => ({
  length,
  stance: LYING,
  keys,
});
/**
 * Without as const the values would widen to string and lose the exact word.
 */
const FISTS = { nearHand: 'fist', farHand: 'fist' } as const;

/**
 * Length and keys come after the spread and so take precedence over whatever into(LYING) brings.
 * The second key sits at half of 3.2, which makes the rise and fall of the breath equally long.
 */
export const doze: Movement = {
  ...into(LYING),
  length: 3.2,
  keys: { 0: { head: 0 }, 1.6: { head: 4, hip: [0, 2] } },
};
/**
 * The second key is at half the length, so the body shakes evenly to and fro.
 */
export const chatter = sitting(0.16, {
  0: { near: [14, -36], far: [-2, -40], farInFront: true, hip: [-2, 0] },
  0.08: { hip: [2, 0], head: 2 },
});
export const rage = sitting(0.36, {
  0: { ...FISTS, near: [-84, 20], far: [70, -40], lean: 4 },
  0.18: { near: [-60, -40], far: [84, 22], lean: -2, hip: [0, 6] },
});
export const recoil = sitting(0.4, {
  0: { near: [16, 6], far: [78, -10], farHand: 'open', lean: -16, head: -6 },
  0.2: { far: [72, 20], lean: -19 },
});
export const plead = sitting(1, {
  0: { far: [84, 14], farHand: 'open', near: [-6, 8], nearHand: 'fist', lean: 4, head: 8 },
  0.5: { far: [90, 0], head: 12, lean: 8 },
});
/**
 * Half the time goes into leaning back to -18; then she snaps forward to 24 within 0.1, and that
 * contrast makes the sneeze.
 */
export const sneeze = sitting(0.7, {
  0: { near: [14, -6], lean: -6, head: -6 },
  0.35: { lean: -18, head: -16 },
  0.45: { lean: 24, head: 14, near: [20, 4] },
});
export const sulk = sitting(2.4, {
  0: { ...FISTS, near: [22, -54], far: [-10, -50], farInFront: true, lean: -3 },
  1.2: { head: -5 },
});

/**
 * Has the arms of sulk, but with the stance of sitUp in place of the seat moved back to the
 * pillow.
 */
export const sitUpCross: Movement = { ...sulk, stance: { ...sitUp.stance } };
/**
 * The spread is shallow: stance and glide carry over, whereas keys is replaced as a whole, so
 * neither the fists nor the crossed arms of sulk remain.
 */
export const stare: Movement = {
  ...sitUpCross,
  length: 0.2,
  keys: { 0: { near: [74, -30], twist: 22, lean: -8 }, 0.1: { near: [76, -26], head: 2 } },
};
/**
 * The key 0 may stand last, because JavaScript lists whole-number keys before others such as 0.3.
 * It holds the resting pose, from which the legs rise and then change places twice.
 */
export const showLegs = lying(1.2, {
  0.3: { nearFoot: [-50, 76], farFoot: [-20, 20] },
  0.6: { nearFoot: [-20, 20], farFoot: [-44, 70] },
  0.9: { nearFoot: [-50, 76], farFoot: [-20, 20] },
  0: { nearFoot: [0, 0], farFoot: [0, 0] },
});
export const twitch = lying(0.2, {
  0: { near: [16, 6], hip: [0, 0], nearFoot: [-14, 24], farFoot: [0, 0] },
  0.1: { hip: [0, 12], nearFoot: [0, 0], farFoot: [-14, 30], head: 6 },
});
export const coverEars = lying(0.3, {
  0: {
    near: [-44, 22],
    far: [66, 24],
    nearHand: 'open',
    farHand: 'open',
    head: -6,
    nearFoot: [-20, 30],
  },
  0.15: { head: 8, nearFoot: [0, 0], farFoot: [-20, 30] },
});
/**
 * The feet swap heights at half time, near from 20 to 80 and far from 76 to 16, so the legs kick
 * in turn.
 */
export const kick = lying(0.4, {
  0: { ...FISTS, nearFoot: [-56, 20], farFoot: [-36, 76] },
  0.2: { nearFoot: [-30, 80], farFoot: [-56, 16], hip: [0, 8] },
});

/** On the ladder, one foot a rung higher. */
const CLIMBING = { farFoot: [10, 50], lean: 6 } as const;
export const onLadder = into({ level: 226 });
/**
 * Two jabs of the finger fall within the first 0.6, as lean goes 6, 10, 6, 10. The remaining 0.8
 * has no key, which leaves a pause between the bursts.
 */
export const nag: Movement = {
  length: 1.4,
  keys: {
    0: { ...CLIMBING, far: [80, -24], farHand: 'point', near: [-30, -66], nearHand: 'fist' },
    0.2: { far: [96, -16], lean: 10 },
    0.4: { far: [80, -24], lean: 6 },
    0.6: { far: [96, -16], lean: 10 },
  },
};
/** Shakes what is in the hand at the sleeper; a `tilt` below 0 raises it. */
export const holdOut = (tilt: number): Movement => ({
  length: 0.3,
  keys: {
    0: { ...CLIMBING, mood: 'sly', near: [72, -4], twist: 24, tilt, far: [30, -70] },
    0.15: { near: [76, 2], tilt: tilt - 3 },
  },
});
/**
 * The lean of 0 follows the spread and replaces the 6 from CLIMBING, so she stands upright but
 * keeps her foot on the rung.
 */
export const triumph: Movement = {
  length: 0.6,
  keys: {
    0: { ...CLIMBING, ...FISTS, lean: 0, near: [-30, -66], far: [78, 0] },
    0.3: { far: [80, 44], head: -6, hip: [0, 4] },
  },
};
