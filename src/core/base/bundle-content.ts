import { type BundleContent, bundles, type Node } from '../../engine';

export type SceneCallback = ((scene: Node) => void) | null;

/**
 * Adds a new copy of a scene to the parent, then hands it out, before its first frame. Answers
 * nothing when the loaded bundle doesn't hold the scene.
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
