import { type BundleContent, bundles, type Node } from '../../engine';

export type SceneCallback = ((scene: Node) => void) | null;

/**
 * Builds a scene, adds it to the parent and calls back before its first frame. Returns undefined
 * when the loaded bundle has no such scene.
 */
export function addScene(
  bundle: string,
  path: string,
  parent: Node | undefined,
  callback?: SceneCallback,
): Node | undefined {
  const scene = bundles.get(bundle)?.scenes?.[path]?.();
  if (!scene) return undefined;
  parent?.addChild(scene);
  callback?.(scene);
  return scene;
}

/** The table of that path, which may end in ".json". */
export function findTable(content: BundleContent | undefined, path: string): unknown {
  return content?.tables?.[path.replace(/\.json$/, '')];
}
