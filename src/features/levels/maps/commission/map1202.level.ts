import { level, VERSION_2 } from '../shared';
import { Commission, sounds } from './commission';

class CommissionV2 extends Commission {
  readonly profile = VERSION_2;
}

export default level({ script: CommissionV2, sounds });
