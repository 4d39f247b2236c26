import { state } from '../common5/state';
import type { PlatformKind } from './platform';
import { settings } from './settings';

/** The platforms' numbers. */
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

/** What holds for this build of the game on the platform that it runs on. */
export const AppConfig = {
  AppID_custom: settings.applicationId,
  /** Where files lie that may change without a new version; empty in an app, which has its own. */
  ResServer_custom: settings.resourceServer,
  Versions_custom: '0.0.0',
  state_custom: STATES.browser,
  /** What the game loads before it opens. */
  subResArray_custom: ['CommonRes', 'LinJiaDaYuan'],
};

export function configureFor(kind: PlatformKind): void {
  const isApp = kind === 'android' || kind === 'iphone';
  AppConfig.ResServer_custom = isApp ? '' : settings.resourceServer;
  AppConfig.Versions_custom = kind === 'wechat' ? '1.0.0' : '0.0.0';
  AppConfig.state_custom = STATES[kind];
  // The big platforms are for players alone.
  state.ISSHOWGM = kind !== 'douyin' && kind !== 'wechat';
}
