import type { Move } from '../../shared/moves.steps';

export { type Move, makeMoves } from '../../shared/moves.steps';

/** The moves that spend one of the pile "props" on each of the targets. */
export const onto = (...targets: string[]): Move[] => targets.map((target) => ['props', target]);
