/*
 * Registers the offerings map with its sounds under the version 2 profile.
 */
import { level, VERSION_2 } from '../shared';
import { Offerings } from './offerings';
import { sounds } from './sounds';

class OfferingsV2 extends Offerings {
  readonly profile = VERSION_2;
}

export default level({ script: OfferingsV2, sounds });
