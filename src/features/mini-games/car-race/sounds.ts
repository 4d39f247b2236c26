/*
 * Layers a falling noise, a low bell and a later, higher bell into a crash kept in a bank, and
 * exports a rising voice separately.
 */
import { after, bell, effect, noise, soundBank, voice } from '../../../sound';

export const sounds = soundBank({
  撞车: effect(
    0.42,
    noise(800, 0.35, { to: 200, volume: 0.9 }),
    bell(150, 0.4, { to: 80, ratio: 1.42, colour: 2 }),
    after(0.16, bell(1300, 0.14, { ratio: 2.76, volume: 0.3 })),
  ),
});

export const revving = effect(0.25, voice(90, 0.3, { to: 220, vowels: 'ou' }));
