import { ui } from '../../../../core/pictures';
import type { Script } from '../../../../engine';
import { hide, show } from '../../../../kit/visibility';
import { OUTLINED, picture, text, write } from '../../../../ui/build';

/** In units; each character is as wide as it is high. */
const LETTER_SIZE = 58;
const STYLE = { ...OUTLINED, size: LETTER_SIZE, lineHeight: 70, outlineWidth: 5 };

/** The line that is being sung; its characters turn yellow one by one. */
export class Karaoke {
  readonly #whole = text('str', '', { anchorX: 0 }, STYLE);
  readonly #sung = text('outline', '', { anchorX: 0 }, { ...STYLE, color: 0xffd83c });
  readonly node = picture('lyric', ui.plate, { y: 430, width: 560, height: 96, active: false });

  constructor() {
    this.node.addChildren(this.#whole, this.#sung);
  }

  /** Takes a beat for each character, and one more. */
  *run(words: string, beatSeconds: number): Script {
    const x = (-words.length * LETTER_SIZE) / 2;
    write(this.#whole.set({ x }), words);
    for (let sung = 1; sung <= words.length; sung++) {
      yield beatSeconds;
      write(this.#sung.set({ x }), words.slice(0, sung));
      show(this.node);
    }
    yield beatSeconds;
    hide(this.node);
  }
}
