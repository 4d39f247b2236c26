import { LogUtils } from '../log-utils';
import { MiniGame } from './mini-game';
import { settings } from './settings';

/** The game on vivo phones. */
class Vivo extends MiniGame {
  /** A failed login is tried once more when the player wants it. */
  override Login_custom(onSuccess: (code: string) => void, onFail: () => void): void {
    const giveUp = () => {
      LogUtils.log_custom('vivo 登陆失败！！！重试次数已达上限');
      onFail();
    };
    const ask = () => {
      if (!this.api.showDialog) return giveUp();
      this.api.showDialog({
        title: '提示',
        message: '登录失败，点击确定按钮重试',
        buttons: [{ text: '确定', color: '#33dd44' }],
        success: () => super.Login_custom(onSuccess, giveUp),
        cancel: giveUp,
        fail: giveUp,
      });
    };
    super.Login_custom(onSuccess, ask);
  }
}

export const VIVOAPI = new Vivo('vivo', { units: settings.videos.vivo });
