import type { Node, Touch } from '../../../engine';
import { playFigure } from '../../figure';
import { hide, show } from '../../visibility';
import { ANodeCheckScript } from '../onto-target';

/** The dragged node is a handle that is seen only while it is carried; at rest, other nodes are. */
abstract class HandleDrag extends ANodeCheckScript {
  /** Set by the first hit, for good: the look at rest no longer comes back. */
  hasEndSpine = false;

  override onLoad(): void {
    super.onLoad();
    (this.emitTarget as Node).opacity = 0;
  }

  protected override pickedUp(node: Node, touch: Touch): void {
    node.opacity = 255;
    this.showCarried();
    super.pickedUp(node, touch);
  }

  protected override returned(node: Node): void {
    node.opacity = 0;
    if (!this.hasEndSpine) this.showAtRest(node);
  }

  protected abstract showCarried(): void;
  protected abstract showAtRest(handle: Node): void;
}

/** `primaryNode` stands for the handle while that is shown and not dragged. */
export class ANodeReplaceCheckScript extends HandleDrag {
  primaryNode!: Node;

  protected override showCarried(): void {
    hide(this.primaryNode);
  }

  protected override showAtRest(handle: Node): void {
    this.primaryNode.active = handle.active;
  }

  protected override complete(node: Node): void {
    super.complete(node);
    // After an animation the handle is long home; the scene may just have rejected the drop.
    if (this.isSpineAnim) this.showAtRest(node);
  }
}

/** Other pictures at rest, while carried, and after a hit. */
export class ANodeReplaceCheckScript2 extends HandleDrag {
  startTouchNode?: Node;
  moveTouchNode?: Node;
  endTouchNode?: Node;

  protected override showCarried(): void {
    hide(this.startTouchNode);
    show(this.moveTouchNode);
  }

  protected override showAtRest(): void {
    show(this.startTouchNode);
    hide(this.moveTouchNode);
  }

  protected override hit(node: Node, target: Node): void {
    this.hasEndSpine = true;
    super.hit(node, target);
  }

  protected override complete(node: Node): void {
    super.complete(node);
    if (!this.endTouchNode) return;
    hide(this.moveTouchNode);
    show(this.endTouchNode);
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
  protected override readonly pauses = false;

  protected override showCarried(): void {
    playFigure(this.replaceNode, this.moveSpineName, true, this.moveSkinName);
  }

  protected override showAtRest(): void {
    playFigure(this.replaceNode, this.startSpineName, true, this.startSkinName);
  }

  protected override complete(node: Node): void {
    super.complete(node);
    if (this.endSpineName) playFigure(this.replaceNode, this.endSpineName, true, this.endSkinName);
    this.hasEndSpine = true;
  }
}
