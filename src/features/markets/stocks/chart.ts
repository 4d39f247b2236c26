/*
 * Draws the wall chart and the tape of running quotes. The chart writes a quote's name, price and
 * rate, then scales the course from courseOf to the plot and builds one candle for each step, hung
 * between two neighbouring points. The tape works on its own: it moves a fixed set of texts and
 * refills them from a function, so that it reads the quotes of the moment.
 */
import { EventMgr, kpd_Event } from '../../../core/events';
import { soft, ui } from '../../../core/pictures';
import type { StockPrice } from '../../../core/save';
import { Component, Mask, type Node, tween } from '../../../engine';
import { twinkling } from '../../../props/idling';
import { Shares } from '../../../rules';
import { group, picture, text, write } from '../../../ui/build';
import { short, trendOf } from '../shared/quotes';
import { courseOf } from './figures';
import art from './pictures';

const CANDLES = 14;
/**
 * The candles start one after another: the last waits 13 × 0.09 = 1.17 seconds and is fully grown
 * after 1.32.
 */
const CANDLE_SECONDS = 0.09;
const PLOT = { width: 330, height: 150 };
/**
 * About 23.6 units, of which a candle's body takes all but 7.
 */
const PITCH = PLOT.width / CANDLES;
/** Units by which a wick sticks out of its candle. */
const WICK = 9;
const LIT = { size: 26, bold: true, color: 0xffffff };

/** The market's colours as a dark screen shows them. */
const lightOf = (change: number): number => (change < 0 ? 0x3ee08a : 0xff6252);

/** The big screen on the wall: the day of one company, candle by candle. */
export class Chart extends Component {
  plot!: Node;
  company!: Node;
  price!: Node;
  rate!: Node;
  seal!: Node;

  show(quote: StockPrice): void {
    const light = lightOf(Number(quote.curRate));
    write(this.company, quote.stockName);
    write(this.price, short(quote.curPrice), light);
    write(this.rate, trendOf(quote), light);
    this.seal.active = Shares.left(quote.stockName) === 0;

    const course = courseOf(quote, CANDLES);
    const [low, high] = [Math.min(...course), Math.max(...course)];
    // The lowest point lands at -75 and the highest at 75. The least swing in courseOf makes even
    // an unchanged price waver, which keeps high - low from being 0.
    const heights = course.map((share) => ((share - low) / (high - low) - 0.5) * PLOT.height);
    this.plot.destroyChildren();
    // Without a start value, reduce takes the first height as from and begins at n = 1. Fifteen
    // points thus give candles 0 to 13.
    heights.reduce((from, to, n) => {
      this.plot.addChild(candle(n - 1, from, to));
      return to;
    });
  }
}

/** It grows from the last price to the next. The latest goes on flickering. */
function candle(index: number, from: number, to: number): Node {
  // A step with hardly any change still gets a body 4 units high.
  const size = Math.max(Math.abs(to - from), 4);
  const part = { y: size / 2, tint: lightOf(to - from) };
  const node = group('candle', { x: (index + 0.5) * PITCH - PLOT.width / 2, y: from, scaleY: 0 }, [
    picture('wick', ui.white, { ...part, width: 3, height: size + 2 * WICK }),
    picture('body', ui.white, { ...part, width: PITCH - 7, height: size }),
  ]);
  // The parts are drawn upwards from the node's origin, which lies at the old price, so a fall is
  // the same candle turned over. From 20 to -10 the size is 30, and scaleY -1 makes it reach down
  // to -10.
  const way = to < from ? -1 : 1;
  const growth = tween(node)
    .delay(index * CANDLE_SECONDS)
    .to(0.15, { scaleY: way });
  if (index === CANDLES - 1) {
    // At y = size the glow sits on the latest price, and as a child of the candle it turns over
    // and flickers with it.
    node.addChild(twinkling(picture('glow', soft.glow, { y: size, width: 56, height: 56 }), 0.4));
    const flicker = tween(node)
      .to(0.3, { scaleY: way * 0.6 })
      .to(0.4, { scaleY: way })
      .repeat();
    // Both tweens move scaleY, so the flicker waits until the growth is done.
    growth.call(() => flicker.start());
  }
  growth.start();
  return node;
}

export function chart(): Chart {
  const company = text('company', '', { x: -168, y: 116, anchorX: 0 }, { ...LIT, size: 32 });
  const price = text('price', '', { x: 168, y: 116, anchorX: 1 }, { ...LIT, size: 36 });
  const rate = text('rate', '', { x: 168, y: 80, anchorX: 1 }, LIT);
  const plot = group('plot', { y: -38 });
  const seal = picture('seal', art.seal, { y: -30, angle: 12, active: false });
  const node = group('chart', {}, [plot, company, price, rate, seal]);
  return node.add(Chart, { plot, company, price, rate, seal });
}

/** Units for each quote on the tape, and units a second. */
const [TAPE_PITCH, TAPE_SPEED] = [290, 80];

/** The quotes run by on a strip. Each text that leaves comes back with the next company. */
class Ticker extends Component {
  quotes!: () => StockPrice[];
  /**
   * Runs on without a reset; the remainder by the number of quotes picks the company.
   */
  #next = 0;

  override start(): void {
    this.#refill();
    EventMgr.onEvent_custom(kpd_Event.updateStockView, this.#refill, this);
  }

  override update(seconds: number): void {
    // Five texts make 5 × 290 = 1450 units. One that passes -725 is moved on by the whole length,
    // which keeps the spacing exact, and the strip shows only 500 units to either side.
    const length = this.node.children.length * TAPE_PITCH;
    for (const item of this.node.children) {
      item.x -= TAPE_SPEED * seconds;
      if (item.x < -length / 2) this.#fill(item.set({ x: item.x + length }));
    }
  }

  #refill(): void {
    for (const item of this.node.children) this.#fill(item);
  }

  #fill(item: Node): void {
    const quotes = this.quotes();
    // With no quotes the remainder is NaN, no quote is found, and the text stays as it was.
    const quote = quotes[this.#next++ % quotes.length];
    if (quote) write(item, `${quote.stockName} ${trendOf(quote)}`, lightOf(Number(quote.curRate)));
  }
}

export function ticker(quotes: () => StockPrice[]): Node {
  const items = [-2, -1, 0, 1, 2].map((n) => text('item', '', { x: n * TAPE_PITCH }, LIT));
  return group('ticker', { width: 1000, height: 40 }, items).with(Mask).with(Ticker, { quotes });
}
