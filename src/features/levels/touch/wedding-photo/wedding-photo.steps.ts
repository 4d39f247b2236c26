/*
 * Makes the moves that solve the level, for use by a play test.
 */
import { expect, type Player } from '../../../../../tests/player';
import { makeMoves } from '../shared/moves.steps';

/** Plays up to the thirteenth change; the success screen follows. */
export async function fixWeddingPhoto(player: Player): Promise<void> {
  // The razor comes before the tuft it brings out, and the face is tapped twice for one step.
  await makeMoves(player, [
    ['拉拉链', 'up'],
    ['伴郎的手', 'down'],
    ['伴郎的身体', 'up'],
    ['新郎胸花', '新郎的胸'],
    ['伴郎的脸'],
    ['伴郎的脸'],
    ['剃须刀', '腋窝'],
    ['腋毛', '新郎的头'],
    ['花束', '新娘的手'],
    ['手套', '新娘的腿'],
    ['头纱', '新娘的头'],
    ['伴娘的手', 'down'],
    ['伴娘的眼睛', 'right'],
  ]);
  expect(await player.isSeen('layerNode/新郎')).toBe(false);
  // The groom can be dragged from this count on.
  await player.see('12/13');
  await player.drag('新郎本人', '新娘的位置');
}
