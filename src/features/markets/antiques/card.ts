/*
 * Shows the state of an appraisal as a name above a price. The card keeps no state of the piece
 * itself: whoever advances the appraisal has to call show again.
 */
import { Common5 } from '../../../core/common5';
import { ui } from '../../../core/pictures';
import { type Node, tween } from '../../../engine';
import { type Place, picture, text, write } from '../../../ui/build';
import type { Appraisal } from './appraisal';
import { UNKNOWN_PIECE } from './lines';
import { priceLine } from './price-line';

/** The appraiser's card: the name of the piece, and its price. */
export class Card {
  readonly node: Node;
  readonly #name = text('nameLab', UNKNOWN_PIECE, { y: 34 }, { size: 38, bold: true });
  readonly #price = priceLine('当前价格：', { x: 16, y: -30 });

  constructor(place: Place) {
    this.node = picture('card', ui.panel, { ...place, width: 570, height: 180 }).addChildren(
      this.#name,
      this.#price.node,
    );
  }

  /**
   * Until there is a verdict the name stays the general one, so the card does not give away what
   * the piece is. The price swells briefly to draw the eye to its change.
   */
  show({ verdict, price }: Appraisal): void {
    write(this.#name, verdict?.name ?? UNKNOWN_PIECE);
    const { label } = this.#price;
    label.text = Common5.getNumberChangeHanzi(price);
    tween(label.node).to(0.12, { scale: 1.3 }).to(0.25, { scale: 1 }, 'backOut').start();
  }
}
