import { cover, detail } from '../../../../../art/cover';
import { drawingOf, place } from '../../../../../art/drawing';
import { moved } from '../../../../../art/people/part';
import { posed } from '../../../../../art/people/still';
import { box, faint, label } from '../../../../../art/shapes';
import { shiver } from '../../../../people/movements/feelings';
import { FREEZING } from './girl';
import art from './pictures';
import worn from './worn.pictures';

const layers = [worn.穿着的军大衣, worn.穿着的被子].map((layer, i) =>
  moved(`translate(4 -174) scale(${1.05 + i * 0.15})`, place(drawingOf(layer), -90, -100)),
);

export default cover(
  detail(drawingOf(art.room), 250, 130, 460),
  faint(0.5, box(0, 0, 250, 190, 0, '#4f90e8')),
  place(drawingOf(art.icicles), 0, -2, { width: 250, height: 50 }),
  moved('translate(160 268) scale(.74)', posed(FREEZING, { play: shiver }), ...layers),
  place(drawingOf(art.thermometer), 26, 36, { height: 112 }),
  label('-50℃', 52, 178, 32, '#fff'),
);
