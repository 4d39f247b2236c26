import {
  type BundleContent,
  bundles,
  type Component,
  type Node,
  type Picture,
  pictureNamed,
  type Sprite,
} from '../../engine';
import { addScene, findTable, type SceneCallback } from '../base/bundle-content';
import { canvas, layer } from '../base/layers';
import { LogUtils } from '../base/log-utils';

/*
 * Takes single things out of a bundle by their path, and loads the bundle first where that isn't done
 * yet. Answers come on a later frame, and only when there is something to hand out; anything else is
 * an error in the console.
 */

/** Hands out a table of the game as the `json` of an asset. */
export function getJsonFromBundle<Table>(
  bundle: string,
  path: string,
  callback: (asset: { json: Table }) => void,
): void {
  whenLoaded(bundle, (content) => {
    const json = findTable(content, path);
    if (json === undefined) LogUtils.error_custom('加载json错误>:', `${bundle}/${path}`);
    else callback({ json: json as Table });
  });
}

/** Puts a picture on a sprite, if one is given, and hands out its reference. */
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
  // At once where it can be, so that the old picture isn't seen for a frame.
  const picture = loaded?.pictures?.[path] && show(loaded);
  if (picture && !callback) return;
  const answer = (content: BundleContent) => {
    const found = picture ?? show(content);
    if (found) callback?.(found);
  };
  whenLoaded(bundle, answer, sprite);
}

/** Adds a new copy of a scene to the parent, or to the canvas. */
export function getPrefabFromBundle(
  bundle: string,
  path: string,
  parent?: Node | null,
  callback?: SceneCallback,
): void {
  whenLoaded(`${bundle}/${path}`, () => {
    if (parent?.destroyed) return;
    const scene = addScene(bundle, path, parent ?? canvas(), callback);
    if (!scene) LogUtils.error_custom('加载预制体错误>:', `${bundle}/${path}`);
  });
}

/** The same for the layer of the screens. */
export function getPrefabFromBundlePrefabLayer(
  bundle: string,
  path: string,
  parent?: Node | null,
  callback?: SceneCallback,
): void {
  getPrefabFromBundle(bundle, path, parent ?? layer('prefabLayer'), callback);
}

/** The same for the layer of the popups. */
export function getPrefabFromBundlePopLayer(
  bundle: string,
  path: string,
  parent?: Node | null,
  callback?: SceneCallback,
): void {
  getPrefabFromBundle(bundle, path, parent ?? layer('popLayer'), callback);
}

/** Hands out a figure that isn't placed anywhere yet. */
export function getSpineFromBundle(
  bundle: string,
  path: string,
  _parent?: unknown,
  callback?: SceneCallback,
): void {
  whenLoaded(bundle, () => addScene(bundle, path, undefined, callback));
}

/** The answer is dropped when its owner is gone by then. */
function whenLoaded(
  bundle: string,
  answer: (content: BundleContent) => void,
  owner?: Component | null,
): void {
  const reply = (error: unknown, content?: BundleContent) =>
    content ? answer(content) : LogUtils.error_custom(`"${bundle}" did not load`, error);
  bundles.load(bundle, reply, owner ?? undefined);
}
