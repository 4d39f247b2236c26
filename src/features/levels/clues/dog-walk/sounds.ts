/*
 * Supplies the music, plus dialogue for the three framing lines and those that `linesOf` gathers
 * from the questions.
 */
import { dialogue, music, soundBank } from '../../../../sound';
import { linesOf } from '../shared/quiz-level';
import { CLOSING, OPENING, QUESTIONS, VICTORY } from './lines';

export const sounds = soundBank({
  背景音乐: music('bustle'),
  ...dialogue(['loud-girl', 'man'], [OPENING, VICTORY, CLOSING, ...linesOf(QUESTIONS)]),
});
