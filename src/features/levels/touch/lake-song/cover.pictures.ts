import { cover, detail } from '../../../../../art/cover';
import { drawingOf, place } from '../../../../../art/drawing';
import { moved } from '../../../../../art/people/part';
import { posed } from '../../../../../art/people/still';
import foods from './foods.pictures';
import { FERRYMAN, resting, SINGER, singing } from './performers';
import art from './pictures';

export default cover(
  detail(drawingOf(art.theatre), 100, 110, 800),
  moved('translate(58 172) scale(.46)', posed(SINGER, { play: singing })),
  moved('translate(196 172) scale(-.46 .46)', posed(FERRYMAN, { play: resting })),
  place(drawingOf(foods.鱿鱼), 96, 76, { width: 56 }),
  place(drawingOf(foods.鲤鱼), 92, 108, { width: 64 }),
  place(drawingOf(art.boat), 0, 146, { width: 250 }),
);
