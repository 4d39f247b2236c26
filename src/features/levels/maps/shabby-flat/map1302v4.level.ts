/*
 * Plays the flat under version 4's profile, changing nothing else.
 */
import { level, VERSION_4 } from '../shared';
import { ShabbyFlat, sounds } from './shabby-flat';

class ShabbyFlatV4 extends ShabbyFlat {
  readonly profile = VERSION_4;
}

export default level({ script: ShabbyFlatV4, sounds });
