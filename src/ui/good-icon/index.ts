import type { Node, Picture } from '../../engine';
import { type Place, picture } from '../build';
import art from './icon.pictures';

/**
 * The icon of a good, 100 units square; a parcel with a question mark for an id that no table has.
 * Its pixels are fetched when it is first shown, with those of its neighbours in the table.
 */
export function iconOf(goodId: number | string): Picture {
  return (art[`icon/${goodId}`] ?? art['icon/unknown']) as Picture;
}

/** A node that shows a good. For another good, set its sprite's picture to `iconOf(id)`. */
export function goodIcon(goodId: number | string, size: number, place: Place = {}): Node {
  return picture('icon', iconOf(goodId), { width: size, height: size, ...place });
}
