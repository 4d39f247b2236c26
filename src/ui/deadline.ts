import { DateUtils } from '../core/common5/date-utils';
import { User } from '../core/save';
import { Component } from '../engine';
import { write } from './build';

/** Writes into its text how long the hero still has to return to the mansion, until the last second. */
export class Deadline extends Component {
  /** What stands around the time. */
  words: (time: string) => string = (time) => time;
  #shownSeconds: number | undefined;

  override onLoad(): void {
    this.update();
  }

  override update(): void {
    const seconds = Math.floor(User.getChongFanHaoMenTimes());
    if (seconds === this.#shownSeconds || seconds <= 0) return;
    this.#shownSeconds = seconds;
    write(this.node, this.words(DateUtils.formatTime_custom(seconds)));
  }
}
