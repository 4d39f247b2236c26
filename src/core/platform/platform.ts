import type { PlatformApi, PlatformKind } from '../../hosts/platform-api';
import { device } from '../base/device';
import { configureFor } from './app-config';

export type { PlatformKind };

/** What the game runs on. */
export interface Platform {
  readonly kind: PlatformKind;
  /** The platform's global object, or the page's stand-in for it. */
  readonly api: PlatformApi;
}

let current: Platform = { kind: 'browser', api: {} };

export function platform(): Platform {
  return current;
}

/** The entry calls this before anything else. */
export function connectPlatform(platform: Platform): void {
  const { kind, api } = platform;
  current = platform;
  configureFor(kind);
  device.vibrateShort = () => api.vibrateShort?.({ type: 'light' });
  device.report = (event, type) => {
    if (kind === 'douyin') api.reportAnalytics?.(event, { type });
    else if (kind === 'wechat') api.reportEvent?.(event.toLowerCase(), { type });
    else return;
    reporting.service?.reportUserAction(type);
  };
}

/** The reporting service, once it has been started. */
export const reporting: {
  service?: { reportUserAction(what: string): void; reportVideo(watched: boolean): void };
} = {};
