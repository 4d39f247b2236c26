import { Mask } from './mask';
import type { Node } from './node';

/** Children in the order in which they are drawn. */
export function drawOrder(node: Node): readonly Node[] {
  const { children } = node;
  if (children.length < 2) return children;
  let former = Number.NEGATIVE_INFINITY;
  for (const { order } of children) {
    if (order < former) return [...children].sort((first, second) => first.order - second.order);
    former = order;
  }
  return children;
}

/** The shown nodes at a point of the world that pass the test, topmost first. */
export function nodesAt(root: Node, x: number, y: number, test: (node: Node) => boolean): Node[] {
  const found: Node[] = [];
  const visit = (node: Node): void => {
    if (!node.shown) return;
    const children = shows(node, x, y) ? drawOrder(node) : [];
    for (let i = children.length - 1; i >= 0; i--) visit(children[i] as Node);
    if (test(node) && node.isAt(x, y)) found.push(node);
  };
  visit(root);
  return found;
}

/** Whether a finger at that point is on the node, with regard to all its masks. */
export function reaches(node: Node, x: number, y: number): boolean {
  for (let up = node.parent; up; up = up.parent) if (!shows(up, x, y)) return false;
  return node.isAt(x, y);
}

/** Whether the node's mask, if it has one, shows its children at that point. */
function shows(node: Node, x: number, y: number): boolean {
  const mask = node.get(Mask);
  return !mask?.enabled || mask.lets(x, y);
}
