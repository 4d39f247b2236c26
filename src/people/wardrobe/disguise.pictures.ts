/*
 * Draws a quiff, a shirt print and a tie in fixed colours, so the garments made from them in
 * disguise.ts need no colour.
 */
import { pictures } from '../../../art/drawing';
import { chest, GOLD, head, solid } from '../../../art/people/part';
import { stroke } from '../../../art/shapes';

/**
 * The same code is given to slickHair in disguise.ts, so that the quiff matches the hair under it.
 * Change both together.
 */
const WIG = '#3c3440';

export default pictures({
  quiff: head(
    solid(
      'M-58-14Q-76-66-34-84Q-10-116 44-106Q80-104 100-120Q104-92 86-78Q96-48 58-34Q30-22 4-38Q-30-48-44-14Z',
      WIG,
      5,
      stroke('M-36-62Q0-102 66-92M-4-58Q34-48 72-74', '#847c94', 4),
    ),
  ),
  /** Printed on the shirt. */
  muscles: chest(
    stroke('M6-82V-14M6-66Q-6-54-22-64M6-66Q18-54 29-64', '#b8683c', 2.2),
    stroke(
      'M-8-44q7 4 14 0q7 4 13 0M-7-32q7 4 13 0q6 4 12 0M-6-20q6 4 12 0q6 4 11 0',
      '#b8683c',
      2,
    ),
    stroke('M-12-98Q4-82 18-98', '#fff', 4),
  ),
  tie: chest(
    solid(
      'M0-90H12L9-82L16-48L7-36L-2-48L3-82Z',
      '#c02c44',
      0,
      stroke('M-4-64l24-12M-4-50l24-12', GOLD, 3),
    ),
    solid('M6-90L-12-102L-14-90L-4-82ZM6-90L20-102L23-91L15-82Z', '#ffffff', 0),
  ),
});
