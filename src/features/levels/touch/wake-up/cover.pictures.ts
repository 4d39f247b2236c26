/*
 * Composes the cover from the level's own figures and furniture instead of separate drawings. The
 * bed with the sleeper is set up as a scene node and turned into markup, while the girl with the
 * clock is posed directly.
 */
import { cover, detail } from '../../../../../art/cover';
import { drawingOf } from '../../../../../art/drawing';
import { moved } from '../../../../../art/people/part';
import { posed } from '../../../../../art/people/still';
import { label } from '../../../../../art/shapes';
import { markupOf } from '../../../../../art/snapshot';
import { held, wearing } from '../../../../people/look';
import { person } from '../../../../people/person';
import { bed } from '../../../../props/furniture/bed';
import { doze, EARLY_BIRD, holdOut, PRINCESS } from './girls';
import art from './pictures';

/**
 * The bed has to be complete, with the sleeper on the mattress and the quilt over her, before
 * markupOf reads it below.
 */
const bunk = bed('床', { colour: '#f4dcb8', quiltColour: '#f4a6b0' });
bunk.mattress.put(person('公主', PRINCESS).starts(doze));
bunk.quilt.startAs('cover');
/**
 * A tilt below 0 raises the clock. The negative x scale further down mirrors her, so that she
 * faces the other way.
 */
const waker = posed(wearing(EARLY_BIRD, held(art.clock)), { play: holdOut(-10) });

export default cover(
  detail(drawingOf(art.dormitory), 200, 100, 400),
  moved('translate(146 208) scale(.62)', markupOf(bunk)),
  moved('translate(206 226) scale(-.6 .6)', waker),
  label('Z', 84, 70, 30, '#4a78d0') + label('z', 62, 76, 22, '#4a78d0'),
);
