/*
 * Gathers the atlas, sounds and scene builders that the bundle index provides as "CommonRes". The
 * scene keys must match the paths given to `addScene`, which calls the builder it finds.
 */
import atlas from '../../build/art/CommonRes/atlas.json';
import { getAward } from '../award/get-award';
import type { Atlas, BundleContent } from '../engine';
import { gm } from '../gm/gm';
import { commonSounds } from '../sound/common';
import { dingYueBox } from '../subscribe/ding-yue-box';
import { guideMask } from '../ui/guide-mask';
import { specialTipsView } from '../ui/special-tips-view';

export default {
  atlas: atlas as unknown as Atlas,
  sounds: commonSounds,
  scenes: {
    'prefab/dingYueBox': dingYueBox,
    'prefab/getAward': getAward,
    'prefab/GM': gm,
    'prefab/GuideMskNode': guideMask,
    'prefab/specialTipsView': specialTipsView,
  },
} satisfies BundleContent;
