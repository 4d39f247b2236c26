import type { PlatformApi } from './platform-api';

/** The page's stand-in for a platform's global object. */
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
    // Browsers log an error when a page vibrates before the first touch.
    if (navigator.userActivation?.hasBeenActive) navigator.vibrate?.(15);
  },
};
