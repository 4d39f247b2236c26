import { after, bell, dialogue, effect, noise, repeat, soundBank } from '../../../sound';
import { SEAL_CAUGHT } from './lines';

/** The splash and the bite are common effects. */
export const sounds = soundBank(dialogue(['man'], [SEAL_CAUGHT]));

/** The rod cuts the air, and the line runs off the reel. */
export const casting = effect(
  0.45,
  noise(500, 0.22, { to: 4200, attack: 0.08 }),
  after(0.15, repeat(10, 0.05, bell(2400, 0.03, { volume: 0.2 }))),
);

export const nibble = effect(0.45, bell(420, 0.1, { to: 900, colour: 0.4 }));

export const reeling = effect(0.2, repeat(6, 0.06, bell(1900, 0.03, { ratio: 2.76 })));
