import { bundles } from '../../../engine';
import { PrefabManage as screens } from '../prefab-manage';
import { pathOf, screenTable } from '../screen-table';

/** Layers of the canvas, by number. */
export enum parentNodeType {
  baseLayer,
  prefabLayer,
  popLayer,
}

/** The opener of screens, with the members that no screen uses yet. */
export const PrefabManage = Object.assign(screens, {
  NodeArray: ['主场景'],
  curGameId: -1,

  getCurGameId: (): number => PrefabManage.curGameId,
  getNodeArray: (): string[] => PrefabManage.NodeArray,

  setNodeArray(names: string[]): void {
    PrefabManage.NodeArray = names;
  },

  /** Fetches every screen, one after another. One that fails to load doesn't stop the rest. */
  async preloadAllPrefab(): Promise<void> {
    for (const path of screenTable.map(pathOf)) {
      if (bundles.has(path)) await new Promise((done) => bundles.load(path, done));
    }
  },
});
