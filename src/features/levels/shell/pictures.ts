import { combine, pictures, place } from '../../../../art/drawing';
import { thing } from '../../../../art/emoji';
import { shape } from '../../../../art/shapes';
import { roundButton } from '../../../../art/signs';
import { BUTTONS, type ButtonColours } from '../../../../art/ui';

const HOUSE = shape('M36 13L58 34H52V54H41V41H31V54H20V34H14Z', '#fff');

/** A round button with a sign of its own. */
const button = (colours: ButtonColours, sign: string) =>
  combine(72, 77, place(roundButton(colours, ''), 0, 0), sign);

export default pictures({
  home: button(BUTTONS.orange, HOUSE),
  tip: button(BUTTONS.blue, place(thing('light-bulb', { size: 48 }), 12, 7)),
  answer: button(BUTTONS.green, place(thing('key', { size: 44 }), 14, 9)),
  clock: thing('alarm-clock', { size: 60 }),
});
