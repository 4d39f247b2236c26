// What a clue level is made of.
export type { ClueAct } from '../../../../kit/clues/act';
export { spotOn } from '../../../../kit/clues/spots';
export { hop } from '../../../../kit/motion/hop';
export * from '../../shared';
export { ClueLevel } from './clue-level';
export { narration } from './narration';
export { standing, thingClue } from './things';
