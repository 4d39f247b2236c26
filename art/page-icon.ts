import { HERO_IN_VEST } from '../src/people/cast';
import { combine, pictures, place } from './drawing';
import { down } from './paint';
import { portrait } from './people/still';
import { box } from './shapes';

const SIZE = 180;

/** The hero before the loading screen's sunrise. Without clear corners: phones round them. */
export default pictures({
  icon: {
    ...combine(
      SIZE,
      SIZE,
      box(0, 0, SIZE, SIZE, 0, down('#ee7b52', '#ffc069', '#fff0bd')),
      place(portrait({ ...HERO_IN_VEST, mood: 'happy' }), -15, -20, { width: 210 }),
    ),
    scale: 1,
  },
});
