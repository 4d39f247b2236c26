/*
 * Puts the level's cover together from a detail of the harbour, the tilted plane and the
 * marshaller, whose laughing mood comes after the spread and so replaces his worried one.
 */
import { cover, detail } from '../../../../../art/cover';
import { drawingOf, place } from '../../../../../art/drawing';
import { moved } from '../../../../../art/people/part';
import { posed } from '../../../../../art/people/still';
import art from './pictures';
import { MARSHALLER } from './villagers';

export default cover(
  detail(drawingOf(art.harbour), 330, 110, 620),
  place(drawingOf(art.在天空的飞机), 78, 10, { width: 170, turn: -18 }),
  moved('translate(66 270) scale(.62)', posed({ ...MARSHALLER, mood: 'laughing' })),
);
