/*
 * Gives the plot view its two forms, a bed of herbs and an old tree. Each sets its name, touch
 * area and sign, while the inherited code calls `draw` whenever a plot is shown and puts the
 * result into the plant.
 */
import type { DailyGood } from '../../../core/save';
import { type Node, type Picture, pictureNamed } from '../../../engine';
import { swaying } from '../../../props/idling';
import { describeGood } from '../../../rules';
import { picture } from '../../../ui/build';
import { goodIcon } from '../../../ui/good-icon';
import { PlotView } from '../shared/plot';
import art from './pictures';
import trees from './trees.pictures';

/** The herb three times over: the largest in front. */
const CLUMP = [
  { x: -54, y: 4, size: 80 },
  { x: 54, y: 4, size: 80 },
  { x: 0, y: -8, size: 124 },
];

export class Bed extends PlotView {
  constructor(index: number, onPick: () => void) {
    super(`f_${index}`, { width: 190, height: 170 }, onPick);
    // These go into the crop and not into the plant, whose children are destroyed each time a plot
    // is shown.
    this.crop.addChildren(picture('leaves', art.leaves, { y: 6 }), this.sign.set({ y: -34 }));
  }

  protected draw({ goodId }: DailyGood): Node[] {
    // The remainder sets the three icons swaying at different paces: good 7 gets 1.6, 1.75 and
    // 1.9.
    return CLUMP.map(({ size, ...at }, n) =>
      swaying(goodIcon(goodId, size, { ...at, anchorY: 0 }), 3, 1.3 + ((goodId + n) % 5) * 0.15),
    );
  }
}

export class Tree extends PlotView {
  constructor(index: number, onPick: () => void) {
    super(`t_${index}`, { width: 190, height: 230 }, onPick);
    this.crop.addChild(this.sign.set({ y: -30 }));
  }

  protected draw({ goodId }: DailyGood): Node[] {
    // The cast holds only while each good that grows here has a picture under its exact name.
    const tree = pictureNamed(trees, describeGood(goodId).goodName) as Picture;
    return [swaying(picture('tree', tree, { y: -14, anchorY: 0 }), 1, 2 + (goodId % 3) * 0.3)];
  }
}
