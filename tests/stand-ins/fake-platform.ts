import type {
  Answers,
  GameRecorder,
  Launch,
  PlatformApi,
  PlatformError,
  Question,
  RewardedVideoAd,
  UpdateManager,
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
  readonly #ads = new Map<string, FakeAd>();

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

  createRewardedVideoAd({ adUnitId }: { adUnitId: string }): RewardedVideoAd {
    const ad = this.#ads.get(adUnitId) ?? new FakeAd(this, adUnitId);
    this.#ads.set(adUnitId, ad);
    return ad;
  }

  /** The player closes the video that is on the screen. */
  closeVideo(result?: { isEnded?: boolean }): void {
    [...this.#ads.values()].find(({ videos }) => videos > 0)?.close(result);
  }

  /** An ad unit reports that it has no video after all. */
  breakAd(adUnitId: string): void {
    this.#ads.get(adUnitId)?.fail();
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

class FakeAd implements RewardedVideoAd {
  /** Those that were shown and not closed yet. */
  videos = 0;
  #onLoad = () => {};
  #onError = (_error?: PlatformError) => {};
  #onClose = (_result?: { isEnded?: boolean }) => {};

  constructor(
    readonly platform: FakePlatform,
    readonly adUnitId: string,
  ) {}

  load(): Promise<void> | undefined {
    return this.#answer('load');
  }

  show(): Promise<void> | undefined {
    return this.#answer('show');
  }

  onLoad(handler: () => void): void {
    this.#onLoad = handler;
  }

  onError(handler: (error?: PlatformError) => void): void {
    this.#onError = handler;
  }

  onClose(handler: (result?: { isEnded?: boolean }) => void): void {
    this.#onClose = handler;
  }

  fail(): void {
    this.#onError({ errCode: 1004 });
  }

  close(result?: { isEnded?: boolean }): void {
    this.videos--;
    this.#onClose(result);
  }

  #answer(question: 'load' | 'show'): Promise<void> | undefined {
    const { platform, adUnitId } = this;
    const { promise, event } = platform.answersBy;
    const error = platform.ask(`${question} ${adUnitId}`) ? undefined : { errCode: 1004 };
    // Events come a moment after the promise.
    if (event) setTimeout(() => (error ? this.#onError(error) : this.#onLoad()));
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
