/*
 * Composes the cover from a cut of the bedroom with the couple side by side. The mood follows the
 * spread of WIFE, so that it overrides her usual tired one.
 */
import { cover, detail } from '../../../../../art/cover';
import { drawingOf } from '../../../../../art/drawing';
import { moved } from '../../../../../art/people/part';
import { posed } from '../../../../../art/people/still';
import { label } from '../../../../../art/shapes';
import { HUSBAND, WIFE } from './couple';
import art from './pictures';

export default cover(
  detail(drawingOf(art.bedroom), 310, 420, 500),
  moved('translate(68 266) scale(.66)', posed({ ...WIFE, mood: 'angry' })),
  moved('translate(182 266) scale(.66)', posed(HUSBAND)),
  label('Zzz', 196, 36, 34, '#fff'),
);
