import { combine, pictures } from '../../../../../art/drawing';
import { GOLD } from '../../../../../art/furniture/gold';
import { cutOut, icon } from '../../../../../art/icons';
import { inked, shadow, slab, spot } from '../../../../../art/map';
import { face, posed } from '../../../../../art/people/still';
import { stroke } from '../../../../../art/shapes';
import { FATHER, HERO_IN_VEST, MOTHER, WIFE_DRESSED_UP } from '../../../../people/cast';
import { wearing } from '../../../../people/look';
import { handPrint } from '../../../../people/wardrobe/basics';

export default pictures({
  stand: combine(
    150,
    64,
    shadow(75, 56, 72, 8),
    inked('M26 22l-10 36h20l14-22h50l14 22h20l-10-36Z', '#7a4034'),
    slab(8, 6, 134, 20, '#9a5440', 7),
  ),
  /** Lies over the jade. */
  cloth: combine(
    160,
    140,
    inked(
      'M80 4Q146 6 146 76L156 130Q130 138 116 128Q80 142 46 128Q30 138 4 130L14 76Q14 6 80 4Z',
      '#d8453e',
    ),
    stroke('M54 44Q42 84 46 120M106 44Q118 84 116 120', '#a83030', 4),
    stroke('M10 120Q30 128 46 118Q80 132 116 118Q130 128 150 120', GOLD, 5),
    spot(80, 10, 8, GOLD),
  ),
  father: icon(face(FATHER)),
  mother: icon(face({ ...MOTHER, mood: 'sly' })),
  coat: cutOut(0, -124, 170, posed(WIFE_DRESSED_UP)),
  wife: face({ ...WIFE_DRESSED_UP, mood: 'sad' }),
  slapped: face(wearing({ ...HERO_IN_VEST, mood: 'dizzy' }, handPrint())),
});
