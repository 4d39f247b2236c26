import { ui } from '../../core/pictures';
import { Component, clamp, middleOf, type Node, type Point, tween } from '../../engine';
import { picture } from '../../ui/build';
import { SwipeDirection } from '../swipe/swipe';

const DEGREES = {
  [SwipeDirection.RIGHT]: 0,
  [SwipeDirection.UP]: 90,
  [SwipeDirection.LEFT]: 180,
  [SwipeDirection.DOWN]: -90,
};
/** Units that the arrow moves. */
const STROKE = 56;

/** An arrow that shows the way, and goes with the area that it is about. */
class Way extends Component {
  area!: Node;

  override update(): void {
    if (!this.area.shown) this.node.destroy();
  }
}

/** Shows how an area is to be swiped. */
export const showWay = (scene: Node, area: Node, direction: SwipeDirection): void =>
  showArrow(scene, area, DEGREES[direction]);

/**
 * Shows where something belongs that was dropped beside it. The arrow leads in over the border: in the
 * middle of somebody it would seem to be a way to swipe him.
 */
export function showPlace(scene: Node, area: Node, dropped: Point): void {
  const box = area.worldBox();
  const { x, y } = middleOf(box);
  const border = {
    x: clamp(dropped.x, box.x, box.x + box.width),
    y: clamp(dropped.y, box.y, box.y + box.height),
  };
  const angle = (Math.atan2(y - dropped.y, x - dropped.x) * 180) / Math.PI;
  showArrow(scene, area, angle, border);
}

/** Shows that something in a strip can be dragged out of it, over its upper edge. */
export function showWayOut(scene: Node, item: Node): void {
  const { x, y, width, height } = item.worldBox();
  showArrow(scene, item, DEGREES[SwipeDirection.UP], { x: x + width / 2, y: y + height });
}

/** Draws it into the scene, as a rule over the middle of the area; one at a time. */
function showArrow(
  scene: Node,
  area: Node,
  angle: number,
  world: Point = middleOf(area.worldBox()),
): void {
  for (const shown of scene.children.filter((node) => node.get(Way))) shown.destroy();
  const middle = scene.fromWorld(world.x, world.y);
  const x = Math.cos((angle * Math.PI) / 180) * STROKE;
  const y = Math.sin((angle * Math.PI) / 180) * STROKE;
  const arrow = picture('way', ui.dragArrow, { angle, scale: 0.9, opacity: 0 })
    .set({ x: middle.x - x / 2, y: middle.y - y / 2 })
    .with(Way, { area });
  tween(scene.addChild(arrow))
    .by(0.4, { x, y }, 'quadOut')
    .by(0, { x: -x, y: -y })
    .repeat(5)
    .start();
  tween(arrow)
    .to(0.12, { opacity: 255 })
    .delay(1.7)
    .to(0.2, { opacity: 0 })
    .call(() => arrow.destroy())
    .start();
}
