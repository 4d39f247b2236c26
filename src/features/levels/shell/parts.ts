import { Node, RichText } from '../../../engine';

/** Two centred lines in which some words have a colour of their own. */
export function notice(name: string, content: string, y: number): Node {
  return new Node(name)
    .set({ y, width: 480, height: 110 })
    .with(RichText, { text: content, size: 34, lineHeight: 52, bold: true, overflow: 'shrink' });
}
