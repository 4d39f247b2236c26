import { askForSave, User } from '../core/save';
import type { Node } from '../engine';
import { BagManager } from './goods/bag-manager';
import { reportUnknown } from './goods/catalogue';
import { finishTaskByFind } from './story/finds';
import { wallet } from './wallet';

/** A currency, or the id of a good. */
export type Due = 'gold' | 'yuanbao' | number;

/**
 * What the player has paid for or won, while an animation or a popup still holds it back. It is in
 * the save, so that a player who closes the game meanwhile gets it at the next start.
 */
export const Dues = {
  /** Call in the same frame as the payment, or as the draw. */
  owe(due: Due, amount: number): void {
    if (amount === 0) return;
    if (typeof due === 'number') reportUnknown(due);
    const dues = User.getDues();
    dues[due] = (dues[due] ?? 0) + amount;
    askForSave();
  },

  /** Removes a debt that a popup has paid itself. Returns how much of it was still owed. */
  strike(due: Due, amount: number): number {
    const dues = User.getDues();
    const owed = dues[due] ?? 0;
    if (owed > amount) dues[due] = owed - amount;
    else delete dues[due];
    askForSave();
    return Math.min(owed, amount);
  },

  /** Hands over that amount, or all, but never more than is owed. Coins fly from the node. */
  pay(due: Due, amount = Number.POSITIVE_INFINITY, from?: Node): void {
    const owed = Dues.strike(due, amount);
    if (owed <= 0) return;
    if (due === 'gold') wallet.addMoney(owed, from);
    else if (due === 'yuanbao') wallet.addYuanBao(owed, from);
    else BagManager.addBagList({ goodId: due, goodNum: owed });
  },

  /** Called when the main scene opens. A good that was drawn for a task ends it, as in its popup. */
  payAll(): void {
    const goods: { goodId: number }[] = [];
    for (const key of Object.keys(User.getDues())) {
      const isCurrency = key === 'gold' || key === 'yuanbao';
      Dues.pay(isCurrency ? key : Number(key));
      if (!isCurrency) goods.push({ goodId: Number(key) });
    }
    finishTaskByFind(goods);
  },
};
