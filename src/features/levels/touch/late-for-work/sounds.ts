import { after, bell, dialogue, effect, effects, repeat, soundBank } from '../../../../sound';
import { CLOSING, EXCHANGES, OPENING, REFUSAL } from './lines';

const LINES = [OPENING, REFUSAL, CLOSING, ...Object.values(EXCHANGES).flat()];

export const sounds = soundBank({
  ...dialogue(['villain', 'woman'], LINES),
  锤子砸人: effect(0.4, after(0.25, bell(420, 0.25, { to: 140 }))),
  锤子砸通风管道: effects.hammer,
  管道爬行: effect(0.3, repeat(8, 0.3, bell(240, 0.22, { ratio: 1.41, colour: 2.5, room: 0.4 }))),
  剪刀剪: effects.scissors,
  拨钟: effects.screw,
  掏卡: effects.coin,
  钻地: effects.stones,
  变身: effects.sparkle,
  套麻袋: effects.swoosh,
  拉肚子: effects.fart,
});
