import { Common5 } from '../../../core/common5';
import {
  Component,
  Fasten,
  type Label,
  type Node,
  type Sprite,
  stopTweens,
  tween,
} from '../../../engine';

/** Below this every second ticks aloud. */
const HURRY_SECONDS = 10;
const CALM = 0xffffff;
const URGENT = 0xff7a66;

/** Seconds as "1:30". */
export const timeText = (seconds: number): string =>
  `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`;

/** The seconds that are left for a level, as a bar and in digits. */
export class Countdown extends Component {
  timeSpript!: Sprite;
  timeLabel!: Label;
  clock!: Node;
  addtimeBtn!: Node;
  /** Called a second after "0:00", but not again when seconds that were bought later run out. */
  whenOut!: () => void;
  lefTime = 0;
  /** The seconds that a full bar stands for. */
  allTime = 0;
  #isFinish = false;

  fill(seconds: number): void {
    this.lefTime = this.allTime = 0;
    this.#isFinish = false;
    this.add(seconds);
  }

  add(seconds: number): void {
    this.lefTime += seconds;
    this.allTime += seconds;
    this.#redraw();
  }

  resume(): void {
    this.#isFinish = false;
    this.schedule(this.#tick, 1);
  }

  stop(): void {
    this.unschedule(this.#tick);
  }

  /** The button keeps its size, so that it can still be hit. */
  shrink(scale: number): void {
    this.node.set({ scale }).get(Fasten)?.onResize();
    this.addtimeBtn.scale = 1 / scale;
  }

  #tick = (): void => {
    if (this.lefTime <= 0) {
      if (this.#isFinish) return;
      this.#isFinish = true;
      this.whenOut();
      return;
    }
    this.lefTime--;
    this.#redraw();
    if (this.lefTime >= HURRY_SECONDS) return;
    Common5.playEffect('timeTick');
    stopTweens(this.clock);
    tween(this.clock).to(0.08, { scale: 1.35 }).to(0.3, { scale: 1 }, 'backOut').start();
  };

  #redraw(): void {
    const { lefTime } = this;
    this.timeSpript.fill = lefTime / this.allTime;
    this.timeLabel.text = timeText(lefTime);
    this.timeLabel.color = lefTime < HURRY_SECONDS ? URGENT : CALM;
  }
}
