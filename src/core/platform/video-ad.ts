import { after } from '../../engine';
import type { PlatformError, RewardedVideoAd } from '../../hosts/platform-api';

/** Within this time a platform may report the same failure twice. */
const DUPLICATE_SECONDS = 0.2;

type Fail = (error?: PlatformError) => void;

/** The rewarded videos of one of the platform's ads. */
export class VideoAd {
  readonly #ad: RewardedVideoAd;
  // Handlers for the next event of each kind.
  #loaded = () => {};
  #failed: Fail = () => {};

  constructor(
    ad: RewardedVideoAd,
    /** Called whenever a video was closed, however late it appeared. */
    whenClosed: (watched: boolean) => void,
    /** Called when a video fails that has already appeared. */
    private readonly whenBroken: () => void,
  ) {
    this.#ad = ad;
    ad.onLoad?.(() => this.#loaded());
    ad.onError((error) => this.#failed(error));
    ad.onClose((result) =>
      whenClosed(!result || result.isEnded === true || (result.count ?? 0) > 0),
    );
  }

  /**
   * Loads a video, and shows it if it is still wanted by then. Resolves to whether it appeared;
   * rejects with the reason when there is none. Some platforms never answer.
   */
  async open(isWanted: () => boolean): Promise<boolean> {
    const show = async () => {
      if (!isWanted()) return false;
      const appearance = this.#answer((done) => Promise.resolve(this.#ad.show()).then(done));
      const failed = this.#failed;
      await appearance;
      // If another request has asked meanwhile, the next failure is its own.
      if (this.#failed === failed) this.#failed = this.whenBroken;
      return true;
    };
    await this.#load().catch(because('激励视频 广告加载失败'));
    return show()
      .catch(() => this.#load().then(show))
      .catch(because('激励视频 广告显示失败'));
  }

  #load(): Promise<void> {
    return this.#answer((done) => {
      this.#loaded = done;
      return this.#ad.load()?.then(done);
    });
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

function because(reason: string): (error?: PlatformError) => never {
  return (error) => {
    throw new Error(`${reason}${error?.errCode ?? ''}`);
  };
}
