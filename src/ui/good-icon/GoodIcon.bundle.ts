/*
 * Makes the icon pictures of the goods available as a bundle.
 */
import { bundle } from '../../core/screens';
import art from './icon.pictures';

export default bundle({ pictures: art });
