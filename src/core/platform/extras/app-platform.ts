import { LogUtils } from '../../base/log-utils';
import { kpd_Event } from '../../events/event-enum';
import { EventMgr } from '../../events/event-mgr';
import { AppPlatform as facade, miniGame } from '../app-platform';

const CANCELLED = 'navigateToMiniProgram:fail cancel';

/** The platform's services, with those that no screen uses yet. */
export const AppPlatform = Object.assign(facade, {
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
    LogUtils.log_custom(`跳转游戏： ${target.title}`);
    miniGame()?.navigateToMiniProgram_custom(target.appid, target.url, {
      success: () => LogUtils.log_custom('跳转成功'),
      fail(error) {
        LogUtils.log_custom('跳转失败');
        EventMgr.emitEvent_custom(kpd_Event.kpd_ADKRQ_ClickQuit_custom);
        if (!facade.is_WECHAT_GAME_custom() || error?.errMsg !== CANCELLED) return;
        EventMgr.emitEvent_custom(kpd_Event.kpd_ADKRQ_ClickQuit_custom, payload);
      },
    });
  },
});
