/*
 * Builds one row of the estate's list and keeps it in step with the player's property. `houseRow`
 * makes the nodes, hands the changing ones to a `FangItemScript` as `parts` and has it fill them
 * in. After a deal, `refreshView` is enough to turn an offer into an owned house or back.
 */
import type { FangChanPrice } from '../../../core/save';
import { Component, type Node } from '../../../engine';
import { FangChanManager } from '../../../rules';
import { picture, text, textButton, write } from '../../../ui/build';
import { colourOf, short, trendOf } from '../shared/quotes';
import { housePicture } from './house-picture';
import art from './pictures';

/** Where the texts begin, and the lines of the two prices. */
const [LEFT, UPPER, LOWER] = [-70, -12, -48];
const PRICE = { size: 24, bold: true };

/** A house on offer, or one of the player's. */
export class FangItemScript extends Component {
  /**
   * The row reads the price from this object at each refresh, and the buttons' callbacks get the
   * row, hence also the quote.
   */
  quote!: FangChanPrice;
  parts!: Record<'buyLab' | 'saleLab' | 'buyNode' | 'saleNode' | 'flag', Node>;

  refreshView(): void {
    const { FangChanName, curPrice } = this.quote;
    const { buyLab, saleLab, buyNode, saleNode, flag } = this.parts;
    // The price paid doubles as the sign of ownership: undefined means the house is not the
    // player's.
    const paid = FangChanManager.getMyFangchanData(FangChanName)?.buyPrice;
    buyNode.active = paid === undefined;
    for (const node of [saleNode, saleLab, flag]) node.active = paid !== undefined;
    write(buyLab, `购买价：${short(paid ?? curPrice)}`);
    // The colour shows the gain, not the trend: bought at 100 and now worth 120, it is
    // `colourOf(20)`. Without a purchase the label is hidden, so the 0 doesn't matter.
    write(saleLab, `出售价：${short(curPrice)}`, colourOf(curPrice - (paid ?? 0)));
  }
}

/** What the row's two buttons do; each is told the row. */
export type Deals = Record<'buy' | 'sell', (row: FangItemScript) => void>;

export function houseRow(quote: FangChanPrice, { buy, sell }: Deals): Node {
  const { FangChanName, curRate } = quote;
  const button = { x: 218, y: -32, width: 148, scale: 0.86 };
  // The two callbacks name `row`, which is assigned only further down. That works because they run
  // on a tap, when the row exists.
  const parts = {
    buyLab: text('buyLab', '', { x: LEFT, y: UPPER, anchorX: 0 }, PRICE),
    saleLab: text('saleLab', '', { x: LEFT, y: LOWER, anchorX: 0 }, PRICE),
    buyNode: textButton('buyNode', '购 买', 'orange', () => buy(row), button),
    saleNode: textButton('saleNode', '出 售', 'green', () => sell(row), button),
    flag: picture('flag', art.flag, { x: -236, y: 38 }),
  };
  const node = picture(FangChanName, art.card, { width: 584, height: 172 }).addChildren(
    picture('sky', art.sky, { x: -180, y: 2 }),
    housePicture(FangChanName, { x: -180, y: 2 }),
    text('nameLab', FangChanName, { x: LEFT, y: 46, anchorX: 0 }, { size: 34, bold: true }),
    text(
      'rate',
      trendOf(quote),
      { x: 218, y: 46 },
      { ...PRICE, size: 26, color: colourOf(Number(curRate)) },
    ),
    ...Object.values(parts),
  );
  const row = node.add(FangItemScript, { quote, parts });
  // Both price texts were made empty, so this first call is needed to fill them and to hide what
  // doesn't apply.
  row.refreshView();
  return node;
}
