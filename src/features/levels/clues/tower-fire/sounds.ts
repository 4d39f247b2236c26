/*
 * Gives the level script's sound names their music, effects and speech, and voices the clue
 * narrations. The call is keyed by its own text and spoken by a child.
 */
import { dialogue, effects, music, soundBank, speech } from '../../../../sound';
import { CALL, IN_THE_STREET, ON_THE_ROOF } from './lines';

export const sounds = soundBank({
  惊天火灾BGM: music('battle', 2),
  塔吊砸下来音效: effects.thunder,
  木板断裂声: effects.snap,
  妈妈掉下去时的尖叫: effects.scream,
  女儿掉下去时妈妈的叫声: speech('朵朵！', 'woman'),
  消防车: effects.alarm,
  [CALL.str]: speech(CALL.str, 'child'),
  ...dialogue([], [IN_THE_STREET, ON_THE_ROOF].flatMap(Object.values)),
});
