/*
 * Merges body, face and family hair into one set; later spreads win shared names.
 */
import { pictures } from '../../../art/drawing';
import { BODY } from '../../../art/people/body';
import { FACE } from '../../../art/people/face';
import { FAMILY_HAIR } from '../../../art/people/hair';

export default pictures({ ...BODY, ...FACE, ...FAMILY_HAIR });
