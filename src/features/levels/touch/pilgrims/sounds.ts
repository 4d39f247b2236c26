import { dialogue, effects, music, soundBank } from '../../../../sound';
import { TARGETS } from './lines';

export const sounds = soundBank({
  ...dialogue(
    ['narrator', 'child', 'old-man', 'villain', 'boy'],
    Object.values(TARGETS).map(({ line }) => line),
  ),
  关卡背景音乐: music('hunt', 1),
  风: effects.wind,
  关门: effects.door,
  仙气: effects.sparkle,
  喝彩: effects.applause,
  丧钟: effects.toll,
});
