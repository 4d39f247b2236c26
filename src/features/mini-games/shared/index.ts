export { DrawGame } from './draw-game';
export { BELOW_EXIT, clicking, drawScreen, goButtons, silent } from './frame';
export { DRAW_PLACES } from './places';
export { hasGood, refillGoes, useGo } from './rules';
