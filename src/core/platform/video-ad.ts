import { after } from '../../engine';
import type { PlatformError, RewardedVideoAd } from '../../hosts/platform-api';
import { TimeOut, within } from './answers';

/** For loading a video, and again for showing it. */
const TIMEOUT_SECONDS = 10;
/** Within this time a platform may report the same failure twice. */
const DUPLICATE_SECONDS = 0.2;

type Fail = (error?: PlatformError) => void;

/** The rewarded videos of one ad unit. */
export class VideoAd {
  readonly #ad: RewardedVideoAd;
  // Handlers for the next event of each kind.
  #loaded = () => {};
  #failed: Fail = () => {};
  #closed = (_watched: boolean) => {};

  constructor(ad: RewardedVideoAd) {
    this.#ad = ad;
    ad.onLoad?.(() => this.#loaded());
    ad.onError((error) => this.#failed(error));
    ad.onClose((result) => this.#closed(!result || result.isEnded === true));
  }

  /**
   * Resolves to whether the video was watched to its end; rejects with the reason when none was
   * shown.
   */
  play(): Promise<boolean> {
    return new Promise((close, fail) => {
      this.#closed = close;
      this.#open().then(() => {
        // The video is showing now, and can still fail.
        this.#failed = () => fail(new Error('激励视频 广告加载失败'));
      }, fail);
    });
  }

  async #open(): Promise<void> {
    await this.#load().catch(because('激励视频 广告加载失败'));
    await this.#show()
      .catch((error) => {
        // After a time-out the video may yet appear: a second try could show two.
        if (error instanceof TimeOut) throw error;
        return this.#load().then(() => this.#show());
      })
      .catch(because('激励视频 广告显示失败'));
  }

  #load(): Promise<void> {
    const loading = this.#answer((done) => {
      this.#loaded = done;
      return this.#ad.load()?.then(done);
    });
    return within(TIMEOUT_SECONDS, loading);
  }

  #show(): Promise<void> {
    const showing = this.#answer((done) => Promise.resolve(this.#ad.show()).then(done));
    return within(TIMEOUT_SECONDS, showing);
  }

  /**
   * Platforms report a failure through the promise, the error event, or both in quick succession.
   * Rejecting is delayed so that the next attempt doesn't take the duplicate for its own failure.
   */
  #answer(ask: (done: () => void) => Promise<void> | undefined): Promise<void> {
    return new Promise((done, fail) => {
      this.#failed = (error) => after(DUPLICATE_SECONDS, () => fail(error));
      ask(done)?.catch(this.#failed);
    });
  }
}

function because(reason: string): Fail {
  return (error) => {
    throw new Error(`${reason}${error?.errCode ?? ''}`);
  };
}
