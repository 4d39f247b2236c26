import { GameType } from '../../../core/base/game-type';
import { Common5 } from '../../../core/common5';
import { ZaVuDurizo } from '../../../core/reports/za-vu-durizo';
import { GameBase } from '../../../core/screens/game-base';
import { PrefabManage } from '../../../core/screens/prefab-manage';
import { offerVideo } from '../../../core/screens/video-offer';
import { Ending, type Script, type Waitable } from '../../../engine';
import { type DrawEntry, InterfaceManager } from '../../../rules';
import type { DrawPlace, VideoNames } from './places';
import { finishTaskBy, isLocked, type Lockable } from './rules';

/**
 * The script of a place where an action brings goods. A go is a script: it shows the action, draws,
 * and awards. It ends with the screen, so a player who leaves before the popup gets nothing.
 */
export abstract class DrawGame extends GameBase {
  abstract readonly place: DrawPlace;
  /** A go is under way. */
  isAction = false;

  override start(): void {
    if (this.place.music) Common5.playMusic(this.place.music);
    PrefabManage.preloadPrefabByType(GameType.GetAward);
  }

  override onDestroy(): void {
    if (this.place.music && !this.place.keepsMusic) Common5.playMusic('sound/背景音');
    super.onDestroy();
  }

  /** Plays a go, unless one is under way. `report` is the button's name in the reports. */
  protected go(script: Script, report?: string): void {
    if (this.isAction || this.destroyed) return;
    if (report) this.reportTap(report);
    this.run(this.#alone(script));
  }

  /** The same for a video. None is offered during a go, where it would be spent for nothing. */
  protected goForVideo(names: VideoNames, script: Script): void {
    if (!this.isAction) this.video(names, () => this.go(script));
  }

  /** The reward also comes when the screen was closed during the video. */
  protected video(names: VideoNames, reward: () => void): void {
    offerVideo({ ...names, place: this.GameScene, reward });
  }

  /** A tap on a tool: a locked one asks for its next video first. `then` hears whether it is open. */
  protected askForTool(tool: Lockable, then: (isOpen: boolean) => void): void {
    const { lock } = tool;
    if (!lock || !isLocked(tool)) {
      then(true);
      return;
    }
    this.video(lock.video, () => {
      lock.set(lock.get() + 1);
      if (!this.destroyed) then(!isLocked(tool));
    });
  }

  protected reportTap(button: string): void {
    this.reportKey(() => ZaVuDurizo.BtnsReport(button));
  }

  /** Nothing is in the bag yet. Where a place has tools, a plain draw names one. */
  protected draw(count: number, isVideo: boolean, tool?: string): DrawEntry[] {
    return InterfaceManager.getMangheGoodsListByType(this.place.key, count, isVideo, tool);
  }

  /**
   * Opens the reward popup; a script can wait until it has closed. As the player takes the goods,
   * the task ends whose good is among those `drawn`.
   */
  protected award(lines: readonly DrawEntry[], drawn = lines): Waitable {
    const closed = new Ending();
    const whenMissed = () => closed.reach();
    PrefabManage.open(GameType.GetAward, { owner: this, whenMissed }, (popup) =>
      popup.initView(lines, () => {
        finishTaskBy(this.place, drawn);
        closed.reach();
      }),
    );
    return closed.wait;
  }

  *#alone(script: Script): Script {
    this.isAction = true;
    yield* script;
    this.isAction = false;
  }
}
