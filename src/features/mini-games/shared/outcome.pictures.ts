import { combine, pictures, place } from '../../../../art/drawing';
import { inked, slab } from '../../../../art/map';
import { box, mirrored, oval, repeat, stroke } from '../../../../art/shapes';
import { yuanbao } from '../../../../art/signs';
import { GOLD } from '../../../../art/ui';

const pile = (x: number, foot: number, coins: number) =>
  repeat(coins, (i) => {
    const [left, top] = [x + ((i * 5) % 7), foot - 14 * (i + 1)];
    return slab(left, top, 56, 14, GOLD, 6) + box(left + 8, top + 3, 16, 4, 2, '#fff3b8');
  });

export default pictures({
  gold: combine(
    460,
    140,
    oval(230, 122, 226, 17, '#e9c993'),
    mirrored(230, pile(80, 118, 7) + pile(22, 124, 4) + place(yuanbao(84), 96, 56)),
  ),
  puddle: combine(
    340,
    50,
    oval(170, 25, 150, 22, '#bcd4e4'),
    stroke('M44 24q20 8 44 8M250 16q22 2 38 8', '#eef6fc', 4),
  ),
  cloud: combine(
    300,
    170,
    stroke(
      'M44 88l-8 24M66 122l-8 24M34 138l-7 22M256 88l-8 24M240 128l-8 24M274 124l-8 24',
      '#74b0e0',
      6,
    ),
    inked(
      'M52 72a24 24 0 0 1 4-46a44 30 0 0 1 70-10a50 30 0 0 1 78 8a34 26 0 0 1 46 48Z',
      '#9aa4bc',
    ),
    stroke('M66 38q14-14 36-12M146 22q18-8 38 2', '#c4ccde', 6),
  ),
});
