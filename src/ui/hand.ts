import { ui } from '../core/pictures';
import { Component, HEIGHT, type Node, type Point, stage, tween } from '../engine';
import { group, type Place, picture } from './build';

/** The fingertip, which the picture has at (26, 12), lies at the node's place. */
export const FINGERTIP = { anchorX: 26 / ui.hand.width, anchorY: 1 - 12 / ui.hand.height };

/** A hand that taps again and again on a free spot. */
export function pointingHand(name: string, place: Place = {}): Node {
  const hand = picture(name, ui.hand, { ...FINGERTIP, ...place });
  tween(hand)
    .to(0.4, { scale: 0.85 }, 'sineInOut')
    .to(0.4, { scale: 1 }, 'sineInOut')
    .repeat()
    .start();
  return hand;
}

/** Units by which the fingertip lies on a thing: who taps just there has to touch it. */
const REACH = 8;
/** A small thing has no name at its lower edge, and taps at the fingertip tend to fall below it: there it lies well on it. */
const SMALL = { height: 100, reach: 20 };

/** Holds a hand at the edge of a thing, whose picture and words stay free. */
export class AtEdge extends Component {
  /** The hand's parent, unless told. It has a size of its own. */
  target: Node | undefined;
  /** Below changes to beside where the screen ends. */
  side: 'below' | 'beside' = 'below';
  size = 1;

  override onEnable(): void {
    this.update();
  }

  override update(): void {
    const { node, size } = this;
    const target = this.target ?? node.parent;
    if (!target) return;
    const { x, y, width, height } = target.worldBox();
    const lowest = ui.hand.height * FINGERTIP.anchorY * size - HEIGHT / 2;
    const side = this.side === 'below' && y < lowest ? 'beside' : this.side;
    const right = side === 'beside' ? x + width : x + width / 2;
    const isMirrored = right + ui.hand.width * size > stage.visibleWidth / 2;
    const tip = {
      below: { x: right, y: y + (height < SMALL.height ? SMALL.reach : REACH) },
      beside: {
        x: isMirrored ? x + REACH : right - REACH,
        y: Math.max(y + height / 2, lowest),
      },
    }[side];
    node.set({
      ...(node.parent?.fromWorld(tip.x, tip.y) ?? tip),
      scaleX: isMirrored ? -size : size,
      scaleY: size,
    });
  }
}

/** A hand that taps again and again at the edge of its parent, or of another target. */
export function handAtEdge(name: string, values: Partial<AtEdge> = {}, place: Place = {}): Node {
  return group(name, place, [pointingHand('finger')]).with(AtEdge, values);
}

/** Small enough to leave the name under a thing free, if the finger lies on the thing's upper half. */
const DRAGGING = { scale: 0.7, lifted: 0.8 };

/** A hand that shows how to drag something from one place to another. */
export function draggingHand(name: string, from: Point, to: Point): Node {
  const { scale, lifted } = DRAGGING;
  const hand = picture(name, ui.hand, { ...FINGERTIP, ...from, opacity: 0, scale: lifted });
  tween(hand)
    .to(0.25, { opacity: 255, scale })
    .to(1, { x: to.x, y: to.y }, 'sineInOut')
    .delay(0.25)
    .to(0.25, { opacity: 0, scale: lifted })
    .to(0, { x: from.x, y: from.y })
    .delay(0.3)
    .repeat()
    .start();
  return hand;
}
