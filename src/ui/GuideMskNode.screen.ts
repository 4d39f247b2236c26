import { ui } from '../core/pictures';
import { screen } from '../core/screens/screen';
import { Component, contains, HEIGHT, Node, stage, type Touch } from '../engine';
import { picture } from './build';
import art from './guide-mask.pictures';
import { AtEdge, handAtEdge } from './hand';

/** How much larger than its target the window is, in units. */
const MARGIN = 50;
/** In units: wide enough for every screen. */
const SHADE_WIDTH = 1200;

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
  /** Gives the node at hand its own touch area back. */
  #narrow = () => {};

  override onLoad(): void {
    this.node.onTouch('start', this.#touched, this);
  }

  /** Points at a node, then at those of the queue, which is used up. */
  setBindNode(target: Node, queue: Node[] = []): void {
    this.nodeArray = queue;
    this.nextNode(target);
  }

  nextNode(target: Node): void {
    if (this.registNode) this.#narrow();
    this.registNode = target;
    this.#widen(target);
    (this.shouzhiNode.get(AtEdge) as AtEdge).target = target;
    this._focusToNode(target);
  }

  _focusToNode(target: Node): void {
    const box = target.worldBox();
    const middle = { x: box.x + box.width / 2, y: box.y + box.height / 2 };
    const { x, y } = this.node.fromWorld(middle.x, middle.y);
    const width = box.width + MARGIN;
    const height = box.height + MARGIN;
    this.maskNode.set({ x, y, width, height });
    const [left, right, above, below] = this.shades as [Node, Node, Node, Node];
    left.set({ x: x - width / 2 - SHADE_WIDTH / 2, y, width: SHADE_WIDTH, height });
    right.set({ x: x + width / 2 + SHADE_WIDTH / 2, y, width: SHADE_WIDTH, height });
    above.set({ y: y + height / 2 + HEIGHT / 2, width: SHADE_WIDTH * 2, height: HEIGHT });
    below.set({ y: y - height / 2 - HEIGHT / 2, width: SHADE_WIDTH * 2, height: HEIGHT });
  }

  /** Follows a target that moves, and skips one that was hidden, which could never be touched. */
  override update(): void {
    if (!this.registNode) return;
    if (this.registNode.shown) {
      this._focusToNode(this.registNode);
      return;
    }
    this.#narrow();
    this.#goOn();
  }

  #touched = (touch: Touch): void => {
    if (!this.#isMeant(touch)) {
      touch.stop();
      return;
    }
    touch.pass();
    // The finger has to lift on the node, too.
    const narrow = this.#narrow;
    const lifted = () => {
      narrow();
      stage.touches.witnesses.delete(lifted);
    };
    stage.touches.witnesses.add(lifted);
    this.#goOn();
  };

  /** Lets the whole window be touched, also where the finger points. */
  #widen(target: Node): void {
    const { touchScale } = target;
    const { width, height } = target.worldBox();
    target.touchScale *= 1 + MARGIN / Math.max(width, height, MARGIN);
    this.#narrow = () => {
      target.touchScale = touchScale;
    };
  }

  #isMeant({ x, y }: Touch): boolean {
    const target = this.registNode;
    if (!target) return false;
    if (contains(target.worldBox(), x, y)) return true;
    const [taker] = stage.touches.under(x, y).filter((node) => !node.isInside(this.node));
    return taker === target;
  }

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
    picture(`shade${index}`, ui.white, { tint: 0x000000, opacity: 165 }),
  );
  const maskNode = picture('maskNode', art.window);
  const shouzhiNode = handAtEdge('shouzhiNode');
  return new Node('GuideMskNode')
    .set({ width: SHADE_WIDTH * 2, height: HEIGHT })
    .addChildren(...shades, maskNode, shouzhiNode)
    .with(NewGuideScript, { maskNode, shouzhiNode, shades });
}

export default screen({ build: guideMask, script: NewGuideScript });
