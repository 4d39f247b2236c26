import { Common5 } from '../../../core/common5';
import { ui } from '../../../core/pictures';
import { type Node, tween } from '../../../engine';
import { labelOf, type Place, picture, text, write } from '../../../ui/build';
import type { Appraisal } from './appraisal';
import { STEP_NAMES, UNKNOWN_PIECE } from './lines';
import { priceLine } from './price-line';

const [DONE, TO_DO] = [0x1f8a50, 0xa08c74];

/** The appraiser's card: the name of the piece, the steps that it has passed, and its price. */
export class Card {
  readonly node: Node;
  readonly #name = text('nameLab', UNKNOWN_PIECE, { y: 52 }, { size: 38, bold: true });
  readonly #price = priceLine('当前价格：', { x: 16, y: -46 });
  readonly #steps = STEP_NAMES.map((name, i) =>
    text(
      'step',
      `${'①②③'[i]}${name}`,
      { x: (i - 1) * 150, y: 6 },
      { size: 26, bold: true, color: TO_DO },
    ),
  );

  constructor(place: Place) {
    this.node = picture('card', ui.panel, { ...place, width: 570, height: 214 }).addChildren(
      this.#name,
      ...this.#steps,
      this.#price.node,
    );
  }

  show({ verdict, price, jiandingChishu }: Appraisal): void {
    write(this.#name, verdict?.name ?? UNKNOWN_PIECE);
    for (const [i, step] of this.#steps.entries()) {
      labelOf(step).color = verdict || i < jiandingChishu ? DONE : TO_DO;
    }
    const { label } = this.#price;
    label.text = Common5.getNumberChangeHanzi(price);
    tween(label.node).to(0.12, { scale: 1.3 }).to(0.25, { scale: 1 }, 'backOut').start();
  }
}
