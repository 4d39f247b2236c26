import { getProbabilityResultIndex, shuffle } from '../../../core/common5/chance';
import { User } from '../../../core/save';
import { UserManager } from '../../../rules';
import { type AntiqueRecord, guwanConfigs, RECIPE_BOOK } from './antique-table';

export const SLOTS = 6;
/** Recipe books in every offer: the food street can't do without them. */
const BOOKS = 2;

/** Draws a new offer, and keeps it. No antique comes twice. */
export function drawOffer(): void {
  const antiques = guwanConfigs.filter((piece) => piece !== RECIPE_BOOK);
  const weights = antiques.map(({ ProportionIndex }) => ProportionIndex);
  const ids = Array.from({ length: BOOKS }, () => RECIPE_BOOK.id);
  while (ids.length < SLOTS) {
    const id = getProbabilityResultIndex(weights) as number;
    weights[id] = 0;
    ids.push(id);
  }
  User.setTodayAntiqueIdList(shuffle(ids).map((goodId) => ({ goodId, isBuy: false })));
}

/** The save empties the offer on a new day. One that is sold out stays. */
export const needsOffer = (): boolean => User.getTodayAntiqueIdList().length === 0;

/** What lies on a slot, unless it is sold. */
export function onSale(slot: number): AntiqueRecord | undefined {
  const entry = User.getTodayAntiqueIdList()[slot];
  return entry && !entry.isBuy ? guwanConfigs[entry.goodId] : undefined;
}

/** Pays for the piece, and returns whether it still lay on that slot and the gold sufficed. */
export function buy(slot: number, piece: AntiqueRecord): boolean {
  if (onSale(slot) !== piece || !UserManager.pay(piece.buyPrice)) return false;
  User.setTodayAntiqueIdList(
    User.getTodayAntiqueIdList().map((entry, i) =>
      i === slot ? { ...entry, isBuy: true } : entry,
    ),
  );
  return true;
}
