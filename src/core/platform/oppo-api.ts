import { MiniGame } from './mini-game';
import { settings } from './settings';

/** The game on OPPO phones. */
class Oppo extends MiniGame {
  override initGame_custom(): void {
    this.api.reportMonitor?.('game_scene', 0);
  }
}

export const OPPOAPI = new Oppo('oppo', { units: settings.videos.oppo });
