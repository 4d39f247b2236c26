import type { Player } from '../../../../../tests/player';
import { makeMoves } from '../shared/moves.steps';

/** Four steps, after which the wife is cold. */
export const quietenTheRoom = (player: Player) =>
  makeMoves(player, [
    ['遥控器', '电视屏幕'],
    ['手机'],
    ['视频弹窗'],
    ['猫', '猫窝'],
    ['电蚊拍', '老婆的手臂'],
  ]);

/** Plays up to the eleventh step; the success screen follows. */
export async function putWifeToSleep(player: Player): Promise<void> {
  await quietenTheRoom(player);
  await player.see('怒气 1/6');
  await makeMoves(player, [
    ['被子', '老婆身上'],
    ['香水', '左脚'],
    ['香水2', '右脚'],
    ['上滑人物男', 'up'],
    ['台灯亮光'],
    ['夹子', '老公的头'],
    ['关闭窗帘', 'up'],
    ['翻猫窝', 'down'],
    ['骨头', '老婆的嘴'],
  ]);
}
