import { contains, type Node, overlap, type Point } from '../../engine';
import { LogUtils } from '../base/log-utils';

type MaybeNode = Node | null | undefined;

/** Converts a point from a node's local space into that of another node. */
export function getRelativePosition(
  node: Node,
  other: Node,
  offset: Point = { x: 0, y: 0 },
): Point {
  const world = node.toWorld(offset.x, offset.y);
  return other.fromWorld(world.x, world.y);
}

/** The position that would put the node on the target. */
export function getNodeToTargetPos(node: Node, target: Node): Point {
  const world = getPosInWorld_custom(target);
  return node.parent ? node.parent.fromWorld(world.x, world.y) : world;
}

/**
 * Moves the node onto the target and returns its new position; nothing moves if either is
 * destroyed.
 */
export function setNodeToTargetPos(node: MaybeNode, target: MaybeNode): Point {
  if (!node || node.destroyed || !target?.parent || target.destroyed) return { x: 0, y: 0 };
  const position = getNodeToTargetPos(node, target);
  node.x = position.x;
  node.y = position.y;
  return position;
}

/** Whether the anchor of the node lies inside the box of the area. */
export function checkContainsNode(area: Node, node: Node): boolean {
  const { x, y } = getPosInWorld_custom(node);
  return contains(area.worldBox(), x, y);
}

/** Whether the boxes of the two nodes overlap. */
export function checkIntersectsBox(first: MaybeNode, second: MaybeNode): boolean {
  if (first && second) return overlap(first.worldBox(), second.worldBox());
  LogUtils.warn_custom(first ? 'targetRectNode null' : 'curRectNode null');
  return false;
}

/** The world position of the node's anchor. */
export function getPosInWorld_custom(node: Node): Point {
  return node.toWorld();
}

export function makeDistance(first: Point, second: Point): number {
  return Math.hypot(first.x - second.x, first.y - second.y);
}

export function makeNodeDistance_custom(first: Node, second: Node): number {
  return makeDistance(getPosInWorld_custom(first), getPosInWorld_custom(second));
}
