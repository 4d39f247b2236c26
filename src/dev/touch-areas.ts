import { windowBox } from '../core/base/sight';
import {
  Blocker,
  type Box,
  contains,
  mapBox,
  type Node,
  type Point,
  sharedArea,
  stage,
} from '../engine';
import { NewGuideScript } from '../ui/guide-mask';

export interface TouchArea {
  node: Node;
  /** In world units. */
  box: Box;
}

/** Places within a box, as shares of its sides; the middle comes first. */
const SHARES = [0.5, 0.15, 0.85].flatMap((x) => [0.5, 0.15, 0.85].map((y) => ({ x, y })));

/** What a finger can reach now. */
export function touchAreas(): TouchArea[] {
  return listeners()
    .filter((node) => reachablePoint(node))
    .map((node) => ({ node, box: touchBox(node) }));
}

/** The shown nodes that do something when they are touched, covered or not. */
export function listeners(node = stage.root, found: Node[] = []): Node[] {
  if (!node.shown) return found;
  if (reacts(node)) found.push(node);
  for (const child of node.children) listeners(child, found);
  return found;
}

function reacts(node: Node): boolean {
  return node.touchListeners.some(
    ({ target }) => target?.enabled !== false && !(target instanceof Blocker),
  );
}

/** What a finger at that point of the world would touch, if that does something. */
export function touchedAt(x: number, y: number): Node | undefined {
  const taker = takerAt(x, y);
  return taker && !holeOf(taker) && reacts(taker) ? taker : undefined;
}

/** What takes a finger there. A guide mask passes it on in its hole, also to `wanted`. */
function takerAt(x: number, y: number, wanted?: Node): Node | undefined {
  return stage.touches.under(x, y).find((node) => {
    const hole = holeOf(node);
    return node === wanted || !(hole && contains(hole, x, y));
  });
}

/** A point at which a touch comes to the node, if there is one. `wish` is tried first; see SHARES. */
export function reachablePoint(node: Node, wish?: Point): Point | undefined {
  const box = touchBox(node);
  const view = windowBox();
  const left = Math.max(box.x, view.x);
  const bottom = Math.max(box.y, view.y);
  const width = Math.min(box.x + box.width, view.x + view.width) - left;
  const height = Math.min(box.y + box.height, view.y + view.height) - bottom;
  if (width <= 0 || height <= 0) return undefined;
  for (const share of wish ? [wish, ...SHARES] : SHARES) {
    const point = { x: left + share.x * width, y: bottom + share.y * height };
    const taker = takerAt(point.x, point.y, node);
    if (taker === node) return point;
    // Saves the other tries for what lies under a popup.
    if (taker?.get(Blocker) && !node.isInside(taker) && covers(taker, box)) break;
  }
  return undefined;
}

function covers(node: Node, box: Box): boolean {
  return sharedArea(node.worldBox(), box) >= box.width * box.height - 1;
}

/** Where the node, if it is a guide mask, lets touches through. A touch there moves it on. */
function holeOf(node: Node): Box | undefined {
  return node.get(NewGuideScript)?.registNode?.worldBox();
}

function touchBox(node: Node): Box {
  const hole = holeOf(node);
  if (hole) return hole;
  if (!node.width || !node.height) return node.worldBox();
  const { touchScale: a } = node;
  const reach = mapBox({ a, b: 0, c: 0, d: a, tx: 0, ty: 0 }, node.localBox());
  return mapBox(node.worldMatrix(), reach);
}
