import { ui } from '../../core/pictures';
import { ExitRoom } from '../../core/screens/exit-room';
import { Blocker, Fasten, HEIGHT, Node } from '../../engine';
import type { DealerArea, DrawGameKey } from '../../rules';
import { picture } from '../../ui/build';
import { currencyBar } from '../../ui/currency-bar';
import { AboveBubbles } from '../../ui/speech-bubble';
import { dealerButton } from './dealer/dealer-button';
import { purchaseList } from './lists/purchase-list';
import { shoppingList } from './lists/shopping-list';

/** A place where goods are found, as the tasks and the dealer know it. */
export interface GoodsSource {
  key: DrawGameKey;
  areas: readonly DealerArea[];
}

/** The drawing order of a panel that covers the place, but leaves the way out. */
export const BELOW_EXIT = 1;

/**
 * The root node of such a place. Its bars and lists take the upper 250 units, and on the left 330
 * while a task wants a good from here.
 */
export function sourceScreen(name: string, { key, areas }: GoodsSource, ...content: Node[]): Node {
  const shopping = shoppingList(key).with(Fasten, { left: 14, top: 216 });
  const purchase = purchaseList(areas).with(Fasten, { top: 128 });
  const exit = picture('exitRoom', ui.back, { order: BELOW_EXIT + 1 });
  const bar = currencyBar();
  const dealer = dealerButton().with(Fasten, { right: 14, top: 112 });
  for (const node of [bar, exit, dealer, ...shopping.children, ...purchase.children]) {
    node.add(AboveBubbles);
  }
  return new Node(name)
    .set({ width: 1000, height: HEIGHT })
    .with(Blocker)
    .addChildren(
      ...content,
      shopping,
      purchase,
      dealer,
      bar,
      exit.with(Fasten, { left: 14, top: 122 }).with(ExitRoom),
    );
}
