import type { Answers, LoginAnswer, PlatformApi, Question } from '../../hosts/platform-api';
import { tell, within } from './answers';
import { platform } from './platform';
import { RewardedVideos, type VideoRules } from './rewarded-videos';
import { settings } from './settings';
import type { VideoRequest } from './viewing';

const LOGIN_TIMEOUT_SECONDS = 10;

/**
 * The adapter for a mini-game platform. The platforms are much alike; subclasses add the
 * differences.
 */
export class MiniGame {
  readonly #videos: RewardedVideos;

  constructor(
    readonly kind: keyof typeof settings.videos,
    videoRules: VideoRules = {},
  ) {
    this.#videos = new RewardedVideos(settings.videos[kind], videoRules);
  }

  /** The platform's global object. On any other platform it is empty, so that calls do nothing. */
  get api(): PlatformApi {
    const { kind, api } = platform();
    return kind === this.kind ? api : {};
  }

  /** Calls a function of the platform; `fail` is called if the platform lacks it. */
  ask(question: Question, options: object, { fail = ignore, ...others }: Answers = {}): void {
    const { api } = this;
    if (api[question]) api[question]({ ...options, fail, ...others });
    else fail();
  }

  /** Calls exactly one callback; `onSuccess` receives the code for the data server. */
  Login_custom(onSuccess: (code: string) => void, onFail: () => void): void {
    const login = new Promise<string>((done, fail) => {
      const success = ({ code = '', data }: LoginAnswer) => {
        const found = code || data?.token;
        if (found) done(found);
        else fail();
      };
      // Don't force a player to register before he has seen the game.
      this.ask('login', { force: false }, { success, fail });
    });
    tell(within(LOGIN_TIMEOUT_SECONDS, login), onSuccess, onFail);
  }

  /** Away from its platform, and without ad units, the reward is granted at once. */
  showRewardedVideoAd_custom(
    onClose?: VideoRequest['onClose'],
    onFailed?: VideoRequest['onFailed'],
    name?: string,
    onPhase?: VideoRequest['onPhase'],
  ): void {
    const hasVideos = platform().kind === this.kind && settings.videos[this.kind].length > 0;
    if (!hasVideos) onClose?.(true);
    else this.#videos.play(this.api, { onClose, onFailed, name, onPhase });
  }

  /** Lets the player share the game. */
  share_custom(callback?: (shared: boolean) => void, title?: string, imageUrl?: string): void {
    const answers = { success: () => callback?.(true), fail: () => callback?.(false) };
    this.ask('shareAppMessage', { title, imageUrl }, answers);
  }

  /** Called once, when start-up has finished. */
  initGame_custom(): void {}
}

/** Some platforms throw when a call has no failure callback. */
function ignore(): void {}
