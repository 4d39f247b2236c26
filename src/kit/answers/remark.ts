import { Component, type Node } from '../../engine';
import type { DialogueLine } from '../../ui/speech-bubble';

/** What is said of a thing that has no rule. */
export class Remark extends Component {
  lines: readonly DialogueLine[] = [];
  #next = 0;

  next(): DialogueLine {
    return this.lines[this.#next++ % this.lines.length] as DialogueLine;
  }
}

/**
 * Gives a thing, or an area over a part of the backdrop, a word of its own, in place of the one it had:
 * when a tap or a drop of it is in vain, or a drop onto it, somebody says the line, unless one is being
 * spoken. With several lines each time brings the next.
 */
export function remark<N extends Node>(
  thing: N,
  ...lines: readonly [DialogueLine, ...DialogueLine[]]
): N {
  (thing.get(Remark) ?? thing.add(Remark)).lines = lines;
  return thing;
}
