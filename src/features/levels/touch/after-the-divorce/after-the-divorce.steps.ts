import type { Player } from '../../../../../tests/player';
import { ready } from '../../shared/level.steps';

/** Spends the top note of a stack on each spot, as soon as that is offered. */
async function spend(player: Player, stack: string, spots: string[]): Promise<void> {
  for (const spot of spots) {
    await player.until(() => player.isSeen(spot), 15, spot);
    await player.drag(stack, spot);
    await player.wait(2);
  }
}

export async function divorce(player: Player): Promise<void> {
  await ready(player);
  await player.drag('离婚协议书', '给男主');
  await player.see('都是我的钱', 10);
  await player.see('看她怎么活', 10);
  await ready(player);
}

export const ruinHim = (player: Player) =>
  spend(player, 'money2', [
    '变成豪华客厅',
    '男生穿着豪华西装',
    '老三穿着貂皮大衣',
    '老三带着宝石项链',
    '最近有个大项目',
    '将钱拖给男生',
    '家居全部消失',
    '男生跟老三穿的破破烂烂的',
  ]);

export async function marryHer(player: Player): Promise<void> {
  await spend(player, 'money1', ['轮椅背面女主', '站起来女']);
  await player.until(() => player.isSeen('money3/prop[0]'), 15, 'what she has earned');
  await player.wait(0.5);
  await spend(player, 'money3', ['带回来一个男朋友', '女生穿上婚纱', '男生穿着西装', '变成婚堂']);
}

/** The last move; the success screen follows the closing words. */
export async function sendHimBegging(player: Player): Promise<void> {
  await player.until(() => player.isSeen('chadianNodeList4'), 15, 'her side to take him');
  await player.drag('男跪', 'chadianNodeList4');
}
