import type {
  Answers,
  GameRecorder,
  Launch,
  PlatformApi,
  PlatformError,
  Question,
  RewardedVideoAd,
  UpdateManager,
  VideoResult,
} from '../../src/hosts/platform-api';

/** Stands in for a platform's global object. A test takes away what an old client lacks. */
export class FakePlatform implements PlatformApi {
  /** What the game asked for, oldest first: "login", "load video-1", "show video-1". */
  readonly asked: string[] = [];
  /** Calls that fail the next time they are made; all others succeed. */
  readonly failing: string[] = [];
  /** The options of the latest call of each kind. */
  readonly said: Partial<Record<Question, Record<string, unknown>>> = {};
  /** What the platform's statistics were told. */
  readonly reported: [event: string, data: object][] = [];
  /** How ads report their result; some platforms use both ways. */
  answersBy: { promise?: boolean; event?: boolean } = { promise: true };

  /** Ads answer this question only when `answer` is called. */
  silentOn: 'load' | 'show' | undefined;
  answer = () => {};

  readonly #shown = new Set<(launch?: Launch) => void>();
  readonly #hidden = new Set<() => void>();
  readonly #ad = new FakeAd(this);

  /** Records a call and returns whether it succeeds. */
  ask(question: string): boolean {
    this.asked.push(question);
    const index = this.failing.indexOf(question);
    if (index >= 0) this.failing.splice(index, 1);
    return index < 0;
  }

  login = this.#answering('login', { code: 'a code' });
  navigateToMiniProgram = this.#answering('navigateToMiniProgram');
  navigateToScene = this.#answering('navigateToScene');
  requestSubscribeMessage = this.#answering('requestSubscribeMessage');
  shareAppMessage = this.#answering('shareAppMessage');
  showDialog = this.#answering('showDialog');
  showModal = this.#answering('showModal', { confirm: true });
  showShareMenu = this.#answering('showShareMenu');

  #answering(question: Question, result = {}) {
    return (options: Answers & Record<string, unknown>): void => {
      this.said[question] = options;
      const isWell = this.ask(question);
      setTimeout(() => (isWell ? options.success?.(result) : options.fail?.({ errMsg: 'fail' })));
    };
  }

  /** Sends an event to the platform's statistics. */
  reportAnalytics(event: string, data: object): void {
    this.reported.push([event, data]);
  }

  reportEvent(event: string, data: object): void {
    this.reported.push([event, data]);
  }

  /** There is one ad, whatever unit it is asked for. */
  createRewardedVideoAd({ adUnitId }: { adUnitId: string }): RewardedVideoAd {
    return Object.assign(this.#ad, { adUnitId });
  }

  /** The player closes the video that is on the screen. */
  closeVideo(result?: VideoResult): void {
    if (this.#ad.videos > 0) this.#ad.close(result);
  }

  /** The ad reports that it has no video after all. */
  breakAd(): void {
    this.#ad.fail();
  }

  getUpdateManager(): UpdateManager {
    return {
      onCheckForUpdate: (handler) => handler({ hasUpdate: true }),
      onUpdateReady: (handler) => {
        this.offerUpdate = handler;
      },
      onUpdateFailed() {},
      applyUpdate: () => this.ask('applyUpdate'),
    };
  }

  getGameRecorderManager(): GameRecorder {
    const told = { start() {}, stop(_film: { videoPath: string }) {} };
    return {
      start: () => told.start(),
      stop: () => told.stop({ videoPath: 'film' }),
      onStart: (handler) => Object.assign(told, { start: handler }),
      onStop: (handler) => Object.assign(told, { stop: handler }),
    };
  }

  /** The platform has fetched a new version of the game. */
  offerUpdate = () => {};

  onShow(handler: (launch?: Launch) => void): void {
    this.#shown.add(handler);
  }

  offShow(handler: (launch?: Launch) => void): void {
    this.#shown.delete(handler);
  }

  onHide(handler: () => void): void {
    this.#hidden.add(handler);
  }

  /** The player comes back to the game. */
  show(launch?: Launch): void {
    for (const handler of this.#shown) handler(launch);
  }

  /** The player leaves the game. */
  hide(): void {
    for (const handler of this.#hidden) handler();
  }
}

/** Every handler that was ever registered hears every video. */
class FakeAd implements RewardedVideoAd {
  /** Those that were shown and not closed yet. */
  videos = 0;
  /** The one that was asked for last. */
  adUnitId = '';
  readonly #onLoad: (() => void)[] = [];
  readonly #onError: ((error?: PlatformError) => void)[] = [];
  readonly #onClose: ((result?: VideoResult) => void)[] = [];

  constructor(readonly platform: FakePlatform) {}

  load(): Promise<void> | undefined {
    return this.#answer('load');
  }

  show(): Promise<void> | undefined {
    return this.#answer('show');
  }

  onLoad(handler: () => void): void {
    this.#onLoad.push(handler);
  }

  onError(handler: (error?: PlatformError) => void): void {
    this.#onError.push(handler);
  }

  onClose(handler: (result?: VideoResult) => void): void {
    this.#onClose.push(handler);
  }

  fail(error: PlatformError = { errCode: 1004 }): void {
    for (const handler of this.#onError) handler(error);
  }

  close(result?: VideoResult): void {
    this.videos--;
    for (const handler of this.#onClose) handler(result);
  }

  #answer(question: 'load' | 'show'): Promise<void> | undefined {
    const { platform, adUnitId } = this;
    const { promise, event } = platform.answersBy;
    const error = platform.ask(`${question} ${adUnitId}`) ? undefined : { errCode: 1004 };
    // Events come a moment after the promise.
    if (event) {
      setTimeout(() => {
        if (error) this.fail(error);
        else for (const handler of this.#onLoad) handler();
      });
    }
    if (question === 'show' && !error) this.videos++;
    if (platform.silentOn === question) {
      return new Promise((done) => {
        platform.answer = done;
      });
    }
    if (!promise) return undefined;
    return error ? Promise.reject(error) : Promise.resolve();
  }
}
