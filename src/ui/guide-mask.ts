import { Common5 } from '../core/common5';
import { Component, HEIGHT, Node, type Touch, tween } from '../engine';
import { picture } from './build';

/** How much larger than its target the window is. */
const MARGIN = 50;
/** Wide enough for every screen. */
const FAR = 1200;

/**
 * Dims the screen but for a window around one node, which alone can be touched. The touch moves the
 * window on to the next node of the queue, or ends the guide.
 */
export class NewGuideScript extends Component {
  /** The window. */
  maskNode!: Node;
  /** The pointing finger. */
  shouzhiNode!: Node;
  /** Dark surfaces left, right, above and below the window. */
  shades!: Node[];
  registNode: Node | undefined;
  nodeArray: Node[] = [];

  override onLoad(): void {
    this.node.onTouch('start', this.#touched, this);
    tween(this.shouzhiNode)
      .to(0.4, { scale: 0.85 }, 'sineInOut')
      .to(0.4, { scale: 1 }, 'sineInOut')
      .repeat()
      .start();
  }

  /** Points at a node, then at those of the queue, which is used up. */
  setBindNode(target: Node, queue: Node[] = []): void {
    this.nodeArray = queue;
    this.nextNode(target);
  }

  nextNode(target: Node): void {
    this.registNode = target;
    this._focusToNode(target);
  }

  _focusToNode(target: Node): void {
    const box = target.worldBox();
    Common5.setNodeToTargetPos(this.maskNode, target);
    const { x, y } = this.maskNode;
    const width = box.width + MARGIN;
    const height = box.height + MARGIN;
    this.maskNode.set({ width, height });
    const [left, right, above, below] = this.shades as [Node, Node, Node, Node];
    left.set({ x: x - width / 2 - FAR / 2, y, width: FAR, height });
    right.set({ x: x + width / 2 + FAR / 2, y, width: FAR, height });
    above.set({ y: y + height / 2 + HEIGHT / 2, width: FAR * 2, height: HEIGHT });
    below.set({ y: y - height / 2 - HEIGHT / 2, width: FAR * 2, height: HEIGHT });
    const finger = Common5.getNodeToTargetPos(this.shouzhiNode, target);
    this.shouzhiNode.set({ x: finger.x + 50, y: finger.y - 50 });
  }

  /** A target that has gone can't be touched any more: the guide lets go of it. */
  override update(): void {
    if (this.registNode && !this.registNode.shown) this.#goOn();
  }

  #touched = (touch: Touch): void => {
    const box = this.registNode?.worldBox();
    const inside =
      box !== undefined &&
      Math.abs(touch.x - box.x - box.width / 2) <= box.width / 2 &&
      Math.abs(touch.y - box.y - box.height / 2) <= box.height / 2;
    if (!inside) {
      touch.stop();
      return;
    }
    touch.pass();
    this.#goOn();
  };

  #goOn(): void {
    this.registNode = undefined;
    const next = this.nodeArray.shift();
    if (next) this.nextNode(next);
    else this.node.active = false;
  }
}

/** The prefab "GuideMskNode". */
export function guideMask(): Node {
  const shades = [0, 1, 2, 3].map((index) =>
    picture(`shade${index}`, 'CommonRes/ui/white', { tint: 0x000000, opacity: 165 }),
  );
  const maskNode = picture('maskNode', 'CommonRes/ui/window');
  const shouzhiNode = picture('shouzhiNode', 'CommonRes/ui/hand', { anchorX: 0.1, anchorY: 0.95 });
  return new Node('GuideMskNode')
    .set({ width: FAR * 2, height: HEIGHT })
    .addChildren(...shades, maskNode, shouzhiNode)
    .with(NewGuideScript, { maskNode, shouzhiNode, shades });
}
