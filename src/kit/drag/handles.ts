import type { Node, Touch } from '../../engine';
import { playFigure } from '../figure';
import { ANodeCheckScript } from './onto-target';

/** Drag onto any of several targets, which stay. The node comes under the finger at once. */
export class AListCheckScript extends ANodeCheckScript {
  override isHideCheckNode = false;

  protected override pickedUp(node: Node, touch: Touch): void {
    this.follow(node, touch);
    super.pickedUp(node, touch);
  }
}

/** Drag onto any of several targets, as long as they are shown. */
export class ANodeListCheckScript extends ANodeCheckScript {
  protected override isOn(node: Node, target: Node): boolean {
    return target.active && super.isOn(node, target);
  }
}

/** The dragged node is an invisible handle; while it rests or after a hit, others are seen. */
abstract class HandleDrag extends ANodeCheckScript {
  override onLoad(): void {
    super.onLoad();
    (this.emitTarget as Node).opacity = 0;
  }

  protected override pickedUp(node: Node, touch: Touch): void {
    node.opacity = 255;
    this.carried();
    super.pickedUp(node, touch);
  }

  protected override complete(node: Node): void {
    super.complete(node);
    // Shown again by now, it was rejected.
    if (node.active) this.rests();
    else this.placed();
  }

  protected override returned(node: Node): void {
    node.opacity = 0;
    if (node.active) this.rests();
  }

  protected abstract carried(): void;
  protected abstract rests(): void;
  protected placed(): void {}
}

/** `primaryNode` stands for the handle while it isn't dragged. */
export class ANodeReplaceCheckScript extends HandleDrag {
  primaryNode!: Node;

  protected override carried(): void {
    this.primaryNode.active = false;
  }

  protected override rests(): void {
    this.primaryNode.active = true;
  }
}

/** Other pictures at rest, while carried, and after a hit. */
export class ANodeReplaceCheckScript2 extends HandleDrag {
  startTouchNode?: Node;
  moveTouchNode?: Node;
  endTouchNode?: Node;

  protected override carried(): void {
    this.#show(this.moveTouchNode);
  }

  protected override placed(): void {
    if (this.endTouchNode) this.#show(this.endTouchNode);
  }

  protected override rests(): void {
    this.#show(this.startTouchNode);
  }

  #show(shown: Node | undefined): void {
    for (const node of [this.startTouchNode, this.moveTouchNode, this.endTouchNode]) {
      if (node) node.active = node === shown;
    }
  }
}

/** A figure that plays one animation at rest, another while carried, a third after a hit. */
export class AnimationReplaceCheckScript extends HandleDrag {
  replaceNode!: Node;
  startSpineName = '';
  startSkinName = '';
  moveSpineName = '';
  moveSkinName = '';
  endSpineName = '';
  endSkinName = '';

  protected override carried(): void {
    playFigure(this.replaceNode, this.moveSpineName, true, this.moveSkinName);
  }

  protected override placed(): void {
    if (this.endSpineName) playFigure(this.replaceNode, this.endSpineName, true, this.endSkinName);
  }

  protected override rests(): void {
    playFigure(this.replaceNode, this.startSpineName, true, this.startSkinName);
  }
}
