import { LogUtils } from '../base/log-utils';
import { User } from '../save/user';
import { TimeOut, tell } from './answers';
import { AppPlatform } from './app-platform';
import { recordIn, request } from './request';
import { settings } from './settings';

/** What the data server calls this game. */
const GAME = 'QMVLT';
const TIMEOUT_SECONDS = 15;
/** Per run of the game. */
const MAX_RELOGINS = 4;

/** The server's answer to a login. Only "OK" means success. */
export interface LoginInfo {
  msg?: unknown;
  openid?: unknown;
}

/** The server has answered with an error status. */
class Refusal extends Error {}

type OnFail = (reason: string) => void;

/**
 * The client of the data server, which keeps a copy of the save record. Login codes and user ids
 * give access to that copy, so they are never logged.
 */
export const CommonDefine = {
  /** The latest login code of the platform. */
  loginCode: '',
  /** The number of re-logins requested in this run. */
  tryIndex: 0,

  /**
   * Trades a login code for the player's user id. The result is null when the server refuses; a
   * server that can't be reached gives none.
   */
  getLoginInfo(code: string, onResult: (info: LoginInfo | null) => void): void {
    const answer = ask('getopenid', { GameName: GAME, Anonymous_code: '', Code: code });
    tell(answer, onResult, (error) => {
      if (error instanceof Refusal) onResult(null);
    });
  },

  /** Fetches the cloud copy; null when the server holds none. */
  getServerData(onResult: (text: string | null) => void, onFail?: OnFail): void {
    askAsPlayer(
      async (GameUserID) => copyIn(await ask('getdata', { GameID: GAME, GameUserID })),
      onResult,
      onFail,
    );
  },

  /** Replaces the cloud copy. The result comes only when the server has taken the text. */
  setServerData(GameData: string, onResult?: (answer: object) => void, onFail?: OnFail): void {
    askAsPlayer(
      (GameUserID) => ask('setdata', { GameID: GAME, GameUserID, GameData }),
      onResult,
      onFail,
    );
  },

  /** Logs in again, so that the next request finds a user id. */
  replayGetLoginInfo(): void {
    CommonDefine.tryIndex++;
    if (CommonDefine.tryIndex <= MAX_RELOGINS) logIn();
  },
};

/** At each start, until the server's answer has been weighed once: its copy, or null for none. */
export function askForCloudCopy(whenAnswered: (text: string | null) => void): void {
  if (!AppPlatform.is_TT_GAME_custom() || !User.getFirstIn()) return;
  const download = () => CommonDefine.getServerData(whenAnswered);
  if (User.getUserId()) download();
  else logIn(download);
}

function logIn(whenKnown?: () => void): void {
  AppPlatform.loginPlatform_custom((code) => {
    CommonDefine.loginCode = code;
    CommonDefine.getLoginInfo(code, (info) => {
      const isKnown = info?.msg === 'OK' && typeof info.openid === 'string' && info.openid !== '';
      LogUtils.log_custom('Login at the data server:', isKnown);
      if (!isKnown) return;
      User.setUserId(info.openid as string);
      whenKnown?.();
    });
  });
}

/**
 * Without a user id it logs in instead, for the sake of later requests, and calls neither callback.
 */
function askAsPlayer<Answer>(
  question: (id: string) => Promise<Answer>,
  onResult?: (answer: Answer) => void,
  onFail?: OnFail,
): void {
  const id = User.getUserId();
  if (id) {
    tell(question(id), onResult, (error) => {
      LogUtils.log_custom('Data server:', error);
      onFail?.(error instanceof TimeOut ? '网络超时' : '网络请求异常');
    });
  } else {
    CommonDefine.replayGetLoginInfo();
  }
}

/** Posts a request and parses the answer. Rejects on an error status and on anything but JSON. */
async function ask(what: string, body: object): Promise<object> {
  const url = `${settings.dataServer}/api/${what}`;
  const { statusCode, data } = await request(url, TIMEOUT_SECONDS, JSON.stringify(body));
  if (statusCode < 200 || statusCode > 299) throw new Refusal(`${what} answers ${statusCode}`);
  return recordIn(data);
}

/** The cloud copy in an answer, or null when the server says that it has none. */
function copyIn(answer: { flag?: unknown; data?: unknown }): string | null {
  const flag = String(answer.flag);
  // Any other flag may stand for a trouble of the server, which holds a copy all the same.
  if (flag !== '0' && flag !== '1') throw new Error('The server did not say whether it has a copy');
  if (flag === '1' || !answer.data) return null;
  const { GameData } = recordIn(answer.data) as { GameData?: unknown };
  if (typeof GameData !== 'string') throw new Error('The copy is unreadable');
  return GameData;
}
