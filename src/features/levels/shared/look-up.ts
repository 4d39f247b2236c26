import type { Node } from '../../../engine';

/** Reports names that no node bears: what the level says about them would never happen. */
export function lookUp(names: Iterable<string>, nodes: Iterable<Node>, what: string): void {
  const known = new Set<string>();
  const learn = (node: Node) => {
    known.add(node.name);
    node.children.forEach(learn);
  };
  for (const node of nodes) learn(node);
  for (const name of names) {
    if (!known.has(name)) console.error(`${what} "${name}", but no node has that name`);
  }
}
