/*
 * Builds the level's cover from the drawings and poses used in play, laid from back to front.
 */
import { cover, detail } from '../../../../../art/cover';
import { drawingOf, place } from '../../../../../art/drawing';
import { moved } from '../../../../../art/people/part';
import { posed } from '../../../../../art/people/still';
import { markupOf } from '../../../../../art/snapshot';
import cash from '../../../../props/effects/money.pictures';
import { flail, GRANNY } from './cast';
import art from './pictures';
import sea from './sea.pictures';
import { shark } from './shark';

/**
 * The old woman comes between the back and the front of the barrel, both at 14, 122 and 124 wide,
 * so she stands inside it.
 */
export default cover(
  detail(drawingOf(sea.clean), 380, 270, 560),
  place(drawingOf(art.barrelBack), 14, 122, { width: 124 }),
  moved('translate(76 222) scale(.6)', posed({ ...GRANNY, mood: 'scared' }, { play: flail })),
  place(drawingOf(art.barrel), 14, 122, { width: 124 }),
  moved('translate(196 190) scale(.5)', markupOf(shark())),
  place(drawingOf(cash.note), 140, 10, { width: 70, turn: -16 }),
);
