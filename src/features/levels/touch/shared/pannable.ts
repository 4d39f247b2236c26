import { type Node, stage } from '../../../../engine';
import { BGMaskMoveScript } from '../../../../kit/motion/background';
import { group } from '../../../../ui/build';
import { Push } from '../../../../ui/panning';

/** As far as all that is touched stays in sight. */
const A_LITTLE = 40;

/** A set that a finger can push up to `reach` units to each side, but never off the screen's edge. */
export function pannable(set: Node, reach = A_LITTLE, how: Partial<BGMaskMoveScript> = {}): Node {
  return group('bgMask', {}, [set]).with(SetPanning, { mapNode: set, reach, ...how });
}

class SetPanning extends BGMaskMoveScript {
  reach = A_LITTLE;
  readonly #push = new Push();

  override onLoad(): void {
    stage.followSize(this);
  }

  onResize(): void {
    const { node, mapNode: set, reach } = this;
    const former = node.width;
    node.width = Math.min(2 * reach, Math.max(set.width - stage.visibleWidth, 0));
    set.x = this.#push.follow(set.x, former, node.width);
  }
}
