/*
 * Holds three landscapes as lists of markup, ordered from back to front: the sky, what stands in
 * it, then the hills. `view` joins the list of the chosen name into one picture.
 */
import { combine, type Drawing } from './drawing';
import { down } from './paint';
import { box, disc, oval, shape } from './shapes';

/** What one sees through a window, 200 × 200. */
const hills = (far: string, near: string) =>
  shape('M0 148Q50 112 110 140T200 128V200H0Z', far) +
  shape('M0 172Q70 146 130 166T200 158V200H0Z', near);

const STARS = [
  [24, 30],
  [66, 74],
  [98, 24],
  [178, 90],
  [40, 108],
  [118, 96],
] as const;

/**
 * Made once, when the module loads. The hills must stay last: at dusk they hide the lower part of
 * the sun, which reaches down to 138 + 18 = 156.
 */
const VIEWS = {
  day: [
    box(0, 0, 200, 200, 0, down('#8ccdf0', '#d8f0fa')),
    oval(62, 70, 34, 12, '#fff') + oval(80, 60, 20, 14, '#fff') + oval(160, 98, 28, 9, '#fff'),
    hills('#a5d391', '#82bd6e'),
  ],
  dusk: [
    box(0, 0, 200, 200, 0, down('#5d4a86', '#e27f6c', '#ffc978')),
    disc(132, 138, 18, '#ffe9ae'),
    hills('#6d4c69', '#513b5a'),
  ],
  night: [
    box(0, 0, 200, 200, 0, down('#1d2a52', '#42527f')),
    disc(140, 52, 16, '#fdf3c8'),
    ...STARS.map(([x, y]) => disc(x, y, 1.6, '#fff')),
    hills('#2e3d5c', '#212d49'),
  ],
};
/**
 * Follows the keys above, so a new landscape is a valid name at once.
 */
export type View = keyof typeof VIEWS;
export const view = (name: View): Drawing => combine(200, 200, ...VIEWS[name]);
