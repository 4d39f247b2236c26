import { after, clock } from '../../engine';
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
/** The game stands still while a video plays: all that is reported of it then comes within this time. */
const REPORT_SECONDS = 0.2;

/** How a platform differs from the others in its videos. */
export interface VideoRules {
  /** The game clock stands still while a video loads and plays. */
  readonly stopsClock?: boolean;
  /** Called with the reason when an ad unit had no video. */
  readonly onMiss?: (reason: string) => void;
}

/** A video that was asked for, and who will get it. */
interface Order {
  viewing: Viewing;
}

/** Plays rewarded videos, one at a time. The game is silent meanwhile. */
export class RewardedVideos {
  /** A platform has one ad for all units, or one for each. */
  readonly #ads = new WeakMap<RewardedVideoAd, VideoAd>();
  /** Who watches a video or, before one appears, asked last. */
  #viewer: Viewing | undefined;
  /** The requests whose video can still be closed, oldest first. */
  readonly #open = new Set<Viewing>();
  #turn = 0;
  #latest: Order | undefined;
  /** When a video was closed since the latest request, by the game's clock. */
  #closedAt = Number.NEGATIVE_INFINITY;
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
    if (this.#isHeld) {
      request.onFailed?.();
      return;
    }
    const viewing = new Viewing(request, (phase) => this.#hold(phase !== 'over'));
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
    const order = { viewing };
    this.#latest = order;
    this.#viewer = viewing;
    this.#closedAt = Number.NEGATIVE_INFINITY;
    this.#open.add(viewing);
    const isWanted = () => viewing.phase === 'loading';
    do {
      const unit = this.units[this.#turn] as string;
      this.#turn = (this.#turn + 1) % this.units.length;
      try {
        if (await this.#adOf(unit, api).open(isWanted)) return this.#giveOut(order);
      } catch (error) {
        this.rules.onMiss?.((error as Error).message);
      }
    } while (this.#turn > 0 && isWanted());
    this.#open.delete(order.viewing);
    // Meanwhile the late video of an earlier request may be playing for this one.
    if (isWanted()) viewing.fail();
  }

  #adOf(adUnitId: string, api: PlatformApi): VideoAd {
    const ad = api.createRewardedVideoAd?.({ adUnitId }) as RewardedVideoAd;
    const known = this.#ads.get(ad);
    if (known) return known;
    const videoAd = new VideoAd(
      ad,
      (watched) => {
        this.#closed(watched);
        reporting.service?.reportVideo(watched);
      },
      () => this.#viewer?.fail(),
    );
    this.#ads.set(ad, videoAd);
    return videoAd;
  }

  /** Whoever has had his video already has just closed the late one of another request. */
  #closed(watched: boolean): void {
    const [late] = this.#open;
    const viewer = this.#viewer?.isClosed && late ? late : (this.#viewer as Viewing);
    this.#open.delete(viewer);
    this.#closedAt = clock.time;
    viewer.close(watched);
  }

  /**
   * The video of an order has appeared. If it is late and the player waits for his next one by now, they
   * trade places: the first request gets the video of the second, should that appear as well.
   */
  #giveOut(order: Order): void {
    // Some platforms answer two orders by one video.
    if (this.#viewer?.phase === 'playing') return;
    const latest = this.#latest as Order;
    // He may have watched and closed it before the platform says that it has appeared.
    const hasSeen = latest.viewing.isClosedUnannounced;
    if ((latest.viewing.phase === 'loading' || hasSeen) && !order.viewing.isClosed)
      [order.viewing, latest.viewing] = [latest.viewing, order.viewing];
    // It was the video that has just been closed.
    if (!order.viewing.isClosed && clock.time - this.#closedAt < REPORT_SECONDS) return;
    this.#viewer = order.viewing;
    order.viewing.appear();
  }
}
