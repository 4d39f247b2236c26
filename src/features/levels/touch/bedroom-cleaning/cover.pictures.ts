import { cover, detail } from '../../../../../art/cover';
import { drawingOf, place } from '../../../../../art/drawing';
import { moved } from '../../../../../art/people/part';
import { posed } from '../../../../../art/people/still';
import attic from './attic.pictures';
import art from './pictures';
import { STUDENT } from './student';

export default cover(
  detail(drawingOf(attic.attic), 280, 150, 460),
  place(drawingOf(art.污渍), 0, 150, { width: 110 }),
  moved('translate(130 250) scale(.68)', posed({ ...STUDENT, mood: 'scared' })),
  place(drawingOf(art.扫把), 14, 40, { height: 146, turn: 12 }),
  place(drawingOf(art.裂缝), 176, 4, { width: 72 }),
  place(drawingOf(art.地上垃圾3), 180, 132, { width: 56 }),
);
