import type { PlatformApi } from '../../hosts/platform-api';
import { LogUtils } from '../base/log-utils';
import { GameMgr } from '../save/game-mgr';

/** Offers a new version of the game as soon as the platform has fetched it. */
export function watchForUpdate(api: PlatformApi): void {
  const updates = api.getUpdateManager?.();
  if (!updates) return;
  updates.onCheckForUpdate(({ hasUpdate }) => LogUtils.log_custom('是否需要更新 : ', hasUpdate));
  updates.onUpdateFailed(() => LogUtils.log_custom('新版本下载失败!!!'));
  updates.onUpdateReady(() => {
    api.showModal?.({
      title: '更新提示',
      content: '新版本已经准备好，是否重启小游戏？',
      success({ confirm }: { confirm: boolean }) {
        if (!confirm) return;
        GameMgr.getInstance_custom().saveNow();
        updates.applyUpdate();
      },
    });
  });
}
