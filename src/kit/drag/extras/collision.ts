import { Common5 } from '../../../core/common5';
import { EventMgr, kpd_Event } from '../../../core/events';
import type { Node } from '../../../engine';
import { hide, show } from '../../visibility';
import { Drag } from '../drag';

/** Above all its siblings. */
const CARRIED_ORDER = 999;

/** Drag onto one of several targets, which the event names as `jihuoNode`. */
export class NodeCollisionCheck extends Drag {
  /** Only shown targets can be hit. */
  isNodeArrayShow = false;
  /** Drawn above its siblings during the drag. */
  parenrChangeZindexNode?: Node;
  /** The order that it gets afterwards. */
  zIndexNum = 0;
  /** Put one step above it afterwards. */
  coverZindexNodes: Node[] = [];
  /** The node is opaque while it is carried, and transparent after a miss. */
  needChangeOpacity = false;
  /** With that, these are shown while it is carried … */
  relatedOpacityShowNodes: Node[] = [];
  /** … and these are hidden. */
  relatedOpacityHideNodes: Node[] = [];
  #target: Node | undefined;

  override onLoad(): void {
    super.onLoad();
    this.node.cancelTouchEvent = () => this.cancelTouchEvent();
  }

  protected override pickedUp(node: Node): void {
    Common5.playEffect('点击音效');
    this.parenrChangeZindexNode?.set({ order: CARRIED_ORDER });
    this.#showCarried(node, true);
  }

  protected override isOn(node: Node, target: Node): boolean {
    return (!this.isNodeArrayShow || target.active) && super.isOn(node, target);
  }

  protected override hit(node: Node, target: Node): void {
    this.#target = target;
    hide(node);
    this.react(node);
  }

  protected override complete(node: Node): void {
    hide(this.#target);
    super.complete(node);
  }

  protected override announce(targetNode: Node): void {
    const jihuoNode = this.#target;
    EventMgr.emitEvent_custom(kpd_Event.NormalTouchMoveCheck, { targetNode, jihuoNode });
  }

  protected override missed(node: Node): void {
    this.#showCarried(node, false);
  }

  protected override letGo(): void {
    if (!this.parenrChangeZindexNode) return;
    this.parenrChangeZindexNode.order = this.zIndexNum;
    for (const cover of this.coverZindexNodes) cover.order = this.zIndexNum + 1;
  }

  #showCarried(node: Node, isCarried: boolean): void {
    if (!this.needChangeOpacity) return;
    node.opacity = isCarried ? 255 : 0;
    (isCarried ? show : hide)(...this.relatedOpacityShowNodes);
    (isCarried ? hide : show)(...this.relatedOpacityHideNodes);
  }
}
