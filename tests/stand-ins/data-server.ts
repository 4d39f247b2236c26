import { createServer, type IncomingMessage } from 'node:http';
import type { AddressInfo } from 'node:net';

/** What the server does with the next requests. */
export type Mood = 'well' | 'error' | 'no JSON' | 'silent' | 'unknown flag';

/**
 * A data server in memory, on this machine only. It accepts every login code, and derives the
 * player's id from it.
 */
export class DataServer {
  mood: Mood = 'well';
  /** The cloud copies, by the player's id. */
  copies = new Map<string, string>();
  /** The paths that were asked for, oldest first. */
  asked: string[] = [];
  readonly #http = createServer(async (request, response) => {
    const body = JSON.parse(await textOf(request));
    this.asked.push(request.url ?? '');
    if (this.mood === 'silent') return;
    const answer = this.#answer(request.url ?? '', body);
    response.statusCode = this.mood === 'error' ? 500 : 200;
    response.end(this.mood === 'no JSON' ? '<html>' : JSON.stringify(answer));
  });

  /** Starts the server and returns its address. */
  async open(): Promise<string> {
    await new Promise<void>((done) => this.#http.listen(0, '127.0.0.1', done));
    return `http://127.0.0.1:${(this.#http.address() as AddressInfo).port}`;
  }

  close(): void {
    this.#http.close();
    this.#http.closeAllConnections();
  }

  #answer(path: string, body: Record<string, string>): object {
    const { Code = '', GameUserID = '', GameData = '' } = body;
    const copy = this.copies.get(GameUserID);
    if (this.mood === 'unknown flag') return { flag: 2 };
    switch (path) {
      case '/api/getopenid':
        return Code ? { msg: 'OK', openid: `player of ${Code}` } : { msg: 'no code' };
      case '/api/getdata':
        if (copy === undefined) return { flag: 1 };
        return { flag: 0, data: JSON.stringify({ GameData: copy }) };
      case '/api/setdata':
        if (this.mood === 'well') this.copies.set(GameUserID, GameData);
        return { flag: 0 };
      default:
        return { flag: 1 };
    }
  }
}

async function textOf(request: IncomingMessage): Promise<string> {
  let text = '';
  for await (const piece of request) text += piece;
  return text;
}
