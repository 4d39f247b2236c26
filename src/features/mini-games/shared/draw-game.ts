import { Common5 } from '../../../core/common5';
import { ZaVuDurizo } from '../../../core/reports/za-vu-durizo';
import {
  GameBase,
  GameType,
  offerVideo,
  PrefabManage,
  type VideoOffer,
} from '../../../core/screens';
import { Ending, type Script, type Waitable } from '../../../engine';
import { type DrawEntry, Dues, InterfaceManager, TaskManager } from '../../../rules';
import type { DrawPlace, VideoNames } from './places';
import { isLocked, type Lockable } from './rules';

const FIVE = 5;

/**
 * The script of a place where an action brings goods. A go is a script: it shows the action, draws,
 * and awards. It ends with the screen, so a player who leaves before it awards gets nothing. One who
 * closes the game gets what was drawn at the next start.
 */
export abstract class DrawGame extends GameBase {
  abstract readonly place: DrawPlace;
  /** True while an action (a cast, a dig, a shot …) is being played. */
  isAction = false;
  /** Goes that wait for the end of the present one. */
  readonly #next: Script[] = [];
  /** Draws that are not awarded yet. */
  readonly #unseen = new Set<readonly DrawEntry[]>();

  override start(): void {
    if (this.place.music) Common5.playMusic(this.place.music);
    PrefabManage.preloadPrefabByType(GameType.GetAward);
  }

  override onDestroy(): void {
    for (const lines of this.#unseen) this.forgo(lines);
    for (const _ of this.#next) this.award(this.drawFromAfar());
    if (this.place.music && !this.place.keepsMusic) Common5.playMusic('sound/背景音');
    super.onDestroy();
  }

  /** Plays a go, unless one is under way. `report` is the button's name in the reports. */
  protected go(script: Script, report?: string): void {
    if (this.isAction || this.destroyed) return;
    if (report) this.reportTap(report);
    this.run(this.#alone(script));
  }

  /**
   * The same for a video that brings five draws. None is offered during a go. A video that appears
   * late waits for the end of a go, and in another place its draws come without one.
   */
  protected goForVideo(names: VideoNames, script: Script): void {
    if (this.isAction) return;
    this.video(names, () => {
      if (this.destroyed) this.award(this.drawFromAfar());
      else if (this.isAction) this.#next.push(script);
      else this.go(script);
    });
  }

  /** The reward also comes when the screen was closed during the video. */
  protected video(
    names: VideoNames & Pick<VideoOffer, 'button'>,
    reward: VideoOffer['reward'],
  ): void {
    offerVideo({ ...names, place: this.GameScene, reward });
  }

  /** A tap on a tool. A locked one offers its next video. `then` is told whether it is open. */
  protected askForTool(tool: Lockable, then: (isOpen: boolean) => void): void {
    const { lock } = tool;
    if (!lock || !isLocked(tool)) {
      then(true);
      return;
    }
    this.video({ ...lock.video, button: '工具' }, (keep) => {
      if (!isLocked(tool)) return keep();
      lock.set(lock.get() + 1);
      if (!this.destroyed) then(!isLocked(tool));
    });
  }

  protected reportTap(button: string): void {
    this.reportKey(() => ZaVuDurizo.BtnsReport(button));
  }

  /** The goods are owed now, and not in the bag yet. Where a place has tools, a plain draw names one. */
  protected draw(count: number, isVideo: boolean, tool?: string): DrawEntry[] {
    const { key } = this.place;
    return this.#hold(InterfaceManager.getMangheGoodsListByType(key, count, isVideo, tool));
  }

  /** What a late video brings to a player who has left. */
  protected drawFromAfar(): DrawEntry[] {
    return this.draw(FIVE, true);
  }

  /** For a draw that comes to nothing. */
  protected forgo(lines: readonly DrawEntry[]): void {
    if (!this.#unseen.delete(lines)) return;
    for (const { goodId, goodNum } of lines) Dues.strike(goodId, goodNum);
  }

  /**
   * Opens the reward popup; a script can wait until it has closed. As the player takes the goods,
   * the task ends whose good is among those `drawn`.
   */
  protected award(lines: readonly DrawEntry[], drawn = lines): Waitable {
    const closed = new Ending();
    const taken = () => {
      TaskManager.finishTaskByFind(drawn);
      closed.reach();
    };
    if (lines !== drawn) {
      this.forgo(drawn);
      this.#hold(lines);
    }
    this.#unseen.delete(lines);
    const whenMissed = () => {
      for (const { goodId, goodNum } of lines) Dues.pay(goodId, goodNum);
      taken();
    };
    // The popup follows a player who leaves. An owner of its own keeps it apart from the next draw's.
    PrefabManage.open(GameType.GetAward, { owner: {}, whenMissed }, (popup) =>
      popup.initView(lines, taken),
    );
    return closed.wait;
  }

  #hold<Lines extends readonly DrawEntry[]>(lines: Lines): Lines {
    this.#unseen.add(lines);
    for (const { goodId, goodNum } of lines) Dues.owe(goodId, goodNum);
    return lines;
  }

  *#alone(script: Script): Script {
    this.isAction = true;
    yield* script;
    this.isAction = false;
    const next = this.#next.shift();
    if (next) this.go(next);
  }
}
