import type { Node, Touch } from '../../../engine';
import { ANodeCheckScript } from '../onto-target';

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
