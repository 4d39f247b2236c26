import { Layout, type Node } from '../../../engine';
import { BagManager, describeGood } from '../../../rules';
import { group, picture, text } from '../../../ui/build';
import { goodIcon } from '../../../ui/good-icon';
import { countPlate } from '../shared/have-of-need';
import art from './pictures';

export const SLIP_WIDTH = 290;
const ROW = { width: SLIP_WIDTH, height: 46 };

/** A slip of paper that hangs from its upper edge and grows with its rows. */
export function slip(name: string): Node {
  return picture(name, art.slip, { width: SLIP_WIDTH, anchorY: 1 }).with(Layout, {
    kind: 'column',
    padding: 10,
  });
}

export function heading(caption: string): Node {
  const style = { size: 26, bold: true, color: 0xb5432f };
  return group('heading', ROW, [text('caption', caption, {}, style)]);
}

/** A good, and how many of those needed the bag holds. */
export function goodsRow(goodId: number, needed: number): Node {
  const { goodName } = describeGood(goodId);
  return group('itemNode', ROW, [
    goodIcon(goodId, 42, { x: -112 }),
    text('goodName', goodName, { x: -86, anchorX: 0 }, { size: 24, bold: true }),
    countPlate('goodNum', BagManager.getBagGoodNums(goodId), needed, { x: 102 }),
  ]);
}
