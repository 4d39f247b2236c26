import { AppConfig as config, identityOn } from '../app-config';
import { type PlatformKind, platform } from '../platform';
import { extraSettings, settings } from '../settings';

const { adUnits, placements } = extraSettings;
const NONE = -1;

const appOn = (kind: PlatformKind) => ({
  APP_ID_custom: settings.applicationId,
  gameid_custom: NONE,
  ...identityOn(kind),
});

/** Ids of the places where other games are promoted. Only WeChat has some. */
function placementsOn(kind: PlatformKind) {
  const placement = (id: string) => (kind === 'wechat' && id) || NONE;
  return {
    LoopAdLocationID_custom: placement(placements.loop),
    BannerAdLocationID_custom: placement(placements.banner),
    InsertAdLocationID_custom: NONE,
    AniAdLocationID_custom: placement(placements.animated),
    HistoryLocationID_custom: NONE,
    MoreGameLocationID_custom: placement(placements.moreGames),
  };
}

const miniGameOn = (kind: PlatformKind) => ({ ...appOn(kind), ...placementsOn(kind) });

const constants = Object.assign(config, {
  // What the game is on each platform, whichever it runs on
  ...prefixed('TT_', miniGameOn('douyin')),
  ...prefixed('WX_', miniGameOn('wechat')),
  ...prefixed('QQ_', miniGameOn('qq')),
  ...prefixed('VIVO_', miniGameOn('vivo')),
  ...prefixed('OPPO_', miniGameOn('oppo')),
  ...prefixed('APK_', appOn('android')),

  GameName_custom: '',
  Web_APP_ID_custom: '',
  /** Baidu's code; the game has no build for it. */
  BD_state_custom: 3,
  gameid_custom: NONE,
  closeUseKPSDK_custom: false,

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

/** The configuration, with the ad placements and ad units that no screen uses yet. */
export const AppConfig = withGetters(constants, () => {
  const { kind } = platform();
  return {
    /** WeChat and QQ have the same kind of runtime: 0 is WeChat, 2 is QQ. */
    isWX_TT_QQ_MiniGame_custom: kind === 'qq' ? 2 : 0,
    UseKPSDK_custom: kind === 'wechat' && !constants.closeUseKPSDK_custom,
    ...placementsOn(kind),
  };
});

/** The fields under longer names: "state_custom" as "WX_state_custom". */
function prefixed<Prefix extends string, Fields extends object>(prefix: Prefix, fields: Fields) {
  type Names = { [Name in keyof Fields & string as `${Prefix}${Name}`]: Fields[Name] };
  const entries = Object.entries(fields).map(([name, value]) => [prefix + name, value]);
  return Object.fromEntries(entries) as Names;
}

/** Adds fields that are worked out again whenever one is read. */
function withGetters<Target extends object, Fields extends object>(
  target: Target,
  read: () => Fields,
): Target & Readonly<Fields> {
  for (const name of Object.keys(read()) as (keyof Fields)[]) {
    Object.defineProperty(target, name, { get: () => read()[name], enumerable: true });
  }
  return target as Target & Fields;
}
