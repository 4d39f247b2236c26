import { bundle } from '../core/screens/screen';
import * as rules from '.';

export default bundle({ tables: rules });
