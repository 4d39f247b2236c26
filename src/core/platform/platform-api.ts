/**
 * What the game uses of a platform's global object. The platforms are much alike, and each lacks
 * some of it, as do older clients: so everything is optional, and what is missing does nothing.
 */
export interface PlatformApi {
  login?(options: Answers<LoginAnswer> & { force?: boolean }): void;
  createRewardedVideoAd?(options: { adUnitId: string }): RewardedVideoAd;
  onShow?(handler: (launch?: Launch) => void): void;
  offShow?(handler: (launch?: Launch) => void): void;
  onHide?(handler: () => void): void;
  request?(options: Answers<Reply> & Request): void;
  vibrateShort?(options: { type: 'light' }): void;
  /** Douyin. */
  reportAnalytics?(event: string, data: object): void;
  /** WeChat. */
  reportEvent?(event: string, data: object): void;

  /** OPPO. */
  reportMonitor?(name: string, value: number): void;

  shareAppMessage?(options: { title?: string; imageUrl?: string; complete?(): void }): void;
  showModal?(options: Answers<{ confirm: boolean }> & Modal): void;
  showDialog?(dialog: Dialog): void;
  showToast?(options: { title: string; message: string; icon: 'none' }): void;
}

/** A question to the player on vivo. */
export interface Dialog {
  title: string;
  message: string;
  buttons: { text: string; color: string }[];
  success(): void;
  cancel(): void;
  fail(): void;
}

/** A call answers by one of these. */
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
  data?: string;
  /** The platform shall not read the answer itself. */
  dataType: 'text';
}

/** Any answer of a server. */
export interface Reply {
  statusCode: number;
  data: string | object;
}

/** Where the login code stands differs. */
export interface LoginAnswer {
  code?: string;
  data?: { token?: string };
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

export interface Modal {
  title: string;
  content: string;
  showCancel?: boolean;
}

/** A platform keeps one for each ad unit. It answers by promises, by events or by both. */
export interface RewardedVideoAd {
  load(): Promise<unknown> | undefined;
  show(): Promise<unknown> | undefined;
  onLoad?(handler: () => void): void;
  onError(handler: (error?: PlatformError) => void): void;
  /** Without a result, as from old clients, the video was watched to its end. */
  onClose(handler: (result?: { isEnded?: boolean }) => void): void;
}
