import {
  Blocker,
  type Box,
  Component,
  contains,
  Mask,
  middleOf,
  type Node,
  Skeleton,
  sharedArea,
  stage,
} from '../../engine';
import { canvas } from './layers';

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
  return sharedBox(around, node.worldBox());
}

/** Where two boxes overlap; its width or height is 0 if they don't. */
function sharedBox(one: Box, other: Box): Box {
  const [x, y] = [Math.max(one.x, other.x), Math.max(one.y, other.y)];
  const right = Math.min(one.x + one.width, other.x + other.width);
  const top = Math.min(one.y + one.height, other.y + other.height);
  return { x, y, width: Math.max(right - x, 0), height: Math.max(top - y, 0) };
}

/** The part of a node's box that the masks around it and the window leave. */
export const seenBox = (node: Node): Box => sharedBox(sightOf(node), node.worldBox());

export function isInWindow(box: Box): boolean {
  const { x, y } = middleOf(box);
  return contains(windowBox(), x, y);
}

/** The screen that a node belongs to: the child of a layer of the canvas, or of a level's popup. */
export function screenOf(node: Node): Node {
  const { parent } = node;
  const isScreen = !parent || parent.name === 'popup' || parent.parent?.name === 'Canvas';
  return isScreen ? node : screenOf(parent);
}

/** What can be seen of a node's screen, without the popups that a level has over it. */
export function visibleWith(node: Node): Node[] {
  const screen = screenOf(node);
  return visibleNodes(screen).filter((other) => screenOf(other) === screen);
}

/** What is open, from bottom to top: screens, popups and the panels over them. */
export function openScreens(): Node[] {
  const isPassing = ({ name }: Node) => name === 'tips' || name.endsWith('Layer');
  return (canvas()?.children ?? []).flatMap((child) => {
    if (child.name === 'prefabLayer' || child.name === 'popLayer') return child.children;
    return isPassing(child) ? [] : [child];
  });
}

/** The topmost screen that fills the window or shuts off what lies beneath it. */
export function frontScreen(): Node | undefined {
  return openScreens()
    .reverse()
    .find((screen) => visibleNodes(screen).some(fillsWindow));
}

function fillsWindow(node: Node): boolean {
  if (!node.opaque && !node.get(Blocker)?.enabled) return false;
  const [window, box] = [windowBox(), node.worldBox()];
  return sharedArea(window, box) > 0.95 * window.width * window.height;
}

/** The node and all inside it that is shown and not faded, in the order of the tree. */
export function visibleNodes(node: Node, above = 1, found: Node[] = []): Node[] {
  const opacity = above * node.opacity;
  if (!node.shown || opacity < LEAST_OPACITY) return found;
  found.push(node);
  for (const child of node.children) visibleNodes(child, opacity / 255, found);
  return found;
}

/** Marks a figure that only flies by: bubbles and messages make no room for its face. */
export class FlyingBy extends Component {}

/** The faces of a figure that have to be seen, in world units. A silhouette has none. */
export function facesOf(node: Node): Box[] {
  const skeleton = node.get(Skeleton);
  const hasFaces = skeleton?.enabled && !skeleton.silhouette && !node.get(FlyingBy);
  return hasFaces ? skeleton.faces() : [];
}
