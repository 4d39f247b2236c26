import { after, bell, effect, noise, repeat } from '../../../sound';
import { scatter } from '../../../sound/recipe';

const boom = (volume: number) => bell(130, 0.35, { to: 88, ratio: 1.42, colour: 2, volume });
const tin = (pitch: number) => bell(pitch, 0.12, { ratio: 2.76, volume: 0.3 });

/** A body lands in sheet metal; then paper rustles, and tins and bottles rattle. */
export const rummaging = effect(
  0.5,
  noise(700, 0.18, { to: 3000, attack: 0.1, volume: 0.4 }),
  after(0.18, boom(0.9), noise(900, 0.12, { volume: 0.6 })),
  after(0.24, repeat(5, 0.13, noise(2600, 0.11, { to: 4200, attack: 0.04, volume: 0.35 }))),
  after(0.4, repeat(2, 0.25, boom(0.4))),
  [880, 1320, 2100].flatMap((pitch, n) => after(0.25, scatter(3 + n, 0.7, tin(pitch)))),
);

/** Like a cork. */
export const surfacing = effect(0.5, bell(300, 0.14, { to: 1100, colour: 0.4 }));

/** Something small lands on the street. */
export const clatter = (pitch: number) =>
  effect(0.6, tin(pitch), after(0.11, tin(pitch * 1.06)), noise(1400, 0.04, { volume: 0.3 }));
