import { Button, type Node, type Picture } from '../engine';
import { group, picture, text } from './build';

const CAPTION = { size: 28, bold: true, color: 0xffffff, outlineWidth: 5, outlineColor: 0x4a2c1a };

/** A picture button with a caption under it and no plate, for use directly on a scene. `sound` is its click. */
export function iconButton(
  name: string,
  thing: Picture,
  handler: () => void,
  caption = name,
  sound = 'click',
): Node {
  return group(name, { width: 110, height: 128 }, [
    picture('icon', thing, { y: 14, width: 92, height: 92 }),
    text('caption', caption, { y: -48 }, CAPTION),
  ]).with(Button, { handler, sound });
}
