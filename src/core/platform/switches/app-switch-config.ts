import { now } from '../../../engine';
import { LogUtils } from '../../base/log-utils';
import { AppConfig } from '../app-config';
import { recordIn, request } from '../request';
import { type AppSwitchData, appSwitchData } from './app-switch-data';

/** Seconds that the server may take for the file. */
const PATIENCE = 15;

/**
 * Switches of ads and features that can be turned without a new version of the game. Nothing needs
 * them yet: who does calls one of the loaders first.
 */
class AppSwitchConfig {
  #entries: AppSwitchData[] = [];

  getInstance_custom(): this {
    return this;
  }

  /** What the switch file says, once there is something. */
  getAppSwitchData_custom(): AppSwitchData | undefined {
    return this.#entries[0];
  }

  /** Takes a switch file that was read already. */
  loadLocalJson(file?: readonly unknown[], callback?: () => void): void {
    this.#entries = (file ?? []).map(appSwitchData);
    callback?.();
  }

  /** Fetches the switch file. Without one the switches stay as they are, or get their defaults. */
  async loadUrlConfig_custom(onDone?: () => void, onError?: () => void): Promise<void> {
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
    answer?.();
  }

  async #fetch(): Promise<void> {
    // The time makes the address a new one, so that no old copy answers.
    const address = `${AppConfig.ResServer_custom}/json/appswitch.json?${now()}`;
    const { data } = await request(address, PATIENCE);
    this.loadLocalJson(recordIn(data) as unknown[]);
  }
}

export default new AppSwitchConfig();
