import type { PreloadedAd } from '../../hosts/platform-api';
import { LogUtils } from '../base/log-utils';

/** Loads an ad ahead of its use. A failure is only logged: the game goes on without the ad. */
export function preload(ad: PreloadedAd | undefined): PreloadedAd | undefined {
  const log = (error: unknown) => LogUtils.log_custom('An ad did not load', error);
  ad?.onError?.(log);
  ad?.load()?.catch(log);
  return ad;
}
