// What a clue hunt is made of.
export * from '../../shared';
export { chatCloseUp, paperCloseUp } from './close-up';
export { ClueRow, ROW_HEIGHT } from './clue-row';
export { Hunt } from './hunt';
export { dimming, LayeredHunt, type Search, type Spot } from './layered-hunt';
export { OFFICER } from './officer';
