import { glide, type Node, tween, type Waitable } from '../engine';

/** Shows those of the nodes that the scene has set. */
export function show(...nodes: (Node | undefined)[]): void {
  for (const node of nodes) node?.set({ active: true });
}

/** Hides those of the nodes that the scene has set. */
export function hide(...nodes: (Node | undefined)[]): void {
  for (const node of nodes) node?.set({ active: false });
}

/** Shows a hidden node bit by bit. A script can wait for it. */
export const fadeIn = (node: Node, seconds = 0.5): Waitable =>
  glide(node.set({ active: true, opacity: 0 }), seconds, { opacity: 255 });

/** The opposite: in the end the node is hidden. */
export const fadeAway = (node: Node, seconds = 0.6): Waitable =>
  tween(node)
    .to(seconds, { opacity: 0 })
    .call(() => hide(node))
    .play();
