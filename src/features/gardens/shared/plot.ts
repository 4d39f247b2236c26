import { Common5 } from '../../../core/common5';
import type { DailyGood } from '../../../core/save';
import { Button, type Node, type Script, stopTweens, tween } from '../../../engine';
import { describeGood } from '../../../rules';
import { bell, effect, noise } from '../../../sound';
import { group, type Place, picture, text, write } from '../../../ui/build';
import art from './pictures';

/** A plant shoots up; each plot a little higher. */
const sprouting = (index: number) =>
  effect(0.35, bell(392 * 2 ** (index / 6), 0.16), noise(3200, 0.08, { volume: 0.3 }));

/** One plot on the screen. Its position is where its plant meets the ground. */
export abstract class PlotView<Plot extends DailyGood = DailyGood> {
  readonly node: Node;
  /** The plot that is being picked here, until the reward popup opens. */
  picking: DailyGood | undefined;
  /** All that goes when the plot is picked. A tap on it picks. */
  protected readonly crop: Node;
  protected readonly plant = group('plant', {});
  readonly #name = text('goodName', '', { y: 1 }, { size: 25, bold: true });
  protected readonly sign = picture('paiZi', art.sign).addChildren(this.#name);

  constructor(name: string, touchArea: Place, onPick: () => void) {
    this.crop = group(name, { ...touchArea, anchorY: 0.2 }, [this.plant]);
    this.crop.add(Button, { handler: onPick, pressedScale: 0.97 });
    this.node = group('plot', {}, [this.crop]);
  }

  show(plot: Plot): void {
    this.crop.active = plot.saveNum > 0;
    write(this.#name, describeGood(plot.goodId).goodName);
    this.plant.destroyChildren();
    this.plant.addChildren(...this.draw(plot));
  }

  /** The new plant shoots up, each a moment after the one before. */
  grow(index: number): void {
    stopTweens(this.plant);
    tween(this.plant.set({ scale: 0, angle: 0 }))
      .delay(0.08 * index)
      .call(() => Common5.playRecipe(sprouting(index)))
      .to(0.35, { scale: 1 }, 'backOut')
      .start();
  }

  /** What is seen between the tap and the reward. */
  *harvest(): Script {}

  protected abstract draw(plot: Plot): Node[];
}
