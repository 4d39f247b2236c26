import { after, stage } from '../../engine';
import type { RewardedVideoAd } from '../../hosts/platform-api';
import { AppPlatform } from './app-platform';
import { RewardedVideos } from './rewarded-videos';

/** 'late' is watched too, but appears when the wait for it was given up seconds ago. */
export type VideoOutcome = 'watched' | 'closed' | 'failed' | 'never' | 'late';

/** From the press to a late video. */
const LATE_SECONDS = 13;

/** Makes every rewarded video end in the given way, for tests and development. */
export function pretendVideos(outcome: VideoOutcome): void {
  const videos = new RewardedVideos(['pretended'], {});
  const ad = pretendedAd(outcome);
  const api = { createRewardedVideoAd: () => ad };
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
      if (outcome === 'late') await new Promise<void>((appear) => after(LATE_SECONDS, appear));
      stage.nextFrame(() => close({ isEnded: outcome !== 'closed' }));
    },
  };
}
