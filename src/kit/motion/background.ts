import { EventMgr, kpd_Event } from '../../core/events';
import { Component, type Node, type Touch } from '../../engine';

/** Keeps the background still while a finger moves something in front of it. */
export function holdBackground(hold: boolean): void {
  EventMgr.emitEvent_custom(kpd_Event.openBGMove, { open: !hold });
}

/** Lets the player pan a background that is larger than its window, which is the own node. */
export class BGMaskMoveScript extends Component {
  mapNode!: Node;
  /** Multiplies the finger's movement. */
  touchScale = 1;
  /** A step that would leave the window ends at its edge. Otherwise it is dropped whole. */
  clamps = false;

  override onEnable(): void {
    this.touchEvent({ open: true });
    EventMgr.onEvent_custom(kpd_Event.openBGMove, this.touchEvent, this);
  }

  override onDisable(): void {
    EventMgr.offEvent_custom(kpd_Event.openBGMove, this.touchEvent, this);
  }

  touchEvent({ open }: { open: boolean }): void {
    if (open) this.mapNode.onTouch('move', this.#pan, this);
    else this.mapNode.offTouch('move', this.#pan, this);
  }

  #pan = (touch: Touch): void => {
    // The finger carries a thing over the background.
    if (touch.reserved === 'drag') return;
    const { mapNode, node, touchScale } = this;
    mapNode.x = this.#stepped(mapNode.x, touch.deltaX * touchScale, node.width / 2);
    mapNode.y = this.#stepped(mapNode.y, touch.deltaY * touchScale, node.height / 2);
  };

  #stepped(from: number, step: number, reach: number): number {
    const to = from + step;
    if (this.clamps) return Math.min(Math.max(to, -reach), reach);
    return Math.abs(to) < reach ? to : from;
  }
}
