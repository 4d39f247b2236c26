/*
 * Plays the flat under version 2's profile, changing nothing else.
 */
import { level, VERSION_2 } from '../shared';
import { ShabbyFlat, sounds } from './shabby-flat';

class ShabbyFlatV2 extends ShabbyFlat {
  readonly profile = VERSION_2;
}

export default level({ script: ShabbyFlatV2, sounds });
