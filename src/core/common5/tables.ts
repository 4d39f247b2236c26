import { bundles } from '../../engine';
import { LogUtils } from '../base/log-utils';

/** The bundle that brings the rules of the game and all their tables. */
const RESOURCES = 'resources';

/** Starts loading the tables; the game doesn't wait for them. */
export function loadConfigLocal_custom(callback?: () => void): void {
  LogUtils.log_custom('加载本地json===');
  loadAllJson();
  callback?.();
}

/**
 * Loads the tables unless they are loaded, then calls back. After an error the next call tries
 * again.
 */
export function loadAllJson(whenDone?: (error?: unknown) => void): void {
  if (!bundles.has(RESOURCES) || bundles.get(RESOURCES)) {
    whenDone?.();
    return;
  }
  bundles.load(RESOURCES, (error) => {
    if (error) LogUtils.error_custom('加载json错误>:', error);
    whenDone?.(error);
  });
}
