/*
 * Puts together a bundle of one atlas and one scene, found by its path.
 */
import atlas from '../../../build/art/GameRes2/atlas.json';
import type { Atlas, BundleContent } from '../../engine';
import { jiShiBen } from '../../features/story/notebook/ji-shi-ben';

export default {
  atlas: atlas as unknown as Atlas,
  scenes: { '记事本/prefab/JiShiBen': jiShiBen },
} satisfies BundleContent;
