import { after, bell, effect, noise, repeat, voice } from '../../sound/recipe';

const knock = (pitch: number) => [
  bell(pitch, 0.14, { to: pitch / 2, volume: 0.6, colour: 2.5 }),
  noise(pitch * 5, 0.05, { volume: 0.7, fall: 3 }),
];

export const CREAK = effect(
  0.5,
  noise(2400, 0.02, { volume: 0.4 }),
  after(0.04, voice(190, 0.36, { to: 310, vowels: 'ei', volume: 0.5, vibrato: 0.08 })),
);
/** The knock comes when a door meets its frame. */
export const THUD = effect(0.66, after(0.27, knock(170)));
export const SLIDE = effect(
  0.55,
  noise(520, 0.26, { to: 800, attack: 0.08 }),
  after(0.26, knock(260)),
);
/** A rubber seal lets go. */
export const PLOP = effect(0.5, bell(240, 0.1, { to: 520 }), noise(1800, 0.3, { volume: 0.25 }));
export const RUSTLE = effect(0.4, repeat(2, 0.13, noise(1900, 0.2, { to: 900, attack: 0.06 })));
export const SWITCH = effect(0.3, noise(3600, 0.02), after(0.05, bell(880, 0.16, { to: 1320 })));
export const RUMBLE = effect(0.5, repeat(8, 0.22, knock(120), noise(600, 0.2, { attack: 0.08 })));
