import { after, bell, effect, noise, voice } from '../../../sound';

const thud = (volume: number) => bell(110, 0.3, { to: 70, ratio: 1.42, colour: 2, volume });

/** Old hinges, and then the shimmer of what lies inside. */
export const creak = effect(
  0.45,
  voice(180, 0.25, { to: 420, volume: 0.35 }),
  [784, 988, 1175, 1568].flatMap((pitch, n) =>
    after(0.15 + n * 0.07, bell(pitch, 0.6, { volume: 0.4 })),
  ),
);

/** Heavy lids fall, and the vault echoes. */
export const slam = effect(
  0.55,
  thud(1),
  noise(500, 0.25, { volume: 0.5 }),
  after(0.22, thud(0.4)),
  after(0.44, thud(0.15)),
);
