import { Common5 } from '../../core/common5';
import type { Node, Touch } from '../../engine';
import { Drag } from '../drag/drag';
import { holdBackground } from '../motion/background';
import { Swipe } from '../swipe/swipe';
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

/** The same along one axis. */
export class AxisBinding extends ChoiceBinding {
  /** 0 moves the node sideways, anything else up and down. */
  axis = 0;
  protected override returnSeconds = 0;

  protected override follow(node: Node, touch: Touch): void {
    const before = node.toWorld();
    super.follow(node, touch);
    const kept = node.parent?.fromWorld(before.x, before.y);
    if (kept) node.set(this.axis === 0 ? { y: kept.y } : { x: kept.x });
  }
}

/** A touch that ends within this time is a tap, not a drag. */
const TAP_SECONDS = 0.2;

/** Tap and drag on one node. */
export class TapOrDropBinding extends DropBinding {
  #isQuick = false;
  #click: TouchListener | undefined;

  setCheckListener(listener: TouchListener): void {
    this.setSuccessListener(listener);
  }

  setClickListener(listener: TouchListener): void {
    this.#click = listener;
  }

  protected override pickedUp(): void {
    super.pickedUp();
    this.#isQuick = true;
    this.scheduleOnce(this.#slow, TAP_SECONDS);
  }

  protected override findTarget(node: Node): Node | undefined {
    return this.#isQuick ? undefined : super.findTarget(node);
  }

  protected override missed(node: Node): void {
    if (!this.#isQuick) return;
    node.active = false;
    this.#click?.({ targetNode: node });
    this.nodeMoveToRecovery(node, 0);
  }

  #slow = (): void => {
    this.#isQuick = false;
  };
}

/** Drag of a copy that is seen only while it is carried; the node itself stays. */
export class CopyBinding extends Drag implements TouchBindingHandle {
  protected override readonly bindsItself = false;
  protected override returnSeconds = 0.2;
  #complete: TouchListener | undefined;

  setCompleteListener(listener: TouchListener): void {
    this.#complete = listener;
  }

  protected override pickedUp(copy: Node, touch: Touch): void {
    Common5.playEffect('点击音效');
    copy.opacity = 255;
    this.follow(copy, touch);
    holdBackground(true);
  }

  protected override hit(copy: Node): void {
    this.#complete?.({ targetNode: copy });
    copy.opacity = 0;
  }

  protected override letGo(): void {
    holdBackground(false);
  }

  protected override returned(copy: Node): void {
    copy.opacity = 0;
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

  override touchEndNode({ current: node }: Touch): void {
    // A single tap counts however long it takes.
    if (this.emitTimes > 1 && this.curEmitTimes < this.emitTimes) return;
    if (this.isHide) node.active = false;
    this.#complete?.({ targetNode: node });
  }

  override touchCancelNode(): void {}
}

/** Tells short presses from long ones. */
export class PressBinding extends Tap implements TouchBindingHandle {
  protected override readonly bindsItself = false;
  isHide = true;
  /** A press of this length is a long one; it fires while the finger is still down. */
  seconds = 1;
  #pressed: Node | undefined;
  #short: TouchListener | undefined;
  #long: TouchListener | undefined;

  setShortClickListener(listener: TouchListener): void {
    this.#short = listener;
  }

  setLongClickListener(listener: TouchListener): void {
    this.#long = listener;
  }

  override touchStartNode(touch: Touch): void {
    super.touchStartNode(touch);
    this.#pressed = touch.current;
    this.scheduleOnce(this.#timeUp, this.seconds);
  }

  override touchEndNode(): void {
    this.#finish(this.#short);
  }

  override touchCancelNode(): void {
    this.#pressed = undefined;
  }

  protected override interrupted(): void {
    this.#pressed = undefined;
  }

  #timeUp = (): void => this.#finish(this.#long);

  #finish(listener: TouchListener | undefined): void {
    const node = this.#pressed;
    if (!node) return;
    this.#pressed = undefined;
    if (this.isHide) node.active = false;
    listener?.({ targetNode: node });
  }
}

export class SwipeBinding extends Swipe implements TouchBindingHandle {
  protected override readonly bindsItself = false;
  isHide = true;
  protected override readonly holdsBackground = true;
  #complete: TouchListener | undefined;

  setCompleteListener(listener: TouchListener): void {
    this.#complete = listener;
  }

  protected override swiped(node: Node): void {
    if (this.isHide) node.active = false;
    this.#complete?.({ targetNode: node });
  }
}
