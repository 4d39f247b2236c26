// What a clue level is made of.
export type { ClueAct } from '../../../../kit/clues/act';
export { spotOn, spotOver } from '../../../../kit/clues/spots';
export { hop } from '../../../../kit/motion/hop';
export * from '../../shared';
export { Cast } from './cast';
export { ClueLevel } from './clue-level';
export { behindSwipe } from './cover-up';
export { tellSituation } from './situation';
export { cluesBy, handTo, standing, thingClue, turnInto } from './things';
