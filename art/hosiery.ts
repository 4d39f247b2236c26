import { centred, type Drawing } from './drawing';
import { solid } from './people/part';
import { box, faint, mirrored, stroke } from './shapes';

/** A pair of tights, hanging from the waistband. */
export const tights = (colour = '#4a4058'): Drawing =>
  centred(
    90,
    130,
    solid(
      'M-23-60H23Q30-30 23 0Q27 22 21 46L38 55Q40 62 30 62L10 58Q12 24 8 2L0-32L-8 2Q-12 24-10 58L-30 62Q-40 62-38 55L-21 46Q-27 22-23 0Q-30-30-23-60Z',
      colour,
      3,
      box(-30, -62, 60, 12, 0, '#2a2434'),
      faint(0.4, mirrored(0, stroke('M16-34Q19-16 16-2M17 12V30', '#fff', 3))),
    ),
  );
