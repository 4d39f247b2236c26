import { type Node, tween } from '../../../../engine';
import { swipeable } from '../../shared/gestures';
import type { ClueAct } from '../shared';

/** Hides a clue until what lies on it is swiped up, and flies off. */
export function covering(act: ClueAct, cover: Node, clue: Node): void {
  clue.active = false;
  act.on(swipeable(cover, 'UP'), () => {
    clue.active = cover.active = true;
    const gone = () => cover.destroy();
    tween(cover).by(0.4, { y: 150, angle: 40, opacity: -255 }, 'quadOut').call(gone).start();
  });
}
