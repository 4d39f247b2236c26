import { glide, type Node, type Picture, stopTweens, tween } from '../../../engine';
import { group, picture, redraw } from '../../../ui/build';
import art from './pictures';

/** How far the tablet of the page in view stands out of the rack. */
const RAISED = 20;

/** A green-headed tablet in the rack. It shows a name only while it is turned. */
export class Tablet {
  readonly #card = picture('card', art.tabletBack, { anchorY: 0 });
  readonly node: Node = group('tablet', {}, [this.#card]);

  constructor(private readonly face: Picture) {}

  raise(isChosen: boolean): void {
    glide(this.#card, 0.25, { y: isChosen ? RAISED : 0 }, 'backOut');
    this.#card.tint = isChosen ? 0xffffff : 0xc8b8b0;
  }

  turn(isFaceUp: boolean): void {
    const { node } = this;
    const size = isFaceUp ? 1.25 : 1;
    // The last sibling is drawn over its neighbours.
    node.parent?.addChild(node);
    stopTweens(node);
    tween(node)
      .to(0.16, { scaleX: 0, scaleY: 1.45 }, 'quadIn')
      .call(() => {
        redraw(this.#card, isFaceUp ? this.face : art.tabletBack);
      })
      .to(0.26, { scaleX: size, scaleY: size }, 'backOut')
      .start();
  }
}
