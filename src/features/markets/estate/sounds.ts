/*
 * Makes the sound bank of the agent's lines, for a woman's voice.
 */
import { lines, soundBank } from '../../../sound';
import { AGENT } from './lines';

export const sounds = soundBank(lines('woman', ...Object.values(AGENT)));
