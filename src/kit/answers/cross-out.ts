import { ui } from '../../core/pictures';
import { middleOf, type Node, tween } from '../../engine';
import { picture } from '../../ui/build';

/** Puts a red cross over a silhouette for a moment: somebody else belongs there. */
export function crossOut(scene: Node, silhouette: Node): void {
  const world = middleOf(silhouette.worldBox());
  const place = { ...scene.fromWorld(world.x, world.y), width: 110, height: 110, scale: 0 };
  const cross = scene.addChild(picture('叉', ui.cross, place));
  tween(cross)
    .to(0.2, { scale: 1 }, 'backOut')
    .delay(0.7)
    .to(0.2, { opacity: 0 })
    .call(() => cross.destroy())
    .start();
}
