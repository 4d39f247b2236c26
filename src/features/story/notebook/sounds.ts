import { after, bell, effect, noise } from '../../../sound';

export const pageTurn = effect(0.3, noise(1800, 0.22, { to: 4200, attack: 0.08 }));

export const bookShut = effect(
  0.5,
  noise(2400, 0.2, { to: 700, attack: 0.1 }),
  after(0.22, bell(130, 0.12, { to: 70 }), noise(500, 0.08)),
);
