/*
 * Gives each call a spoken voice, keyed by its effectUrl without "sound/", and adds succ.
 */
import { effects, soundBank, speech } from '../../../../sound';
import { CALLS } from './lines';

const voices = Object.values(CALLS).map(({ str, effectUrl = '' }) => [
  effectUrl.replace('sound/', ''),
  speech(str, 'loud-girl'),
]);

export const sounds = soundBank({ ...Object.fromEntries(voices), succ: effects.right });
