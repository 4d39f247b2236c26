import { Component, type Picture } from '../../../../engine';
import type { SceneSet } from '../../../../props/set';
import { picture, redraw } from '../../../../ui/build';
import { shownWhile } from './map';

type Spot = readonly [x: number, y: number];

/** Somebody or something that is always under way on a map. */
export interface Passer {
  /** Drawn facing right, and shown in turn. */
  frames: readonly Picture[];
  /** Points of the backdrop's drawing. */
  route: readonly Spot[];
  /** In units a second. */
  speed: number;
  /** How much of the route lies behind it when the map opens, 0 to 1. */
  headStart?: number;
  /** It starts again at the route's beginning, which lies off the screen, and doesn't turn back. */
  isOneWay?: boolean;
  /** It lies above the buildings. */
  flies?: boolean;
  /** It is there only while this holds. */
  when?(): boolean;
}

const FRAME_SECONDS = 0.16;

class UnderWay extends Component {
  passer!: Passer;
  set!: SceneSet;
  #legs: { from: Spot; to: Spot; length: number }[] = [];
  #round = 0;
  #seconds = 0;

  override onLoad(): void {
    const { route, isOneWay, speed, headStart = 0 } = this.passer;
    const stops = isOneWay ? route : [...route, ...[...route].reverse().slice(1)];
    this.#legs = stops.slice(1).map((to, index) => {
      const from = stops[index] as Spot;
      return { from, to, length: Math.hypot(to[0] - from[0], to[1] - from[1]) };
    });
    this.#round = this.#legs.reduce((sum, { length }) => sum + length, 0);
    this.update((headStart * this.#round) / speed);
  }

  override update(seconds: number): void {
    const { frames, speed } = this.passer;
    this.#seconds += seconds;
    const frame = frames[Math.floor(this.#seconds / FRAME_SECONDS) % frames.length];
    redraw(this.node, frame);
    let way = (this.#seconds * speed) % this.#round;
    for (const { from, to, length } of this.#legs) {
      if (way <= length) {
        const along = (axis: 0 | 1) => from[axis] + ((to[axis] - from[axis]) * way) / length;
        this.node.set({ ...this.set.at(along(0), along(1)), scaleX: to[0] < from[0] ? -1 : 1 });
        return;
      }
      way -= length;
    }
  }
}

/** The frames that `walker` of the drawing kit has put into a set. */
export function stepsOf<Name extends string>(
  art: Record<`${NoInfer<Name>}${0 | 1 | 2 | 3}`, Picture>,
  name: Name,
): Picture[] {
  return ([0, 1, 2, 3] as const).map((step) => art[`${name}${step}`]);
}

/** Sends walkers, cars, boats and birds on their rounds. None of them takes a touch. */
export function putPassers(set: SceneSet, passers: readonly Passer[]): void {
  for (const passer of passers) {
    const node = picture('passer', passer.frames[0] as Picture, { anchorY: 0 });
    if (passer.flies) set.addChild(node.set({ order: -1 }));
    else set.stand(node, ...(passer.route[0] as Spot));
    node.add(UnderWay, { passer, set });
    if (passer.when) shownWhile(node, passer.when);
  }
}
