import type { Node } from '../../../engine';
import { text, textButton } from '../../../ui/build';
import { popup } from '../../../ui/popup';

/** Asks before the player loses his progress. The answers are named by their captions. */
export function question(name: string, words: string, answers: Record<string, () => void>): Node {
  const buttons = Object.entries(answers).map(([answer, react], n) =>
    textButton(answer, [...answer].join(' '), n ? 'red' : 'green', react, {
      x: n ? 124 : -124,
      y: -86,
      width: 200,
    }),
  );
  return popup(name, '提示', { width: 540, height: 340 }, [
    text('question', words, { y: 40, width: 460, height: 100 }, { size: 38, bold: true }),
    ...buttons,
  ]);
}
