import {
  type BundleContent,
  bundles,
  type Component,
  type Picture,
  pictureNamed,
  type Sprite,
} from '../../engine';
import { LogUtils } from '../base/log-utils';

/*
 * Loaders for single assets by path. They load the bundle first if needed, and call back on a later
 * frame, only on success. A failure is logged as an error.
 */

/** Puts a picture on the sprite, if one is given, and calls back with the picture. */
export function getSpriteFrameFromBundle(
  bundle: string,
  path: string,
  sprite?: Sprite | null,
  callback?: ((picture: Picture) => void) | null,
): void {
  const show = (content: BundleContent) => {
    const picture = pictureNamed(content.pictures ?? {}, path);
    if (picture && sprite) sprite.picture = picture;
    return picture;
  };
  const loaded = bundles.get(bundle);
  // Set at once if possible, so that the old picture isn't shown for another frame.
  const picture = loaded?.pictures?.[path] && show(loaded);
  if (picture && !callback) return;
  const answer = (content: BundleContent) => {
    const found = picture ?? show(content);
    if (found) callback?.(found);
  };
  whenLoaded(bundle, answer, sprite);
}

/** Calls back with a bundle, unless the owner has been destroyed by then. */
export function whenLoaded(
  bundle: string,
  answer: (content: BundleContent) => void,
  owner?: Component | null,
): void {
  const reply = (error: unknown, content?: BundleContent) =>
    content ? answer(content) : LogUtils.error_custom(`"${bundle}" did not load`, error);
  bundles.load(bundle, reply, owner ?? undefined);
}
