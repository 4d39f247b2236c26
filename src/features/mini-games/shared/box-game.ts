import type { Node, Script } from '../../../engine';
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

  /** Asks whether to open the box of that picture. `open` shows it open, `taken` follows its good. */
  protected offer(box: Node, open: () => void, taken: () => void): void {
    const { goes, videos } = this.place;
    const popup = new BoxPopup(this.place, this.words, box, {
      open: () => {
        popup.close();
        if (!this.isAction && useGo(goes)) this.go(this.#open(open, taken));
      },
      video: () =>
        this.video(videos.refill, (keep) => {
          if (!refillGoes(goes)) return keep();
          if (!popup.node.destroyed) this.refilled(popup);
        }),
    });
    this.node.addChild(popup.node);
  }

  *#open(open: () => void, taken: () => void): Script {
    open();
    yield this.award(this.draw(1, false));
    taken();
  }
}
