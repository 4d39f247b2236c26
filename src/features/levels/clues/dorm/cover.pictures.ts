/*
 * Composes the level's cover from a cut of the bedroom backdrop, the broken cooler tilted above
 * it, and three of the roommates, each with a mood that hints at his part.
 */
import { cover, detail } from '../../../../../art/cover';
import { drawingOf, place } from '../../../../../art/drawing';
import { actor } from '../../../../../art/people/photo';
import backdrops from './backdrops.pictures';
import { HAN, QIAN, ZHUANG } from './looks';
import art from './pictures';

export default cover(
  detail(drawingOf(backdrops.bedroom), 260, 270, 460),
  place(drawingOf(art.brokenCooler), 50, 4, { width: 150, turn: -4 }),
  actor(ZHUANG, 'angry', 42, { y: 258, scale: 0.56 }),
  actor(HAN, 'scared', 210, { y: 262, scale: 0.56, left: true }),
  actor(QIAN, 'sly', 124, { y: 290, scale: 0.62 }),
);
