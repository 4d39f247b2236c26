import type { PlatformApi } from './platform-api';

/** What a web page has of a platform's global object. */
export const page: PlatformApi = {
  async request({ url, method, header, data, success, fail }) {
    try {
      const answer = await fetch(url, { method, headers: header, body: data });
      success?.({ statusCode: answer.status, data: await answer.text() });
    } catch {
      fail?.({ errMsg: 'request:fail' });
    }
  },

  vibrateShort() {
    // Browsers complain about a page that shakes before it was touched.
    if (navigator.userActivation?.hasBeenActive) navigator.vibrate?.(15);
  },
};
