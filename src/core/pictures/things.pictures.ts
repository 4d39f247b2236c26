import { pictures } from '../../../art/drawing';
import { thing } from '../../../art/emoji';
import * as signs from '../../../art/signs';

/** Money, and what else stands in the currency bar. */
export default pictures({
  coin: thing('coin', { size: 80 }),
  yuanbao: signs.yuanbao(80),
  brain: thing('brain', { size: 80 }),
  calendar: thing('spiral-calendar', { size: 80 }),
  sparkle: thing('sparkles', { size: 80 }),
  banknote: thing('yen-banknote', { size: 80 }),
});
