import { EventMgr, type kpd_Event, type Payload } from '../src/core/events';
import { type Component, type ComponentClass, Node, stage } from '../src/engine';

/** A square of 100 units on the stage, for tests of the kit. */
export function box(name: string, x = 0, y = 0, parent = stage.root): Node {
  const node = new Node(name).set({ x, y, width: 100, height: 100 });
  return parent.addChild(node);
}

/** The same with a component of the kit on it. */
export function boxWith<C extends Component>(
  type: ComponentClass<C>,
  values: Partial<C>,
  x = 0,
  y = 0,
): Node {
  const node = new Node('box').set({ x, y, width: 100, height: 100 }).with(type, values);
  stage.root.addChild(node);
  play(1 / 60);
  return node;
}

export function play(seconds: number): void {
  for (let left = Math.round(seconds * 60); left > 0; left--) stage.step(1 / 60);
}

/** A finger that goes through the points and lifts at the last one. */
export function finger(...points: [x: number, y: number][]): void {
  const [first = [0, 0]] = points;
  const last = points[points.length - 1] ?? first;
  stage.touches.start(1, ...first);
  for (const point of points.slice(1)) {
    stage.touches.move(1, ...point);
    stage.touches.flush();
  }
  stage.touches.end(1, ...last);
}

/** Records the payloads of an event. */
export function heard<E extends kpd_Event>(event: E): Payload<E>[0][] {
  const payloads: Payload<E>[0][] = [];
  EventMgr.onEvent_custom(event, (...payload) => payloads.push(payload[0]), {});
  return payloads;
}
