/*
 * Switches whole lists of nodes on or off; empty lists change nothing.
 */
import type { Node } from '../engine';

export function showAll(nodes: Node[]): void {
  for (const node of nodes) node.active = true;
}

export function hideAll(nodes: Node[]): void {
  for (const node of nodes) node.active = false;
}
