/*
 * Draws the slider's knob, with one chevron to each side.
 */
import { pictures } from '../../art/drawing';
import { roundButton } from '../../art/signs';
import { BUTTONS } from '../../art/ui';

export default pictures({
  knob: roundButton(BUTTONS.orange, 'M28 28L20 36L28 44M44 28L52 36L44 44'),
});
