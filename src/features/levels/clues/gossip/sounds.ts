/*
 * Voices the quiz lines, the gossip's voice first, as in speakers.
 */
import { dialogue, soundBank } from '../../../../sound';
import { linesOf } from '../shared/quiz-level';
import { QUESTIONS } from './lines';

export const sounds = soundBank(dialogue(['old-woman', 'woman'], linesOf(QUESTIONS)));
