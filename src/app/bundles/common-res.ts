/*
 * Puts together the content of one bundle: its atlas, its sounds, and its scenes by their paths.
 */
import atlas from '../../../build/art/CommonRes/atlas.json';
import type { Atlas, BundleContent } from '../../engine';
import { getAward } from '../../features/panels/award/get-award';
import { gm } from '../../features/panels/gm/gm';
import { dingYueBox } from '../../features/panels/subscribe/ding-yue-box';
import { commonSounds } from '../../sound/common';
import { guideMask } from '../../ui/guide-mask';
import { specialTipsView } from '../../ui/special-tips-view';

/**
 * The cast by way of `unknown` takes the atlas's shape on trust; `satisfies` still checks the
 * object as a whole and keeps its exact keys.
 */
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
