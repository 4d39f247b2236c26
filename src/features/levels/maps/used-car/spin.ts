import { clock, type Node, type Script } from '../../../../engine';

const SPIN_SECONDS = 3;

/** Turns a wheel by so many degrees. It eases out by the fifth power, so the end is a long crawl. */
export function* spin(wheel: Node, degrees: number): Script {
  const goal = wheel.angle + degrees;
  const end = clock.time + SPIN_SECONDS;
  while (clock.time < end) {
    wheel.angle = goal - degrees * ((end - clock.time) / SPIN_SECONDS) ** 5;
    yield;
  }
  wheel.angle = goal;
}
