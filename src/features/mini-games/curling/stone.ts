import { Common5 } from '../../../core/common5';
import type { Point } from '../../../engine';
import { RINK, SPOTS, START, STONE_RADIUS } from './layout';

/** Units a second. */
export const START_SPEED = 4000;
/** How far the middle of a stone can get from the middle of the rink. */
const REACH = { x: RINK.width / 2 - STONE_RADIUS, y: RINK.height / 2 - STONE_RADIUS };

/** One throw of one stone. Stones pass through each other. */
export class Stone {
  x = START.x;
  y = START.y;
  speed = START_SPEED;
  /** Units that it has covered since the start or the last wall. */
  sinceBounce = 0;
  /** The share of its speed along each axis. */
  readonly heading: Point;

  constructor(
    /** Degrees, counter-clockwise from the right. */
    startAngle = Common5.getRandomNum(10, 170),
    /** Units a second, each second. */
    readonly reduceSpeed = Common5.getRandomNum(400, 600),
  ) {
    const radians = (startAngle * Math.PI) / 180;
    this.heading = { x: Math.cos(radians), y: Math.sin(radians) };
  }

  get isAtRest(): boolean {
    return this.speed <= 0;
  }

  /** The number of the spot that it touches, or -1. */
  get spot(): number {
    return SPOTS.findIndex(({ x, y }) => Math.hypot(x - this.x, y - this.y) < 2 * STONE_RADIUS);
  }

  /** Slides for a frame. Returns where it has hit a wall; in a corner, the side wall comes first. */
  slide(seconds: number): Point | undefined {
    this.speed -= this.reduceSpeed * seconds;
    this.x += this.heading.x * this.speed * seconds;
    this.y += this.heading.y * this.speed * seconds;
    this.sinceBounce += Math.abs(this.speed) * seconds;
    return this.#bounce('x') ?? this.#bounce('y');
  }

  #bounce(axis: 'x' | 'y'): Point | undefined {
    if (Math.abs(this[axis]) < REACH[axis]) return undefined;
    const side = Math.sign(this[axis]);
    this[axis] = side * REACH[axis];
    this.heading[axis] = -side * Math.abs(this.heading[axis]);
    this.sinceBounce = 0;
    return { x: this.x, y: this.y, [axis]: this[axis] + side * STONE_RADIUS };
  }
}
