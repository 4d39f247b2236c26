import { Common5 } from '../core/common5';
import type { Node, Touch } from '../engine';
import { playLoop } from './animation';
import { ANodeCheckScript } from './drag-onto-target';

/** Drag onto any of several targets, also hidden ones. The first in the list that is hit counts. */
export class AListCheckScript extends ANodeCheckScript {
  checkNodeArray: Node[] = [];
  isHideCheckNode = false;

  override onLoad(): void {
    super.onLoad();
    const node = this.emitTarget as Node;
    node.checkNodeArray = this.checkNodeArray;
    this.hidesTarget = this.isHideCheckNode;
  }

  protected override pickedUp(node: Node, touch: Touch): void {
    this.follow(node, touch);
    super.pickedUp(node, touch);
  }

  protected override findTarget(node: Node): Node | undefined {
    if (!this.gateIsOpen()) return undefined;
    return this.checkNodeArray.find((target) => Common5.checkIntersectsBox(node, target));
  }
}

/** Drag onto any of several shown targets. */
export class ANodeListCheckScript extends ANodeCheckScript {
  checkNodeArray: Node[] = [];
  /** Hides the dragged node at a hit. */
  isHideTargetNode = true;
  /** Hides the target at a hit. */
  isHideCheckNode = true;

  override onLoad(): void {
    super.onLoad();
    const node = this.emitTarget as Node;
    node.checkNodeArray = this.checkNodeArray;
    this.hidesNode = this.isHideTargetNode;
    this.hidesTarget = this.isHideCheckNode;
  }

  protected override findTarget(node: Node): Node | undefined {
    return this.checkNodeArray.find(
      (target) => target.active && Common5.checkIntersectsBox(node, target),
    );
  }
}

/** The dragged node is an invisible handle; at rest the player sees another picture. */
abstract class HandleDrag extends ANodeCheckScript {
  protected hasEndSpine = false;

  override onLoad(): void {
    super.onLoad();
    (this.emitTarget as Node).opacity = 0;
  }

  protected override pickedUp(node: Node, touch: Touch): void {
    node.opacity = 255;
    node.saveWorldPos = node.toWorld();
    this.carried();
    super.pickedUp(node, touch);
  }

  protected override hit(node: Node, target: Node): void {
    // Marked before any animation of the hit: the handle is home long before it ends.
    this.hasEndSpine = true;
    super.hit(node, target);
  }

  protected override completed(): void {
    this.placed();
  }

  protected override returned(node: Node): void {
    node.opacity = 0;
    this.resting(node);
  }

  protected abstract carried(): void;
  protected placed(): void {}
  protected abstract resting(node: Node): void;
}

/** `primaryNode` stands for the handle while it isn't dragged. */
export class ANodeReplaceCheckScript extends HandleDrag {
  primaryNode!: Node;

  protected override carried(): void {
    this.primaryNode.active = false;
  }

  protected override resting(node: Node): void {
    this.primaryNode.active = node.active;
  }
}

/** Other pictures at rest, while carried, and after a hit. */
export class ANodeReplaceCheckScript2 extends HandleDrag {
  startTouchNode?: Node;
  moveTouchNode?: Node;
  endTouchNode?: Node;

  protected override carried(): void {
    this.#show(this.startTouchNode, false);
    this.#show(this.moveTouchNode, true);
  }

  protected override placed(): void {
    if (!this.endTouchNode) return;
    this.#show(this.moveTouchNode, false);
    this.endTouchNode.active = true;
  }

  protected override resting(): void {
    if (this.hasEndSpine) return;
    this.#show(this.startTouchNode, true);
    this.#show(this.moveTouchNode, false);
  }

  #show(node: Node | undefined, shown: boolean): void {
    if (node) node.active = shown;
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
    playLoop(this.replaceNode, this.moveSpineName, this.moveSkinName);
  }

  protected override placed(): void {
    if (this.endSpineName) playLoop(this.replaceNode, this.endSpineName, this.endSkinName);
  }

  protected override resting(): void {
    if (!this.hasEndSpine) playLoop(this.replaceNode, this.startSpineName, this.startSkinName);
  }
}
