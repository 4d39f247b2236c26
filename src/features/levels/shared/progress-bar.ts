import { ui } from '../../../core/pictures';
import { Fasten, glide, type Node, stopTweens } from '../../../engine';
import { OUTLINED, picture, text, write } from '../../../ui/build';
import { AboveBubbles } from '../../../ui/speech-bubble';

const BAR = { width: 300, height: 22 };

/** How far a level has come, under the countdown; a level without one can have it at a smaller `top`. */
export class ProgressBar {
  readonly node: Node;
  readonly #fill = picture('bar', ui.white, {
    x: -BAR.width / 2,
    anchorX: 0,
    ...BAR,
    width: 0,
  });
  readonly #words = text('label', '', {}, OUTLINED);

  constructor(
    private readonly caption: string,
    goal: number,
    { tint = 0x5cc860, top = 158 } = {},
  ) {
    this.#fill.tint = tint;
    this.node = picture('progressBar', ui.plate, { width: BAR.width + 28, height: BAR.height + 18 })
      .addChildren(this.#fill, this.#words)
      .with(Fasten, { top })
      .with(AboveBubbles);
    this.show(0, goal);
  }

  show(done: number, goal: number): void {
    write(this.#words, `${this.caption} ${done}/${goal}`);
    stopTweens(this.#fill.set({ active: done > 0 }));
    glide(this.#fill, 0.3, { width: (BAR.width * done) / goal }, 'quadOut');
  }
}
