import { now } from '../../../../engine';
import { callFM_custom, type Handle } from '../../../base/fm-interface';
import { LogUtils } from '../../../base/log-utils';
import { AppConfig } from '../../app-config';
import { recordIn, request } from '../../request';
import { type AppSwitchData, appSwitchData } from './app-switch-data';

const TIMEOUT_SECONDS = 15;

/**
 * Switches of ads and features that can change without a release. Nothing reads them yet; call one
 * of the loaders before reading.
 */
class AppSwitchConfig {
  #entries: AppSwitchData[] = [];

  getInstance_custom(): this {
    return this;
  }

  /** Undefined until a loader has run. */
  getAppSwitchData_custom(): AppSwitchData | undefined {
    return this.#entries[0];
  }

  /** Uses a switch file that has been parsed already. */
  loadLocalJson(file?: readonly unknown[], callback?: () => void): void {
    this.#entries = (file ?? []).map(appSwitchData);
    callback?.();
  }

  /** Fetches the switch file. Without one the switches stay as they are, or get their defaults. */
  async loadUrlConfig_custom(onDone?: Handle<[]>, onError?: Handle<[]>): Promise<void> {
    let answer = onDone;
    if (AppConfig.ResServer_custom) {
      await this.#fetch().catch((error) => {
        LogUtils.error_custom(error);
        answer = onError;
      });
    } else {
      LogUtils.warn_custom('没有找到合适的AppswitchConfig 路径');
    }
    if (this.#entries.length === 0) this.#entries = [appSwitchData()];
    if (answer) callFM_custom(answer);
  }

  async #fetch(): Promise<void> {
    // The time stamp defeats caches.
    const address = `${AppConfig.ResServer_custom}/json/appswitch.json?${now()}`;
    const { data } = await request(address, TIMEOUT_SECONDS);
    this.loadLocalJson(recordIn(data) as unknown[]);
  }
}

export default new AppSwitchConfig();
