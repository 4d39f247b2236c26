import { Component, type Node } from '../engine';

/**
 * Marks a node that the player pans or zooms, such as a map. Bubbles on it stay with their speaker
 * when he is out of view, and play-throughs judge the sizes on it at `fitScale`.
 */
export class Panning extends Component {
  /** The scale of the node when it is zoomed out as far as it goes. */
  fitScale = 1;
}

export function isOnPanning(node: Node | null): boolean {
  return node !== null && (node.get(Panning) !== undefined || isOnPanning(node.parent));
}
