import { Component, type Node } from '../engine';

/**
 * Marks a node that the player pans or zooms, such as a map. Bubbles on it stay with their speaker
 * when he is out of view, and play-throughs judge the sizes on it at `fitScale`.
 */
export class Panning extends Component {
  /** The scale of the node when it is zoomed out as far as it goes. */
  fitScale = 1;
}

/** The share of its way to one side or the other that something was pushed. */
export class Push {
  #share = 0;

  /** Its new position when the way changes. After a time without any way it comes back to its place. */
  follow(position: number, former: number, way: number): number {
    if (former > 1) this.#share = position / former;
    return this.#share * way;
  }
}

export function isOnPanning(node: Node | null): boolean {
  return node !== null && (node.get(Panning) !== undefined || isOnPanning(node.parent));
}
