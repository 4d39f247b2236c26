import { pictures } from '../../../../art/drawing';
import { thing } from '../../../../art/emoji';

export default pictures({ bell: thing('bell', { size: 150 }) });
