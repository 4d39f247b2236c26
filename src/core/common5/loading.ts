import { bundles, type PictureRef, type Sprite, stage } from '../../engine';
import { LogUtils } from '../log-utils';

/**
 * Puts a picture of a loaded bundle on a sprite and hands out its reference on the next frame. A
 * missing picture changes nothing.
 */
export function getSpriteFrameFromBundle(
  bundle: string,
  path: string,
  sprite?: Sprite | null,
  callback?: (picture: PictureRef) => void,
): void {
  const content = bundles.get(bundle);
  if (!content) return;
  const picture = `${bundle}/${path}`;
  if (!content.atlas?.frames[path]) {
    LogUtils.error_custom(`No picture "${picture}"`);
    return;
  }
  if (sprite) sprite.picture = picture;
  if (callback) stage.nextFrame(() => callback(picture));
}
