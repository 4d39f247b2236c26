import type { Node } from '../../engine';
import type { DialogueLine } from '../../ui/speech-bubble';

/** Does nothing any more, and goes with its last call. */
export const remark = <N extends Node>(
  thing: N,
  ..._lines: readonly [DialogueLine, ...DialogueLine[]]
): N => thing;
