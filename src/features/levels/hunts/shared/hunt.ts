import { Common5 } from '../../../../core/common5';
import type { Node } from '../../../../engine';
import type { SwipeDirection } from '../../../../kit/swipe/swipe';
import { type Act, Level } from '../../shared';
import { dragOnto, ONCE, swipeable, tappable } from '../../shared/gestures';

/** What all clue hunts share: spots to be found, and the gestures that bring them into view. */
export abstract class Hunt extends Level {
  override holdSeconds = 2;
  override shrinkSeconds = 0.2;
  /** What was bound: a later layer isn't on the stage yet. */
  readonly #answering: Node[] = [];

  /** A touch that began on the spot counts wherever it ends, until `find` has accepted one. */
  onFind(spot: Node, find: () => boolean): void {
    const touched = () => Common5.playEffect('click');
    const lifted = () => {
      if (!spot.shown || !find()) return;
      spot.offTouch('start', touched, this);
      spot.offTouch('end', lifted, this);
      spot.offTouch('cancel', lifted, this);
    };
    spot.onTouch('start', touched, this);
    spot.onTouch('end', lifted, this);
    spot.onTouch('cancel', lifted, this);
  }

  protected override get reacting(): readonly Node[] {
    return this.#answering;
  }

  /** An area over a cover. */
  onSwipe(area: Node, direction: keyof typeof SwipeDirection, reveal: () => Act): Node {
    return this.#answer(swipeable(area, direction), () => {
      this.sound('滑动');
      return reveal();
    });
  }

  /** An area that goes with its first tap. */
  onTap(area: Node, reveal: () => Act): Node {
    return this.#answer(tappable(area, ONCE), reveal);
  }

  /** The drop hides the tool, and returns which of the targets was hit. */
  onDrop(tool: Node, targets: readonly Node[], use: (target: Node) => Act): Node {
    return this.#answer(dragOnto(tool, targets), () => use(tool.checkNode as Node));
  }

  #answer(node: Node, reaction: () => Act): Node {
    this.reactions[node.name] = reaction;
    this.#answering.push(node);
    return node;
  }
}
