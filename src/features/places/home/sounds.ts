import { dialogue, soundBank } from '../../../sound';
import { HERO_LINES, WIFE_LINES } from './lines';

export const sounds = soundBank(dialogue(['man', 'woman'], [...HERO_LINES, ...WIFE_LINES]));
