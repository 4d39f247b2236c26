import { ui } from '../../core/pictures';
import { type Node, type Point, tween } from '../../engine';
import { picture } from '../../ui/build';

/** Units of the stage, however far a map is zoomed. */
const SIZE = 110;

/** Puts a red cross over a point of the world for a moment: not here. It lies beneath what is said. */
export function crossOut(layer: Node, { x, y }: Point): void {
  const { a, b } = layer.worldMatrix();
  const size = SIZE / Math.hypot(a, b);
  const place = { ...layer.fromWorld(x, y), width: size, height: size, scale: 0 };
  const cross = layer.addChild(picture('叉', ui.cross, place));
  tween(cross)
    .to(0.2, { scale: 1 }, 'backOut')
    .delay(0.7)
    .to(0.2, { opacity: 0 })
    .call(() => cross.destroy())
    .start();
}
