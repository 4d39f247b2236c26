import { dialogue, effects, music, soundBank } from '../../../../sound';
import { LINES, NO_EARPLUGS, ON_HUSBAND } from './lines';

export const sounds = soundBank({
  ...dialogue(['woman', 'man'], [...LINES, NO_EARPLUGS, ...Object.values(ON_HUSBAND)]),
  背景音: music('calm', 3),
  打呼: effects.snore,
  踢飞: effects.fall,
});
