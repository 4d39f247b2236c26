import { AppConfig as config } from '../app-config';
import { platform } from '../platform';
import { extraSettings, settings } from '../settings';

const { adUnits, placements } = extraSettings;
const NONE = -1;

/** Only WeChat has placements. */
const placement = (id: string) => (platform().kind === 'wechat' && id) || NONE;

/** The configuration, with the ad placements and ad units that no screen uses yet. */
export const AppConfig = withGetters(config, {
  GameName_custom: '',
  Web_APP_ID_custom: '',
  /** Baidu's code; the game has no build for it. */
  BD_state_custom: 3,
  /** WeChat and QQ have the same kind of runtime: 0 is WeChat, 2 is QQ. */
  get isWX_TT_QQ_MiniGame_custom() {
    return platform().kind === 'qq' ? 2 : 0;
  },
  gameid_custom: NONE,
  closeUseKPSDK_custom: false,
  get UseKPSDK_custom() {
    return platform().kind === 'wechat' && !this.closeUseKPSDK_custom;
  },

  get LoopAdLocationID_custom() {
    return placement(placements.loop);
  },
  get BannerAdLocationID_custom() {
    return placement(placements.banner);
  },
  get AniAdLocationID_custom() {
    return placement(placements.animated);
  },
  get MoreGameLocationID_custom() {
    return placement(placements.moreGames);
  },
  InsertAdLocationID_custom: NONE,
  HistoryLocationID_custom: NONE,

  adUnitId_custom: settings.videos.wechat[0],
  bannerAdUnitId_custom: adUnits.wechatBanner,
  InsAdUnitId_custom: adUnits.wechatBanner,
  tt_adUnitId_custom: settings.videos.douyin[0],
  tt_adUnitIdArr_custom: settings.videos.douyin,
  tt_bannerAdUnitId_custom: adUnits.douyinBanner,
  tt_InsAdUnitId_custom: adUnits.douyinInterstitial,
  tt_templateId_custom: '',
  qq_adUnitId_custom: settings.videos.qq[0],
  qq_bannerAdUnitId_custom: adUnits.qqBanner,
  qq_InsAdUnitId_custom: adUnits.qqInterstitial,
  qq_AppBoxId_custom: settings.preloadedAds.qq,
  qq_blockAdArray_custom: adUnits.qqBlocks.split(',').filter(Boolean),
});

/** Like `Object.assign`, which would read each getter only once. */
function withGetters<Target extends object, More extends object>(target: Target, more: More) {
  return Object.defineProperties(target, Object.getOwnPropertyDescriptors(more)) as Target & More;
}
