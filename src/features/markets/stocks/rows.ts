/*
 * Makes the rows of both lists and fills them with figures. A row is built without a company;
 * filling it sets its name to the company's and writes each figure into the child of the same
 * name. The buttons read that name when they are tapped, so a row can be filled again with another
 * company and still trade the right one.
 */
import type { StockHolding, StockPrice } from '../../../core/save';
import type { Node, Picture } from '../../../engine';
import { StockManager } from '../../../rules';
import { group, type Place, picture, pictureButton, text, write } from '../../../ui/build';
import { colourOf, short } from '../shared/quotes';
import { gainText, shareText } from './figures';
import art from './pictures';

/**
 * 20 less than the lists' width of 592.
 */
const WIDTH = 572;
/** Where the names begin, and the middles of the two columns of figures. */
const [NAMES, PRICES, RATES] = [-272, -66, 48];
const FIGURE = { size: 28, bold: true };
/** Units from the middle of a holding's row to each of its two lines. */
const LINE = 20;

/** What a row's buttons do with its company. */
export type RowActions = Record<'buy' | 'sell', (stockName: string) => void>;

/** A small flat button. */
export const key = (name: string, caption: string, face: Picture, tap: () => void, place: Place) =>
  pictureButton(name, face, tap, place).addChildren(
    text('caption', caption, { y: 3 }, { ...FIGURE, color: 0xffffff }),
  );

/**
 * Starts empty; fill writes the words and the colour later.
 */
const figure = (name: string, x: number, y = 0) => text(name, '', { x, y }, FIGURE);

/** A rate of a holding, which shrinks to keep off the buttons. */
const rate = (name: string, y: number) =>
  text(name, '', { x: RATES, y, width: 112, height: 36 }, FIGURE);

/** A row is named after the company that it shows. */
const card = (height: number): Node => picture('row', art.card, { width: WIDTH, height });

/**
 * The names of the children here must match the keys that showQuote passes to fill.
 */
export function marketRow(actions: RowActions): Node {
  const row = card(76);
  return row.addChildren(
    figure('stockName', NAMES).set({ anchorX: 0 }),
    figure('price', PRICES),
    figure('rateOfRise', RATES),
    key('btn_buy', '买入', art.redKey, () => actions.buy(row.name), { x: 206, width: 136 }),
  );
}

export function holdingRow(actions: RowActions): Node {
  const row = card(96);
  // Both chips share this place, and showHolding turns on exactly one of them.
  const chip = { x: NAMES, y: -LINE, anchorX: 0 };
  // The rates reach to 48 + 56 = 104 and the buy button begins at 150 - 40 = 110, which leaves 6
  // units between them.
  return row.addChildren(
    figure('stockName', NAMES, LINE).set({ anchorX: 0 }),
    picture('icon_red', art.highRisk, chip),
    picture('icon_green', art.lowRisk, chip),
    figure('newPrice', PRICES, LINE),
    figure('buyPrice', PRICES, -LINE),
    rate('rateOfRise', LINE),
    rate('possess', -LINE),
    key('btn_buy', '买入', art.redKey, () => actions.buy(row.name), { x: 150, width: 80 }),
    key('btn_sell', '卖出', art.greenKey, () => actions.sell(row.name), { x: 238, width: 80 }),
  );
}

/**
 * One change colours the whole row, the company's name included. The keys of figures are names of
 * children.
 */
function fill(row: Node, stockName: string, change: number, figures: Record<string, string>): void {
  row.name = stockName;
  for (const [name, words] of Object.entries({ stockName, ...figures })) {
    write(row.child(name), words, colourOf(change));
  }
}

/**
 * The colour follows the day's change: a curRate of "-15.0" makes the row green and shows
 * "-15.0%".
 */
export function showQuote(row: Node, { stockName, curPrice, curRate }: StockPrice): void {
  fill(row, stockName, Number(curRate), { price: short(curPrice), rateOfRise: `${curRate}%` });
}

/**
 * The colour follows the gain since the purchase, not the day's change: bought at 245 and now at
 * 416, the row is red even on a day when the price fell.
 */
export function showHolding(row: Node, holding: StockHolding, quote: StockPrice): void {
  const { stockName, buyPrice, prossess } = holding;
  // Without a configured number of shares the holding counts as the whole company, and shows 100%.
  const issued = StockManager.getSingleCompanyConfig(stockName)?.stockSum ?? prossess;
  row.child('icon_red').active = quote.riskAttributes === '高';
  row.child('icon_green').active = quote.riskAttributes !== '高';
  fill(row, stockName, quote.curPrice - buyPrice, {
    newPrice: short(quote.curPrice),
    buyPrice: short(buyPrice),
    rateOfRise: gainText(quote.curPrice, buyPrice),
    possess: shareText(prossess, issued),
  });
}

/** The heads of the columns. */
export function heads(prices: string, rates: string, y: number): Node {
  // The line height matters for the holdings, whose heads have two lines.
  const style = { size: 24, lineHeight: 27, bold: true, color: 0x56648c };
  // The heads use the same three x positions as the rows, so that they stand over their columns.
  return group('heads', { y }, [
    text('head', '股票名称', { x: NAMES, anchorX: 0 }, style),
    text('head', prices, { x: PRICES }, style),
    text('head', rates, { x: RATES }, style),
  ]);
}
