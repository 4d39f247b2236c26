import { Common5 } from '../core/common5';
import { after, Component, type Node, type Touch } from '../engine';
import { playFigure } from './figure';
import { reportTouch } from './report';
import { playPlacedSound } from './sound';
import { hide, show } from './visibility';
import './node-fields';

/**
 * A thing in a scene that reacts to touches. Drags, taps and swipes decide when a touch counts; what
 * happens then is the same for all of them, and the scene sets it here. A touch that began on a node
 * inside this one, with listeners of its own, is left to that node.
 */
export abstract class Touchable extends Component {
  /** The node whose touches are heard; by default the component's own. */
  emitTarget?: Node;
  /** While this node is hidden, no touch counts. */
  allowEmitNode?: Node | null;
  /** "Bundle/path" of a sound. */
  effectUrl = '';
  /** Plays `spineAnim` on `spineNode` first; all that follows waits for its end. */
  isSpineAnim = false;
  spineAnim = '';
  spineNode?: Node;
  isSpineNodeHide = false;
  /** Shown while the animation plays; it keeps the player from touching more. */
  maskNode?: Node;
  /** Shown when the reaction completes. */
  tiggerNodeArray: Node[] = [];
  /** Hidden when the reaction completes. */
  hideTirNodeArray: Node[] = [];
  /** Handed to the listeners of the event, on the touched node. */
  attrNodeArray: Node[] = [];
  /** Whether the touch is sent to the analytics. */
  isReport = true;
  isEmitEvent = true;
  /** False for those that are bound from code; copies of their nodes aren't bound. */
  protected readonly bindsItself: boolean = true;

  /** The gesture under way, and the node that it began on. */
  #held: { touch: Touch; node: Node } | undefined;

  override onLoad(): void {
    if (this.bindsItself) this.bind();
  }

  override onDisable(): void {
    this.#interrupt();
  }

  /** The touched node can be another one than the component's own, and be hidden without it. */
  override update(): void {
    if (this.#held?.node.shown === false) this.#interrupt();
  }

  /** Begins to listen. */
  bind(): void {
    this.emitTarget ??= this.node;
    this.openTouchEvent(this.emitTarget);
  }

  openTouchEvent(node: Node): void {
    node.onTouch('start', this.#start, this);
    node.onTouch('move', this.#move, this);
    node.onTouch('end', this.#end, this);
    node.onTouch('cancel', this.#cancel, this);
  }

  closeTouchEvent(node = this.emitTarget): void {
    node?.offTouch('start', this.#start, this);
    node?.offTouch('move', this.#move, this);
    node?.offTouch('end', this.#end, this);
    node?.offTouch('cancel', this.#cancel, this);
    if (node === this.#held?.node) this.#interrupt();
  }

  /** Stops listening for good. A drag that is under way goes home. */
  cancelTouchEvent(): void {
    this.closeTouchEvent();
  }

  touchStartNode(_touch: Touch): void {}
  touchMoveNode(_touch: Touch): void {}
  touchEndNode(_touch: Touch): void {}

  /** A finger that slips off, or that the system takes away, counts like one that is lifted. */
  touchCancelNode(touch: Touch): void {
    this.touchEndNode(touch);
  }

  /**
   * The gesture is over without being judged: its node was hidden or unbound under the finger, or a
   * scroll view took the touch.
   */
  protected interrupted(_node: Node): void {}

  /** The node that has to be shown for a touch to count. */
  protected get gate(): Node | null | undefined {
    return this.allowEmitNode;
  }

  /** No touch counts while the gate is hidden. */
  protected get isAllowed(): boolean {
    return this.gate?.active ?? true;
  }

  /** A touch of the node counts: sound, animation, then `complete`. */
  protected react(node: Node): void {
    playPlacedSound(this.effectUrl);
    if (!this.isSpineAnim) {
      this.complete(node);
      return;
    }
    if (this.maskNode) this.maskNode.active = true;
    this.animate(() => this.complete(node));
  }

  /** Plays `spineAnim` on `spineNode`. */
  protected animate(whenDone: () => void): void {
    const done = () => {
      if (this.isSpineNodeHide) hide(this.spineNode);
      whenDone();
    };
    // A timer, not the figure's callback: another animation on the same figure must not delay it.
    after(playFigure(this.spineNode, this.spineAnim), done, this);
  }

  protected complete(node: Node): void {
    show(...this.tiggerNodeArray);
    hide(...this.hideTirNodeArray, this.maskNode);
    if (this.isSpineNodeHide) hide(this.spineNode);
    if (this.isReport) this.report(node.name);
    if (!this.isEmitEvent) return;
    node.attrNodeArray = this.attrNodeArray;
    this.announce(node);
  }

  protected report(name: string): void {
    if (Common5.selectGameInfo) reportTouch(name);
  }

  /** Raises the component's event, last of all. */
  protected announce(_node: Node): void {}

  #start = (touch: Touch): void => {
    if (!touch.isDirect) return;
    this.#interrupt();
    this.#held = { touch, node: touch.current };
    this.touchStartNode(touch);
  };

  #move = (touch: Touch): void => {
    if (touch === this.#held?.touch) this.touchMoveNode(touch);
  };

  #end = (touch: Touch): void => {
    if (this.#release(touch)) this.touchEndNode(touch);
  };

  #cancel = (touch: Touch): void => {
    if (this.#release(touch)) this.touchCancelNode(touch);
  };

  /** Returns whether the touch that just ended is to be judged. */
  #release(touch: Touch): boolean {
    if (touch !== this.#held?.touch) return false;
    if (touch.isDirect) this.#held = undefined;
    else this.#interrupt();
    return touch.isDirect;
  }

  #interrupt(): void {
    const node = this.#held?.node;
    this.#held = undefined;
    if (node) this.interrupted(node);
  }
}
