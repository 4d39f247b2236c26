import { after, now } from '../../../engine';
import { LogUtils } from '../../base/log-utils';
import { platform, reporting } from '../../platform/platform';
import { recordIn, request } from '../../platform/request';
import { extraSettings } from '../../platform/settings';
import { decrypt, encrypt } from './cipher';
import { origin, ostype, platformCodes } from './login';

const TIMEOUT_MS = 10000;
const RETRIES = 3;
/** How often and how far apart `getUserId` and `getLevel` look whether the login has finished. */
const POLLS = 40;
const POLL_MS = 50;

/** The game's ids at the service, and its version. */
export const gameCfg = { gid: 'tt_qmvlt', wx_gid: 'wx_qmvlt', v: '1.0.1' };

/** Only requests of the mode `Sync`, or of none, are sent. */
export enum NetworkMode {
  Sync,
  Async,
}

interface LoginInfo {
  userid: unknown;
  /** The key with which reports are encrypted; often there is none. */
  authKey?: string;
  level?: unknown[];
}

type RequestName = 'login' | 'video' | 'action' | 'subscribe';
type Paths = Partial<Record<RequestName, string>>;
type Answer = Record<string, unknown>;

const { douyin, wechat, wechatActions } = extraSettings.reportServers;
const isDouyin = () => platform().kind === 'douyin';
const isWeChat = () => platform().kind === 'wechat';
const log = (error: unknown) => LogUtils.log_custom('Reporting service:', error);
const sleep = (ms: number) => new Promise<void>((done) => after(ms / 1000, done));

/**
 * The client of a service that gathers what players do, on Douyin and WeChat. The game doesn't start
 * it; after `initSdk` it is sent the game's analytics events.
 */
