import { logTouch } from '../../../../../../kit/report';
import { ANodeDirectionMoveScript } from '../../../../../../kit/swipe/swipe';

/**
 * A swipe on a map. It needs a longer way than the kit's, since a finger that pans is never still, and
 * is logged, not sent to the analytics. With `isEmitEvent` it runs the level's reaction of the node's name.
 */
export class ZhaoChaDirectionMoveScript extends ANodeDirectionMoveScript {
  override directvalue = 100;

  protected override report(name: string): void {
    logTouch(name);
  }
}
