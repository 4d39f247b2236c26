import type { PreloadedAd } from '../../hosts/platform-api';
import { MiniGame } from './mini-game';
import { preload } from './preload';
import { settings } from './settings';

/** The game on QQ. */
class QQ extends MiniGame {
  /** An ad that shows a box of other games. */
  appBox: PreloadedAd | undefined;

  override initGame_custom(): void {
    this.LoadAppBoxAd_custom();
  }

  LoadAppBoxAd_custom(): void {
    const adUnitId = settings.preloadedAds.qq;
    if (adUnitId) this.appBox = preload(this.api.createAppBox?.({ adUnitId }));
  }
}

export const QQMiniGameAPI = new QQ('qq');
