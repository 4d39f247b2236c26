import { within } from './answers';
import { platform } from './platform';
import type { Reply } from './platform-api';

/** Sends a text. Answers with whatever the server says, also when that is an error. */
export function post(url: string, data: string, seconds: number): Promise<Reply> {
  const { api } = platform();
  const header = { 'Content-Type': 'application/json' };
  const reply = new Promise<Reply>((success, fail) => {
    if (!api.request) throw new Error('The platform sends no requests');
    api.request({ url, method: 'POST', header, data, dataType: 'text', success, fail });
  });
  return within(seconds, reply);
}
