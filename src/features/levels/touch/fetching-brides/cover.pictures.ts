import { cover, detail } from '../../../../../art/cover';
import { drawingOf, place } from '../../../../../art/drawing';
import { moved } from '../../../../../art/people/part';
import { posed } from '../../../../../art/people/still';
import { cheer } from '../../../../people/movements/feelings';
import { brideLook, groomLook } from './couples';
import art from './pictures';
import backdrops from './street.pictures';

export default cover(
  detail(drawingOf(backdrops.street), 100, 380, 800),
  place(drawingOf(art.redCar), 96, 118, { width: 76 }),
  moved('translate(66 150) scale(.4)', posed(brideLook(0), { play: cheer }, false)),
  place(drawingOf(art.cloud), 6, 120, { width: 120 }),
  moved('translate(200 220) scale(-.5 .5)', posed({ ...groomLook(0), mood: 'love' })),
);
