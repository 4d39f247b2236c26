import { combine, pictures, place } from '../../../art/drawing';
import { thing } from '../../../art/emoji';
import { box, disc } from '../../../art/shapes';
import * as signs from '../../../art/signs';
import * as kit from '../../../art/ui';

/** Panels, buttons and signs. */
export default pictures({
  panel: kit.panel(),
  ribbon: kit.ribbon(kit.RED),
  titleFrame: kit.titleFrame(),
  buttonGreen: kit.button(kit.BUTTONS.green),
  buttonOrange: kit.button(kit.BUTTONS.orange),
  buttonRed: kit.button(kit.BUTTONS.red),
  buttonBlue: kit.button(kit.BUTTONS.blue),
  cell: kit.cell(),
  bubble: kit.bubble(),
  bubbleTail: kit.bubbleTail(),
  bubbleTailOutline: kit.bubbleTailOutline(),
  plate: kit.plate(),
  progressTrack: kit.progressTrack(),
  progressFill: kit.progressFill(kit.ORANGE),
  switchOn: kit.toggle(true),
  switchOff: kit.toggle(false),

  close: signs.roundButton(kit.BUTTONS.red, signs.SIGN.cross),
  back: signs.roundButton(kit.BUTTONS.orange, signs.SIGN.back),
  plus: signs.roundButton(kit.BUTTONS.green, signs.SIGN.plus),
  minus: signs.roundButton(kit.BUTTONS.orange, signs.SIGN.minus),
  tick: signs.tick(),
  cross: signs.cross(),
  hand: signs.hand(),
  dragArrow: signs.dragArrow(),
  redDot: signs.redDot(),
  video: signs.video(),
  hint: thing('light-bulb', { size: 72 }),
  clueCover: signs.clueCover(),
  headFrame: signs.headFrame(),
  // Marks what leads to the settings.
  gear: combine(40, 40, disc(20, 20, 20, '#fff'), place(thing('gear', { size: 34 }), 3, 3)),

  // What a short message stands on; nothing shows through it.
  notice: kit.sliced(
    combine(64, 64, box(0, 0, 64, 64, 28, '#f2c063'), box(3, 3, 58, 58, 25, '#3b2318')),
    28,
    28,
    28,
    28,
  ),

  // White, to be tinted and stretched.
  white: { ...combine(4, 4, box(0, 0, 4, 4, 0, '#fff')), scale: 1 },
  disc: { ...combine(104, 104, disc(52, 52, 52, '#fff')), scale: 1 },
});
