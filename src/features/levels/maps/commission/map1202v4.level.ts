import { level, VERSION_4 } from '../shared';
import { Commission, sounds } from './commission';

class CommissionV4 extends Commission {
  readonly profile = VERSION_4;
}

export default level({ script: CommissionV4, sounds });
