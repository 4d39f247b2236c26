/*
 * Composes the level's cover from a close-up of the diner with the two bosses facing each other
 * across their table.
 */
import { cover, detail } from '../../../../../art/cover';
import { drawingOf, place } from '../../../../../art/drawing';
import { moved } from '../../../../../art/people/part';
import { posed } from '../../../../../art/people/still';
import { foldArms } from '../../../../people/movements/basics';
import { brandish, GARLIC_KING, POTATO_KING } from './cast';
import art from './diner.pictures';
import things from './things.pictures';

/**
 * The table comes last so that it hides their legs, and the negative x scale turns the garlic king
 * round.
 */
export default cover(
  detail(drawingOf(art.diner), 385, 366, 260),
  place(drawingOf(things.nvqi), 75, 6, { width: 100 }),
  moved(
    'translate(52 250) scale(.66)',
    posed({ ...POTATO_KING, mood: 'angry' }, { play: foldArms }),
  ),
  moved('translate(200 250) scale(-.66 .66)', posed(GARLIC_KING, { play: brandish })),
  place(drawingOf(art.table), 25, 112, { width: 200 }),
);
