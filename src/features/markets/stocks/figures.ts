import type { StockPrice } from '../../../core/save';
import { seeded } from '../../../engine';

/** The share of a company that somebody holds. Only all of it is 100 %. */
export function shareText(held: number, issued: number): string {
  const percent = (held * 100) / issued;
  if (percent >= 10) return `${Math.min(Math.floor(percent), 100)}%`;
  return `${percent > 1 ? percent.toFixed(2).slice(0, -1) : Number(percent.toPrecision(2))}%`;
}

/** The change since the purchase. What cost nothing has none. */
export const gainText = (price: number, buyPrice: number): string =>
  buyPrice > 0 ? `${(100 * (price / buyPrice - 1)).toFixed(1)}%` : '--';

/** The least by which the course wavers, as a share of the price. */
const LEAST_SWING = 0.02;

/**
 * The course of a day for the chart, as shares of yesterday's price. Only its two ends are known: the
 * way between them is made up, and the same whenever that quote is shown.
 */
export function courseOf({ curPrice, curRate }: StockPrice, steps: number): number[] {
  const change = Number(curRate) / 100;
  const chance = seeded(curPrice * 1000 + Math.round(change * 1000));
  const swing = Math.max(Math.abs(change), LEAST_SWING) * 0.55;
  let drift = 0;
  const drifts = Array.from({ length: steps }, () => {
    drift += (chance() - 0.5) * swing;
    return drift;
  });
  return [1, ...drifts.map((so, n) => 1 + so + ((change - drift) * (n + 1)) / steps)];
}
