import { darker } from '../../../../art/colour';
import { combine, type Drawing, pictures } from '../../../../art/drawing';
import { thing } from '../../../../art/emoji';
import { box, disc, label, shape, stroke } from '../../../../art/shapes';
import { BUTTONS, CREAM, GOLD, sliced } from '../../../../art/ui';

const CLOTH = '#3f5a7c';
const RULE = '#e0a08c';

/** A page of an account book, bound in blue cloth. */
const ledger = (): Drawing =>
  combine(
    604,
    690,
    box(0, 0, 604, 720, 22, darker(CLOTH, 0.3)) + box(4, 4, 596, 720, 19, CLOTH),
    box(14, 14, 576, 700, 10, CREAM),
    box(14, 14, 576, 52, 10, darker(CREAM, 0.1)),
    stroke('M22 66H582M22 428H582M22 434H582', RULE, 3),
    stroke('M292 20V428M362 20V428M472 20V428', `${RULE}80`, 2),
  );

/** It hangs from the top of the picture. */
const pennant = () =>
  combine(
    64,
    110,
    stroke('M32 0V16M8 22L32 12L56 22', '#5a3520', 3),
    shape('M4 20H60V88L32 108L4 88Z', darker(GOLD, 0.3)) + shape('M7 23H57V86L32 104L7 86Z', GOLD),
    label('收', 32, 74, 40, '#8c231d'),
  );

export default pictures({
  ledger: ledger(),
  pennant: pennant(),
  question: combine(
    30,
    30,
    disc(15, 15, 15, '#fff'),
    disc(15, 15, 13, BUTTONS.blue[0]),
    label('?', 15, 23, 22, '#fff'),
  ),
  up: combine(16, 20, shape('M8 0L16 10H11V20H5V10H0Z', '#d9620d')),
  pin: thing('round-pushpin', { size: 30 }),
  hint: sliced(combine(44, 44, box(0, 0, 44, 44, 16, darker(CLOTH, 0.5))), 18, 18, 18, 18),
  hintTail: combine(24, 30, shape('M4 0H24L0 30Z', darker(CLOTH, 0.5))),
});
