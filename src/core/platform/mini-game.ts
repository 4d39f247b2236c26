import { tell, within } from './answers';
import { type Platform, type PlatformKind, platform } from './platform';
import type { LoginAnswer, PlatformApi } from './platform-api';
import { RewardedVideos, type VideoRules } from './rewarded-videos';

/** Seconds that a platform may take for a login. */
const PATIENCE = 10;

/**
 * The game on a platform for mini games. These are much alike: what differs is data, or a method of
 * the one that differs.
 */
export class MiniGame {
  readonly #videos: RewardedVideos;

  constructor(
    readonly kind: PlatformKind,
    videos: VideoRules,
  ) {
    this.#videos = new RewardedVideos(videos);
  }

  /** The platform's global object. Elsewhere it is empty, so that calls do nothing. */
  get api(): PlatformApi {
    const { kind, api }: Platform = platform();
    return kind === this.kind ? api : {};
  }

  /** Answers once, with a code for the data server or with a failure. */
  Login_custom(onSuccess: (code: string) => void, onFail: () => void): void {
    const login = new Promise<string>((done, fail) => {
      const success = ({ code = '', data }: LoginAnswer) => {
        const found = code || data?.token;
        if (found) done(found);
        else fail();
      };
      // Nobody is asked to register before he has seen the game.
      if (this.api.login) this.api.login({ force: false, success, fail });
      else fail();
    });
    tell(within(PATIENCE, login), onSuccess, onFail);
  }

  /** Answers once: whether the video was watched to its end, or that there was none. */
  showRewardedVideoAd_custom(onClose: (watched: boolean) => void, onFailed: () => void): void {
    tell(this.#videos.play(this.api), onClose, onFailed);
  }

  /** Once, when the main scene opens. */
  initGame_custom(): void {}
}
