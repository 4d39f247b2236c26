/*
 * Voices the broker's lines and makes the bell of three strokes for new prices.
 */
import { bell, effect, lines, repeat, soundBank } from '../../../sound';
import { BROKER } from './lines';

export const sounds = soundBank(lines('man', ...Object.values(BROKER)));

export const openingBell = effect(
  0.2,
  repeat(3, 0.16, bell(1320, 0.5, { ratio: 2.76, room: 0.3 })),
);
