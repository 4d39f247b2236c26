import { bell, dialogue, effect, effects, repeat, soundBank } from '../../../../sound';
import { SAYS } from './lines';

export const sounds = soundBank({
  ...dialogue(['man'], Object.values(SAYS)),
  母鸡下蛋: effects.hen,
  洗澡: effects.splash,
  泡泡: effects.bubbles,
  吹风: effects.wind,
  口哨: effect(
    0.11,
    repeat(4, 0.45, bell(2700, 0.25, { ratio: 0.013, colour: 5, attack: 0.02, fall: 0.3 })),
  ),
  肚子叫: effects.fart,
  结尾动效音: effects.applause,
});
