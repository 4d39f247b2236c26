// What a touch puzzle is made of.
export * from '../../shared';
export { furnishing } from '../../shared/furnishing';
export {
  byTheMiddle,
  dragOnto,
  EXACT,
  ONCE,
  spendOn,
  swipeable,
  tappable,
  UNHURRIED,
} from '../../shared/gestures';
export { pile } from '../../shared/pile';
export { ProgressBar } from '../../shared/progress-bar';
export { ChoiceLevel } from './choice-level';
export { dropIn } from './cooking';
export { pannable } from './pannable';
export { pinTo, posing } from './posing';
export { hintsOf, linesOf, StepLevel, type Steps, step } from './step-level';
export { TouchLevel } from './touch-level';
export { Tray } from './tray';
export { covering, zoomable } from './zoomable';
