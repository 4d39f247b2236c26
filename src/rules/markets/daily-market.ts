import { getRandomNum } from '../../core/common5/chance';
import type { Price, TextMap } from '../../core/save';

/** Something whose price moves once a day: a company's share or a house. */
export interface Listing {
  id: number;
  /** Its class, by which the screens sort. */
  riskAttributes: string;
  startPrice: number;
  /** Bounds of a day's change, in percent. The drops are negative. */
  smallestDrop: number;
  biggestDrop: number;
  smallestGains: number;
  biggestGains: number;
}

interface Setting<Row extends Listing, Key extends string> {
  rows: readonly Row[];
  /** The member that holds the name, in rows and in quotes. */
  nameKey: Key;
  /** The price rises when a draw from 0 to 99 is at most this. */
  gainChance(price: number, startPrice: number): number;
  /** A rate that was fixed in advance for that day. */
  promisedRate?(day: number, row: Row): string | undefined;
}

/** A rate is a text: percent with one decimal. The upper bound is never reached. */
function drawRate(from: number, to: number): string {
  return (getRandomNum(from * 10, to * 10) / 10).toFixed(1);
}

export const drawGain = (row: Listing): string => drawRate(row.smallestGains, row.biggestGains);

/** How the prices of a market come about. It stores nothing: quotes go in and out by name. */
export function dailyMarket<Key extends string, Row extends Listing & Record<Key, string>>({
  rows,
  nameKey,
  gainChance,
  promisedRate,
}: Setting<Row, Key>) {
  type Quote = Price & Record<Key, string>;
  const rowOf = (name: string): Row | undefined => rows.find((row) => row[nameKey] === name);

  /** The change of one price on that day. */
  function rateOf(day: number, row: Row, price: number): string {
    const promised = promisedRate?.(day, row);
    if (promised) return promised;
    const rises = getRandomNum(0, 100) <= gainChance(price, row.startPrice);
    return rises ? drawGain(row) : drawRate(row.biggestDrop, row.smallestDrop);
  }

  const quote = (row: Row, curPrice: number, curRate: string) =>
    ({ [nameKey]: row[nameKey], curPrice, curRate, riskAttributes: row.riskAttributes }) as Quote;

  return {
    rowOf,
    rateOf,

    /** Quotes at the start prices. Their rates are only there to be shown. */
    opening(day: number): TextMap<Quote> {
      const first = (row: Row) => quote(row, row.startPrice, rateOf(day, row, row.startPrice));
      return Object.fromEntries(rows.map((row) => [row[nameKey], first(row)]));
    },

    /** One step, however many days have passed. A quote without a row keeps its price. */
    stepped(day: number, quotes: TextMap<Quote>): TextMap<Quote> {
      const step = (old: Quote): Quote => {
        const row = rowOf(old[nameKey]);
        if (!row) return { ...old, curRate: '0.0' };
        const rate = rateOf(day, row, old.curPrice);
        return quote(row, Math.floor(old.curPrice * (1 + Number(rate) / 100)), rate);
      };
      return Object.fromEntries(Object.entries(quotes).map(([name, old]) => [name, step(old)]));
    },
  };
}
