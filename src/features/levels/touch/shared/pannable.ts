import { type Node, stage } from '../../../../engine';
import { BGMaskMoveScript } from '../../../../kit/motion/background';
import { group } from '../../../../ui/build';

/** As far as all that is touched stays in sight. */
const A_LITTLE = 60;

/** A set that a finger can push up to `reach` units to each side, but never off the screen's edge. */
export function pannable(set: Node, reach = A_LITTLE, how: Partial<BGMaskMoveScript> = {}): Node {
  const width = Math.min(2 * reach, Math.max(set.width - stage.visibleWidth, 0));
  return group('bgMask', { width }, [set]).with(BGMaskMoveScript, { mapNode: set, ...how });
}
