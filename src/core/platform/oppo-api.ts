import { QuickGame } from './quick-game';
import { settings } from './settings';

/** The game on OPPO phones. */
class Oppo extends QuickGame {
  override Login_custom(onSuccess: (code: string) => void, onFail: () => void): void {
    // OPPO wants its ad service initialised before anything else.
    this.ask('initAdService', { appId: settings.applicationId });
    super.Login_custom(onSuccess, onFail);
  }

  override initGame_custom(): void {
    this.api.reportMonitor?.('game_scene', 0);
    super.initGame_custom();
  }
}

export const OPPOAPI = new Oppo('oppo');
