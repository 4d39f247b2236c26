import { now } from '../../engine';
import type { Launch, SharePicture } from '../../hosts/platform-api';
import { MiniGame } from './mini-game';
import { settings } from './settings';

/** Who is away for longer than this, in milliseconds, has shared the game. */
const SHARING = 2000;

/** The game on WeChat. */
class WeChat extends MiniGame {
  /** When the player was last sent to share, in milliseconds since the epoch. */
  _lastShareTime_custom = 0;

  /** The platform doesn't say whether the player shared the game; the time that he was away does. */
  override share_custom(callback?: (shared: boolean) => void, title = '', imageUrl = ''): void {
    const { api } = this;
    const back = () => {
      api.offShow?.(back);
      callback?.(now() - this._lastShareTime_custom > SHARING);
    };
    api.onShow?.(back);
    this._lastShareTime_custom = now();
    this.ask('shareAppMessage', { title, imageUrl });
  }

  /** Allows players to share the game from the platform's menu, with these words and picture. */
  SetShareMenu_custom(title: string, picture: SharePicture): void {
    const menus = ['shareAppMessage', 'shareTimeline'];
    this.ask('showShareMenu', { withShareTicket: true, menus });
    this.api.onShareAppMessage?.(() => ({ title, ...picture }));
  }

  /** How the game was opened. */
  getLaunchOptionsSync_custom(): Launch {
    return this.api.getLaunchOptionsSync?.() ?? { scene: 1001, query: {} };
  }

  /** Tells whether the player keeps the game in his own list. */
  checkIsAddedToMyMiniProgram(callback: (added: boolean) => void): void {
    const success = ({ added }: { added: boolean }) => callback(added);
    this.ask('checkIsAddedToMyMiniProgram', {}, { success });
  }

  /** Lets the player subscribe to news of new versions. */
  requestSubscribeMessageNewBanben(success: (result: unknown) => void): void {
    this.ask('requestSubscribeMessage', { tmplIds: [settings.notices.wechatVersion] }, { success });
  }

  /** The same for new levels. */
  requestSubscribeMessageNewGuanka(success: (result: unknown) => void): void {
    this.ask('requestSubscribeMessage', { tmplIds: [settings.notices.wechatLevel] }, { success });
  }
}

export const WXAPI = new WeChat('wechat');
