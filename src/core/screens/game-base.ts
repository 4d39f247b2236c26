import { Component, now } from '../../engine';
import type { GameType } from '../base/game-type';
import { EventMgr, kpd_Event } from '../events';
import { ZaVuDurizo } from '../reports/za-vu-durizo';

/**
 * The base of places and games: reports how long the player stayed, and raises an event on closing.
 */
export class GameBase extends Component {
  /** When the screen opened, in milliseconds since the epoch; 0 while it isn't open. */
  startDaDianTime = 0;
  curGameName = '';
  /** The name under which the screen reports. */
  GameScene = '';

  override onLoad(): void {
    this.startDaDianTime = now();
  }

  override onDestroy(): void {
    const { curGameName } = this;
    const seconds = Math.floor((now() - this.startDaDianTime) / 1000);
    if (seconds > 0) ZaVuDurizo.StayTimeReport(seconds, curGameName);
    this.startDaDianTime = 0;
    EventMgr.emitEvent_custom(kpd_Event.ExitCurLayerEvent, { curGameName });
  }

  /** Called by `PrefabManage` when the screen opens. */
  setCurGameName(name: string): void {
    this.curGameName = name;
    this.GameScene = name;
  }

  /** Reports made in the callback carry the screen's name. */
  reportKey(callback: () => void): void {
    ZaVuDurizo.SetCurGame(this.GameScene);
    callback();
  }

  /** Before another screen opens. */
  enterReportKey(_next: GameType): void {}
}