export const ZEVOR = {
  /** Null until the start has finished. Reports made before that are dropped. */
  loginInfo: null as LoginInfo | null,
  version: 'v3',
  listDomain: [douyin, wechat, wechatActions],
  mapWebApi: { login: 'game/login', video: 'game/video', action: 'game/action' } as Paths,
  wx_mapWebApi: {
    login: '/api/v9/wx/Game/Login',
    video: '/api/v9/wx/Game/video',
    action: '/api/vx/game/action',
    subscribe: '/api/v9/wx/Game/subscribe',
  } as Paths,

  async initSdk(): Promise<void> {
    if (isDouyin() || isWeChat()) await ZEVOR.doinit().catch(log);
  },

  /** Logs in. Without a login code, reports go out under the user id 1. */
  async doinit(): Promise<void> {
    let info: LoginInfo = { userid: 1, authKey: '', level: [] };
    const { code = '', anonymousCode = '' } = await platformCodes();
    if (isDouyin() && (code || anonymousCode)) {
      const answer = await ZEVOR.login(code, anonymousCode);
      if (answer?.userid) info = { ...answer, userid: answer.userid };
    } else if (code) {
      try {
        const answer = await ZEVOR.login(code, '');
        info.userid = answer?.Data ?? info.userid;
        info.level = recordIn(answer?.Data_bak1) as unknown[];
      } catch (error) {
        log(error);
      }
    }
    ZEVOR.loginInfo = info;
    reporting.service = ZEVOR;
  },

  login(code: string, anonymous_code: string): Promise<Answer | undefined> {
    const version = isWeChat()
      ? platform().api.getAccountInfoSync?.().miniProgram.version || 'preview'
      : gameCfg.v;
    return ZEVOR.request('login', { gameid: gameId(), version, code, anonymous_code, ...origin() });
  },

  /** A rewarded video has ended. */
  async reportVideo(finish: boolean): Promise<void> {
    if (isDouyin()) await report('video', { finish, ostype: ostype() });
  },

  reportUserAction: (action: string): Promise<void> => report('action', { action, ts: now() }),

  /** The player has subscribed to a kind of message. */
  async subscribe(templateid: string): Promise<void> {
    if (!ZEVOR.loginInfo) return;
    const { wx_gid: game, v: version } = gameCfg;
    const body = { game, version, openid: ZEVOR.loginInfo.userid, ostype: ostype(), templateid };
    await ZEVOR.request('subscribe', body).catch(log);
  },

  getUserId: async (): Promise<unknown> => (await awaitLogin())?.userid ?? null,
  getLevel: async (): Promise<unknown[]> => (await awaitLogin())?.level ?? [],

  /** Undefined where the service doesn't take that request. */
  getUrl(name: RequestName): string | undefined {
    const { listDomain: hosts, version, mapWebApi, wx_mapWebApi } = ZEVOR;
    if (isDouyin()) return mapWebApi[name] && `${hosts[0]}/api/${version}/${mapWebApi[name]}`;
    if (!isWeChat()) return undefined;
    return wx_mapWebApi[name] && `${hosts[name === 'action' ? 2 : 1]}${wx_mapWebApi[name]}`;
  },

  /** Resolves to undefined when nothing is sent. */
  async request(
    name: RequestName,
    body: object,
    mode = NetworkMode.Sync,
  ): Promise<Answer | undefined> {
    const url = ZEVOR.getUrl(name);
    return url && mode === NetworkMode.Sync ? ZEVOR.post(url, body) : undefined;
  },

  /**
   * Sends a record, and retries after a time-out or an error status. Rejects with the server's last
   * words, or with nothing.
   */
  async post(
    url: string,
    body: object,
    timeoutMs = TIMEOUT_MS,
    plain = false,
    retries = RETRIES,
  ): Promise<Answer | undefined> {
    const json = JSON.stringify(body);
    const text = ZEVOR.loginInfo?.authKey && !plain ? ZEVOR.encrypt(json) : json;
    const reply = await request(url, timeoutMs / 1000, text).catch(() => undefined);
    if (reply && reply.statusCode >= 200 && reply.statusCode < 400) {
      const answer = recordIn(reply.data) as Answer;
      return isDouyin() ? (answer.data as Answer | undefined) : answer;
    }
    if (retries > 0) return ZEVOR.post(url, body, timeoutMs, plain, retries - 1);
    return Promise.reject(reply?.data);
  },

  encrypt: (text: string): string => encrypt(text, ZEVOR.loginInfo?.authKey ?? ''),
  decrypt: (text: string): string => decrypt(text, ZEVOR.loginInfo?.authKey ?? ''),

  /** A promise whose outcome also goes to callbacks. A failure is logged, never unhandled. */
  Coop<Result>(
    executor: (resolve: (result: Result) => void, reject: (error?: unknown) => void) => void,
    onResult?: (result: Result) => void,
    onError?: (error: unknown) => void,
  ): Promise<Result> {
    const promise = new Promise(executor);
    promise.then(onResult, (error) => {
      log(error);
      onError?.(error);
    });
    return promise;
  },

  sleep,
  sleep2: sleep,

  obj2arg: (record: object): string =>
    Object.entries(record)
      .map(([name, value]) => `${name}=${value}`)
      .join('&'),
};

function gameId(): string {
  return isWeChat() ? gameCfg.wx_gid : gameCfg.gid;
}

/** Never rejects: the game goes on without the service. */
async function report(name: RequestName, details: object): Promise<void> {
  if (!ZEVOR.loginInfo) return;
  const { userid } = ZEVOR.loginInfo;
  const body = { gameid: gameId(), version: gameCfg.v, userid, ...details };
  await ZEVOR.request(name, body).catch(log);
}

async function awaitLogin(): Promise<LoginInfo | null> {
  if (!isDouyin() && !isWeChat()) return null;
  for (let poll = 0; poll < POLLS && !ZEVOR.loginInfo; poll++) await sleep(POLL_MS);
  return ZEVOR.loginInfo;
}

// Scripts that import nothing find the client here.
const scope = globalThis as { ZEVOR?: object };
scope.ZEVOR = Object.assign(scope.ZEVOR ?? {}, { ZEVOR, NetworkMode });
Object.assign(scope, { gameCfg });
