/*
 * Puts the cover together from the parlour, the pot and three foods, which come after the pot so
 * that they lie over it.
 */
import { cover, detail } from '../../../../../art/cover';
import { drawingOf, place } from '../../../../../art/drawing';
import foods from './foods.pictures';
import art from './pictures';

export default cover(
  detail(drawingOf(art.parlour), 300, 400, 420),
  place(drawingOf(art.锅), 5, 62, { width: 240 }),
  place(drawingOf(foods.拖把), 40, -20, { width: 56, turn: -16 }),
  place(drawingOf(foods.牛肉裤子), 96, 34, { width: 74 }),
  place(drawingOf(foods.鱼), 160, 56, { width: 62, turn: -30 }),
);
