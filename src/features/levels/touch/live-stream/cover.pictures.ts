import { cover, detail } from '../../../../../art/cover';
import { drawingOf, place } from '../../../../../art/drawing';
import { moved } from '../../../../../art/people/part';
import { posed } from '../../../../../art/people/still';
import art from './pictures';
import rooms from './room.pictures';
import { NOBODY } from './streamer';

export default cover(
  detail(drawingOf(rooms.hovel), 280, 340, 500),
  place(drawingOf(art.sticks), -8, 36, { width: 110 }),
  place(drawingOf(art.oldPhone), 19, 50, { width: 56 }),
  moved('translate(132 270) scale(-.75 .75)', posed(NOBODY)),
  place(drawingOf(art.rocket), 170, 70, { width: 84 }),
);
