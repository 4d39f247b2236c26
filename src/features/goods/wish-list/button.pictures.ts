import { pictures } from '../../../../art/drawing';
import { thing } from '../../../../art/emoji';

export default pictures({ wishes: thing('love-letter', { size: 92 }) });
