import { Common5 } from '../../../../core/common5';
import type { Node } from '../../../../engine';
import { picture, text, write } from '../../../../ui/build';
import art from './pictures';

const START_SECONDS = 180;
const DIGITS = { size: 60, bold: true, color: 0xff5a4c };

/** The bomb's own clock, with a display on the wall of each room. */
export class Countdown {
  /** Whole seconds left. */
  timer = START_SECONDS;
  #curDt = 0;
  readonly #labels: Node[] = [];

  display(): Node {
    const label = text('Timer', Common5.formatTime3_custom(this.timer), {}, DIGITS);
    this.#labels.push(label);
    return picture('计时器', art.display).addChildren(label);
  }

  /** Takes off one second at most; the rest of a long frame carries over. */
  pass(seconds: number): void {
    this.#curDt += seconds;
    if (this.#curDt < 1) return;
    this.#curDt--;
    this.timer--;
    for (const label of this.#labels) write(label, Common5.formatTime3_custom(this.timer));
  }
}
