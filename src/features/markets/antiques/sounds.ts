import { after, effect, lines, noise, repeat, soundBank } from '../../../sound';
import { APPRAISER, PITCH } from './lines';

export const stallSounds = soundBank(lines('villain', PITCH));
export const appraisalSounds = soundBank(lines('old-man', ...Object.values(APPRAISER)));

/** The cloth goes to and fro. */
export const rubbing = effect(
  0.3,
  after(0.2, repeat(4, 0.24, noise(1400, 0.18, { to: 2800, attack: 0.06 }))),
);

/** Dry earth drops onto the table. */
export const crumbling = effect(0.4, repeat(4, 0.06, noise(520, 0.07)));
