/*
 * Puts together a bundle of an atlas and the scenes of several panels, without sounds of its own.
 */
import atlas from '../../../build/art/GameRes/atlas.json';
import type { Atlas, BundleContent } from '../../engine';
import { zhiShangTiSheng } from '../../features/panels/iq-boost/zhi-shang-ti-sheng';
import { setting } from '../../features/panels/settings/setting';
import { ceBianLan } from '../../features/panels/sidebar/ce-bian-lan';
import { juQingTipView } from '../../features/story/hint/hint-view';

/**
 * The functions are handed over uncalled, so loading this module builds no panel yet.
 */
export default {
  atlas: atlas as unknown as Atlas,
  scenes: {
    'JuQingTips/prefab/JuQingTipView': juQingTipView,
    '侧边栏/prefab/Cebianlan': ceBianLan,
    '智商收益提升/prefab/zhiShangTiSheng': zhiShangTiSheng,
    '游戏设置/prefab/setting': setting,
  },
} satisfies BundleContent;
