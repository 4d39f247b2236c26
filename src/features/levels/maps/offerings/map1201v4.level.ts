/*
 * Registers the offerings map with its sounds under the version 4 profile.
 */
import { level, VERSION_4 } from '../shared';
import { Offerings } from './offerings';
import { sounds } from './sounds';

class OfferingsV4 extends Offerings {
  readonly profile = VERSION_4;
}

export default level({ script: OfferingsV4, sounds });
