import { now } from '../../../engine';
import type { Answers, BannerAd, PlatformApi } from '../../../hosts/platform-api';
import { LogUtils } from '../../base/log-utils';
import { User } from '../../save/user';
import { AppPlatform } from '../app-platform';
import { recordIn, request } from '../request';
import { extraSettings } from '../settings';
import { TTAPI as douyin } from '../tt-api';

/** In points. The real height is known when the platform has found an ad. */
const BANNER = { width: 150, height: 84.375 };
const BANNER_REFRESH_SECONDS = 30;
const TIMEOUT_SECONDS = 15;

const { startRecord_custom, stopRecord_custom } = douyin;

/** The Douyin adapter, with the members that no screen uses yet. */
export const TTAPI = Object.assign(douyin, {
  // When the screen was last recorded, in milliseconds since the epoch
  startDate: 0,
  stopDate: 0,
  /** For `getOpenID`. */
  loginCode: '',
  fourGridGamePanel: null as unknown,
  _banner_custom: null as BannerAd | null,

  startRecord_custom(duration?: number): void {
    if (AppPlatform.is_TT_GAME_custom()) TTAPI.startDate = now();
    startRecord_custom.call(douyin, duration);
  },

  stopRecord_custom(): void {
    if (AppPlatform.is_TT_GAME_custom()) TTAPI.stopDate = now();
    stopRecord_custom.call(douyin);
  },

  ttLogin_custom: (success: (code: string) => void, fail: () => void): void =>
    douyin.Login_custom(success, fail),

  /** Shows the platform's list of other games. */
  showMoreGamesModal_custom: (success?: Answers['success'], fail?: Answers['fail']): void =>
    douyin.ask('showMoreGamesModal', { appLaunchOptions: [] }, { success, fail }),

  onShow(): void {},

  /** Stores the player's id on the platform in the save record. A failure changes nothing. */
  async getOpenID(): Promise<void> {
    if (!TTAPI.loginCode) return;
    const url = `${extraSettings.openIdServer}/api/getopenid`;
    const body = JSON.stringify({ GameName: 'mkpfos', Anonymous_code: '', Code: TTAPI.loginCode });
    try {
      const { statusCode, data } = await request(url, TIMEOUT_SECONDS, body);
      if (statusCode < 200 || statusCode > 299) return;
      const { msg, openid } = recordIn(data) as { msg?: unknown; openid?: unknown };
      if (msg === 'OK' && typeof openid === 'string') User.setOtherplatformUserid(openid);
    } catch (error) {
      LogUtils.log_custom('getOpenID:', error);
    }
  },

  /** Opens the profile page of the game's account. */
  followTTCount(): void {
    douyin.ask('openAwemeUserProfile', {});
  },

  showBanner_custom(): void {
    TTAPI._banner_custom ??= createBanner(douyin.api);
    TTAPI._banner_custom?.show();
  },

  hideBanner_custom(): void {
    TTAPI._banner_custom?.hide();
  },

  /** Promotes four other games of the publisher. */
  createGridGamePanel(): void {
    try {
      const games = Object.entries<string>(JSON.parse(extraSettings.otherGames));
      const queries = games.map(([id, title], place) => [id, `age=${place + 1}&name=${title}`]);
      const query = Object.fromEntries(queries);
      const options = { gridCount: 'four', size: 'large', query };
      TTAPI.fourGridGamePanel = douyin.api.createGridGamePanel?.(options);
    } catch (error) {
      LogUtils.log_custom('创建游戏推荐组件失败', error);
    }
  },
});

/** An ad in the middle of the lower edge. */
function createBanner(api: PlatformApi): BannerAd | null {
  const window = api.getSystemInfoSync?.();
  const adUnitId = extraSettings.adUnits.douyinBanner;
  if (!adUnitId || !window) return null;
  const place = ({ width, height }: typeof BANNER) => ({
    left: (window.windowWidth - width) / 2,
    top: window.windowHeight - height,
  });
  const style = { width: BANNER.width, ...place(BANNER) };
  const ad = api.createBannerAd?.({ adUnitId, adIntervals: BANNER_REFRESH_SECONDS, style });
  ad?.onResize((size) => Object.assign(ad.style, place(size)));
  return ad ?? null;
}
