/*
 * Draws the same four faces for the hero of the old kingdom.
 */
import { pictures } from '../../../../art/drawing';
import { ANCIENT } from '../../../people/cast';
import { faces } from './pictures';

export default pictures(faces(ANCIENT.HERO));
