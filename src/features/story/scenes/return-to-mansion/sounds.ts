import { dialogue, music, soundBank } from '../../../../sound';
import { AT_THE_DOOR, IN_THE_HALL, MOCKERY } from './lines';

export const sounds = soundBank({
  场景1背景: music('mystery'),
  ...dialogue(['man', 'loud-girl'], MOCKERY),
  ...dialogue(['old-woman', 'man', 'child', 'villain'], Object.values(AT_THE_DOOR)),
  ...dialogue(['woman', 'villain', 'child'], Object.values(IN_THE_HALL)),
});
