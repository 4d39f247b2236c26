import type { DealerOrderLine } from '../../core/save';
import type { DealerArea } from './areas';
import { BagGoodsConfig } from './tables/story';

/** The surcharge of a new order on a good's price, in percent. */
export const FIRST_PERCENT = 10;

/** What the dealer asks for in an area. */
export function orderOf(area: DealerArea): DealerOrderLine[] {
  return BagGoodsConfig.filter(({ gameType }) => gameType === area).map(({ goodId, buyNum }) => ({
    goodId,
    buyNum,
    buyPercent: FIRST_PERCENT,
    gameType: area,
  }));
}
