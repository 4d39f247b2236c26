import { after, bell, effect, effects, lines, noise, repeat, soundBank } from '../../../../sound';
import { LINES } from './lines';

export const sounds = soundBank({
  ...lines('woman', ...LINES.map(({ str }) => str)),
  裹上: effect(
    0.5,
    noise(700, 0.22, { to: 1800, attack: 0.06 }),
    after(0.16, bell(330, 0.2, { to: 660 })),
  ),
  锤子锤: effect(0.4, repeat(2, 0.2, bell(900, 0.14, { to: 1700, vibrato: 0.06 }))),
  剪刀: effects.scissors,
});
