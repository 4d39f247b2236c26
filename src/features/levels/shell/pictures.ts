/*
 * Draws the faces of the round buttons and the small icons around a level. The buttons share one
 * frame of 72 by 77 and differ in colours and sign, so one can take another's place without a
 * shift.
 */
import { combine, pictures, place } from '../../../../art/drawing';
import { thing } from '../../../../art/emoji';
import { box, shape } from '../../../../art/shapes';
import { roundButton } from '../../../../art/signs';
import { BUTTONS, type ButtonColours, CELL, sliced } from '../../../../art/ui';

const HOUSE = shape('M36 13L58 34H52V54H41V41H31V54H20V34H14Z', '#fff');

/** A round button with a sign of its own. */
const button = (colours: ButtonColours, sign: string) =>
  combine(72, 77, place(roundButton(colours, ''), 0, 0), sign);

/**
 * The inner box of the paper is inset by 3 and its radius is 14 instead of 17, which keeps the
 * border even around the corners. The cuts at 20 lie beyond that radius.
 */
export default pictures({
  home: button(BUTTONS.orange, HOUSE),
  tip: button(BUTTONS.blue, place(thing('light-bulb', { size: 48 }), 12, 7)),
  answer: button(BUTTONS.green, place(thing('key', { size: 44 }), 14, 9)),
  rules: button(BUTTONS.blue, place(thing('scroll', { size: 44 }), 14, 9)),
  paper: sliced(
    combine(48, 48, box(0, 0, 48, 48, 17, CELL), box(3, 3, 42, 42, 14, '#fff')),
    20,
    20,
    20,
    20,
  ),
  clock: thing('alarm-clock', { size: 60 }),
  lock: thing('locked', { size: 72 }),
});
