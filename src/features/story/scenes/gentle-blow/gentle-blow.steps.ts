import { expect, type Player } from '../../../../../tests/player';
import { goToPlace } from '../../../places/shared/map/map.steps';
import { tapSpots } from '../scenes.steps';

/** Task SeeWifeOff. It ends downtown. */
export async function seeWifeOff(player: Player, answer: '留下她' | '让她走' = '让她走') {
  await goToPlace(player, '玉佩卡槽');
  await player.see('找出老婆温柔一击的线索');
  for (const spot of ['岳父', '岳母', '衣服']) {
    expect(await player.isSeen('完整玉佩')).toBe(false);
    await tapSpots(player, spot);
    await player.wait(1);
  }
  await tapSpots(player, '完整玉佩');
  await player.see(answer);
  await player.wait(0.3);
  await player.tap(answer);
  if (answer === '留下她') {
    await player.see('耳膜严重破裂');
    await player.wait(0.3);
    await player.tap('确 定');
  }
  await player.until(async () => !(await player.exists('WenRouYiJi')), 12);
}
