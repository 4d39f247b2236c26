import { Common5 } from '../../../core/common5';
import { PrefabManage } from '../../../core/screens/prefab-manage';
import type { Node } from '../../../engine';
import { shake } from '../../../kit/shake';
import { bobbing } from '../../../props/idling';
import { effects } from '../../../sound';
import { type Place, textButton } from '../../../ui/build';
import { handAtEdge } from '../../../ui/hand';

/** The sign in the picture that starts what a task asks for. It is hidden until the area shows it. */
export function startButton(name: string, caption: string, start: () => void, place: Place): Node {
  return bobbing(textButton(name, caption, 'orange', start, { ...place, active: false }), 8, 0.7);
}

export const askToShop = (): void => PrefabManage.showTextTips('请先去小卖部购买所需物品');

/**
 * Answers a touch on the goods of a task that hasn't begun: they are still to be bought, or the start
 * button rocks, and a hand stays on it.
 */
export function leadOn(start: Node, isComplete: boolean): void {
  if (!isComplete) {
    askToShop();
    return;
  }
  if (!start.find('hand')) start.addChild(handAtEdge('hand', { side: 'above' }));
  shake(start);
  Common5.playRecipe(effects.nudge);
}
