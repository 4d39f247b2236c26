import { Common5 } from '../../core/common5';
import type { Node, Touch } from '../../engine';
import { Drag } from '../drag/drag';
import { Tap } from '../tap/tap';

/*
 * Touches that a level binds from code, see `CccGame`. They call the level's own listeners and raise
 * no event. The handle that the level gets is the component itself, so a binding ends with its node.
 */

/** What a level holds of a binding, besides the setters of its listeners. */
export interface TouchBindingHandle {
  /** Ends the binding; the node stays as it is. */
  closeTouchEvent(): void;
}

export type TouchListener = (touched: { targetNode: Node }) => void;

/** Drag onto a target: a hit needs the node's anchor inside the target's box. */
export class DropBinding extends Drag implements TouchBindingHandle {
  protected override readonly bindsItself = false;
  protected override returnSeconds = 0.2;
  #success: TouchListener | undefined;
  #fail: TouchListener | undefined;

  setSuccessListener(listener: TouchListener): void {
    this.#success = listener;
  }

  setFailListener(listener: TouchListener): void {
    this.#fail = listener;
  }

  protected override pickedUp(): void {
    Common5.playEffect('点击音效');
  }

  protected override isOn(node: Node, target: Node | undefined): boolean {
    return target !== undefined && Common5.checkContainsNode(target, node);
  }

  protected override hit(node: Node, target: Node): void {
    node.checkNode = target;
    node.active = false;
    target.active = false;
    this.#success?.({ targetNode: node });
  }

  protected override missed(node: Node): void {
    this.#fail?.({ targetNode: node });
  }
}

/** The same with several targets, of which only shown ones count. */
export class ChoiceBinding extends DropBinding {
  /** Whether that target counts now. */
  isOpen: (target: Node) => boolean = () => true;

  protected override isOn(node: Node, target: Node): boolean {
    return target.active && this.isOpen(target) && super.isOn(node, target);
  }
}

/** Counted taps. */
export class TapBinding extends Tap implements TouchBindingHandle {
  protected override readonly bindsItself = false;
  isHide = true;
  #complete: TouchListener | undefined;

  setCompleteListener(listener: TouchListener): void {
    this.#complete = listener;
  }

  override touchEndNode(touch: Touch): void {
    const node = touch.current;
    // A single tap counts however long it takes.
    if (this.emitTimes !== 1 && this.curEmitTimes < this.emitTimes) return;
    if (this.isHide) node.active = false;
    this.#complete?.({ targetNode: node });
  }

  override touchCancelNode(): void {}
}
