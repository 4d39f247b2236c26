/// <reference types="vite/types/importMeta.d.ts" />

/** Absent where the code runs without having been built. */
const given: Record<string, string | undefined> = import.meta.env ?? {};

/**
 * What belongs to one publisher of the game: addresses, ids, ad units. A build takes them from
 * environment variables or from a file `.env.local`, which stays out of the repository. The defaults
 * reach nobody.
 */
export const settings = {
  /** Part of the key of the local save, so it is the same on every platform and never changes. */
  applicationId: given.VITE_APPLICATION_ID ?? '',
  /** Keeps the cloud copies of the players: "https://host". */
  dataServer: given.VITE_DATA_SERVER ?? '',
  resourceServer: given.VITE_RESOURCE_SERVER ?? '',
  /** Gather what players do. */
  reportServers: {
    douyin: given.VITE_DOUYIN_REPORT_SERVER ?? '',
    wechat: given.VITE_WECHAT_REPORT_SERVER ?? '',
    wechatActions: given.VITE_WECHAT_ACTION_SERVER ?? '',
  },

  /** Ad units of rewarded videos, with commas between them. */
  videos: {
    douyin: list(given.VITE_DOUYIN_VIDEOS ?? 'video-1,video-2,video-3'),
    wechat: list(given.VITE_WECHAT_VIDEOS ?? 'video'),
    qq: list(given.VITE_QQ_VIDEOS ?? 'video'),
    oppo: list(given.VITE_OPPO_VIDEOS ?? 'video'),
    vivo: list(given.VITE_VIVO_VIDEOS ?? 'video'),
  },
  /** Ad unit of the banner on Douyin. */
  banner: given.VITE_DOUYIN_BANNER ?? '',
  /** The picture that goes with the game when a player shares it: its address, and its id at WeChat. */
  sharePicture: {
    imageUrl: given.VITE_SHARE_PICTURE ?? '',
    imageUrlId: given.VITE_SHARE_PICTURE_ID ?? '',
  },
  /** Other games of the publisher: a query for each, by its application id. */
  otherGames: JSON.parse(given.VITE_OTHER_GAMES ?? '{}') as Record<string, string>,
  /** Templates of the messages that a player can subscribe to. */
  notices: {
    douyin: given.VITE_DOUYIN_NOTICE ?? '',
    wechatVersion: given.VITE_WECHAT_VERSION_NOTICE ?? '',
    wechatLevel: given.VITE_WECHAT_LEVEL_NOTICE ?? '',
  },
};

function list(text: string): string[] {
  return text.split(',');
}
