/*
 * Composes the level's cover from the yard, a row of four crying babies, and a tub whose back goes
 * behind them and whose front goes over them.
 */
import { recolour } from '../../../../../art/colour';
import { cover, detail } from '../../../../../art/cover';
import { drawingOf, place } from '../../../../../art/drawing';
import art from './pictures';
import backdrop from './yard.pictures';

const babies = ['#f8a0b8', '#88c8f8', '#ffd860', '#98dc88'].map((colour, i) => {
  const [x, y, how] = [14 + i * 52, 30 + (i % 2) * 18, { width: 70, turn: i * 8 - 12 }];
  const blanket = place(drawingOf(art.blanket), x, y, how);
  // The callback ignores its argument, so one colour replaces whatever the blanket had. The face
  // is added afterwards and keeps its own colours.
  return recolour(blanket, () => colour) + place(drawingOf(art.crying), x, y, how);
});

export default cover(
  detail(drawingOf(backdrop.yard), 420, 190, 560),
  place(drawingOf(art.tubBack), 0, 76, { width: 250 }),
  ...babies,
  place(drawingOf(art.tubFront), 0, 76, { width: 250 }),
);
