/*
 * Shows a piece with its price and waits for the player's consent. The market fills the popup
 * through setData and leaves a callback there. The popup takes no money: it closes itself and
 * hands control back through that callback.
 */
import { Common5 } from '../../../core/common5';
import { ui } from '../../../core/pictures';
import { screen } from '../../../core/screens';
import { Component, type Label, type Node } from '../../../engine';
import { picture, textButton } from '../../../ui/build';
import { popup } from '../../../ui/popup';
import type { AntiqueRecord } from './antique-table';
import { UNKNOWN_PIECE } from './lines';
import { PieceView } from './piece';
import { priceLine } from './price-line';

/** Asks whether the player wants the piece at that price. */
export class Fangbeibao extends Component {
  guwan!: PieceView;
  priceLab!: Label;
  #whenAgreed: (() => void) | undefined;

  setData(piece: AntiqueRecord, whenAgreed: () => void): void {
    this.guwan.show(piece);
    this.priceLab.text = Common5.getNumberChangeHanzi(piece.buyPrice);
    this.#whenAgreed = whenAgreed;
  }

  jiandingClick(): void {
    // The popup goes away before the callback opens the next screen. Without setData there is no
    // callback, and the button just closes.
    this.node.destroy();
    this.#whenAgreed?.();
  }
}

function build(): Node {
  const guwan = new PieceView('guwanNode', { y: -140 });
  const price = priceLine('成交价：', { y: -132 });
  const content = [
    picture('cell', ui.cell, { y: 92, width: 400, height: 350 }).addChildren(guwan.node),
    price.node,
    textButton('jiandingBtn', '去鉴定', 'green', () => script.jiandingClick(), {
      y: -234,
      width: 300,
    }),
  ];
  const size = { width: 520, height: 660 };
  // Closing the popup this way destroys it without the callback, so nothing is bought.
  const root = popup('fangruBeibao', UNKNOWN_PIECE, size, content, () => root.destroy());
  // Fills the fields that the class declares without a value; setData needs them.
  const script = root.add(Fangbeibao, { guwan, priceLab: price.label });
  return root;
}

export default screen({ build, script: Fangbeibao });
