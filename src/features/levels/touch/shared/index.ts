// What a touch puzzle is made of.
export * from '../../shared';
export { dragOnto, spendOn, swipeable, tappable } from './gestures';
export { TouchLevel } from './touch-level';
