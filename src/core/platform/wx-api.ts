import { now } from '../../engine';
import { MiniGame } from './mini-game';
import { settings } from './settings';

/** Who is away for longer than this, in milliseconds, has shared the game. */
const SHARING = 2000;

/** The game on WeChat. */
class WeChat extends MiniGame {
  /** When the player was last sent to share, in milliseconds since the epoch. */
  _lastShareTime_custom = 0;

  /** Lets the player share the game. The platform doesn't say whether he did, the time he needs does. */
  share_custom(callback?: (shared: boolean) => void, title = '', imageUrl = ''): void {
    const { api } = this;
    const back = () => {
      api.offShow?.(back);
      callback?.(now() - this._lastShareTime_custom > SHARING);
    };
    api.onShow?.(back);
    this._lastShareTime_custom = now();
    api.shareAppMessage?.({ title, imageUrl });
  }
}

export const WXAPI = new WeChat('wechat', { units: settings.videos.wechat });
