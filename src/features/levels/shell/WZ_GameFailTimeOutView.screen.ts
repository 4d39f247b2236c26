import { Common5 } from '../../../core/common5';
import { TTAPI } from '../../../core/platform/tt-api';
import { OUTTYPE, ZaVuDurizo } from '../../../core/reports/za-vu-durizo';
import { Component, type Node, stage, tween } from '../../../engine';
import { picture, textButton } from '../../../ui/build';
import { beckoning, videoButton } from '../../../ui/buttons';
import { popup, unasked } from '../../../ui/popup';
import { Game } from './game';
import { notice } from './parts';
import { popupScreen } from './popup-screen';
import art from './results.pictures';
import { offerLevelVideo } from './videos';

/** The time has run out: a video buys a full countdown. */
export class GameFailUITimeOut extends Component {
  readonly #shell = Game.ins;

  /** The level stands still meanwhile: what threatens there can't be averted from here. */
  override onLoad(): void {
    stage.pause(this.#shell.prefabNode);
    TTAPI.stopRecord_custom();
    Common5.stopMusic();
    Common5.playEffect('fail');
  }

  /** Who gives up hears no more of the level. */
  override onDestroy(): void {
    if (this.#shell.hasResult || this.#shell.destroyed) return;
    stage.resume(this.#shell.prefabNode);
    this.#shell.playMusic();
  }

  /** A video that is closed early leaves the player in the level, without time. */
  btnVideo(): void {
    offerLevelVideo(this.#shell.play.record, '我要加时', {
      whenOver: (outcome) => outcome !== 'failed' && this.#shell.closeTimeOut(),
      // A video that came too late for either button is good for both.
      button: '加时',
      reward: (keep) => this.#shell.goOn() || keep(),
    });
  }

  btnBackFunc(): void {
    this.#shell.showFail();
    ZaVuDurizo.OUTReport(OUTTYPE.SHIBAI, this.#shell.play.record.title2);
  }
}

function gameFailTimeOutView(): Node {
  const { timeInit } = Game.ins.play.record;
  const alarm = picture('alarm', art.alarm, { y: 170 });
  const ring = tween(alarm).to(0.04, { angle: 9 }).to(0.08, { angle: -9 }).to(0.04, { angle: 0 });
  ring.repeat(4).delay(0.9).repeat().start();
  const root = popup('GameFailTimeOutView', '时间到', { width: 560, height: 680 }, [
    alarm,
    notice('timeLabel', `还差一点就成功了\n看个视频立即加<color=#ff0000>${timeInit}</c>秒`, 0),
    beckoning(
      videoButton('btnRestart', '我要加时', 'green', () => view.btnVideo(), {
        y: -130,
        width: 320,
      }),
    ),
    textButton('btnBack', '放弃', 'orange', () => view.btnBackFunc(), { y: -242, width: 220 }),
  ]);
  const view: GameFailUITimeOut = root.add(GameFailUITimeOut);
  return unasked(root);
}

export default popupScreen({
  build: gameFailTimeOutView,
  script: GameFailUITimeOut,
  openIn: (shell) => shell.timeOut(),
});
