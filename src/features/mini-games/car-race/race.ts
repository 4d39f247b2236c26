import { Common5 } from '../../../core/common5';

/** What the player can go for: so many packets, for so much gold. */
export const TARGETS = [
  { hongBaoNum: 8, awardNum: 88 },
  { hongBaoNum: 88, awardNum: 88000 },
  { hongBaoNum: 188, awardNum: 188000 },
] as const;
export type Target = (typeof TARGETS)[number];

// In units from the middle of the screen, y upward; speeds in units a second.
export const ROAD = { start: 390, end: -465 };
const CAR_SPEED = 1600;
const OPEN_GAP = 350;
/** A little smaller than the pictures, so that a near miss is a miss. */
export const CAR = { halfWidth: 36, halfLength: 46 };
const BARRIER_HALF_HEIGHT = 28;
/** A longer frame is a hitch, and counts as an ordinary one. */
const LONGEST_FRAME_SECONDS = 0.5;

/** Two dragons that dance towards each other and apart. */
export interface Barrier {
  y: number;
  /** From the middle of the road to each nose. */
  gap: number;
  speed: number;
  isClosing: boolean;
}

export interface Car {
  y: number;
}

/** What has happened in a frame. */
export interface Frame {
  caught: Car[];
  crashed: Car[];
  end?: 'won' | 'lost';
}

/** Cars drive down the middle of the road, and must pass all barriers while those are open. */
export class Race {
  readonly barriers: Barrier[] = [
    { y: 200, gap: OPEN_GAP, speed: 250, isClosing: true },
    { y: -20, gap: OPEN_GAP, speed: 200, isClosing: true },
    { y: -240, gap: OPEN_GAP, speed: 230, isClosing: true },
  ];
  cars: Car[] = [];
  target: Target = TARGETS[0];
  passCarNum = 0;
  isRunning = false;
  /** Packets that the next run begins with. */
  #kept = 0;

  /** Begins a run, or goes on with one that has so many packets. */
  start(passCarNum = 0): void {
    this.isRunning = true;
    this.passCarNum = 0;
    this.keep(passCarNum + this.#kept);
    this.#kept = 0;
    this.clearRoad();
  }

  /**
   * Adds the packets of a crashed run to this one or, if none is under way, to the next. The last
   * packet must still be caught.
   */
  keep(packets: number): void {
    if (!this.isRunning) this.#kept = packets;
    else this.passCarNum = Math.min(this.passCarNum + packets, this.target.hongBaoNum - 1);
  }

  clearRoad(): void {
    this.cars = [];
    for (const barrier of this.barriers) barrier.gap = OPEN_GAP;
  }

  sendCar(): void {
    this.cars.push({ y: ROAD.start });
  }

  /** A run ends only once, and a win stands even if a car crashes in the same frame. */
  step(frameSeconds: number): Frame {
    const frame: Frame = { caught: [], crashed: [] };
    if (!this.isRunning) return frame;
    const seconds = frameSeconds > LONGEST_FRAME_SECONDS ? 1 / 60 : frameSeconds;
    for (const barrier of this.barriers) dance(barrier, seconds);
    for (const car of this.cars) {
      car.y -= CAR_SPEED * seconds;
      if (this.barriers.some((barrier) => touches(car, barrier))) {
        frame.crashed.push(car);
        frame.end = 'lost';
      }
      if (car.y > ROAD.end) continue;
      frame.caught.push(car);
      if (++this.passCarNum < this.target.hongBaoNum) continue;
      frame.end = 'won';
      break;
    }
    this.cars = this.cars.filter((car) => !frame.caught.includes(car));
    this.isRunning = !frame.end;
    return frame;
  }
}

/** At each turn the pair takes a new speed. */
function dance(barrier: Barrier, seconds: number): void {
  barrier.gap += (barrier.isClosing ? -1 : 1) * barrier.speed * seconds;
  if (barrier.isClosing ? barrier.gap > 0 : barrier.gap < OPEN_GAP) return;
  barrier.isClosing = !barrier.isClosing;
  barrier.speed = Common5.getRandomNum(100, 500);
}

const touches = (car: Car, { y, gap }: Barrier) =>
  gap <= CAR.halfWidth && Math.abs(car.y - y) <= CAR.halfLength + BARRIER_HALF_HEIGHT;
