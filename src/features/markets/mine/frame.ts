/*
 * Builds the common frame of a mine screen, with an exit button, the given content and the
 * currency bar, and offers the tip for a player with too little gold.
 */
import { Common5 } from '../../../core/common5';
import { ui } from '../../../core/pictures';
import { ExitRoom } from '../../../core/screens/exit-room';
import { Blocker, Fasten, HEIGHT, Node } from '../../../engine';
import { picture } from '../../../ui/build';
import { currencyBar } from '../../../ui/currency-bar';

/** The root node of either screen of the mine. */
export function mineScreen(name: string, ...content: Node[]): Node {
  // Added first, yet its order of 1 keeps it above content of order 0.
  const exit = picture('exitRoom', ui.back).with(Fasten, { left: 14, top: 122 }).with(ExitRoom);
  return new Node(name)
    .set({ width: 1000, height: HEIGHT })
    .with(Blocker)
    .addChildren(exit.set({ order: 1 }), ...content, currencyBar().set({ order: 3 }));
}

export const tellTooPoor = () => Common5.showTips_customTime('余额不足挣钱去吧', 1);
