import { PrefabManage } from '../../../core/screens';
import type { Node } from '../../../engine';
import { bobbing } from '../../../props/idling';
import { type Place, textButton } from '../../../ui/build';

/** The sign in the picture that starts what a task asks for. It is hidden until the area shows it. */
export function startButton(name: string, caption: string, start: () => void, place: Place): Node {
  return bobbing(textButton(name, caption, 'orange', start, { ...place, active: false }), 8, 0.7);
}

export const askToShop = (): void => PrefabManage.showTextTips('请先去小卖部购买所需物品');
