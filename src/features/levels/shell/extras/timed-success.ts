import type { Label } from '../../../../engine';
import { timeText } from '../countdown';
import { GameSuccessUI } from '../WZ_GameSuccessView.screen';

/** A spare script for a success screen that also tells how long the level took. */
export class TimedSuccessUI extends GameSuccessUI {
  timeLabel!: Label;

  setSuccessTime(seconds: number): void {
    this.timeLabel.text = timeText(seconds);
  }
}
