import type { Launch } from '../../hosts/platform-api';
import { LogUtils } from '../base/log-utils';
import { kpd_Event } from '../events/event-enum';
import { EventMgr } from '../events/event-mgr';
import type { MiniGame } from './mini-game';
import { OPPOAPI } from './oppo-api';
import { type PlatformKind, platform } from './platform';
import { QQMiniGameAPI } from './qq-api';
import { TTAPI } from './tt-api';
import { watchForUpdate } from './update-check';
import { VIVOAPI } from './vivo-api';
import { WXAPI } from './wx-api';

/** A request for a rewarded video. Exactly one of the two callbacks is called. */
export interface VideoRequest {
  /** Receives whether the video was watched to its end. */
  onClose?: (watched: boolean) => void;
  /** No video could be shown. */
  onFailed?: () => void;
  name?: string;
}

const miniGames = [TTAPI, WXAPI, QQMiniGameAPI, OPPOAPI, VIVOAPI];

/** The adapter of the current mini-game platform; undefined on a page and in a native app. */
function miniGame(): MiniGame | undefined {
  return miniGames.find(({ kind }) => runsOn(kind));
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
  playVideo_custom(request: VideoRequest): void {
    const game = miniGame();
    if (game) {
      game.showRewardedVideoAd_custom(
        (watched) => request.onClose?.(watched),
        () => request.onFailed?.(),
      );
    } else {
      LogUtils.log_custom('playVideo 其他平台 未实现');
      request.onClose?.(true);
    }
  },

  /** Calls back with the launch options whenever the platform shows the game again. */
  PlatformOnShow(callback: (launch: Launch) => void): void {
    platform().api.onShow?.((launch = {}) => callback(launch));
  },

  PlatformOnHide(callback: () => void): void {
    platform().api.onHide?.(() => callback());
  },

  /** Lets the player share the game. Calls back whether he did or not. */
  PlatformShare(callback: () => void, title?: string, imageUrl?: string): void {
    const game = miniGame();
    if (game) game.share_custom(() => callback(), title, imageUrl);
    else callback();
  },

  /** Looks for a new version of the game while this one runs. */
  checkUpdate_custom(): void {
    watchForUpdate(platform().api);
  },

  /** Called once, when start-up has finished. */
  initGame_custom(): void {
    miniGame()?.initGame_custom();
  },

  /** Called after each start-up bundle has loaded. */
  loadSubpackageFinish_custom(_bundle: string): void {},

  /** Shows the platform's own toast. */
  showToast_custom(text: string): void {
    platform().api.showToast?.({ title: text, message: text, icon: 'none' });
  },

  /** Opens another mini game. */
  navigateToMiniProgram_custom(
    target?: { appid: string; url: string; title: string },
    payload?: unknown,
  ): void {
    if (!target) return;
    LogUtils.log_custom(`跳转游戏： ${target.title}`);
    miniGame()?.navigateToMiniProgram_custom(target.appid, target.url, {
      success: () => LogUtils.log_custom('跳转成功'),
      fail() {
        LogUtils.log_custom('跳转失败');
        EventMgr.emitEvent_custom(kpd_Event.kpd_ADKRQ_ClickQuit_custom, payload);
      },
    });
  },
};
