/*
 * Gathers the scene's music and voices. Each list of voices follows the order of `speakers` in its
 * act.
 */
import { dialogue, music, soundBank } from '../../../../sound';
import { AT_THE_DOOR, IN_THE_HALL } from './lines';

export const sounds = soundBank({
  场景1背景: music('mystery'),
  ...dialogue(['old-woman', 'man', 'child', 'villain'], Object.values(AT_THE_DOOR)),
  ...dialogue(['woman', 'villain', 'child'], Object.values(IN_THE_HALL)),
});
