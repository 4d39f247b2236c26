// What a clue level is made of.
export type { ClueAct } from '../../../../kit/clues/act';
export { spotOn } from '../../../../kit/clues/spots';
export * from '../../shared';
export { ClueLevel } from './clue-level';
export { narration } from './narration';
export { hop, standing, thingClue } from './things';
