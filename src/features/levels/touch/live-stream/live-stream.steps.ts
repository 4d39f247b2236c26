import type { Player } from '../../../../../tests/player';
import { type Move, makeMoves, onto } from '../shared/moves.steps';

export const OPEN_PHONE: Move = ['双击手机'];
export const CLOSE_PHONE: Move = ['直播界面弹窗'];

/** Plays up to the fifteenth rocket; the success screen follows. */
export async function makeHerFamous(player: Player): Promise<void> {
  await makeMoves(player, [
    ...onto(
      '头',
      '身体',
      '脚',
      '地板',
      '墙',
      '手机',
      '支架',
      '窗户',
      '桌子',
      '信号锅',
      '柜子',
      '酒杯',
    ),
    OPEN_PHONE,
    ...onto('粉丝数'),
    CLOSE_PHONE,
    ['窗帘', 'right'],
    ...onto('自行车'),
  ]);
  await player.until(() => player.isSeen('左手'), 4, 'the last target');
  await makeMoves(player, [['左手', 'up'], ...onto('腋下')]);
}
