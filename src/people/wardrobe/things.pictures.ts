/** Things in the hand, upright around the place where the hand holds them. */
import { pictures } from '../../../art/drawing';
import { CLOTH, GOLD, moved, part, round, seam, slab, solid } from '../../../art/people/part';
import { disc, stroke } from '../../../art/shapes';

const WOOD = '#a8673a';
const STEEL = '#dbe4ec';
/**
 * A wooden stick 7 wide, centred on x = 0, between two heights. Since y grows downwards, the first
 * has to be the smaller: pole(-60, 76) starts 60 above the hand and is 76 + 60 = 136 long.
 */
const pole = (from: number, to: number) => solid(slab(-3.5, from, 7, to - from), WOOD, 0);

/**
 * The hand is at (0, 0), so negative y lies above it. The three banknotes end at y = 0 and turn by
 * -24, 0 and 24 degrees around that point, which spreads them like a fan from the grip. The lists
 * of notes and flowers are joined with an empty string, because an array put into the markup would
 * bring commas with it. The flowers follow the paper and so lie over its upper edge. The tassel of
 * the spear comes before the point, which covers its top.
 */
export default pictures({
  broom: part(
    130,
    pole(-60, 76),
    solid(
      'M-8 72H8Q12 88 27 116Q0 124-27 116Q-12 88-8 72Z',
      '#f3c558',
      4,
      seam('M-7 90L-14 118M0 90V120M7 90L14 118', '#c98f30'),
      stroke('M-12 80H12', '#d0392f', 5),
    ),
  ),
  mop: part(
    130,
    pole(-60, 90),
    solid(
      'M-10 86H10Q26 98 34 118L18 114L10 121L0 114L-12 121L-18 114L-34 118Q-26 98-10 86Z',
      '#8fc7e8',
      4,
    ),
  ),
  cup: part(34, solid('M-8-24H18L15 8H-5Z', CLOTH, 4, seam('M-8-18H18'))),
  bowl: part(
    50,
    solid('M-20-18Q0-44 22-18Z', '#fffaf0', 0),
    solid(
      'M-25-19H27Q24 2 10 4V8H-8V4Q-22 2-25-19Z',
      '#eaf3fa',
      4,
      stroke('M-26-12H28', '#4f8fd6', 3),
    ),
  ),
  chopsticks: part(50, stroke('M-2 10L-2-42M3 10L6-42', WOOD, 3)),
  money: part(
    56,
    [-24, 0, 24]
      .map((turn) =>
        moved(
          `rotate(${turn})`,
          solid(slab(-11, -46, 22, 46), '#f08a8a', 0),
          disc(0, -28, 6, '#fbd0c8'),
        ),
      )
      .join(''),
  ),
  bouquet: part(
    76,
    solid('M0 16L-24-36H24Z', '#fbe6c4', 4),
    [
      [-16, -42],
      [16, -42],
      [0, -56],
      [0, -36],
    ]
      .map(
        ([x = 0, y = 0]) =>
          solid(round(x, y, 12), '#ea4a5e', 3) + seam(`M${x - 4} ${y}a4 4 0 1 1 4 4`, '#a82840'),
      )
      .join(''),
  ),
  handbag: part(
    60,
    stroke('M-12 22Q0-16 12 22', '#9c8a94', 3.5),
    solid('M-20 18H20L25 50H-25Z', CLOTH, 5, seam('M-22 30Q0 40 22 30')),
  ),
  fan: part(
    64,
    solid('M0 4L-44-34Q0-74 44-34Z', CLOTH, 0, seam('M0 4L-26-50M0 4L-9-56M0 4L9-56M0 4L26-50')),
  ),
  sword: part(
    124,
    solid('M-6-14V-104L0-120L6-104V-14Z', STEEL, 4),
    pole(-12, 18),
    solid('M-16-18H16L12-9H-12Z', GOLD, 0),
  ),
  spear: part(
    240,
    pole(-180, 100),
    solid('M0-186Q-18-170-12-150L0-162L12-150Q18-170 0-186Z', '#dc3c34', 0),
    solid('M0-232L10-198L0-182L-10-198Z', STEEL, 4),
  ),
  cane: part(125, stroke('M16 4Q14-12 2-8Q-2-6 0 8V112', WOOD, 6.5)),
});
