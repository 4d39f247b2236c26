import type { Player } from '../../../../tests/player';

export async function closeNotebook(player: Player) {
  await player.see('点击章节查看剧情简介');
  await player.tap('JiShiBen/closeBtn');
  await player.wait(0.7);
}
