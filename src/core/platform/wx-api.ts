import { now } from '../../engine';
import { MiniGame } from './mini-game';

/** A share counts when the player was away for longer than this. */
const MIN_SHARE_MS = 2000;

/** The game on WeChat. */
class WeChat extends MiniGame {
  /** When the player was last sent to share, in milliseconds since the epoch. */
  _lastShareTime_custom = 0;

  /**
   * WeChat doesn't report whether the player shared, so it is guessed from how long he was away.
   */
  override share_custom(callback?: (shared: boolean) => void, title = '', imageUrl = ''): void {
    const { api } = this;
    const back = () => {
      api.offShow?.(back);
      callback?.(now() - this._lastShareTime_custom > MIN_SHARE_MS);
    };
    api.onShow?.(back);
    this._lastShareTime_custom = now();
    this.ask('shareAppMessage', { title, imageUrl });
  }
}

export const WXAPI = new WeChat('wechat');
