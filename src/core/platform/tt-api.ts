import type { Answers, GameRecorder } from '../../hosts/platform-api';
import { LogUtils } from '../base/log-utils';
import { kpd_Event } from '../events/event-enum';
import { EventMgr } from '../events/event-mgr';
import { MiniGame } from './mini-game';
import { reporting } from './platform';
import { settings } from './settings';

type Call = () => void;

/** The game on Douyin. */
class Douyin extends MiniGame {
  /** The path of the latest screen recording; empty until it is finished. */
  recordRes_custom = '';
  #recorder: GameRecorder | undefined;

  /** Records the screen for at most `duration` seconds. */
  startRecord_custom(duration = 300): void {
    this.#recorder ??= this.#openRecorder();
    this.#recorder?.start({ duration });
  }

  stopRecord_custom(): void {
    this.#recorder?.stop();
  }

  #openRecorder(): GameRecorder | undefined {
    const recorder = this.api.getGameRecorderManager?.();
    recorder?.onStart(() => {
      this.recordRes_custom = '';
    });
    recorder?.onStop(({ videoPath }) => {
      this.recordRes_custom = videoPath;
      EventMgr.emitEvent_custom(kpd_Event.recordFinish);
    });
    return recorder;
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

  /** Douyin can't open another game directly; it shows its own list of games. */
  override navigateToMiniProgram_custom(_id: string, _path: string, answers: Answers): void {
    this.ask('showMoreGamesModal', { appLaunchOptions: [] }, answers);
  }
}

export const TTAPI = new Douyin('douyin', {
  stopsClock: true,
  onMiss(failReason) {
    LogUtils.log_custom('errStr', failReason);
    TTAPI.api.reportAnalytics?.('getVideoFail', { failReason });
  },
});
