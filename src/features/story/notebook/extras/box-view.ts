import type { Node } from '../../../../engine';
import type { JiShiBen } from '../JiShiBen.screen';

const placed = new WeakMap<JiShiBen, Node>();

/** Puts a node on the synopsis in the popup, in place of the one put there before. No screen does yet. */
export function boxView(notebook: JiShiBen, node: Node): void {
  const before = placed.get(notebook);
  if (before !== node) before?.destroy();
  placed.set(notebook, node);
  const { x, y, parent } = notebook.boxNodeLab.node;
  parent?.addChild(node.set({ x, y }));
}
