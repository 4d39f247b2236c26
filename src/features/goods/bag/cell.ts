/*
 * Builds a cell for one kind of goods and keeps its frame in step with a choice shared through an
 * event. `goodsCell` makes the nodes and hands them to `CangKuItem`, whose `initView` then fills
 * them from an entry. A tap only emits the good's id and count; the cells that listen compare the
 * id with their own, so one choice also clears the frame elsewhere without cells knowing each
 * other.
 */
import { Common5 } from '../../../core/common5';
import { EventMgr, kpd_Event } from '../../../core/events';
import { ui } from '../../../core/pictures';
import type { BagEntry } from '../../../core/save';
import { Button, Component, Label, type Node, Sprite, stopTweens, tween } from '../../../engine';
import { describeGood } from '../../../rules';
import { group, labelOf, OUTLINED, picture, text } from '../../../ui/build';
import { iconOf } from '../../../ui/good-icon';
import art from './cell.pictures';

export const CELL = { width: 174, height: 172 };
const COUNT = { ...OUTLINED, size: 30 };

/** One kind of goods in a list. A tap raises `ViewpPoperty`, and gives it the frame. */
export class CangKuItem extends Component {
  iconSpr!: Sprite;
  iconNum!: Label;
  iconName!: Label;
  chooseNode!: Node;
  /** The price of one piece, in lists that show it. */
  LabMoney: Label | undefined;
  #entry: BagEntry = { goodId: 0, goodNum: 0 };

  override onLoad(): void {
    // With cells for goods 3 and 5, an event for 5 frames the second cell and clears the first.
    const frame = (goodId: number) =>
      this.chooseNode.set({ active: goodId === this.#entry.goodId });
    EventMgr.onEvent_custom(kpd_Event.ViewpPoperty, frame, this);
  }

  /**
   * Replaces all that depends on the entry, so a cell can be filled again. That also takes away
   * its frame until the next event.
   */
  initView(entry: BagEntry): void {
    const { goodName, priceNum } = describeGood(entry.goodId);
    this.#entry = entry;
    this.iconSpr.picture = iconOf(entry.goodId);
    this.iconNum.text = `${entry.goodNum}`;
    this.iconName.text = goodName;
    if (this.LabMoney) this.LabMoney.text = Common5.getNumberChangeHanzi(priceNum);
    this.chooseNode.active = false;
  }

  iconBtnClick(): void {
    const icon = this.iconSpr.node;
    // A second tap within 0.4 seconds would otherwise leave two tweens working on the same scale
    // and angle.
    stopTweens(icon);
    tween(icon)
      .to(0.1, { scale: 1.2, angle: 8 })
      .to(0.3, { scale: 1, angle: 0 }, 'backOut')
      .start();
    EventMgr.emitEvent_custom(kpd_Event.ViewpPoperty, this.#entry.goodId, this.#entry.goodNum);
  }
}

/** An empty cell, as the `tmpNode` of a list. */
export function goodsCell(hasPrice = false): Node {
  const icon = picture('icon', ui.white, { y: 18, width: 108, height: 108 });
  const count = text('iconNum', '', { x: 76, y: -24, anchorX: 1 }, COUNT);
  const name = text('iconName', '', { y: -60 }, { size: 24, bold: true });
  // Without a price `LabMoney` stays undefined, and `initView` skips it.
  const price = hasPrice
    ? text('LabMoney', '', { x: -78, y: 62, anchorX: 0 }, { ...COUNT, size: 24, color: 0xffeaa8 })
    : undefined;
  const chooseNode = picture('chooseNode', art.chosen, { ...CELL, active: false });
  // The handler names `cell` before it is declared; that works because it runs on a tap, after the
  // function has finished.
  const sprdi = picture('sprdi', ui.cell, CELL)
    .addChildren(icon, count, name, price, chooseNode)
    .with(Button, { handler: () => cell.iconBtnClick(), pressedScale: 0.96 });
  const node = group('cell', CELL, [sprdi]);
  const cell = node.add(CangKuItem, {
    iconSpr: icon.get(Sprite) as Sprite,
    iconNum: labelOf(count),
    iconName: labelOf(name),
    LabMoney: price?.get(Label),
    chooseNode,
  });
  return node;
}
