import { ANodeDirectionMoveScript } from '../../../../kit/swipe/swipe';

/**
 * A swipe on a map. It needs a longer way than the kit's, since a finger that pans is never still.
 * With `isEmitEvent` it runs the level's reaction of the node's name.
 */
export class ZhaoChaDirectionMoveScript extends ANodeDirectionMoveScript {
  override directvalue = 100;
}
