import type { BannerAd, PlatformApi } from '../../hosts/platform-api';
import { settings } from './settings';

/** In points. The height is known when the platform has found an ad. */
const WIDTH = 150;
const HEIGHT = 84.375;

/** An ad at the middle of the lower edge. */
export function openBanner(api: PlatformApi): BannerAd | undefined {
  const window = api.getSystemInfoSync?.();
  const adUnitId = settings.banner;
  if (!adUnitId || !window) return undefined;
  const place = (width: number, height: number) => ({
    left: (window.windowWidth - width) / 2,
    top: window.windowHeight - height,
  });
  const style = { width: WIDTH, ...place(WIDTH, HEIGHT) };
  const banner = api.createBannerAd?.({ adUnitId, adIntervals: 30, style });
  banner?.onResize(({ width, height }) => Object.assign(banner.style, place(width, height)));
  return banner;
}
