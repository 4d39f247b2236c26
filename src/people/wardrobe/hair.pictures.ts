/*
 * Makes pictures of the hairstyles that the doll's set doesn't include.
 */
import { pictures } from '../../../art/drawing';
import { OTHER_HAIR } from '../../../art/people/hair';

export default pictures(OTHER_HAIR);
