import { dialogue, effect, effects, noise, repeat, soundBank } from '../../../../sound';
import { SAYS } from './lines';

export const sounds = soundBank({
  ...dialogue(['loud-girl'], Object.values(SAYS)),
  手机提示音: effects.message,
  刀割腋毛: effect(0.35, repeat(8, 0.24, noise(3200, 0.16, { to: 5200 }))),
  吸尘: effect(0.3, noise(400, 2, { to: 1600, attack: 0.4, fall: 0.2 })),
  剪纸: effects.scissors,
  缝纫: effects.machine,
  泡泡: effects.bubbles,
  喝彩: effects.applause,
});
