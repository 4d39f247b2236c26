import { combine, pictures } from '../../../../art/drawing';
import { box } from '../../../../art/shapes';

export default pictures({ plate: combine(62, 36, box(0, 0, 62, 36, 12, '#2c1a12')) });
