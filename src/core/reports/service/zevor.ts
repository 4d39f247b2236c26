import { now } from '../../../engine';
import { LogUtils } from '../../base/log-utils';
import { AppPlatform } from '../../platform/app-platform';
import { type PlatformKind, platform, reporting } from '../../platform/platform';
import { recordIn, request } from '../../platform/request';
import { settings } from '../../platform/settings';
import { encrypt } from './cipher';

/** Seconds that the service may take for an answer, and how often it is asked. */
const PATIENCE = 10;
const TRIES = 4;

const VERSION = '1.0.1';

interface LoginInfo {
  userid: unknown;
  /** With it the service wants its reports encrypted; often there is none. */
  authKey?: string;
}

/** How the service is spoken to on a platform. */
interface Dialect {
  gameid: string;
  version(): string;
  /** Addresses of the reports that it takes. */
  urls: { login: string; action: string; video?: string };
  player(answer: Record<string, unknown>): LoginInfo;
}

const { douyin, wechat, wechatActions } = settings.reportServers;

const dialects: Partial<Record<PlatformKind, Dialect>> = {
  douyin: {
    gameid: 'tt_qmvlt',
    version: () => VERSION,
    urls: {
      login: `${douyin}/api/v3/game/login`,
      action: `${douyin}/api/v3/game/action`,
      video: `${douyin}/api/v3/game/video`,
    },
    player: ({ data }) => data as LoginInfo,
  },
  wechat: {
    gameid: 'wx_qmvlt',
    version: () => platform().api.getAccountInfoSync?.().miniProgram.version || 'preview',
    urls: {
      login: `${wechat}/api/v9/wx/Game/Login`,
      action: `${wechatActions}/api/vx/game/action`,
    },
    player: ({ Data }) => ({ userid: Data }),
  },
};

/** What an advertiser's link can say about the way by which a player came. */
const ORIGINS = [
  'clickid',
  'adid',
  'creativeid',
  'advertiser_id',
  'request_id',
  'projectid',
  'channel',
];

/**
 * A service that gathers what players do, on Douyin and WeChat. The game doesn't start it. Whoever
 * calls `initSdk` does, and from then on it hears what the game reports.
 */
export const ZEVOR = {
  /** Who plays, once the service has said so. Until then it gets no reports. */
  loginInfo: null as LoginInfo | null,

  initSdk(): void {
    const dialect = dialects[platform().kind];
    if (!dialect) return;
    AppPlatform.loginPlatform_custom(async (code) => {
      const { gameid, version, urls, player } = dialect;
      const body = { gameid, version: version(), code, anonymous_code: '', ...origin() };
      try {
        ZEVOR.loginInfo = player(await send(urls.login, body));
        reporting.service = ZEVOR;
      } catch (error) {
        LogUtils.log_custom('Reporting service:', error);
      }
    });
  },

  /** A rewarded video has ended. */
  reportVideo(finish: boolean): void {
    report('video', { finish, ostype: ostype() });
  },

  reportUserAction(action: string): void {
    report('action', { action, ts: now() });
  },
};

function origin(): object {
  const { query = {}, scene = '' } = platform().api.getLaunchOptionsSync?.() ?? {};
  const named = ORIGINS.map((name) => [name, query[name] ?? '']);
  const adid = query.adid ?? query.promotionid ?? '';
  const launch = query;
  return { ...Object.fromEntries(named), adid, ostype: ostype(), scene: String(scene), launch };
}

function ostype(): '1' | '2' {
  return platform().api.getSystemInfoSync?.().platform === 'ios' ? '1' : '2';
}

function report(what: 'video' | 'action', details: object): void {
  const dialect = dialects[platform().kind];
  const url = dialect?.urls[what];
  if (!url || !ZEVOR.loginInfo) return;
  const { userid } = ZEVOR.loginInfo;
  send(url, { gameid: dialect.gameid, version: VERSION, userid, ...details }).catch((error) =>
    LogUtils.log_custom('Reporting service:', error),
  );
}

/** Sends a record, again and again if need be. */
async function send(url: string, body: object): Promise<Record<string, unknown>> {
  const text = JSON.stringify(body);
  for (let left = TRIES - 1; ; left--) {
    const key = ZEVOR.loginInfo?.authKey;
    const reply = await request(url, PATIENCE, key ? encrypt(text, key) : text).catch(() => null);
    if (reply && reply.statusCode >= 200 && reply.statusCode < 400) {
      return recordIn(reply.data) as Record<string, unknown>;
    }
    if (left === 0) throw new Error(`It answers ${reply?.statusCode ?? 'nothing'}`);
  }
}
