import atlas from '../../build/art/CommonRes/atlas.json';
import type { Atlas, BundleContent } from '../engine';
import { commonSounds } from '../sound/common';
import { guideMask } from '../ui/guide-mask';
import { specialTipsView } from '../ui/special-tips-view';

export default {
  atlas: atlas as unknown as Atlas,
  sounds: commonSounds,
  scenes: { 'prefab/GuideMskNode': guideMask, 'prefab/specialTipsView': specialTipsView },
} satisfies BundleContent;
