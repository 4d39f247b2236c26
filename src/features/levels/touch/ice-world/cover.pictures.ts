import { cover, detail } from '../../../../../art/cover';
import { drawingOf, place } from '../../../../../art/drawing';
import art from './pictures';
import tools from './tools.pictures';

export default cover(
  detail(drawingOf(art.park), 170, 250, 660),
  place(drawingOf(art.冰雕), 30, -4, { width: 200 }),
  place(drawingOf(tools.锤子), 8, 116, { width: 66 }),
);
