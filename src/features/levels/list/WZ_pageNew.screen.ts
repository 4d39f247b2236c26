import { covers } from '../../../../build/covers';
import { screen } from '../../../core/screens/screen';
import { levelPages } from './level-pages';

/** The pages of the list without the screen around them. */
export default screen({ build: levelPages, pictures: covers });
