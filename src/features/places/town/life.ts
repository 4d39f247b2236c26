/*
 * Fills the town scene with movement by handing a table of routes to putPassers and setting a
 * twinkling ripple at each listed river point. A row joins frames from the art with a speed, a
 * head start and points in scene coordinates. The birds list wingsUp twice, so two of their three
 * frames have raised wings.
 */
import type { SceneSet } from '../../../props/set';
import { picture } from '../../../ui/build';
import { type Passer, putPassers, stepsOf, twinkling } from '../shared/map';
import art from './life.pictures';

// biome-ignore format: one row for each
const PASSERS: Passer[] = [
  { frames: stepsOf(art, 'farmer'), speed: 24, headStart: 0.17, route: [[-30, 736], [260, 722], [500, 728], [1030, 738]] },
  { frames: stepsOf(art, 'aunt'), speed: 18, headStart: 0.3, route: [[504, 470], [504, 540], [578, 610], [596, 720], [592, 930]] },
  { frames: stepsOf(art, 'girl'), speed: 30, headStart: 0.14, route: [[140, 958], [500, 960], [860, 964]] },
  { frames: stepsOf(art, 'courier'), speed: 38, headStart: 0.56, route: [[-30, 962], [500, 962], [1030, 968]] },
  { frames: [art.ducks], speed: 9, headStart: 0.1, route: [[572, 488], [640, 486]] },
  { frames: [art.wingsUp, art.wingsUp, art.wingsDown], speed: 46, headStart: 0.3, isOneWay: true, flies: true, route: [[-60, 330], [500, 220], [1060, 260]] },
];

// biome-ignore format: points
const RIPPLES = [[110, 470], [230, 490], [330, 478], [420, 492], [590, 478], [760, 486], [900, 500], [200, 600]] as const;

/** Townspeople, ducks, birds and the glitter of the river. */
export function bringToLife(set: SceneSet): void {
  putPassers(set, PASSERS);
  for (const [index, [x, y]] of RIPPLES.entries()) {
    // The second argument runs 0.9, 1.15, 1.4, 1.65 and then starts over, so neighbouring ripples
    // differ.
    set.put(twinkling(picture('ripple', art.ripple), 0.9 + (index % 4) * 0.25), x, y);
  }
}
