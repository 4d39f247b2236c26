import {
  type BundleContent,
  bundles,
  type Node,
  type Picture,
  type Sprite,
  stage,
} from '../../../engine';
import { addScene, type SceneCallback } from '../../base/bundle-content';
import { BundleMgr as bundleMgr } from '../../base/bundle-mgr';
import { callFM_custom, type Handle } from '../../base/fm-interface';
import { canvas } from '../../base/layers';
import { LogUtils } from '../../base/log-utils';
import { Common5 as hub } from '../../common5/extras';

const RESOURCES = 'resources';

/** The hub, with the loaders that no screen uses yet. */
export const Common5 = Object.assign(hub, {
  /** Fetches a picture's file, so that it shows at once later. */
  getSpriteFrameFromBundlePro(bundle: string, path: string): void {
    hub.getSpriteFrameFromBundle(bundle, path, null, ({ atlas, tiles }) => {
      const pages = atlas.pages.filter((_, index) => tiles.some(({ page }) => page === index));
      bundles.fetchPictures({ pages }).catch(LogUtils.warn_custom);
    });
  },

  addPrefab(path: string, parent: Node, callback?: SceneCallback): void {
    hub.getPrefabFromBundle(RESOURCES, path, parent, callback);
  },

  addResourseSprite_custom(sprite: Sprite, path: string): void {
    hub.getSpriteFrameFromBundle(RESOURCES, path, sprite);
  },

  /** Shows an image from the network, stretched to the size that the sprite's node has now. */
  addUrlSprite_custom(sprite: Sprite, address: string): void {
    const { width, height } = sprite.node;
    const atlas = { pages: [{ address, width, height }], onDemand: true };
    const tiles = [{ page: 0, x: 0, y: 0, w: width, h: height, scale: 1 }];
    sprite.picture = { name: address, width, height, atlas, tiles } satisfies Picture;
  },

  /** Calls back only on success. */
  LoadRemoteBundle(name: string, callback?: () => void): void {
    bundles.load(name, (error) => (error ? LogUtils.error_custom(error) : callback?.()));
  },

  /** Builds a scene under the parent, or on the canvas. */
  createPrefab_custom(build: () => Node, parent?: Node | null): Node {
    const scene = build();
    (parent ?? canvas())?.addChild(scene);
    return scene;
  },
});

export const BundleMgr = Object.assign(bundleMgr, {
  /** The content of a bundle that is loaded. */
  getBundle_custom: (name: string): BundleContent | undefined => bundles.get(name),

  /** Its pictures leave the memory by themselves, once none of them is shown. */
  removeBundle_custom(name: string, _isReleased = true): void {
    bundles.remove(name);
  },

  /** Loads a scene, runs the handle, and puts the scene in the place of the canvas. */
  runScene_custom(bundle: string, path: string, handle?: Handle<[]>): void {
    bundles.load(`${bundle}/${path}`, (error, content) => {
      if (!content?.scenes?.[path]) {
        LogUtils.error_custom(`No scene "${bundle}/${path}"`, error);
        return;
      }
      if (handle) callFM_custom(handle);
      canvas()?.destroy();
      addScene(bundle, path, stage.root);
    });
  },
});
