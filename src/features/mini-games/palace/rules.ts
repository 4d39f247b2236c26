import { BagManager, type DrawEntry, Good, InterfaceManager } from '../../../rules';

/** The three operas that the dealer orders from the palace. */
const OPERAS = [Good.PekingOpera, Good.KunOpera, Good.HenanOpera];

/**
 * While the dealer's order is for the palace, the operas that the bag lacks take the place of what
 * was drawn, the last one first. Each line keeps its count.
 */
export function withOrderedOperas(drawn: readonly DrawEntry[]): DrawEntry[] {
  const isOrdered = InterfaceManager.getDaoyeList()[0]?.gameType === '佳丽宫';
  const missing = isOrdered ? OPERAS.filter((goodId) => !BagManager.holds(goodId)) : [];
  return drawn.map((line) => ({ ...line, goodId: missing.pop() ?? line.goodId }));
}
