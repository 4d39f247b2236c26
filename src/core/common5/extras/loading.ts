import type { Node } from '../../../engine';
import { addScene, findTable, type SceneCallback } from '../../base/bundle-content';
import { canvas, layer } from '../../base/layers';
import { LogUtils } from '../../base/log-utils';
import { whenLoaded } from '../loading';

/** Calls back with a table, as the `json` of an asset. */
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

/** Adds a new copy of a scene to the parent, or to the layer of the screens. */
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

/** Calls back with a figure that has no parent yet. Its node is named "spineNode". */
export function getSpineFromBundle(
  bundle: string,
  path: string,
  _parent?: unknown,
  callback?: SceneCallback,
): void {
  whenLoaded(bundle, () => {
    const figure = addScene(bundle, path, undefined);
    if (figure) callback?.(Object.assign(figure, { name: 'spineNode' }));
  });
}
