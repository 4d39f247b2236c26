import type { Player } from '../../../../../tests/player';
import { startSearch } from '../../../gardens/tea/tea.steps';
import { tapSpots } from '../scenes.steps';

/** Task SearchForVillageHead. It ends on the map. */
export async function searchForVillageHead(player: Player, answers = ['从长计议']): Promise<void> {
  await startSearch(player);
  await tapSpots(player, 'lianTouchArea', 'caoDiTouchArea');
  await tapSpots(player, '林家牌子小', '地上纸张', '林家牌子放大', '信件');
  await player.see('生死不明');
  for (const answer of answers) {
    await player.see(answer, 8);
    await player.tap(answer);
  }
  await player.until(async () => !(await player.exists('XunZhaoChuFeng')));
  await player.tap('ChaChang/exitRoom');
}
