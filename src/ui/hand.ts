import { ui } from '../core/pictures';
import { type Node, type Point, tween } from '../engine';
import { type Place, picture } from './build';

/** The fingertip lies at the node's place. */
const TIP = { anchorX: 0.1, anchorY: 0.95 };

/** A hand that taps again and again. */
export function pointingHand(name: string, place: Place = {}): Node {
  const hand = picture(name, ui.hand, { ...TIP, ...place });
  tween(hand)
    .to(0.4, { scale: 0.85 }, 'sineInOut')
    .to(0.4, { scale: 1 }, 'sineInOut')
    .repeat()
    .start();
  return hand;
}

/** A hand that shows how to drag something from one place to another. */
export function draggingHand(name: string, from: Point, to: Point): Node {
  const hand = picture(name, ui.hand, { ...TIP, ...from, opacity: 0, scale: 1.15 });
  tween(hand)
    .to(0.25, { opacity: 255, scale: 1 })
    .to(1, { x: to.x, y: to.y }, 'sineInOut')
    .delay(0.25)
    .to(0.25, { opacity: 0, scale: 1.15 })
    .to(0, { x: from.x, y: from.y })
    .delay(0.3)
    .repeat()
    .start();
  return hand;
}
