/*
 * Names the moves as pairs of a thing and its target, for the tests to combine. The radar is
 * addressed with its parent, layerNode, because the plane carries a part of the same name.
 */
import type { Player } from '../../../../../tests/player';
import { type Move, makeMoves } from '../shared/moves.steps';

export const PLANE: Move = ['在天空的飞机', '甲板油漆'];
export const PREPARE: Move[] = [['油漆', '甲板油漆'], PLANE];
/**
 * The order is fixed: the paint is hidden until the shovel has been used on the car.
 */
export const CAR_PAINT: Move[] = [
  ['铲子', '汽车'],
  ['油漆2', '机身上'],
];
export const ROD: Move = ['鱼竿', '机身上'];
export const LAUNCH: Move = ['指挥棒', '引导员手里'];

/** Plays up to the baton; the success screen follows. */
export const buildJet = (player: Player) =>
  makeMoves(player, [
    ...PREPARE,
    ROD,
    ...CAR_PAINT,
    ['layerNode/雷达', '机身上'],
    ['店门', 'up'],
    ['钢筋', '机尾'],
    LAUNCH,
  ]);
