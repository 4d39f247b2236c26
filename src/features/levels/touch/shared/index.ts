// What a touch puzzle is made of.
export * from '../../shared';
export { byTheMiddle, dragOnto, spendOn, swipeable, tappable } from './gestures';
export { TouchLevel } from './touch-level';
export { zoomable } from './zoomable';
