import { centred, combine, pictures } from '../../../../art/drawing';
import { thing } from '../../../../art/emoji';
import { inked, slab } from '../../../../art/map';
import { box, disc, faint, label, oval, repeat, stroke } from '../../../../art/shapes';
import { GOLD } from '../../../../art/ui';

const seal = (word: string, colour: string) =>
  centred(
    150,
    150,
    disc(0, 0, 74, colour),
    disc(0, 0, 67, '#fff3da'),
    disc(0, 0, 62, colour),
    label(word, 0, 18, 50, '#fff'),
  );

export default pictures({
  fringe: combine(
    560,
    40,
    stroke(
      repeat(56, (i) => `M${5 + i * 10} 20v16`),
      '#e0a030',
      5,
    ),
    slab(-2, 4, 564, 20, GOLD),
    box(0, 8, 560, 4, 0, '#ffe9a0'),
  ),
  spotlight: {
    ...centred(
      270,
      340,
      faint(0.2, oval(0, 0, 134, 169, '#fff3c0')),
      faint(0.25, oval(0, 0, 118, 152, '#fff3c0')),
    ),
    scale: 2,
  },
  plate: combine(270, 104, slab(2, 2, 266, 100, GOLD, 16), box(9, 9, 252, 86, 10, '#fff6e0')),
  star: thing('star', { size: 42 }),
  noStar: combine(42, 42, inked('M21 5l5 11 12 1-9 9 3 12-11-7-11 7 3-12-9-9 12-1Z', '#e8dcc4')),
  success: seal('成功', '#d20d00'),
  fail: seal('失败', '#03a239'),
});
