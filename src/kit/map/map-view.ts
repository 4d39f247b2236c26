import { sightOf } from '../../core/base/sight';
import { Common5 } from '../../core/common5';
import {
  Blocker,
  clamp,
  clock,
  Mask,
  middleOf,
  Node,
  type Point,
  stage,
  type Touch,
} from '../../engine';
import { Panning, Push } from '../../ui/panning';

const MAX_SCALE = 3;
/** The scale changes by this share of the change in the fingers' distance. */
const PINCH_DAMPING = 0.5;
const WHEEL_STEP = 0.2;
/** A touch that ends so soon after the latest one began is a tap, however far it went. */
const TAP_MILLISECONDS = 200;
/**
 * A thing that is held so near to the edge of the window takes the map along: after a while, as the player
 * may want to drop it there.
 */
const EDGE = { units: 56, seconds: 0.8, speed: 420 };
/** Units that a level's title takes at the top of the window. */
const TITLE_HEIGHT = 90;
/** Frame times and wheel steps don't add up exactly. */
const TOLERANCE = 1e-6;

export interface MapOptions {
  /**
   * Gets the end of each short touch in world space, also of those on things in the map. Returns whether
   * anything came of it.
   */
  onTap?: ((point: Point) => boolean) | undefined;
  /** The common sound of each touch. */
  touchSound?: string | undefined;
  /** Whether fingers pan, pinch and tap. May be switched during the play. */
  takesFingers?: boolean;
  takesWheel?: boolean;
  /** If false, a pinch may leave a gap at an edge until the next pan. */
  boundsPinch?: boolean;
  /** A window that follows the screen's width gets no wider than this. */
  mostWidth?: number;
}

/** The window's size and its middle. Without a width it is as wide as the screen. */
export interface MapWindow extends Partial<Point> {
  width?: number;
  height: number;
}

/**
 * Lets the player pan and zoom its node behind a window, which is the node's parent. Touches on
 * things in the map reach it too. It lies still under a thing that is dragged; held at an edge of the
 * window, the thing brings into view what lies beyond.
 */
export class MapView extends Panning implements MapOptions {
  onTap: MapOptions['onTap'];
  touchSound: string | undefined;
  takesFingers = true;
  takesWheel = true;
  boundsPinch = true;
  isScreenWide = false;
  mostWidth = Number.POSITIVE_INFINITY;

  /** Where a pinch was when it first moved. It lasts until the last finger is lifted. */
  #pinch: { distance: number; scale: number } | undefined;
  /** When the latest finger came down. */
  #touchedAt = { finger: 0, game: 0 };
  /** The finger that drags or swipes a thing on the map, and for how long it has been at an edge. */
  #busy: Touch | undefined;
  #atEdge = 0;
  /** The part of the scale that keeps the corners of a turned map out of the window. */
  #growth = 1;
  #grownScale = 0;
  readonly #push = { x: new Push(), y: new Push() };

  /** The node to put into the scene. */
  get window(): Node {
    return this.node.parent as Node;
  }

