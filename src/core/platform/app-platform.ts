import type { Launch } from '../../hosts/platform-api';
import { LogUtils } from '../base/log-utils';
import type { MiniGame } from './mini-game';
import { OPPOAPI } from './oppo-api';
import { type PlatformKind, platform } from './platform';
import { QQMiniGameAPI } from './qq-api';
import { TTAPI } from './tt-api';
import { watchForUpdate } from './update-check';
import type { VideoRequest } from './viewing';
import { VIVOAPI } from './vivo-api';
import { WXAPI } from './wx-api';

export type { VideoRequest };

const miniGames = [TTAPI, WXAPI, QQMiniGameAPI, OPPOAPI, VIVOAPI];

/** The adapter of the current mini-game platform; undefined on a page and in a native app. */
export function miniGame(): MiniGame | undefined {
  return miniGames.find(({ kind }) => runsOn(kind));
}

/** Only Douyin and WeChat are asked for sharing, updates, and news of showing and hiding. */
function douyinOrWeChat(): MiniGame | undefined {
  return [TTAPI, WXAPI].find(({ kind }) => runsOn(kind));
}

function runsOn(kind: PlatformKind): boolean {
  return platform().kind === kind;
}

/** The services of the platform that the game runs on. Where one is missing, nothing happens. */
export const AppPlatform = {
  is_TT_GAME_custom: () => runsOn('douyin'),
  is_WECHAT_GAME_custom: () => runsOn('wechat'),
  is_QQ_PLAY_custom: () => runsOn('qq'),
  is_OPPO_GAME_custom: () => runsOn('oppo'),
  is_VIVO_GAME_custom: () => runsOn('vivo'),
  is_Android_custom: () => runsOn('android'),
  is_Iphone_custom: () => runsOn('iphone'),

  /**
   * Logs in on the platform, which gives a code for the data server. Exactly one callback is
   * called, also when the platform never answers. `onNoLogin` is for platforms without a login.
   */
  loginPlatform_custom(
    onSuccess: (code: string) => void,
    onFail?: () => void,
    onNoLogin: (() => void) | undefined = onFail,
  ): void {
    const game = miniGame();
    if (game) game.Login_custom(onSuccess, () => onFail?.());
    else onNoLogin?.();
  },

  /** Shows a rewarded video. On platforms without videos the reward is granted at once. */
  playVideo_custom({ onClose, onFailed, name, onPhase }: VideoRequest): void {
    const game = miniGame();
    if (!game) LogUtils.log_custom('playVideo 其他平台 未实现');
    (game ?? TTAPI).showRewardedVideoAd_custom(onClose, onFailed, name, onPhase);
  },

  /** Calls back with the launch options whenever the platform shows the game again. */
  PlatformOnShow(callback: (launch: Launch) => void): void {
    douyinOrWeChat()?.api.onShow?.((launch = {}) => callback(launch));
  },

  PlatformOnHide(callback: () => void): void {
    douyinOrWeChat()?.api.onHide?.(() => callback());
  },

  /** Lets the player share the game. Calls back whether he did or not. */
  PlatformShare(callback: () => void, title?: string, imageUrl?: string): void {
    const game = douyinOrWeChat();
    if (game) game.share_custom(() => callback(), title, imageUrl);
    else callback();
  },

  /** Looks for a new version of the game while this one runs. */
  checkUpdate_custom(): void {
    watchForUpdate(douyinOrWeChat()?.api ?? {});
  },

  /** Called once, when start-up has finished. */
  initGame_custom(): void {
    miniGame()?.initGame_custom();
  },

  /** Called after each start-up bundle has loaded. */
  loadSubpackageFinish_custom(_bundle: string): void {},
};
