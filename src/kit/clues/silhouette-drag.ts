import { Common5 } from '../../core/common5';
import { EventMgr, kpd_Event } from '../../core/events';
import type { Node } from '../../engine';
import { Person } from '../../people/person';
import { sparkle } from '../../ui/sparkle';
import { Drag } from '../drag/drag';
import { breathe } from '../motion/breathe';
import { reportTouch } from '../report';
import { show } from '../visibility';

/**
 * Drags a head onto its silhouette: both vanish, the figure itself appears and breathes, and
 * `touchMoveCheck` is raised.
 */
export class MoveTouchScript extends Drag {
  /** The node that is dragged; by default the component's own. */
  touchNode?: Node;
  protected override readonly bindsItself = false;

  /** Pairs the head with its silhouette and its figure. */
  setTouchNode(silhouette: Node, figure: Node): void {
    const node = this.touchNode ?? this.node;
    node.targetNode = figure;
    this.initTouchEvent(node, silhouette);
  }

  protected override hit(node: Node, silhouette: Node): void {
    const figure = node.targetNode as Node;
    Common5.playEffect('点击音效');
    node.active = false;
    figure.active = true;
    show(...this.tiggerNodeArray);
    silhouette.active = false;
    // People breathe by themselves.
    if (!(figure instanceof Person || figure.find('noAnim'))) breathe(figure);
    // Low enough to leave the face free, even of somebody who kneels.
    sparkle(figure, 0.2);
    reportTouch(`人影${node.roleName ?? ''}`);
    EventMgr.emitEvent_custom(kpd_Event.touchMoveCheck, { targetNode: figure });
  }
}
