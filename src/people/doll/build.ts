import { clamp } from '../../engine/geometry';
import type { Body, Look } from '../look';
import art from '../wardrobe/doll.pictures';

/** Widths as multiples of the plain body's; `belly` is how far the waist comes forward, in units. */
const BODIES = {
  plain: { trunk: undefined, shoulders: 1, waist: 1, belly: 0, arms: 1, legs: 1, cheeks: 1 },
  thin: {
    trunk: undefined,
    shoulders: 0.8,
    waist: 0.8,
    belly: 0,
    arms: 0.78,
    legs: 0.76,
    cheeks: 0.93,
  },
  fat: {
    trunk: art.trunkFat,
    shoulders: 1.45,
    waist: 1.6,
    belly: 5,
    arms: 1.35,
    legs: 1.4,
    cheeks: 1.12,
  },
  muscular: {
    trunk: art.trunkMuscular,
    shoulders: 1.55,
    waist: 1.08,
    belly: 0,
    arms: 1.45,
    legs: 1.15,
    cheeks: 1,
  },
  pregnant: {
    trunk: art.trunkPregnant,
    shoulders: 1,
    waist: 1.4,
    belly: 15,
    arms: 1,
    legs: 1,
    cheeks: 1,
  },
} satisfies Record<Body, unknown>;

/** Size of the body, that of the head against it, and the stoop in degrees. */
const AGES = {
  baby: { size: 0.36, head: 1.65, stoop: 0 },
  child: { size: 0.62, head: 1.27, stoop: 0 },
  grown: { size: 1, head: 1, stoop: 0 },
  old: { size: 0.95, head: 1.03, stoop: 9 },
};

/** Above a pregnant belly. */
const HIGH_BELT = { x: 3, y: 30, girth: 1.18 };

/** The measures of a body. */
export type Build = ReturnType<typeof buildOf>;

export function buildOf(look: Look) {
  const { body = 'plain', age = 'grown' } = look;
  const { trunk, shoulders, waist, belly } = BODIES[body];
  const slender = look.woman ? 0.88 : 1;
  const chubby = age === 'baby' ? 1.35 : 1;
  const womanly = look.woman && (age === 'grown' || age === 'old');
  const pregnant = body === 'pregnant';
  const girth = (trunk ? 1.26 : womanly ? 0.98 : 1.22) * waist * chubby;
  return {
    ...AGES[age],
    trunk: trunk ?? (womanly ? art.trunkWoman : art.trunk),
    /** Bodies without a trunk of their own stretch the plain one. */
    trunkWidth: trunk ? 1 : waist * chubby,
    chest: Math.min((shoulders + waist) / 2, 1.42) * chubby * (look.woman ? 0.94 : 1),
    shoulders: shoulders * slender * chubby,
    /** How far a belt is moved, in units, and the trunk's width there as a multiple of 50 units. */
    belt: pregnant ? HIGH_BELT : { x: belly, y: 0, girth },
    skirt: clamp(waist * (womanly ? 1 : 1.15), 0.92, 1.5) * chubby,
    hips: (pregnant ? 1 : Math.min(waist, 1.4)) * chubby,
    belly,
    arms: BODIES[look.arms ?? body].arms * slender * chubby,
    legs: BODIES[look.legs ?? body].legs * slender * chubby,
    cheeks: BODIES[look.cheeks ?? body].cheeks,
  };
}
