/*
 * Draws one arrow that points right; `pageArrows` mirrors it for the left.
 */
import { pictures } from '../../art/drawing';
import { roundButton } from '../../art/signs';
import { BUTTONS } from '../../art/ui';

export default pictures({ next: roundButton(BUTTONS.blue, 'M31 22L46 36L31 50') });
