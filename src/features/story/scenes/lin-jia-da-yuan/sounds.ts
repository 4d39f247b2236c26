/*
 * Gathers the scene's music and spoken lines. Voices are listed by qiPaoPos, not by line: the
 * first line has 2, so the man speaks it.
 */
import { dialogue, music, soundBank } from '../../../../sound';
import { CLUES } from './script';

const [firstAct, secondAct] = CLUES.map((act) => act.chadianLog);

export const sounds = soundBank({
  场景1背景: music('tense'),
  第二幕背景: music('sad'),
  ...dialogue(['woman', 'boy', 'man', 'old-woman'], firstAct ?? []),
  ...dialogue(['man', 'woman', 'woman'], secondAct ?? []),
});
