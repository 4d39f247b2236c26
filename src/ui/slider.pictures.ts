import { pictures } from '../../art/drawing';
import { roundButton } from '../../art/signs';
import { BUTTONS } from '../../art/ui';

export default pictures({ knob: roundButton(BUTTONS.orange, 'M28 27V45M44 27V45') });
