import { combine } from './drawing';
import { GOLD } from './furniture/gold';
import { solid } from './people/part';
import { box, stroke } from './shapes';

/** All that the hero takes along when he is thrown out. */
export const suitcase = combine(
  104,
  92,
  stroke('M38 20V6H66V20', '#5c4048', 7),
  solid('M12 18H92Q102 18 102 28V80Q102 90 92 90H12Q2 90 2 80V28Q2 18 12 18Z', '#c98a4c', 5),
  box(22, 18, 10, 72, 0, '#7a4a2e') + box(72, 18, 10, 72, 0, '#7a4a2e'),
  box(20, 46, 14, 12, 2, GOLD) + box(70, 46, 14, 12, 2, GOLD),
);
