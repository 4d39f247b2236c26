import { soundBank } from './bank';
import { music, speech } from './recipe';

/** The sounds that every screen uses, besides the common effects. */
export const commonSounds = soundBank({
  背景音: music('calm'),
  bg: music('bustle'),
  开头引导音乐: music('mystery'),
  狩猎背景: music('hunt'),
  冰雪世界: music('icy'),
  稻田钓鱼背景: music('country'),
  电玩城: music('arcade'),
  地摊吆喝: speech('来来来，走过路过不要错过！', 'man'),
});
