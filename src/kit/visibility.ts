import type { Node } from '../engine';

/** Shows those of the nodes that the scene has set. */
export function show(...nodes: (Node | undefined)[]): void {
  for (const node of nodes) node?.set({ active: true });
}

/** Hides those of the nodes that the scene has set. */
export function hide(...nodes: (Node | undefined)[]): void {
  for (const node of nodes) node?.set({ active: false });
}
