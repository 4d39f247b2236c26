import type { Player } from '../../../../../tests/player';
import { ready } from '../../shared/level.steps';
import { find, findAll, tapArea } from '../shared/map.steps';
import { LEFT_OUT, RECORD } from './record';

/** Opens curtain and cabinet, and feeds him the beans. */
export async function uncoverGifts(player: Player): Promise<void> {
  await tapArea(player, 'chuanLianTouchArea');
  await tapArea(player, 'guiZiTouchArea');
  await player.drag('baDou', 'suitorTouchArea');
}

export async function giveAllGifts(player: Player): Promise<void> {
  await ready(player);
  await player.drag('yiXiang', 'nanMuHe');
  await uncoverGifts(player);
  // A line while the beans work must not keep the rainbow away.
  await find(player, 'Zhong', '钟');
  await player.wait(1.5);
  await player.moment('all uncovered');
  await findAll(player, RECORD, 'Zhong', ...LEFT_OUT);
}
