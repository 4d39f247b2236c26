import type { Node } from '../../../engine';
import { picture, text, textButton } from '../../../ui/build';
import { popup } from '../../../ui/popup';
import art from './pictures';

/** It hangs in the sky, which leaves the generals in sight and the drum in reach. */
export function resultPanel(isWon: boolean, sentence: string, close: () => void): Node {
  const style = { size: 30, lineHeight: 42, bold: true, align: 'left' } as const;
  const panel = popup('resultNode', '战报', { width: 590, height: 330 }, [
    picture(isWon ? '成功' : '失败', isWon ? art.won : art.lost, { x: -186, y: 30, angle: 8 }),
    text('contentStr', sentence, { x: 78, y: 36, width: 360, height: 140 }, style),
    textButton('btnClose', '确 定', 'orange', close, { y: -96, width: 240 }),
  ]);
  panel.child('frame').y = 262;
  panel.child('curtain').destroy();
  return panel;
}
