/*
 * Draws the cover from the level's own roof, couple and thoughts. The woman's negative scale
 * across mirrors her, so she is turned the opposite way from the man. The clouds come before the
 * two thoughts, which therefore lie on top of them.
 */
import { cover, detail } from '../../../../../art/cover';
import { drawingOf, place } from '../../../../../art/drawing';
import { moved, round, solid } from '../../../../../art/people/part';
import { posed } from '../../../../../art/people/still';
import { think } from '../../../../people/movements/feelings';
import { MAN, WOMAN } from './couple';
import art from './pictures';
import thoughts from './thoughts.pictures';

export default cover(
  detail(drawingOf(art.roof), 340, 500, 520),
  moved('translate(66 290) scale(.62)', posed({ ...MAN, mood: 'sly' }, { play: think })),
  moved('translate(184 290) scale(-.62 .62)', posed({ ...WOMAN, mood: 'love' }, { play: think })),
  solid(round(62, 40, 54, 35), '#e4f3ff', 0) + solid(round(188, 40, 54, 35), '#ffeaf2', 0),
  place(drawingOf(thoughts.游戏), 30, 6, { width: 64 }),
  place(drawingOf(thoughts.搞钱), 160, 10, { width: 58 }),
);
