import { now } from '../../engine';
import type { SharePicture } from '../../hosts/platform-api';
import { MiniGame } from './mini-game';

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
}

export const WXAPI = new WeChat('wechat');
