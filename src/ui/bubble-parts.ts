import { ui } from '../core/pictures';
import type { Node } from '../engine';
import { type Place, picture } from './build';

/**
 * The outline of a bubble's tail, its frame, and the filling of the tail, from back to front. `tip`
 * is where the tail ends; it points down unless told.
 */
export function bubbleParts(frame: Place, tip: Place): [outline: Node, frame: Node, filling: Node] {
  const tail = { anchorX: 1, angle: -90, ...tip };
  return [
    picture('tail', ui.bubbleTailOutline, tail),
    picture('frame', ui.bubble, frame),
    picture('tail', ui.bubbleTail, tail),
  ];
}