  override onLoad(): void {
    this.node.multiTouch = true;
    this.node.onTouch('start', this.#touched, this);
    this.node.onTouch('move', this.#moved, this);
    this.node.onTouch('end', this.#lifted, this);
    this.node.onTouch('cancel', this.#lifted, this);
    stage.followSize(this);
  }

  /** At first the map just covers the window. What the player has zoomed and panned since then stays so. */
  onResize(): void {
    const { window, node } = this;
    const former = this.#slack;
    const zoom = this.life === 'started' ? this.#ownScale / this.fitScale : 1;
    if (this.isScreenWide) window.width = Math.min(stage.visibleWidth, this.mostWidth);
    this.fitScale = Math.max(window.width / node.width, window.height / node.height);
    this.#zoom(this.fitScale * zoom);
    const { x, y } = this.#slack;
    if (this.life === 'started') {
      node.x = this.#push.x.follow(node.x, former.x, x);
      node.y = this.#push.y.follow(node.y, former.y, y);
    }
    this.keepInBounds();
  }

  /** Zooms out and goes back to the middle. */
  reset(): void {
    this.#zoom(this.fitScale);
    this.node.set({ x: 0, y: 0 });
  }

  /** Pulls an edge that has come into the window back to the window's edge. */
  keepInBounds(): void {
    const { node } = this;
    const { x, y } = this.#slack;
    node.x = bounded(node.x, x);
    node.y = bounded(node.y, y);
  }

  /** Pans, and zooms out if it has to, until all of a child of the map can be seen. */
  bringIn({ x, y, width, height }: Node): void {
    const { window, node, fitScale } = this;
    const widest = Math.min(window.width / width, window.height / height);
    this.#zoom(Math.max(Math.min(node.scale, widest), fitScale));
    const { scale } = node;
    const near = (now: number, middle: number, room: number) => {
      const reach = Math.max(room / 2, 0);
      return clamp(now, middle - reach, middle + reach);
    };
    node.x = near(node.x, -x * scale, window.width - width * scale);
    node.y = near(node.y, -y * scale, window.height - height * scale - 2 * TITLE_HEIGHT);
    this.keepInBounds();
  }

  override update(seconds: number): void {
    if (this.#busy) this.#reachOut(this.#busy, seconds);
    if (this.node.angle !== 0 || this.#growth !== 1) this.#hideCorners();
  }

  /** The limits are tested before a step, so the last step may pass them a little. */
  override onWheel(scrollY: number): void {
    if (!this.takesWheel) return;
    const { scale } = this.node;
    if (scrollY > 0 && scale < MAX_SCALE - TOLERANCE) this.#zoom(scale + WHEEL_STEP);
    if (scrollY <= 0 && scale > this.fitScale + TOLERANCE) this.#zoom(scale - WHEEL_STEP);
    this.keepInBounds();
  }

  /** How far the map may go to either side. */
  get #slack(): Point {
    const { window, node } = this;
    return {
      x: (node.width * node.scale - window.width) / 2,
      y: (node.height * node.scale - window.height) / 2,
    };
  }

  #zoom(scale: number): void {
    this.node.scale = scale;
    this.#pinch = undefined;
  }

  #touched({ time }: Touch): void {
    if (!this.takesFingers) return;
    if (this.touchSound) Common5.playEffect(this.touchSound);
    this.#touchedAt = { finger: time, game: clock.time * 1000 };
  }

  #moved(touch: Touch): void {
    const { fingers, deltaX, deltaY, reserved } = touch;
    if (!this.takesFingers) return;
    if (reserved) this.#busy = touch;
    // While one finger drags a thing, a thumb may rest on the map.
    const rests = this.#busy && fingers.some((finger) => finger !== this.#busy && finger.isStill);
    if (fingers.length === 2 && !rests) {
      // Who zooms in on a thing doesn't drag it.
      for (const finger of fingers)
        if (finger.target.isInside(this.node)) finger.capture(this.node);
      this.#busy = undefined;
      this.#spread(distanceOf(fingers));
    }
    if (fingers.length !== 1 || reserved) return;
    this.node.x += deltaX;
    this.node.y += deltaY;
    this.keepInBounds();
  }

  /** On a slow device frames lag behind the finger, and its events behind the frames: the shorter time holds. */
  #isShort({ time }: Touch): boolean {
    const { finger, game } = this.#touchedAt;
    return Math.min(time - finger, clock.time * 1000 - game) <= TAP_MILLISECONDS + TOLERANCE;
  }

  #reachOut({ target: thing, x, y, startX, startY }: Touch, seconds: number): void {
    const { node } = this;
    const held = thing.toWorld();
    // A swiped thing stays in its place.
    const isCarried = Math.hypot(held.x - x, held.y - y) < 1 && thing.isInside(node);
    const box = sightOf(node);
    const middle = middleOf(box);
    const way = {
      x: beyondEdge(x - middle.x, startX - middle.x, box.width / 2),
      y: beyondEdge(y - middle.y, startY - middle.y, box.height / 2),
    };
    this.#atEdge = isCarried && (way.x || way.y) ? this.#atEdge + seconds : 0;
    if (this.#atEdge < EDGE.seconds) return;
    node.x -= way.x * EDGE.speed * seconds;
    node.y -= way.y * EDGE.speed * seconds;
    this.keepInBounds();
    thing.set(thing.parent?.fromWorld(held.x, held.y) ?? {});
  }

  /** Without the growth, which is gone when somebody else has set the scale since. */
  get #ownScale(): number {
    const { scale } = this.node;
    return scale === this.#grownScale ? scale / this.#growth : scale;
  }

  #hideCorners(): void {
    const { window, node } = this;
    const scale = this.#ownScale;
    const corners = [-1, 1].flatMap((right) => [-1, 1].map((up) => ({ right, up })));
    const needed = corners.map(({ right, up }) => {
      const corner = node.fromWorld(
        ...worldOf(window, (right * window.width) / 2, (up * window.height) / 2),
      );
      return Math.max(Math.abs(corner.x) / node.width, Math.abs(corner.y) / node.height) * 2;
    });
    this.#growth = node.angle === 0 ? 1 : Math.max((Math.max(...needed) * node.scale) / scale, 1);
    node.scale = this.#grownScale = scale * this.#growth;
  }

  #spread(distance: number): void {
    if (distance > 0) this.#pinch ??= { distance, scale: this.node.scale };
    if (!this.#pinch) return;
    const growth = 1 + (distance / this.#pinch.distance - 1) * PINCH_DAMPING;
    this.node.scale = Math.max(Math.min(this.#pinch.scale * growth, MAX_SCALE), this.fitScale);
    if (this.boundsPinch) this.keepInBounds();
  }

  #lifted(touch: Touch): void {
    const { fingers, x, y } = touch;
    if (touch === this.#busy) this.#busy = undefined;
    if (fingers.length === 0) this.#pinch = undefined;
    // A quick drop that hit must not take what lies there as well.
    if (!this.takesFingers || touch.answered || !this.#isShort(touch)) return;
    // The tap of one finger may have raised a blocker while another was still down.
    if (!this.onTap || stage.touches.under(x, y)[0]?.get(Blocker)) return;
    touch.answered = this.onTap({ x, y });
  }
}

/**
 * Puts a map behind a window. The map has its size and is anchored in its middle, as a `sceneSet` is.
 * Add its `window` to the scene.
 */
export function mapView(map: Node, window: MapWindow, options: MapOptions = {}): MapView {
  new Node('maskNode').set(window).with(Mask).addChild(map);
  return map.add(MapView, { ...options, isScreenWide: window.width === undefined });
}

/** Below a slack of 0 the map is smaller than its window. */
function bounded(position: number, slack: number): number {
  if (position <= -slack) return 0 - slack;
  return Math.min(position, slack);
}

function worldOf(node: Node, x: number, y: number): [number, number] {
  const world = node.toWorld(x, y);
  return [world.x, world.y];
}

/** -1 or 1 if a thing was brought to that edge; what began there has to go further out. */
function beyondEdge(at: number, from: number, half: number): number {
  const side = Math.sign(at);
  return at * side > half - EDGE.units && (at - from) * side > EDGE.units / 2 ? side : 0;
}

function distanceOf([first, second]: readonly Touch[]): number {
  return first && second ? Math.hypot(first.x - second.x, first.y - second.y) : 0;
}
