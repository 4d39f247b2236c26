import type { Player } from '../../../../tests/player';

/** On any recruit screen: turns forward to a page, from 0, and hires by video. */
export async function hire(player: Player, page: number): Promise<void> {
  const button = `page_${page}/btnZhaoMuAD`;
  await player.loaded();
  while (!(await player.isSeen(button))) {
    await player.tap('btnRight');
    await player.wait(1.1);
  }
  await player.tap(button);
  await player.see('收益已提升至', 10);
}
