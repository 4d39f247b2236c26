import type { GameRecorder } from '../../hosts/platform-api';
import { LogUtils } from '../base/log-utils';
import { EventMgr, kpd_Event } from '../events';
import { MiniGame } from './mini-game';
import { reporting } from './platform';
import { settings } from './settings';

type Call = () => void;

/** The game on Douyin. */
class Douyin extends MiniGame {
  /** The path of the latest screen recording; empty until it is finished. */
  recordRes_custom = '';
  record_custom: GameRecorder | undefined;

  /** Records the screen for at most `duration` seconds. */
  startRecord_custom(duration = 300): void {
    if (!this.record_custom) this.initRecord_custom();
    this.record_custom?.start({ duration });
  }

  stopRecord_custom(): void {
    this.record_custom?.stop();
  }

  /** The first recording does this by itself. */
  initRecord_custom(): void {
    const { api } = this;
    // HarmonyOS has no recorder: when it is asked for, Douyin shows the player an error.
    if (api.getSystemInfoSync?.().platform === 'openHarmony') return;
    this.record_custom = api.getGameRecorderManager?.();
    this.record_custom?.onStart(() => {
      this.recordRes_custom = '';
    });
    this.record_custom?.onStop(({ videoPath }) => {
      this.recordRes_custom = videoPath;
      EventMgr.emitEvent_custom(kpd_Event.recordFinish);
    });
  }

  /** Publishes the latest screen recording. */
  shareRecord_custom(success: Call, fail: Call): void {
    const videoPath = this.recordRes_custom;
    if (videoPath) {
      const film = { channel: 'video', extra: { videoPath } };
      this.ask('shareAppMessage', film, { success, fail });
    } else {
      fail();
    }
  }

  /** Opens the platform's side bar, from where the player comes back for a reward. */
  navigateToScene(success: Call, fail: Call): void {
    this.ask('navigateToScene', { scene: 'sidebar' }, { success, fail });
  }

  /** Puts the game on the phone's desktop. */
  addToZM(callback: Call): void {
    this.ask('addShortcut', {}, { success: callback });
  }

  /** Lets the player subscribe to news of the game. */
  dingyueXiaoxi(): void {
    const success = () => reporting.service?.reportUserAction('订阅消息-成功');
    this.ask('requestSubscribeMessage', { tmplIds: [settings.notice] }, { success });
  }
}

export const TTAPI = new Douyin('douyin', {
  stopsClock: true,
  onMiss(failReason) {
    LogUtils.log_custom('errStr', failReason);
    TTAPI.api.reportAnalytics?.('getVideoFail', { failReason });
  },
});
