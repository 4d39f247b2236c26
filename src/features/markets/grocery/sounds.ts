import { after, bell, effect, lines, noise, repeat, soundBank } from '../../../sound';
import { KEEPER } from './lines';

export const sounds = soundBank(lines('loud-girl', ...Object.values(KEEPER)));

/** The keys of the till, its drawer, its bell. */
export const till = effect(
  0.35,
  repeat(2, 0.07, noise(2600, 0.03)),
  after(0.14, noise(700, 0.14, { to: 1500, volume: 0.6 })),
  after(0.24, bell(2093, 0.7, { ratio: 2.76, volume: 0.5, room: 0.3 })),
);

/** A good is set down on its board; each slot a little higher. */
export const setDown = (slot: number) =>
  effect(0.4, bell(330 * 2 ** (slot / 9), 0.09, { ratio: 1.5 }), noise(900, 0.03, { volume: 0.4 }));
