import { Common5 } from '../../../../core/common5';
import { type Node, stopTweens, tween } from '../../../../engine';
import { picture } from '../../../../ui/build';
import { type Act, Level } from '../../shared';
import { dragOnto, swipeable, tappable } from '../../shared/gestures';
import art from './pictures';

const ARROW_DEGREES = { RIGHT: 0, UP: 90, LEFT: 180, DOWN: -90 };

/** What all clue hunts share: spots to be found, and the gestures that bring them into view. */
export abstract class Hunt extends Level {
  override holdSeconds = 2;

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

  /** An area over a cover. Whoever only taps it is shown which way it goes. */
  onSwipe(area: Node, direction: keyof typeof ARROW_DEGREES, reveal: () => Act): Node {
    const angle = ARROW_DEGREES[direction];
    const arrow = area.addChild(picture('arrow', art.arrow, { angle, opacity: 0 }));
    area.onTouch('start', () => {
      stopTweens(arrow);
      tween(arrow).to(0.15, { opacity: 255 }).delay(0.8).to(0.3, { opacity: 0 }).start();
    });
    return this.#answer(swipeable(area, direction), () => {
      this.sound('滑动');
      return reveal();
    });
  }

  /** An area that goes with its first tap. */
  onTap(area: Node, reveal: () => Act): Node {
    return this.#answer(tappable(area, { isEmitTargetHide: true }), reveal);
  }

  /** The drop hides the tool, and returns which of the targets was hit. */
  onDrop(tool: Node, targets: readonly Node[], use: (target: Node) => Act): Node {
    return this.#answer(dragOnto(tool, targets), () => use(tool.checkNode as Node));
  }

  #answer(node: Node, reaction: () => Act): Node {
    this.reactions[node.name] = reaction;
    return node;
  }
}
