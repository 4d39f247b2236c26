import { dialogue, soundBank } from '../../../sound';
import { ALL_LINES, SPEAKERS } from './lines';

export const sounds = soundBank(dialogue(SPEAKERS, ALL_LINES));
