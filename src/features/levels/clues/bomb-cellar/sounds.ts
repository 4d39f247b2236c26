/*
 * Maps the names the level passes to voice and music to actual sounds, and adds speech for its
 * lines. The keys must match those names exactly.
 */
import { dialogue, effects, music, soundBank, speech } from '../../../../sound';
import { BLOWN_UP, DEFUSED, IN_THE_CELLAR, IN_THE_STORE } from './lines';

export const sounds = soundBank({
  '关卡背景，需要在关卡里循环播放': music('tense', 3),
  小刀割绳子: effects.tear,
  打火机: effects.lighter,
  '打火机,锤子惨叫': speech('哎哟哇！', 'man'),
  炸弹爆炸: effects.explosion,
  ...dialogue(['man'], Object.values(IN_THE_CELLAR)),
  ...dialogue(['woman'], [...Object.values(IN_THE_STORE), BLOWN_UP, DEFUSED]),
});
