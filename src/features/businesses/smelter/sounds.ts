/*
 * Makes one sound bank of the smelter's greetings, spoken by the old man.
 */
import { lines, soundBank } from '../../../sound';
import { GREETINGS } from './lines';

export const sounds = soundBank(lines('old-man', ...Object.values(GREETINGS)));
