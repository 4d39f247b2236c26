import { Common5 } from '../core/common5';
import { ui } from '../core/pictures';
import { type Node, stopTweens, tween } from '../engine';
import { group, picture, text } from './build';
import { showDialogStr } from './typewriter';

/** A spoken line of a scene. */
export interface DialogueLine {
  str: string;
  /** Number of the speaker's bubble; -1 for a voice without one. */
  qiPaoPos: number;
  /** Path of the voice in the scene's bundle. */
  effectUrl?: string;
}

/** How long a bubble stays after it has grown. */
const HOLD_SECONDS = 3;

/**
 * Speaks a line: the voice cuts off the one before, and the speaker's bubble ("qiPao_" and its
 * number) grows, types the line and goes.
 */
export function showQiPao(
  bundle: string,
  bubbles: Node,
  line: DialogueLine | undefined,
  whenDone?: () => void,
): void {
  if (!line) return;
  if (line.effectUrl) Common5.playEffectCustom(bundle, line.effectUrl);
  if (line.qiPaoPos === -1) return;
  const bubble = bubbles.child(`qiPao_${line.qiPaoPos}`);
  stopTweens(bubble);
  showDialogStr(line.str, bubble.child('str'));
  // The newest bubble lies on top of those that are still open.
  bubble.order = Math.max(...bubbles.children.map(({ order }) => order)) + 1;
  bubble.active = true;
  bubble.scale = 0;
  tween(bubble)
    .to(0.2, { scaleX: 1, scaleY: 1 }, 'backOut')
    .delay(HOLD_SECONDS)
    .call(() => {
      bubble.active = false;
      whenDone?.();
    })
    .start();
}

/** Every phone shows this many units on each side of the middle. */
const SAFE_HALF_WIDTH = 300;

/** Where the tail leaves the bubble, and which way it points. */
type Tail = 'left' | 'right' | 'up-left' | 'up-right';

/** A hidden bubble; it grows out of the tip of its tail, which is the node's place. */
export function speechBubble(index: number, x: number, y: number, tail: Tail = 'left'): Node {
  const width = 380;
  const height = 118;
  const side = tail.endsWith('left') ? 1 : -1;
  const up = tail.startsWith('up') ? -1 : 1;
  const room = SAFE_HALF_WIDTH - width / 2;
  const middle = {
    x: Math.min(Math.max(side * 110, -room - x), room - x),
    y: up * (height / 2 + 34),
  };
  return group(`qiPao_${index}`, { x, y, active: false }, [
    picture('frame', ui.bubble, { ...middle, width, height }),
    picture('tail', ui.bubbleTail, {
      x: side * 22,
      y: up * 20,
      scaleX: side,
      scaleY: up,
    }),
    text(
      'str',
      '',
      { ...middle, width: width - 50, height: height - 24 },
      { size: 30, bold: true },
    ),
  ]);
}
