/*
 * Makes one compartment of the shelf and keeps its view in step with a good and its stock. The
 * function slot builds the nodes and hands them to the Slot component, whose show fills them in.
 * The method arrive only animates the pieces that are already there, so new goods must be shown
 * before they drop.
 */
import { Common5 } from '../../../core/common5';
import type { DailyGood } from '../../../core/save';
import { Component, clamp, type Label, type Node, stopTweens, tween } from '../../../engine';
import { describeGood } from '../../../rules';
import { group, labelOf, picture, text } from '../../../ui/build';
import { goodIcon } from '../../../ui/good-icon';
import art from './shop.pictures';
import { setDown } from './sounds';

/**
 * Equals the spacing of the boards and dividers in the counter's drawing; change them together.
 */
export const SLOT = { width: 194, height: 196 };

/** The first piece stands in front; two more show behind it while the stock lasts. */
const PIECES = [
  { x: 0, y: 10, size: 112 },
  { x: -46, y: 20, size: 88 },
  { x: 46, y: 20, size: 88 },
];

/** A price tag hangs from the board above, and is only as wide as its figures. */
const [TAG_MARGINS, DIGIT_WIDTH] = [48, 15];

/** A compartment of the shelf. */
export class Slot extends Component {
  /**
   * These fields have no value until slot passes them in through node.add.
   */
  pieces!: Node;
  soldOut!: Node;
  priceTag!: Node;
  labName!: Label;
  price!: Label;

  show({ goodId, saveNum }: DailyGood): void {
    const { goodName, priceNum } = describeGood(goodId);
    this.labName.text = goodName;
    this.price.text = `${priceNum}`;
    // A price of 120 gives 48 + 15 * 3 = 93.
    this.priceTag.width = TAG_MARGINS + DIGIT_WIDTH * this.price.text.length;
    this.soldOut.active = saveNum <= 0;
    this.pieces.destroyChildren();
    // At least one piece is shown, so an empty slot still has its good behind the sold-out board.
    // A stock of 2 shows two pieces, and 7 shows three.
    for (const [n, { size, ...at }] of PIECES.slice(
      0,
      clamp(saveNum, 1, PIECES.length),
    ).entries()) {
      this.pieces.addChild(
        goodIcon(goodId, size, { ...at, order: -n, tint: n ? 0xd8ccc0 : 0xffffff }),
      );
    }
  }

  /** The goods drop onto the board, each slot a moment after the one before. */
  arrive(index: number): void {
    // A second delivery may come while the last one still moves, and two tweens would pull at the
    // same pieces.
    stopTweens(this.pieces);
    tween(this.pieces.set({ y: 50, opacity: 0 }))
      .delay(0.07 * index)
      .to(0.12, { y: 0, opacity: 255 }, 'quadIn')
      .call(() => Common5.playRecipe(setDown(index)))
      .jumpTo(0.18, { x: 0, y: 0 }, 12)
      .start();
  }
}

/**
 * The sold-out board comes after the pieces and the price tag, to lie over both.
 */
export function slot(onTouch: () => void): Slot {
  const pieces = group('pieces', {});
  const labName = text('labName', '', {}, { size: 26, bold: true });
  const lab = text('lab', '', { x: -8, anchorX: 1 }, { size: 24, bold: true, color: 0xffffff });
  const priceTag = picture('blueBtn', art.priceTag, { x: 92, y: 78, anchorX: 1 }).addChildren(lab);
  const soldOut = picture('已售罄', art.soldOut, { y: 46, angle: -5 }).addChildren(
    text('caption', '已售罄', { y: -13 }, { size: 32, bold: true, color: 0xc8402f }),
  );
  const nameTag = picture('nameTag', art.nameTag, { y: -70 }).addChildren(labName);
  const node = group('iconNode', SLOT, [pieces, priceTag, soldOut, nameTag]);
  node.onTouch('start', onTouch);
  return node.add(Slot, {
    pieces,
    soldOut,
    priceTag,
    labName: labelOf(labName),
    price: labelOf(lab),
  });
}
