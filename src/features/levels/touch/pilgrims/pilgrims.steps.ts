import type { Player } from '../../../../../tests/player';
import { type Move, makeMoves, onto } from '../shared/moves.steps';

export const UNCOVER_AND_PAY_MOON: Move[] = [['云', 'right'], ...onto('月亮')];
export const CAGE_MONKEY: Move = ['丧尸悟空', 'check_金笼子'];

/** Plays up to the tenth note; the success screen follows. */
export async function saveThePilgrims(player: Player): Promise<void> {
  const outfit = onto('车身', '马腿', '马嘴', '沙僧头', '苹果', '铁笼子', '木杆', '钉耙');
  await makeMoves(player, [...outfit, CAGE_MONKEY, ...UNCOVER_AND_PAY_MOON], 1.6);
  await player.until(() => player.isSeen('解药'), 6, 'the antidote');
  await player.wait(1.2);
  await makeMoves(player, [['解药', '笼中丧尸悟空'], ...onto('笼中悟空')]);
}
