import { Component, type Node } from '../../../../engine';
import type { SceneSet } from '../../../../props/set';
import { picture } from '../../../../ui/build';
import art from './pictures';

/** From the middle of one car to that of the next. */
const SPACING = 300;
/** Units a second. */
const SPEED = 430;
const CARS = [art.redCar, art.van, art.blueCar, art.greenCar];
const LOOP = SPACING * CARS.length;
const LANES = [
  { y: 805, direction: -1 },
  { y: 890, direction: 1 },
];

/** Two endless lanes. When they are stopped, a gap in each comes to rest at the crossing. */
export class Traffic extends Component {
  isStopped = false;
  lanes: { cars: Node[]; direction: number }[] = [];
  #driven = 0;

  override update(seconds: number): void {
    const stopLine = this.isStopped ? Math.ceil(this.#driven / SPACING) * SPACING : Infinity;
    this.#driven = Math.min(this.#driven + SPEED * seconds, stopLine);
    for (const { cars, direction } of this.lanes) {
      cars.forEach((car, n) => {
        car.x = direction * (((this.#driven + (n + 0.5) * SPACING) % LOOP) - LOOP / 2);
      });
    }
  }
}

export function traffic(set: SceneSet): Traffic {
  const lanes = LANES.map(({ y, direction }) => ({
    direction,
    cars: CARS.map((car) => set.put(picture('car', car, { anchorY: 0, scaleX: direction }), 0, y)),
  }));
  const flow = set.add(Traffic, { lanes });
  flow.update(0);
  return flow;
}
