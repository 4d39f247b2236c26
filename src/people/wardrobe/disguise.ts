/** What the hero wears to the queen's contest of strongmen. */
import { fixedTo, type Garment } from '../look';
import { glasses } from './accessories';
import { slickHair } from './basics';
import art from './disguise.pictures';

const TAN = '#f4b47c';

/**
 * Trunk and arms share one tan, so that the printed muscles seem to belong to a bare body.
 */
export const MUSCLE_SHIRT: Garment = {
  slot: 'body',
  dyes: { trunk: TAN, upperArm: TAN, forearm: TAN },
  pieces: [['chest', art.muscles]],
};

export const GOLD_GLASSES = glasses('#e2ae48');
export const TIE = fixedTo('chest', art.tie, 'neck');
/**
 * A list of two, with the hair beneath the quiff that is fixed over it.
 */
export const WIG = [slickHair('#3c3440'), fixedTo('head', art.quiff, 'head')];
