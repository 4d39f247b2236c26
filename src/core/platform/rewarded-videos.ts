import { after } from '../../engine';
import { sounds } from '../../engine/sound';
import type { PlatformApi, RewardedVideoAd } from '../../hosts/platform-api';
import { state } from '../common5/state';
import { showTips_custom } from '../common5/tips';
import { reporting } from './platform';
import { VideoAd } from './video-ad';
import { type VideoRequest, Viewing } from './viewing';

const TOO_OLD = '当前客户端版本过低，无法使用该功能，请升级客户端或关闭后重启更新。';
/** From the press until a video appears, over all ad units together. */
const PATIENCE_SECONDS = 10;

/** How a platform differs from the others in its videos. */
export interface VideoRules {
  /** The game clock stands still while a video loads and plays. */
  readonly stopsClock?: boolean;
  /** Called with the reason when an ad unit had no video. */
  readonly onMiss?: (reason: string) => void;
}

/** Plays rewarded videos, one at a time. The game is silent meanwhile. */
export class RewardedVideos {
  readonly #ads = new Map<string, VideoAd>();
  /** Who asked each ad unit last. */
  readonly #askers = new Map<string, Viewing>();
  #turn = 0;
  #latest: Viewing | undefined;
  #isHeld = false;

  constructor(
    /** The ad units, taken in turn. */
    readonly units: readonly string[],
    readonly rules: VideoRules,
  ) {}

  play(api: PlatformApi, request: VideoRequest): void {
    if (!api.createRewardedVideoAd) {
      api.showModal?.({ title: '提示', content: TOO_OLD, showCancel: false });
      request.onFailed?.();
      return;
    }
    // A double tap must not start a second video.
    if (this.#latest && this.#latest.phase !== 'over') {
      request.onFailed?.();
      return;
    }
    const viewing = new Viewing(request, (phase) => this.#hold(phase !== 'over'));
    this.#latest = viewing;
    after(PATIENCE_SECONDS, () => {
      if (viewing.phase !== 'loading') return;
      viewing.fail();
      showTips_custom('暂时没有视频，请稍后再试');
    });
    void this.#search(api, viewing);
  }

  #hold(isOn: boolean): void {
    if (isOn === this.#isHeld) return;
    this.#isHeld = isOn;
    if (this.rules.stopsClock) state.isVideoAdStopTime = isOn;
    if (isOn) sounds.pause('video');
    else sounds.resume('video');
  }

  /** Tries the ad units from the current one to the end of the list. */
  async #search(api: PlatformApi, viewing: Viewing): Promise<void> {
    const isWanted = () => viewing.phase === 'loading';
    do {
      const unit = this.units[this.#turn] as string;
      this.#turn = (this.#turn + 1) % this.units.length;
      this.#askers.set(unit, viewing);
      try {
        if (await this.#adOf(unit, api).open(isWanted)) this.#giveOut(unit).appear();
        return;
      } catch (error) {
        this.rules.onMiss?.((error as Error).message);
      }
    } while (this.#turn > 0 && isWanted());
    // Meanwhile the late video of an earlier request may be playing for this one.
    if (isWanted()) viewing.fail();
  }

  #adOf(adUnitId: string, api: PlatformApi): VideoAd {
    const known = this.#ads.get(adUnitId);
    if (known) return known;
    const ad = new VideoAd(
      api.createRewardedVideoAd?.({ adUnitId }) as RewardedVideoAd,
      (watched) => {
        this.#askers.get(adUnitId)?.close(watched);
        reporting.service?.reportVideo(watched);
      },
      () => this.#askers.get(adUnitId)?.fail(),
    );
    this.#ads.set(adUnitId, ad);
    return ad;
  }

  /**
   * Who gets the video that an ad unit shows. One that appears late goes to the player's next request, if
   * he is waiting for that by now. They trade places: the first request gets the video of the second,
   * should that appear as well.
   */
  #giveOut(unit: string): Viewing {
    const asker = this.#askers.get(unit) as Viewing;
    const latest = this.#latest as Viewing;
    if (latest.phase === 'over' || asker.isClosed) return asker;
    for (const [other, its] of this.#askers) if (its === latest) this.#askers.set(other, asker);
    this.#askers.set(unit, latest);
    return latest;
  }
}
