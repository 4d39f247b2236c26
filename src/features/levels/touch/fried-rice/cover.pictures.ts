import { cover, detail } from '../../../../../art/cover';
import { drawingOf, place } from '../../../../../art/drawing';
import art from './pictures';

export default cover(
  detail(drawingOf(art.street), 270, 130, 460),
  place(drawingOf(art.wok), 14, 90, { width: 236 }),
  place(drawingOf(art.friedRice), 66, 84, { width: 120 }),
  place(drawingOf(art.榴莲), 20, 66, { width: 66 }),
  place(drawingOf(art.鞋垫), 150, 70, { width: 74, turn: -40 }),
);
