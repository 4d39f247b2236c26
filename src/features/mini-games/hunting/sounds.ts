import { effect, noise, repeat } from '../../../sound';

export const rustle = effect(0.2, repeat(3, 0.08, noise(3200, 0.09, { to: 5000, attack: 0.03 })));

/** A rope goes round overhead. */
export const whirl = effect(0.3, repeat(3, 0.33, noise(500, 0.22, { to: 1500, attack: 0.12 })));
