import type { PreloadedAd } from '../../hosts/platform-api';
import { MiniGame } from './mini-game';
import { preload } from './preload';
import { settings } from './settings';

/** What the platforms of OPPO and vivo have in common. */
export class QuickGame extends MiniGame {
  declare readonly kind: 'oppo' | 'vivo';
  /** An ad whose picture and text the game would draw itself. */
  nativeAd: PreloadedAd | undefined;

  override initGame_custom(): void {
    this.LoadCahcedNativeAd_custom();
  }

  LoadCahcedNativeAd_custom(): void {
    const adUnitId = settings.preloadedAds[this.kind];
    if (adUnitId) this.nativeAd = preload(this.api.createNativeAd?.({ adUnitId, posId: adUnitId }));
  }
}
