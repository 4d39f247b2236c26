/*
 * Pairs target names with 'props' to make one move per note, by default to the ten who are in
 * need.
 */
import type { Player } from '../../../../../tests/player';
import { makeMoves } from '../../shared/moves.steps';

/**
 * 妈妈 is left out, since a note to her loses the level.
 */
export const IN_NEED = [
  '窝窝头',
  '床',
  '破窗',
  '门',
  '爸爸',
  '老奶奶',
  '厕所',
  '报纸',
  '墙',
  '小女孩',
];

export const giveMoney = (player: Player, targets = IN_NEED) =>
  makeMoves(
    player,
    targets.map((target) => ['props', target]),
  );
