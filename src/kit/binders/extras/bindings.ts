import { Common5 } from '../../../core/common5';
import type { Node, Touch } from '../../../engine';
import { Drag } from '../../drag/drag';
import { holdBackground } from '../../motion/background';
import { Swipe } from '../../swipe/swipe';
import { Tap } from '../../tap/tap';
import {
  ChoiceBinding,
  DropBinding,
  type TouchBindingHandle,
  type TouchListener,
} from '../bindings';

/** Drag along one axis, onto one of several targets. */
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

/** A touch that ends sooner is a tap, not a drag. */
const TAP_MILLISECONDS = 200;

/** Tap and drag on one node. */
export class TapOrDropBinding extends DropBinding {
  #touchedAt = 0;
  #click: TouchListener | undefined;

  setCheckListener(listener: TouchListener): void {
    this.setSuccessListener(listener);
  }

  setClickListener(listener: TouchListener): void {
    this.#click = listener;
  }

  override touchStartNode(touch: Touch): void {
    this.#touchedAt = touch.time;
    super.touchStartNode(touch);
  }

  override touchEndNode(touch: Touch): void {
    if (touch.time - this.#touchedAt >= TAP_MILLISECONDS) {
      super.touchEndNode(touch);
      return;
    }
    const node = touch.current;
    node.active = false;
    this.#click?.({ targetNode: node });
    this.nodeMoveToRecovery(node, 0);
    this.putDown(node, false);
  }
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

  /** A finger that slips off still presses. */
  override touchCancelNode(): void {}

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

  /** What lies beneath can move along. */
  override touchStartNode(touch: Touch): void {
    super.touchStartNode(touch);
    touch.reserved = false;
  }

  protected override swiped(node: Node): void {
    holdBackground(false);
    if (this.isHide) node.active = false;
    this.#complete?.({ targetNode: node });
  }
}
