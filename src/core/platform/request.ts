import type { Reply } from '../../hosts/platform-api';
import { within } from './answers';
import { platform } from './platform';

/**
 * Sends a POST, or a GET when there is no data. Resolves for any HTTP status; rejects on a network
 * error and after `seconds` of game time.
 */
export function request(url: string, seconds: number, data?: string): Promise<Reply> {
  const { api } = platform();
  const method = data === undefined ? 'GET' : 'POST';
  const header = { 'Content-Type': 'application/json' };
  const reply = new Promise<Reply>((success, fail) => {
    if (!api.request) throw new Error('The platform sends no requests');
    api.request({ url, method, header, data, dataType: 'text', success, fail });
  });
  return within(seconds, reply);
}

/** Parses a JSON object or array; throws for anything else. */
export function recordIn(text: unknown): object {
  try {
    // Some platforms have parsed it already.
    const value: unknown = typeof text === 'string' ? JSON.parse(text) : text;
    if (value && typeof value === 'object') return value;
  } catch {
    // The parser's error would quote the text, which may hold the player's id.
  }
  throw new Error('The server wrote no record');
}
