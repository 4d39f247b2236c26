import { stage } from '../../engine';
import type { RewardedVideoAd } from '../../hosts/platform-api';
import { AppPlatform } from './app-platform';
import { RewardedVideos } from './rewarded-videos';

export type VideoOutcome = 'watched' | 'closed' | 'failed' | 'never';

/** Makes every rewarded video end in the given way, for tests and development. */
export function pretendVideos(outcome: VideoOutcome): void {
  const videos = new RewardedVideos(['pretended'], {});
  const api = { createRewardedVideoAd: () => pretendedAd(outcome) };
  AppPlatform.playVideo_custom = (request) => videos.play(api, request);
}

function pretendedAd(outcome: VideoOutcome): RewardedVideoAd {
  let close: Parameters<RewardedVideoAd['onClose']>[0];
  return {
    onError() {},
    onClose(handler) {
      close = handler;
    },
    load() {
      if (outcome === 'never') return new Promise(() => {});
      return outcome === 'failed' ? Promise.reject() : Promise.resolve();
    },
    async show() {
      stage.nextFrame(() => close({ isEnded: outcome === 'watched' }));
    },
  };
}
