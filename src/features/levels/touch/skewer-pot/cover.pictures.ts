/*
 * Composes the level's cover from the same drawings the scene uses.
 */
import { cover, detail } from '../../../../../art/cover';
import { drawingOf, place } from '../../../../../art/drawing';
import { stroke } from '../../../../../art/shapes';
import house from './house.pictures';
import art from './pictures';

/**
 * Tops are 54 apart but feet only 17, so the sticks fan out of the bowl. The first runs from x 100
 * up to 44, under a food centred at 45.
 */
const skewers = [art.蘑菇伞, art.篮球, art.猪, art.灯笼].map(
  (food, i) =>
    stroke(`M${100 + i * 17} 130L${44 + i * 54} 30`, '#c8a060', 4) +
    place(drawingOf(food), 16 + i * 54, 16, { width: 58 }),
);

/**
 * Later drawings cover earlier ones: the bowl hides the feet of the sticks, and the oil lies on
 * the bowl.
 */
export default cover(
  detail(drawingOf(house.house), 310, 630, 380),
  ...skewers,
  place(drawingOf(house.钵), 25, 88, { width: 200 }),
  place(drawingOf(house.红油), 33, 94, { width: 184 }),
);
