import type { Node } from '../../../../engine';
import type { ClueAct } from '../../../../kit/clues/act';
import type { SwipeDirection } from '../../../../kit/swipe/swipe';
import { show } from '../../../../kit/visibility';
import { swipeable } from '../../shared/gestures';

/** Hides a thing until an area is swiped. `open` moves what lay over it. */
export function behindSwipe(
  act: ClueAct,
  thing: Node,
  area: Node,
  direction: keyof typeof SwipeDirection,
  open?: () => unknown,
): void {
  thing.active = false;
  act.on(swipeable(area, direction), () => {
    open?.();
    show(thing);
  });
}
