/*
 * Shows what is known of one good on a tag that is built once and then refilled. `detailTag` lays
 * out the nodes, hidden and with empty texts; `show` looks them up by name, fills them and makes
 * the tag visible. The hand-in button only runs the callback it was given, so the caller decides
 * what handing in does and whether the tag closes.
 */
import { Common5 } from '../../../core/common5';
import { things, ui } from '../../../core/pictures';
import { Component } from '../../../engine';
import { describeGood } from '../../../rules';
import {
  type Place,
  picture,
  pictureButton,
  redraw,
  text,
  textButton,
  write,
} from '../../../ui/build';
import { iconOf } from '../../../ui/good-icon';
import { PopIn } from '../../../ui/pop-in';
import art from './pictures';

/** The tag that tells about a good. */
export class Detail extends Component {
  /** The good that it was last shown for. */
  goodId = 0;

  /**
   * For 3 pieces at 200 the price line formats 600 and the smaller line formats 200. That smaller
   * line stays empty for a single piece, a good without a price, or one that can be handed in.
   */
  show(goodId: number, count: number, canHandIn: boolean): void {
    const { goodName, descStr, priceNum } = describeGood(goodId);
    const { node } = this;
    // The keys are the names of the text nodes made in `detailTag`, so both must be renamed
    // together.
    const texts = {
      labName: goodName,
      labDesc: descStr,
      labPrice: `售价：${Common5.getNumberChangeHanzi(priceNum * count)}`,
      // The price is that of all together, but at the stall each is sold for its own.
      labEach:
        count > 1 && priceNum > 0 && !canHandIn
          ? `${count}件合计，每件${Common5.getNumberChangeHanzi(priceNum)}`
          : '',
      numLab: `${count}`,
    };
    for (const [name, content] of Object.entries(texts)) {
      write(node.child(name), content);
    }
    redraw(node.child('icon'), iconOf(goodId));
    node.child('tijiaoBtn').active = canHandIn;
    this.goodId = goodId;
    node.active = true;
  }

  /**
   * `goodId` keeps its value, so a hidden tag still tells which good it showed last.
   */
  hide(): void {
    this.node.active = false;
  }
}

export function detailTag(place: Place, onHandIn: () => void): Detail {
  // The coin starts at -50 and is 38 wide, so it ends at -12; the price lines override x with -4
  // to leave a gap of 8.
  const left = { x: -50, anchorX: 0 };
  const detail: Detail = picture('descNode', art.tag, { ...place, active: false })
    .with(PopIn, { from: 0.85 })
    .addChildren(
      picture('icon', ui.white, { x: -152, y: 23, width: 132, height: 132 }),
      text('caption', '持有', { x: -158, y: -92, anchorX: 1 }, { size: 28, color: 0x9a6a42 }),
      text('numLab', '', { x: -148, y: -92, anchorX: 0 }, { size: 32, bold: true }),
      text('labName', '', { ...left, y: 96 }, { size: 38, bold: true, color: 0xb5432f }),
      text('labDesc', '', { ...left, y: 44 }, { size: 26, color: 0x9a6a42 }),
      picture('coin', things.coin, { ...left, y: -6, width: 38, height: 38 }),
      text('labPrice', '', { ...left, x: -4, y: -6 }, { size: 30, bold: true }),
      text('labEach', '', { ...left, x: -4, y: -46 }, { size: 26, color: 0x9a6a42 }),
      textButton('tijiaoBtn', '提 交', 'green', onHandIn, { x: 100, y: -84, width: 300 }),
      pictureButton('关闭', ui.close, () => detail.hide(), { x: 258, y: 136 }),
    )
    .add(Detail);
  return detail;
}
