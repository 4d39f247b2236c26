import { state } from '../common5/state';
import type { PlatformKind } from './platform';
import { settings } from './settings';

/** The code of each platform. */
const STATES: Record<PlatformKind, number> = {
  wechat: 0,
  browser: 1,
  douyin: 1,
  qq: 4,
  oppo: 5,
  android: 6,
  iphone: 6,
  vivo: 7,
};

/** The game has a folder of its own on the resource server. */
const RES_SERVER = settings.resourceServer && `${settings.resourceServer}/pqzv`;

/** The configuration for the platform that the game runs on. */
export const AppConfig = {
  AppID_custom: settings.applicationId,
  /** Empty in a native app. */
  ResServer_custom: RES_SERVER,
  Versions_custom: '0.0.0',
  state_custom: STATES.browser,
  /** What the game loads before it opens. */
  subResArray_custom: ['CommonRes', 'LinJiaDaYuan'],
};

/** The name of the save record in the local store. */
export const SAVE_KEY = `data${AppConfig.AppID_custom}`;

export function identityOn(kind: PlatformKind) {
  const isApp = kind === 'android' || kind === 'iphone';
  return {
    ResServer_custom: isApp ? '' : RES_SERVER,
    Versions_custom: kind === 'wechat' ? '1.0.0' : '0.0.0',
    state_custom: STATES[kind],
  };
}

export function configureFor(kind: PlatformKind): void {
  Object.assign(AppConfig, identityOn(kind));
  // The developer panel is hidden on the two public platforms.
  state.ISSHOWGM = kind !== 'douyin' && kind !== 'wechat';
}
