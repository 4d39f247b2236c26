import { LogUtils } from '../base/log-utils';
import { QuickGame } from './quick-game';

/** The game on vivo phones. */
class Vivo extends QuickGame {
  /** A failed login is tried once more, when the player wants it. */
  override Login_custom(onSuccess: (code: string) => void, onFail: () => void): void {
    const giveUp = () => {
      LogUtils.log_custom('vivo 登陆失败！！！重试次数已达上限');
      onFail();
    };
    const again = {
      title: '提示',
      message: '登录失败，点击确定按钮重试',
      buttons: [{ text: '确定', color: '#33dd44' }],
      cancel: giveUp,
    };
    const success = () => super.Login_custom(onSuccess, giveUp);
    super.Login_custom(onSuccess, () => this.ask('showDialog', again, { success, fail: giveUp }));
  }
}

export const VIVOAPI = new Vivo('vivo');
