import type { Player } from '../../../../../tests/player';
import { type Move, makeMoves } from '../shared/moves.steps';

export const DRESS: Move[] = [
  ['拖鞋', '女孩身上'],
  ['围裙', '女孩身上'],
];

/** Plays up to the eleventh chore; the success screen follows. */
export const tidyBedroom = (player: Player) =>
  makeMoves(
    player,
    [
      ...DRESS,
      ['点击被子'],
      ['打开盖子', 'right'],
      ['衣服1', '滚筒'],
      ['衣服2', '滚筒'],
      ['扫把', '女孩身上'],
      ['喷雾机', '女孩身上'],
      ['拖把', '女孩身上'],
      ['下滑抽屉', 'down'],
      ['胶带', '裂缝'],
      ['地上垃圾2', '垃圾桶'],
      ['地上垃圾3', '垃圾桶'],
      ['抹布', '电脑'],
      ['点击电脑主机'],
      ['学习资料', '回收站'],
    ],
    2,
  );
