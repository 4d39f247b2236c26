import { type Box, contains, Mask, middleOf, type Node, Skeleton, stage } from '../../engine';

/** Of 255; what is half faded counts as gone. */
const LEAST_OPACITY = 128;

/** What the window shows, in world units. */
export function windowBox(): Box {
  const { visibleWidth: width, visibleHeight: height } = stage;
  return { x: -width / 2, y: -height / 2, width, height };
}

/** The part of the window in which the node can be seen: what the masks around it leave. */
export function sightOf(node: Node): Box {
  const around = node.parent ? sightOf(node.parent) : windowBox();
  if (!node.get(Mask)) return around;
  const mask = node.worldBox();
  const [x, y] = [Math.max(around.x, mask.x), Math.max(around.y, mask.y)];
  const right = Math.min(around.x + around.width, mask.x + mask.width);
  const top = Math.min(around.y + around.height, mask.y + mask.height);
  return { x, y, width: right - x, height: top - y };
}

export function isInWindow(box: Box): boolean {
  const { x, y } = middleOf(box);
  return contains(windowBox(), x, y);
}

/** The screen that a node belongs to: the child of a layer of the canvas. */
export function screenOf(node: Node): Node {
  const { parent } = node;
  return !parent || parent.parent?.name === 'Canvas' ? node : screenOf(parent);
}

/** The node and all inside it that is shown and not faded, in the order of the tree. */
export function visibleNodes(node: Node, above = 1, found: Node[] = []): Node[] {
  const opacity = above * node.opacity;
  if (!node.shown || opacity < LEAST_OPACITY) return found;
  found.push(node);
  for (const child of node.children) visibleNodes(child, opacity / 255, found);
  return found;
}

/** The faces of a figure, in world units. A silhouette has none. */
export function facesOf(node: Node): Box[] {
  const skeleton = node.get(Skeleton);
  return skeleton?.enabled && !skeleton.silhouette ? skeleton.faces() : [];
}
