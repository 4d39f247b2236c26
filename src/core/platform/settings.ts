/// <reference types="vite/types/importMeta.d.ts" />

/** `import.meta.env` is absent when the code runs without a build. */
const given: Record<string, string | undefined> = import.meta.env ?? {};

/**
 * The publisher's addresses, ids and ad units. A build takes them from environment variables or
 * from `.env.local`, which stays out of the repository.
 */
export const settings = {
  /** Part of the key of the local save, so it is the same on every platform and never changes. */
  applicationId: given.VITE_APPLICATION_ID || 'return-to-the-mansion',
  /** Keeps the cloud copies of the players: "https://host". */
  dataServer: given.VITE_DATA_SERVER ?? '',
  /** Serves files that may change without a release: "https://host". */
  resourceServer: given.VITE_RESOURCE_SERVER ?? '',

  /** Ad units of rewarded videos, with commas between them. Without any, the rewards are free. */
  videos: {
    douyin: list(given.VITE_DOUYIN_VIDEOS),
    wechat: list(given.VITE_WECHAT_VIDEOS),
    qq: list(given.VITE_QQ_VIDEOS),
    oppo: list(given.VITE_OPPO_VIDEOS),
    vivo: list(given.VITE_VIVO_VIDEOS),
  },
  /** Ad units that are loaded at the start: QQ's box of games, the native ads of OPPO and vivo. */
  preloadedAds: {
    qq: given.VITE_QQ_APP_BOX ?? '',
    oppo: given.VITE_OPPO_NATIVE_AD ?? '',
    vivo: given.VITE_VIVO_NATIVE_AD ?? '',
  },
  /** The picture that goes with the game when a player shares it: its address, and its id at WeChat. */
  sharePicture: {
    imageUrl: given.VITE_SHARE_PICTURE ?? '',
    imageUrlId: given.VITE_SHARE_PICTURE_ID ?? '',
  },
  /** Template of the message that players on Douyin can subscribe to. */
  notice: given.VITE_DOUYIN_NOTICE ?? '',
};

/** The same for what no screen uses yet. Apart, so that a build can leave it out. */
export const extraSettings = {
  /** Hosts of the reporting service. */
  reportServers: {
    douyin: given.VITE_DOUYIN_REPORT_SERVER ?? '',
    wechat: given.VITE_WECHAT_REPORT_SERVER ?? '',
    wechatActions: given.VITE_WECHAT_ACTION_SERVER ?? '',
  },
  /** Trades a Douyin login code for the player's id on the platform. */
  openIdServer: given.VITE_OPEN_ID_SERVER ?? '',
  /** Ad units beside the rewarded videos. */
  adUnits: {
    douyinBanner: given.VITE_DOUYIN_BANNER ?? '',
    douyinInterstitial: given.VITE_DOUYIN_INTERSTITIAL ?? '',
    wechatBanner: given.VITE_WECHAT_BANNER ?? '',
    qqBanner: given.VITE_QQ_BANNER ?? '',
    qqInterstitial: given.VITE_QQ_INTERSTITIAL ?? '',
    /** With commas between them. */
    qqBlocks: given.VITE_QQ_BLOCKS ?? '',
  },
  /** Ids of the places on WeChat where other games are promoted. */
  placements: {
    loop: given.VITE_WECHAT_LOOP_PLACEMENT ?? '',
    banner: given.VITE_WECHAT_BANNER_PLACEMENT ?? '',
    animated: given.VITE_WECHAT_ANIMATED_PLACEMENT ?? '',
    moreGames: given.VITE_WECHAT_MORE_GAMES_PLACEMENT ?? '',
  },
  /** Four other games of the publisher, as JSON: their titles by their application ids. */
  otherGames: given.VITE_OTHER_GAMES ?? '{}',
  /** Templates of the messages that players on WeChat can subscribe to. */
  notices: {
    version: given.VITE_WECHAT_VERSION_NOTICE ?? '',
    level: given.VITE_WECHAT_LEVEL_NOTICE ?? '',
  },
};

export function list(text = ''): string[] {
  return text
    .split(',')
    .map((item) => item.trim())
    .filter(Boolean);
}
