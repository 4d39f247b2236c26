import { backdrop, rug } from '../../../../art/backdrops';
import { LAMPLIGHT } from '../../../../art/colour';
import { combine, pictures } from '../../../../art/drawing';
import { thingAt } from '../../../../art/emoji';
import { rod, scatter, slab, spot } from '../../../../art/map';
import { box, disc, faint, label, mirrored, repeat, shape, stroke } from '../../../../art/shapes';
import { boards, cloth, valance } from '../../../../art/theatre';

const NIGHT = '#2c2058';
const PINK = '#f0589c';

const glint = (x: number, y: number) =>
  shape(`M${x} ${y - 14}q2 12 14 14q-12 2-14 14q-2-12-14-14q12-2 14-14Z`, '#ffe9a8');

const hall = backdrop(
  box(0, 0, 1000, 900, 0, '#4a58b8'),
  faint(
    0.5,
    repeat(4, (i) => disc(500, 600, 380 - i * 80, i % 2 ? '#5c8ce0' : '#7c6cd8')),
  ),
  repeat(22, (i) => glint(230 + scatter(i, 1) * 540, 280 + scatter(i, 2) * 570)),
  boards('#c890d8', '#43307c', NIGHT),
  box(0, 1112, 1000, 6, 0, PINK),
  rug(500, 1250, 620, '#7c3484', PINK),
);

const ringLight =
  rod('M100 620V960m-40 44l40-44 40 44', '#8c90a8', 6) +
  stroke('M100 620a62 62 0 1 1 1 0', '#fff6e0', 18) +
  slab(82, 528, 36, 62, '#3a3a48', 6);

const frame = combine(
  1000,
  1010,
  box(0, 0, 1000, 224, 0, NIGHT),
  valance(PINK, LAMPLIGHT),
  mirrored(
    500,
    box(0, 200, 200, 810, 0, NIGHT) +
      ringLight +
      slab(190, 196, 38, 812, '#43307c') +
      repeat(16, (i) => spot(212, 236 + i * 50, 9, LAMPLIGHT)),
  ),
  slab(316, 118, 368, 98, PINK, 24) + box(325, 127, 350, 80, 17, NIGHT),
  label('女主角海选', 500, 188, 58, '#ffe9a8'),
  thingAt('clapper-board', 700, 122, 84),
);

export default pictures({ hall, frame, cloth: cloth('#9c54d0') });
