/** Platform functions that take one record of options, with the callbacks in it. */
export type Question =
  | 'login'
  | 'navigateToMiniProgram'
  | 'requestSubscribeMessage'
  | 'shareAppMessage'
  | 'showModal'
  // Douyin
  | 'addShortcut'
  | 'navigateToScene'
  | 'openAwemeUserProfile'
  | 'showMoreGamesModal'
  // WeChat
  | 'checkIsAddedToMyMiniProgram'
  | 'showShareMenu'
  // vivo
  | 'showDialog'
  // OPPO
  | 'initAdService';

/**
 * What the game uses of a platform's global object. The platforms are much alike, and each lacks
 * some of it, as do older clients: so everything is optional, and what is missing does nothing.
 */
export interface PlatformApi
  extends Partial<Record<Question, (options: Answers & Record<string, unknown>) => void>> {
  createRewardedVideoAd?(options: { adUnitId: string }): RewardedVideoAd;
  getUpdateManager?(): UpdateManager;
  getLaunchOptionsSync?(): Launch;
  onShow?(handler: (launch?: Launch) => void): void;
  offShow?(handler: (launch?: Launch) => void): void;
  onHide?(handler: () => void): void;
  request?(options: Answers<Reply> & Request): void;
  showToast?(options: { title: string; message: string; icon: 'none' }): void;
  vibrateShort?(options: { type: 'light' }): void;

  // Douyin
  createBannerAd?(options: { adUnitId: string; adIntervals: number; style: Place }): BannerAd;
  createGridGamePanel?(options: { gridCount: string; size: string; query: object }): unknown;
  getSystemInfoSync?(): { windowWidth: number; windowHeight: number; platform?: string };
  getGameRecorderManager?(): GameRecorder;
  reportAnalytics?(event: string, data: object): void;

  // WeChat
  getAccountInfoSync?(): { miniProgram: { version: string } };
  getGameRecorder?(): Pick<GameRecorder, 'start' | 'stop'>;
  onShareAppMessage?(content: () => { title: string } & Partial<SharePicture>): void;
  reportEvent?(event: string, data: object): void;

  // QQ
  createAppBox?(options: { adUnitId: string }): PreloadedAd;

  // OPPO and vivo, which name the ad unit differently
  createNativeAd?(options: { adUnitId: string; posId: string }): PreloadedAd;
  reportMonitor?(name: string, value: number): void;
}

/** The callbacks of a platform call. */
export interface Answers<Result = unknown> {
  success?(result: Result): void;
  fail?(error?: PlatformError): void;
  complete?(): void;
}

export interface PlatformError {
  errCode?: number;
  errMsg?: string;
}

export interface Request {
  url: string;
  method: 'GET' | 'POST';
  header: Record<string, string>;
  data: string | undefined;
  /** Keeps the platform from parsing the answer. */
  dataType: 'text';
}

/** Any answer of a server. */
export interface Reply {
  statusCode: number;
  data: string | object;
}

/** Platforms put the login code in different fields. */
export interface LoginAnswer {
  code?: string;
  /** Douyin, for a player without an account. */
  anonymousCode?: string;
  data?: { token?: string };
}

/** WeChat wants both the address and the id that it gave the picture. */
export interface SharePicture {
  imageUrl: string;
  imageUrlId: string;
}

/** How the game was opened, or shown again. */
export interface Launch {
  scene?: number | string;
  query?: Record<string, string>;
  referrerInfo?: { appId?: string; extraData?: unknown };
  /** Douyin: "homepage" with the location "sidebar_card" means the platform's side bar. */
  launch_from?: string;
  location?: string;
}

/** Fetches new versions of the game while the player uses the old one. */
export interface UpdateManager {
  onCheckForUpdate(handler: (answer: { hasUpdate: boolean }) => void): void;
  onUpdateReady(handler: () => void): void;
  onUpdateFailed(handler: () => void): void;
  /** Restarts the game. */
  applyUpdate(): void;
}

/** In points, from the left top corner of the window. */
export interface Place {
  left: number;
  top: number;
  width: number;
}

export interface BannerAd {
  readonly style: Place;
  show(): void;
  hide(): void;
  onResize(handler: (size: { width: number; height: number }) => void): void;
}

export interface PreloadedAd {
  load(): Promise<unknown> | undefined;
  onError?(handler: (error?: PlatformError) => void): void;
}

/** Records the screen. */
export interface GameRecorder {
  /** The duration is in seconds. */
  start(options: { duration: number }): void;
  stop(): void;
  onStart(handler: () => void): void;
  onStop(handler: (film: { videoPath: string }) => void): void;
}

/** A platform keeps one for all ad units, or one for each. It answers by promises, by events or by both. */
export interface RewardedVideoAd {
  load(): Promise<unknown> | undefined;
  show(): Promise<unknown> | undefined;
  onLoad?(handler: () => void): void;
  onError(handler: (error?: PlatformError) => void): void;
  /** Without a result, as from old clients, the video was watched to its end. */
  onClose(handler: (result?: VideoResult) => void): void;
}

export interface VideoResult {
  isEnded?: boolean;
  /** Douyin: how many videos were watched. A share in place of a video counts, too. */
  count?: number;
}

export type PlatformKind =
  'browser' | 'android' | 'iphone' | 'douyin' | 'wechat' | 'qq' | 'oppo' | 'vivo';
