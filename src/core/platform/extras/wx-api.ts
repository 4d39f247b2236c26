import type { Answers, Launch } from '../../../hosts/platform-api';
import { LogUtils } from '../../base/log-utils';
import { platform } from '../platform';
import { extraSettings } from '../settings';
import { watchForUpdate } from '../update-check';
import { WXAPI as wechat } from '../wx-api';
import { jumpFrom } from './jumps';
import AppSwitchConfig from './switches/app-switch-config';

/** Stands for the launch options on other platforms. */
const PLAIN_LAUNCH = { scene: 1001, query: '', shareTicket: '', appId: '', extraData: '' };

/** The master switch of the rapid-click banner. Nothing in the game turns it on. */
export const WudianMgr = { wudianFlag_custom: false };

/** Records the screen on WeChat. */
export class GameRecorder {
  /** Records for at most `duration` seconds. */
  start(duration = 300): void {
    wechat.api.getGameRecorder?.().start({ duration });
  }

  stop(): void {
    wechat.api.getGameRecorder?.().stop();
  }
}

/** The WeChat adapter, with the members that no screen uses yet. */
export const WXAPI = Object.assign(wechat, {
  GameRecorder_custom: new GameRecorder(),
  _crazyClickShowCounter_custom: 0,

  /** Whether the rapid-click banner is due: at every nth call, as the switch file says. */
  tryShowWXCrazyClick_custom(): boolean {
    const switches = AppSwitchConfig.getAppSwitchData_custom()?.wxcfg_custom;
    if (!WudianMgr.wudianFlag_custom || switches?.kuangdianBanner_custom !== 1) return false;
    const isDue = ++WXAPI._crazyClickShowCounter_custom >= switches.kuangdianLevelSpcacing_custom;
    if (isDue) WXAPI._crazyClickShowCounter_custom = 0;
    return isDue;
  },

  wxLogin_custom: (success: (code: string) => void, fail: () => void = () => {}): void =>
    wechat.Login_custom(success, fail),

  navigateToMiniProgram_custom: jumpFrom(wechat),

  /** Allows players to share the game from the platform's menu, with this title and picture. */
  SetShareMenu_custom(
    title: string,
    imageUrl: string,
    success?: Answers['success'],
    fail?: Answers['fail'],
    complete?: Answers['complete'],
  ): void {
    if (platform().kind !== wechat.kind) return;
    wechat.ask('showShareMenu', { withShareTicket: false }, { success, fail, complete });
    wechat.api.onShareAppMessage?.(() => ({ title, imageUrl }));
  },

  checkUpdate_custom(): void {
    watchForUpdate(wechat.api);
  },

  /** Logs the ad through which the player returns to the game, if any. */
  wxOnShow_custom(): void {
    wechat.api.onShow?.(({ query } = {}) =>
      LogUtils.log_custom(query?.gdt_vid, query?.weixinadinfo),
    );
  },

  /** The game shows no interstitial ads. */
  showInterstitialAd_custom(): void {},

  /** How the game was opened. */
  getLaunchOptionsSync_custom(): Launch | typeof PLAIN_LAUNCH {
    return wechat.api.getLaunchOptionsSync?.() ?? PLAIN_LAUNCH;
  },

  /** Asks whether the player has added the game to his own list. */
  checkIsAddedToMyMiniProgram(callback: (added: boolean) => void): void {
    const success = ({ added }: { added: boolean }) => callback(added);
    wechat.ask('checkIsAddedToMyMiniProgram', {}, { success });
  },

  /** Lets the player subscribe to news of new versions. */
  requestSubscribeMessageNewBanben(success: (result: unknown) => void): void {
    wechat.ask(
      'requestSubscribeMessage',
      { tmplIds: [extraSettings.notices.version] },
      { success },
    );
  },

  /** Lets the player subscribe to news of new levels. */
  requestSubscribeMessageNewGuanka(success: (result: unknown) => void): void {
    wechat.ask('requestSubscribeMessage', { tmplIds: [extraSettings.notices.level] }, { success });
  },
});
