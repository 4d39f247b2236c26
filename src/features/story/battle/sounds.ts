import { after, bell, effect, noise } from '../../../sound';

export const beat = effect(
  0.4,
  bell(150, 0.45, { to: 85, colour: 3 }),
  noise(420, 0.07, { volume: 0.6 }),
);

/** Blade on blade; each of the five clashes has its pitch. */
export const clang = (which: number) =>
  effect(
    0.26,
    noise(1200, 0.12, { to: 3600, attack: 0.08, volume: 0.3 }),
    after(0.1, bell(1100 + which * 170, 0.3, { ratio: 2.76, colour: 2 })),
  );
