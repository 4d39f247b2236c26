/*
 * Describes three people by body, clothes and opening mood, as plain data without any behaviour.
 * The father's chopsticks are listed among his garments, so they come with his look and need no
 * placing of their own.
 */
import type { Look } from '../../../../people/look';
import { bun, shortHair, shorts, tee, trousers } from '../../../../people/wardrobe/basics';
import { tuft } from '../../../../people/wardrobe/hair';
import { jumper, pyjamas, slippers } from '../../../../people/wardrobe/modern';
import { chopsticks } from '../../../../people/wardrobe/things';

export const DAD: Look = {
  body: 'fat',
  mood: 'worried',
  wears: [shortHair(), tee('#4c90c8'), trousers('#54485a'), slippers('#e8a040'), chopsticks()],
};
export const MUM: Look = {
  woman: true,
  mood: 'sleeping',
  wears: [bun(), pyjamas('#f49cb4'), slippers('#fff')],
};
/** Under his curls. */
export const BOY: Look = {
  age: 'child',
  mood: 'happy',
  wears: [tuft('#f0c040'), jumper('#58b070'), shorts('#4c6078'), slippers('#e86050')],
};
