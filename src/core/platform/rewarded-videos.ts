import { sounds } from '../../engine/sound';
import type { PlatformApi, RewardedVideoAd } from '../../hosts/platform-api';
import { state } from '../common5/state';
import { reporting } from './platform';
import { VideoAd } from './video-ad';

const TOO_OLD = '当前客户端版本过低，无法使用该功能，请升级客户端或关闭后重启更新。';

/** How a platform differs from the others in its videos. */
export interface VideoRules {
  /** The game clock stands still while a video plays. */
  readonly stopsClock?: boolean;
  /** Called with the reason when an ad unit had no video. */
  readonly onMiss?: (reason: string) => void;
}

/** Plays rewarded videos, one at a time. The game is silent meanwhile. */
export class RewardedVideos {
  readonly #ads = new Map<string, VideoAd>();
  #turn = 0;
  #isPlaying = false;

  constructor(
    /** The ad units, taken in turn. */
    readonly units: readonly string[],
    readonly rules: VideoRules,
  ) {}

  /** Resolves to whether the video was watched to its end; rejects when none could be shown. */
  async play(api: PlatformApi): Promise<boolean> {
    if (!api.createRewardedVideoAd) {
      api.showModal?.({ title: '提示', content: TOO_OLD, showCancel: false });
      throw new Error(TOO_OLD);
    }
    // A double tap must not start a second video.
    if (this.#isPlaying) throw new Error('A video is under way');
    this.#hold(true);
    try {
      return await this.#playNext(api);
    } finally {
      this.#hold(false);
    }
  }

  #hold(isPlaying: boolean): void {
    this.#isPlaying = isPlaying;
    if (this.rules.stopsClock) state.isVideoAdStopTime = isPlaying;
    if (isPlaying) sounds.pause('video');
    else sounds.resume('video');
  }

  /** Tries the ad units from the current one to the end of the list. */
  async #playNext(api: PlatformApi): Promise<boolean> {
    const unit = this.units[this.#turn] as string;
    this.#turn = (this.#turn + 1) % this.units.length;
    try {
      const watched = await this.#adOf(unit, api).play();
      reporting.service?.reportVideo(watched);
      return watched;
    } catch (error) {
      this.rules.onMiss?.((error as Error).message);
      if (this.#turn === 0) throw error;
      return this.#playNext(api);
    }
  }

  #adOf(adUnitId: string, api: PlatformApi): VideoAd {
    const known = this.#ads.get(adUnitId);
    if (known) return known;
    const ad = new VideoAd(api.createRewardedVideoAd?.({ adUnitId }) as RewardedVideoAd);
    this.#ads.set(adUnitId, ad);
    return ad;
  }
}
