import { type BundleContent, bundles } from '../../engine';
import { callFM_custom, type Handle } from './fm-interface';
import { LogUtils } from './log-utils';

/** Loads whole bundles. */
export const BundleMgr = {
  /** The handle gets an error or the content of the bundle. */
  loadBundleByName_custom(name: string, handle: Handle<[unknown, BundleContent?]>): void {
    LogUtils.info_custom(`加载资源包 ${name}`);
    bundles.load(name, (error, content) => callFM_custom(handle, error, content));
  },
};
