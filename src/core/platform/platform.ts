import { device } from '../device';
import type { PlatformApi } from './platform-api';

export type PlatformKind =
  'browser' | 'android' | 'iphone' | 'douyin' | 'wechat' | 'qq' | 'oppo' | 'vivo';

/** What the game runs on. */
export interface Platform {
  readonly kind: PlatformKind;
  /** The platform's global object, or what a page has of the same. */
  readonly api: PlatformApi;
}

let current: Platform = { kind: 'browser', api: {} };

/** The host's platform. The game runs on it from now on. */
export function connectPlatform(platform: Platform): void {
  current = platform;
  device.vibrateShort = () => platform.api.vibrateShort?.({ type: 'light' });
}

export function platform(): Platform {
  return current;
}
