import { kpd_Event } from '../core/event-enum';
import { EventMgr } from '../core/event-mgr';
import { Component, type Node, type Point, type Touch, tween } from '../engine';

/** Makes a node breathe for as long as it exists. */
export function breathe(node: Node): void {
  const height = node.scaleY;
  tween(node)
    .to(2, { scaleY: 0.99 * height }, 'sineInOut')
    .to(2, { scaleY: 1.01 * height }, 'sineInOut')
    .repeat()
    .start();
}

export class BreathingAnimation extends Component {
  /** By default the component's own node. */
  breathingNode?: Node;

  override onLoad(): void {
    breathe(this.breathingNode ?? this.node);
  }
}

/** Keeps the background still while a finger moves something in front of it. */
export function holdBackground(hold: boolean): void {
  EventMgr.emitEvent_custom(kpd_Event.openBGMove, { open: !hold });
}

/** Lets the player pan a background that is larger than its window, which is the own node. */
export class BGMaskMoveScript extends Component {
  mapNode!: Node;
  /** Multiplies the finger's movement. */
  touchScale = 1;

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
    const { mapNode, node, touchScale } = this;
    const x = mapNode.x + touch.deltaX * touchScale;
    const y = mapNode.y + touch.deltaY * touchScale;
    // A step that would leave the window is dropped whole.
    if (Math.abs(x) < node.width / 2) mapNode.x = x;
    if (Math.abs(y) < node.height / 2) mapNode.y = y;
  };
}

/** Moves a node along a straight line again and again. */
export class CirculateAnimation extends Component {
  /** By default the component's own node. */
  circulateNode?: Node;
  startPoint!: Point;
  endPoint!: Point;
  /** Units per second. */
  speed = 10;
  isCirculate = true;

  override onEnable(): void {
    this.circulateNode ??= this.node;
    this.circulateNode.set({ x: this.startPoint.x, y: this.startPoint.y });
  }

  override update(seconds: number): void {
    const { circulateNode: node, startPoint, endPoint } = this;
    if (!this.isCirculate || !node) return;
    const wayX = endPoint.x - startPoint.x;
    const wayY = endPoint.y - startPoint.y;
    const length = Math.hypot(wayX, wayY);
    if (length === 0) return;
    node.x += (wayX / length) * this.speed * seconds;
    node.y += (wayY / length) * this.speed * seconds;
    const gone = (node.x - startPoint.x) * wayX + (node.y - startPoint.y) * wayY;
    if (gone >= length * length) node.set({ x: startPoint.x, y: startPoint.y });
  }

  /** A speed of 0 ends the motion for good. */
  setSpeed(value: number): void {
    this.speed = value;
    if (value === 0) this.isCirculate = false;
  }
}

/** Shows or hides another node with the own one. */
export class FollowHidden extends Component {
  node_Follow!: Node;
  /** The follower takes the opposite state. */
  isReverseFollow = false;
  /** Copies the state also when the own node disappears. */
  useDisable = false;

  override onEnable(): void {
    this.#copy();
  }

  override onDisable(): void {
    if (this.useDisable) this.#copy();
  }

  #copy(): void {
    this.node_Follow.active = this.node.active !== this.isReverseFollow;
  }
}
