import { type Node, stage } from '../../../../engine';
import { thingAt } from '../../../../kit/answers/thing-at';
import { LetsAnswer } from '../../../../kit/answers/touch-answers';
import { BGMaskMoveScript } from '../../../../kit/motion/background';
import { group } from '../../../../ui/build';

/** As far as all that is touched stays in sight. */
const A_LITTLE = 60;

/**
 * A set that a finger can push up to `reach` units to each side, but never off the screen's edge.
 * Where that is only a little, a finger on a thing doesn't push, and the set glides back afterwards.
 */
export function pannable(set: Node, reach = A_LITTLE, how: Partial<BGMaskMoveScript> = {}): Node {
  const width = Math.min(2 * reach, Math.max(set.width - stage.visibleWidth, 0));
  const returns = reach <= A_LITTLE;
  const spares = (x: number, y: number) => returns && thingAt(x, y) !== undefined;
  const pan = { mapNode: set, spares, returns, ...how };
  set.add(LetsAnswer, { whenDragged: returns });
  return group('bgMask', { width }, [set]).with(BGMaskMoveScript, pan);
}
