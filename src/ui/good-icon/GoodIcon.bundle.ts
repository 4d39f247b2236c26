import { bundle } from '../../core/screens/screen';
import art from './icon.pictures';

export default bundle({ pictures: art });
