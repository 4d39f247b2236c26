import { ui } from '../../../core/pictures';
import { Component, type Node } from '../../../engine';
import { GoodMoveTouchScript } from '../../../kit/drag/goods';
import { BagManager, describeGood } from '../../../rules';
import { group, type Place, picture, text } from '../../../ui/build';
import { goodIcon } from '../../../ui/good-icon';

const CELL = { width: 136, height: 150 };
const GAP = 8;
const ICON_SIZE = 100;

export interface TrayGood {
  goodId: number;
  /** Where it has to be dropped. */
  target: Node;
}

/** The goods that a task needs, side by side. Those in the bag can be dragged while it is open. */
export class GoodsTray extends Component {
  goodIds: readonly number[] = [];

  set isOpen(isOpen: boolean) {
    for (const goodId of this.goodIds) {
      const good = this.node.child(`icon_${goodId}`).child('spr1');
      (good.get(GoodMoveTouchScript) as GoodMoveTouchScript).enabled = isOpen;
    }
  }

  get isComplete(): boolean {
    return this.goodIds.every(BagManager.holds);
  }

  /** Shows which goods the bag holds and which are missing. */
  refresh(): void {
    for (const goodId of this.goodIds) {
      const cell = this.node.child(`icon_${goodId}`);
      cell.child('spr1').active = BagManager.holds(goodId);
      cell.child('spr2').active = !BagManager.holds(goodId);
    }
  }

  /** The good of a node that `goodTouchMoveCheck` reports, if it lies in this tray. */
  goodOf(dropped: Node): number | undefined {
    return this.goodIds.find((goodId) => dropped.parent === this.node.find(`icon_${goodId}`));
  }
}

function cell({ goodId, target }: TrayGood, x: number): Node {
  const missing = group('spr2', { ...CELL, active: false }, [
    goodIcon(goodId, ICON_SIZE, { y: 16, opacity: 80 }),
    picture('cross', ui.cross, { x: 38, y: 46, width: 44, height: 44 }),
  ]);
  return picture(`icon_${goodId}`, ui.cell, { ...CELL, x }).addChildren(
    text('name', describeGood(goodId).goodName, { y: -52 }, { size: 26, bold: true }),
    missing,
    goodIcon(goodId, ICON_SIZE, { y: 16 })
      .set({ name: 'spr1' })
      .with(GoodMoveTouchScript, { checkNode: target, enabled: false }),
  );
}

/** A closed tray of up to four goods. */
export function goodsTray(goods: readonly TrayGood[], place: Place = {}): GoodsTray {
  const xOf = (index: number) => (index - (goods.length - 1) / 2) * (CELL.width + GAP);
  const cells = goods.map((good, index) => cell(good, xOf(index)));
  return group('nodex', place, cells).add(GoodsTray, {
    goodIds: goods.map(({ goodId }) => goodId),
  });
}
