/*
 * Makes the sound of a zip from short bursts of noise over one that sweeps upwards.
 */
import { after, effect, noise, repeat } from '../../../sound';

export const zip = effect(
  0.3,
  repeat(12, 0.024, noise(2600, 0.018, { colour: 2 })),
  after(0.05, noise(900, 0.26, { to: 2800, attack: 0.1, volume: 0.4 })),
);
