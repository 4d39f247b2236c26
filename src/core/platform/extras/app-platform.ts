import type { Launch, PlatformError } from '../../../hosts/platform-api';
import { LogUtils } from '../../base/log-utils';
import { EventMgr, kpd_Event } from '../../events';
import { AppPlatform as facade, miniGame } from '../app-platform';
import { jumpFrom, OPPOAPI } from './jumps';
import { TTAPI } from './tt-api';

const CANCELLED = 'navigateToMiniProgram:fail cancel';

const { PlatformOnShow } = facade;

/** The platform's services, with those that no screen uses yet. */
export const AppPlatform = Object.assign(facade, {
  PlatformResSubName_custom: 'PlatformRes',
  /** Whether WeChat has shown the game again. */
  isBackGameWX: false,

  PlatformOnShow(callback: (launch: Launch) => void): void {
    PlatformOnShow((launch) => {
      callback(launch);
      AppPlatform.isBackGameWX = facade.is_WECHAT_GAME_custom();
    });
  },

  /** Shows the platform's own toast, except on WeChat. */
  showToast_custom(text: string): void {
    if (facade.is_WECHAT_GAME_custom()) return;
    miniGame()?.api.showToast?.({ title: text, message: text, icon: 'none' });
  },

  /**
   * Opens another mini game. A failure raises an event; when a player on WeChat cancels, it is
   * raised once more, with the payload.
   */
  navigateToMiniProgram_custom(
    target?: { appid: string; url: string; title: string },
    payload?: unknown,
  ): void {
    if (!target) return;
    const { appid, title, url } = target;
    LogUtils.log_custom(`跳转游戏： ${title}`);
    const success = () => LogUtils.log_custom('跳转成功');
    const complete = () => LogUtils.log_custom('跳转完成');
    const fail = (error?: PlatformError) => {
      LogUtils.log_custom('跳转失败');
      EventMgr.emitEvent_custom(kpd_Event.kpd_ADKRQ_ClickQuit_custom);
      if (!facade.is_WECHAT_GAME_custom() || error?.errMsg !== CANCELLED) return;
      LogUtils.log_custom('用户取消跳转');
      EventMgr.emitEvent_custom(kpd_Event.kpd_ADKRQ_ClickQuit_custom, payload);
    };
    const game = miniGame();
    if (game === TTAPI) TTAPI.showMoreGamesModal_custom(success, fail);
    else if (game === OPPOAPI) {
      OPPOAPI.navigateToMiniProgram_custom(appid, title, url, success, fail, complete);
    } else if (game) jumpFrom(game)(appid, url, success, fail, complete);
  },
});
