import type { Node } from '../../../engine';
import type { Speaker } from '../../../ui/speech-bubble';
import { type Line, NARRATOR } from './lines';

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

/** Reports lines of somebody whose number nobody has: they could never be said. */
export function lookUpSpeakers(
  lines: readonly (Line | undefined)[],
  speakers: readonly Speaker[],
  bundle: string,
): void {
  for (const line of lines) {
    if (line && line.qiPaoPos !== NARRATOR && !speakers[line.qiPaoPos]) {
      console.error(`${bundle} has no speaker ${line.qiPaoPos} for "${line.str}"`);
    }
  }
}
