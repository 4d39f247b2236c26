import type { Player } from '../../../../../tests/player';
import { tapArea } from '../shared/map.steps';

/** The coat covers his middle, so he is taken by the head. */
const BUYERS_HEAD = { node: 'maiJiaPeo', y: 70 };

/** Brings all ten flaws to light, and finds none of them yet. */
export async function exposeFlaws(player: Player): Promise<void> {
  for (const pane of ['qianBoli', 'qianBoli2']) await player.swipe(pane, 0, 140, 0.4);
  await player.drag('xiaoshudian', 'jiangJiaArea');
  for (const area of ['DengGuangTouch', 'chouTi']) await tapArea(player, `${area}Area`);
  await player.drag(BUYERS_HEAD, 'houzuoArea');
  await player.wait(1.5);
  await tapArea(player, 'houchemenArea');
  await player.drag('maiJiaPeo', 'wetPaint');
  await player.drag('yaogang', 'qicheTouchArea');
  await player.wait(6);
}
