import { ui } from '../core/pictures';
import { Node, tween } from '../engine';
import { type ButtonColor, type Place, picture, textButton } from './build';

/** A button whose sign says that it plays a video. */
export function videoButton(
  name: string,
  caption: string,
  colour: ButtonColor,
  handler: () => void,
  place: Place,
): Node {
  const button = textButton(name, caption, colour, handler, place);
  return button.addChildren(picture('video', ui.video, { x: button.width / 2 - 22, y: 38 }));
}

/** Swells gently again and again, to be noticed. */
export function beckoning(node: Node): Node {
  const holder = new Node('beckoning').set({ x: node.x, y: node.y });
  tween(holder)
    .to(0.6, { scale: 1.06 }, 'sineInOut')
    .to(0.6, { scale: 1 }, 'sineInOut')
    .repeat()
    .start();
  return holder.addChildren(node.set({ x: 0, y: 0 }));
}
