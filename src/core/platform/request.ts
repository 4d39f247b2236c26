import type { Reply } from '../../hosts/platform-api';
import { within } from './answers';
import { platform } from './platform';

/**
 * Sends a text to a server, or only asks it when there is none. Whatever the server says is an
 * answer, also an error; that there is none within so many seconds of play is a failure.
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

/** The record or the list that a text stands for. */
export function recordIn(text: unknown): object {
  try {
    // Some platforms have read it already.
    const value: unknown = typeof text === 'string' ? JSON.parse(text) : text;
    if (value && typeof value === 'object') return value;
  } catch {
    // The fault would quote the text, which is nobody's business.
  }
  throw new Error('The server wrote no record');
}
