/*
 * Puts together the atlas, the sounds and the scene of a bundle that is imported only on demand.
 */
import atlas from '../../../build/art/LinJiaDaYuan/atlas.json';
import type { Atlas, BundleContent } from '../../engine';
import { linJiaDaYuan } from '../../features/story/scenes/lin-jia-da-yuan/scene';
import { sounds } from '../../features/story/scenes/lin-jia-da-yuan/sounds';

export default {
  atlas: atlas as unknown as Atlas,
  sounds,
  scenes: { 'prefab/LinJiaDaYuan': linJiaDaYuan },
} satisfies BundleContent;
