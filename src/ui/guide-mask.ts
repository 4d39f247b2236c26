import { ui } from '../core/pictures';
import { Component, contains, HEIGHT, Node, type Touch } from '../engine';
import { group, picture } from './build';
import art from './guide-mask.pictures';
import { AtEdge, handAtEdge } from './hand';

/** How much larger than its target the window is, in units. */
const MARGIN = 50;
/** From the middle of the target to the hand's node, in units. */
const HAND = { x: 50, y: -50 };
/** In units: wide enough for every screen. */
const SHADE_WIDTH = 1200;
/** Of 255. */
const DARKNESS = 165;
const DARKENING_SECONDS = 0.8;

/**
 * Dims the screen but for a window around one node, which alone can be touched. The touch moves the
 * window on to the next node of the queue, or ends the guide.
 */
export class NewGuideScript extends Component {
  /** The window. */
  maskNode!: Node;
  shouzhiNode!: Node;
  /** It leaves the name under the target free. */
  finger!: AtEdge;
  /** Dark surfaces left, right, above and below the window, and in its corners. */
  shades!: Node[];
  registNode: Node | undefined;
  nodeArray: Node[] = [];
  /** From 0 to 1. */
  #darkness = 0;
  /** While something is played that the player should see, the screen stays bright. */
  isWatching: () => boolean = () => false;

  override onLoad(): void {
    this.node.onTouch('start', this.#touched, this);
  }

  override onEnable(): void {
    this.#darken(0);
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
    const middle = { x: box.x + box.width / 2, y: box.y + box.height / 2 };
    const { x, y } = this.node.fromWorld(middle.x, middle.y);
    const width = box.width + MARGIN;
    const height = box.height + MARGIN;
    this.maskNode.set({ x, y, width, height });
    this.shouzhiNode.set({ x: x + HAND.x, y: y + HAND.y });
    this.finger.target = target;
    const [left, right, above, below, corners] = this.shades as [Node, Node, Node, Node, Node];
    left.set({ x: x - width / 2 - SHADE_WIDTH / 2, y, width: SHADE_WIDTH, height });
    right.set({ x: x + width / 2 + SHADE_WIDTH / 2, y, width: SHADE_WIDTH, height });
    above.set({ y: y + height / 2 + HEIGHT / 2, width: SHADE_WIDTH * 2, height: HEIGHT });
    below.set({ y: y - height / 2 - HEIGHT / 2, width: SHADE_WIDTH * 2, height: HEIGHT });
    corners.set({ x, y, width, height });
  }

  /** Follows a target that moves, and skips one that was hidden, which could never be touched. */
  override update(seconds: number): void {
    if (!this.registNode) return;
    if (!this.isWatching()) this.#darken(this.#darkness + seconds / DARKENING_SECONDS);
    if (this.registNode.shown) this._focusToNode(this.registNode);
    else this.#goOn();
  }

  /** The window's corners are as dark as the surfaces around it. */
  #darken(share: number): void {
    this.#darkness = Math.min(share, 1);
    for (const shade of this.shades) shade.opacity = this.#darkness * DARKNESS;
    this.maskNode.opacity = this.#darkness * 255;
  }

  #touched = (touch: Touch): void => {
    if (!this.registNode || !contains(this.registNode.worldBox(), touch.x, touch.y)) {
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

export function guideMask(): Node {
  const shades = [0, 1, 2, 3].map((index) =>
    picture(`shade${index}`, ui.white, { tint: 0x000000 }),
  );
  shades.push(picture('corners', art.corners));
  const maskNode = picture('maskNode', art.window);
  const hand = handAtEdge('hand');
  const shouzhiNode = group('shouzhiNode', {}, [hand]);
  const finger = hand.get(AtEdge) as AtEdge;
  return new Node('GuideMskNode')
    .set({ width: SHADE_WIDTH * 2, height: HEIGHT })
    .addChildren(...shades, maskNode, shouzhiNode)
    .with(NewGuideScript, { maskNode, shouzhiNode, finger, shades });
}
