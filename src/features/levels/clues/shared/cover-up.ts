import type { Node } from '../../../../engine';
import type { ClueAct } from '../../../../kit/clues/act';
import { ANodeDirectionMoveScript, SwipeDirection } from '../../../../kit/swipe/swipe';
import { show } from '../../../../kit/visibility';

/** Hides a thing until an area is swiped. `open` moves what lay over it. */
export function behindSwipe(
  act: ClueAct,
  thing: Node,
  area: Node,
  direction: keyof typeof SwipeDirection,
  open?: () => unknown,
): void {
  thing.active = false;
  area.add(ANodeDirectionMoveScript, { directIndex: SwipeDirection[direction], isEmitEvent: true });
  act.on(area, () => {
    open?.();
    show(thing);
  });
}
