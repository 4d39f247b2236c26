import { Fasten, type Node } from '../../engine';
import type { DealerArea, DrawGameKey } from '../../rules';
import { placeScreen } from '../../ui/place-screen';
import { AboveBubbles } from '../../ui/speech-bubble';
import { dealerButton } from './dealer/dealer-button';
import { purchaseList } from './lists/purchase-list';
import { shoppingList } from './lists/shopping-list';

/** A place where goods are found, as the tasks and the dealer know it. */
export interface GoodsSource {
  key: DrawGameKey;
  areas: readonly DealerArea[];
}

/**
 * The root node of such a place. Its bars and lists take the upper 250 units, and on the left 330
 * while a task wants a good from here.
 */
export function sourceScreen(name: string, { key, areas }: GoodsSource, ...content: Node[]): Node {
  const shopping = shoppingList(key).with(Fasten, { left: 14, top: 216 });
  const purchase = purchaseList(areas).with(Fasten, { top: 128 });
  const dealer = dealerButton().with(Fasten, { right: 14, top: 112 });
  for (const node of [dealer, ...shopping.children, ...purchase.children]) node.add(AboveBubbles);
  return placeScreen(name, ...content, shopping, purchase, dealer);
}
