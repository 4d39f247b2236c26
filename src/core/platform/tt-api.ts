import { MiniGame } from './mini-game';
import { settings } from './settings';

/** The game on Douyin. */
class Douyin extends MiniGame {
  share_custom(callback: () => void): void {
    this.api.shareAppMessage?.({ complete: callback });
  }
}

export const TTAPI = new Douyin('douyin', {
  units: settings.videos.douyin,
  stopsClock: true,
  onMiss: (failReason) => TTAPI.api.reportAnalytics?.('getVideoFail', { failReason }),
});
