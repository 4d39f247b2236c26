import { Node, type Picture, RichText } from '../../../engine';
import { pictureButton, text } from '../../../ui/build';

/** The size of the shell's buttons. */
export const ROUND = { width: 78, height: 83 };
export const OUTLINED = {
  size: 24,
  bold: true,
  color: 0xffffff,
  outlineWidth: 4,
  outlineColor: 0x2c1a12,
};

/** A round button with its caption on the lower edge. */
export function captioned(name: string, face: Picture, caption: string, handler: () => void): Node {
  return pictureButton(name, face, handler, ROUND).addChildren(
    text('caption', caption, { y: -36 }, OUTLINED),
  );
}

/** Two centred lines in which some words have a colour of their own. */
export function notice(name: string, content: string, y: number): Node {
  return new Node(name)
    .set({ y, width: 480, height: 110 })
    .with(RichText, { text: content, size: 34, lineHeight: 52, bold: true, overflow: 'shrink' });
}
