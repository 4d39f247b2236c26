import { Common5 } from '../core/common5';
import { kpd_Event } from '../core/event-enum';
import { EventMgr } from '../core/event-mgr';
import type { Node } from '../engine';
import { Drag } from './drag';
import { breathe } from './motion';
import { reportTouch } from './report';

/**
 * Drags a head onto its silhouette: both vanish, the figure itself appears and breathes, and
 * `touchMoveCheck` is raised.
 */
export class MoveTouchScript extends Drag {
  /** The node that is dragged; by default the component's own. */
  touchNode?: Node;

  /** Pairs the head with its silhouette and its figure. */
  setTouchNode(silhouette: Node, figure: Node): void {
    const node = this.touchNode ?? this.node;
    node.checkNode = silhouette;
    node.targetNode = figure;
    this.rememberPlace(node);
    this.openTouchEvent(node);
  }

  protected override dropped(node: Node): void {
    const { checkNode, targetNode } = node;
    if (!checkNode || !targetNode || !Common5.checkIntersectsBox(node, checkNode)) {
      this.nodeMoveToRecovery(node, node.recoveposi, node.recoveparent);
      return;
    }
    Common5.playEffect('点击音效');
    node.active = false;
    targetNode.active = true;
    checkNode.active = false;
    if (!targetNode.find('noAnim')) breathe(targetNode);
    reportTouch(`人影${node.roleName ?? ''}`);
    EventMgr.emitEvent_custom(kpd_Event.touchMoveCheck, { targetNode });
  }
}

/** The same for the story scenes. */
export { MoveTouchScript as MoveTouchScript2 };
