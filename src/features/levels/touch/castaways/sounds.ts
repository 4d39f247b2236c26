import { after, effect, effects, lines, music, noise, soundBank, voice } from '../../../../sound';
import { AT_YOUR_SERVICE, BACK_AGAIN, GRANNY_SAYS } from './lines';

/** A blast of the ship's horn: two low pipes, a fifth apart. */
const blast = (seconds: number) =>
  [110, 165].map((pitch) => voice(pitch, seconds, { vowels: 'o', room: 0.4 }));

export const sounds = soundBank({
  ...lines('old-woman', ...Object.values(GRANNY_SAYS).map(({ str }) => str)),
  ...lines('man', AT_YOUR_SERVICE.str),
  ...lines('old-man', BACK_AGAIN.str),
  科目三老太太跳舞: music('festive', 1),
  游轮出场: effect(0.22, blast(0.35), after(0.45, ...blast(1.1))),
  老大爷起飞: effect(
    0.28,
    noise(200, 2.2, { to: 2400, attack: 0.8 }),
    after(0.8, voice(180, 1.4, { to: 620, vowels: 'ao', vibrato: 0.05 })),
  ),
  闪亮: effects.sparkle,
  水花: effects.splash,
  倒酒: effects.bubbles,
  上菜: effects.fry,
  大嚼: effects.eat,
  喝彩: effects.applause,
});
