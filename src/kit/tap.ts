import { Common5 } from '../core/common5';
import { kpd_Event } from '../core/event-enum';
import { EventMgr } from '../core/event-mgr';
import { Component, type Node, type Touch } from '../engine';
import './node-fields';
import { playOnce } from './animation';
import { reportTouch } from './report';
import { hideAll, showAll } from './show';
import { playPlacedSound } from './sound';

/** Seconds from the first tap of a series in which the others have to follow. */
const TAP_WINDOW = 2;

/** Turns touches of a node into a click sound and a release. */
abstract class TapArea extends Component {
  /** The node whose touches count; by default the component's own. */
  emitTarget?: Node;
  /** Hides the touched node when the tap fires. */
  isEmitTargetHide = false;
  spineAnim = '';
  /** Figure that plays `spineAnim`. */
  spineNode?: Node;
  isSpineNodeHide = false;
  /** "Bundle/path" of a sound played when the tap fires. */
  effectUrl = '';

  override onLoad(): void {
    this.emitTarget ??= this.node;
    this.emitTarget.onTouch('start', this.pressed, this);
    this.emitTarget.onTouch('end', this.released, this);
    // A touch that slips off the node or is taken away by the system counts as a release.
    this.emitTarget.onTouch('cancel', this.released, this);
  }

  protected pressed(_touch: Touch): void {
    Common5.playEffect('点击音效');
  }

  protected abstract released(touch: Touch): void;

  protected raise(node: Node): void {
    EventMgr.emitEvent_custom(kpd_Event.NormalTouchEndCheck, { targetNode: node });
  }
}

/**
 * Raises `NormalTouchEndCheck` once the node was tapped often enough, and shows and hides other
 * nodes with it.
 */
export class ANodeClickScript extends TapArea {
  /** Taps needed within the window. */
  emitTimes = 1;
  tiggerNodeArray: Node[] = [];
  hideTirNodeArray: Node[] = [];
  /** While this node is hidden the taps don't fire. */
  allowEmitNode?: Node;
  isSpineAnim = false;
  /** Shown while the animation plays; it keeps the player from tapping on. */
  maskNode?: Node;
  attrNodeArray: Node[] = [];
  isReport = true;
  curEmitTimes = 0;

  protected override pressed(touch: Touch): void {
    super.pressed(touch);
    if (this.curEmitTimes === 0) this.scheduleOnce(this.#closeWindow, TAP_WINDOW);
    this.curEmitTimes++;
  }

  protected override released(touch: Touch): void {
    if (this.curEmitTimes < this.emitTimes || this.allowEmitNode?.active === false) return;
    const node = touch.target;
    playPlacedSound(this.effectUrl);
    if (this.isEmitTargetHide) node.active = false;
    if (!this.isSpineAnim) {
      this.#complete(node);
      return;
    }
    if (this.maskNode) this.maskNode.active = true;
    playOnce(this.spineNode, this.spineAnim, () => this.#complete(node));
  }

  #closeWindow = (): void => {
    this.curEmitTimes = 0;
  };

  #complete(node: Node): void {
    showAll(this.tiggerNodeArray);
    hideAll(this.hideTirNodeArray);
    if (this.maskNode) this.maskNode.active = false;
    if (this.isSpineNodeHide && this.spineNode) this.spineNode.active = false;
    node.attrNodeArray = this.attrNodeArray;
    if (this.isReport) reportTouch(node.name);
    this.raise(node);
  }
}

/** The same for the story scenes. */
export { ANodeClickScript as ANodeClickScript2 };

/** A plain trigger: every release fires, and the event doesn't wait for the animation. */
export class NodeTouchEndScript extends TapArea {
  /** Shown when the tap fires; while it is set no animation plays. */
  tiggerNode?: Node;
  hideTirNode?: Node;
  /** Shown when the animation has ended. */
  spineTiggerNode?: Node;
  /** While this node is hidden releases are ignored. */
  needActiveNode?: Node;

  protected override released(touch: Touch): void {
    if (this.needActiveNode?.active === false) return;
    playPlacedSound(this.effectUrl);
    if (this.tiggerNode) this.tiggerNode.active = true;
    else if (this.spineNode) playOnce(this.spineNode, this.spineAnim, () => this.#animationEnded());
    if (this.isEmitTargetHide) touch.target.active = false;
    if (this.hideTirNode) this.hideTirNode.active = false;
    this.raise(touch.target);
  }

  #animationEnded(): void {
    if (this.isSpineNodeHide && this.spineNode) this.spineNode.active = false;
    if (this.spineTiggerNode) this.spineTiggerNode.active = true;
  }
}
