export { DrawGame } from './draw-game';
export { BELOW_EXIT, clicking, drawScreen, gameScreen, goButtons, silent } from './frame';
export { DRAW_PLACES } from './places';
export { hasGood, refillGoes, useGo } from './rules';
