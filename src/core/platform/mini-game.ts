import type { Answers, LoginAnswer, PlatformApi, Question } from '../../hosts/platform-api';
import { tell, within } from './answers';
import { platform } from './platform';
import { RewardedVideos, type VideoRules } from './rewarded-videos';
import { settings } from './settings';

/** Seconds that a platform may take for a login. */
const PATIENCE = 10;

/**
 * The game on a platform for mini games. These are much alike: what differs is data, or a method of
 * the one that differs.
 */
export class MiniGame {
  readonly #videos: RewardedVideos;

  constructor(
    readonly kind: keyof typeof settings.videos,
    videoRules: VideoRules = {},
  ) {
    this.#videos = new RewardedVideos(settings.videos[kind], videoRules);
  }

  /** The platform's global object. Elsewhere it is empty, so that calls do nothing. */
  get api(): PlatformApi {
    const { kind, api } = platform();
    return kind === this.kind ? api : {};
  }

  /** Asks the platform for something; what it doesn't offer fails. */
  ask(question: Question, options: object, { success, fail = ignore }: Answers = {}): void {
    const { api } = this;
    if (api[question]) api[question]({ ...options, success, fail });
    else fail();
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
      this.ask('login', { force: false }, { success, fail });
    });
    tell(within(PATIENCE, login), onSuccess, onFail);
  }

  /** Answers once: whether the video was watched to its end, or that there was none. */
  showRewardedVideoAd_custom(onClose: (watched: boolean) => void, onFailed: () => void): void {
    tell(this.#videos.play(this.api), onClose, onFailed);
  }

  /** Lets the player share the game. */
  share_custom(callback?: (shared: boolean) => void, title?: string, imageUrl?: string): void {
    const answers = { success: () => callback?.(true), fail: () => callback?.(false) };
    this.ask('shareAppMessage', { title, imageUrl }, answers);
  }

  /** Opens another mini game. */
  navigateToMiniProgram_custom(appId: string, path: string, answers: Answers): void {
    this.ask('navigateToMiniProgram', { appId, path }, answers);
  }

  /** Called once, when start-up has finished. */
  initGame_custom(): void {}
}

/** Without a callback for them, some platforms throw failures. */
function ignore(): void {}
