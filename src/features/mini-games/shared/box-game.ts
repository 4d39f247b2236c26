import { Blocker, HEIGHT, type Node, type Script } from '../../../engine';
import { group } from '../../../ui/build';
import { ABOVE_EXIT } from '../../../ui/place-screen';
import { BoxPopup, type BoxWords } from './box-popup';
import { DrawGame } from './draw-game';
import type { DailyGoes, DrawPlace, VideoNames } from './places';
import { refillGoes, useGo } from './rules';

/** A draw game in which closed boxes are opened: some each day, and as many again for a video. */
export abstract class BoxGame extends DrawGame {
  abstract override readonly place: DrawPlace & {
    goes: DailyGoes;
    videos: { refill: VideoNames };
  };
  protected abstract readonly words: BoxWords;

  /** What becomes of the popup once a video has brought new goes. */
  protected abstract refilled(popup: BoxPopup): void;

  /** Asks whether to open the box of that picture. `opening` shows how the good comes out of it. */
  protected offer(box: Node, opening: (goodId: number) => Script, afterwards: () => void): void {
    const { goes, videos } = this.place;
    const popup = new BoxPopup(this.place, this.words, box, {
      open: () => {
        popup.close();
        if (useGo(goes)) this.go(this.#open(opening, afterwards));
      },
      video: () =>
        this.video(videos.refill, () => {
          refillGoes(goes);
          if (!popup.node.destroyed) this.refilled(popup);
        }),
    });
    this.node.addChild(popup.node);
  }

  *#open(opening: (goodId: number) => Script, afterwards: () => void): Script {
    // The go is spent, so the exit is barred until the player has the good.
    const bar = group('opening', { width: 1000, height: HEIGHT, order: ABOVE_EXIT }).with(Blocker);
    this.node.addChild(bar);
    const lines = this.draw(1, false);
    for (const { goodId } of lines) yield* opening(goodId);
    yield this.award(lines);
    bar.destroy();
    afterwards();
  }
}
