/*
 * Draws the level's cover: bride and groom side by side over a detail of the lawn.
 */
import { cover, detail } from '../../../../../art/cover';
import { drawingOf } from '../../../../../art/drawing';
import { moved } from '../../../../../art/people/part';
import { posed } from '../../../../../art/people/still';
import { BRIDE, GROOM } from './party';
import art from './pictures';

/**
 * The groom's negative x scale mirrors him.
 */
export default cover(
  detail(drawingOf(art.lawn), 200, 200, 600),
  moved('translate(84 270) scale(.68)', posed(BRIDE)),
  moved('translate(170 270) scale(-.68 .68)', posed(GROOM)),
);
