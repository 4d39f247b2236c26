import { dialogue, effects, soundBank } from '../../../../sound';
import { EXCUSES, OPENING } from './lines';

export const sounds = soundBank({
  ...dialogue(['old-man', 'dry-woman', 'man'], [OPENING, ...Object.values(EXCUSES)]),
  掉下巴: effects.fall,
  开走: effects.engine,
  锣: effects.gong,
});
