import { kpd_Event } from '../../core/events/event-enum';
import { EventMgr } from '../../core/events/event-mgr';
import { Component, type Node, type Touch, type Tween, tween } from '../../engine';

/** Keeps the background still while a finger moves something in front of it. */
export function holdBackground(hold: boolean): void {
  EventMgr.emitEvent_custom(kpd_Event.openBGMove, { open: !hold });
}

const RETURN_SECONDS = 0.25;

/** Lets the player pan a background that is larger than its window, which is the own node. */
export class BGMaskMoveScript extends Component {
  mapNode!: Node;
  /** Multiplies the finger's movement. */
  touchScale = 1;
  /** A step that would leave the window ends at its edge. Otherwise it is dropped whole. */
  clamps = false;
  /** Lets it glide back to the middle when the finger lifts. */
  returns = false;
  #return: Tween | undefined;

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

  override onLoad(): void {
    if (!this.returns) return;
    this.mapNode.onTouch('end', this.#goBack, this);
    this.mapNode.onTouch('cancel', this.#goBack, this);
  }

  #pan = (touch: Touch): void => {
    // The finger drags or swipes a thing on the background.
    if (touch.reserved) return;
    this.#return?.stop();
    const { mapNode, node, touchScale } = this;
    mapNode.x = this.#stepped(mapNode.x, touch.deltaX * touchScale, node.width / 2);
    mapNode.y = this.#stepped(mapNode.y, touch.deltaY * touchScale, node.height / 2);
  };

  #goBack = (): void => {
    const { mapNode } = this;
    if (mapNode.x === 0 && mapNode.y === 0) return;
    this.#return?.stop();
    this.#return = tween(mapNode).to(RETURN_SECONDS, { x: 0, y: 0 }, 'quadOut').start();
  };

  #stepped(from: number, step: number, reach: number): number {
    const to = from + step;
    if (this.clamps) return Math.min(Math.max(to, -reach), reach);
    return Math.abs(to) < reach ? to : from;
  }
}
