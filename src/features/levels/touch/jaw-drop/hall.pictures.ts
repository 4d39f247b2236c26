import { room, rug } from '../../../../../art/backdrops';
import { centred, combine, pictures } from '../../../../../art/drawing';
import { rod, slab, tree } from '../../../../../art/map';
import { couplet } from '../../../../../art/notices';
import { solid } from '../../../../../art/people/part';
import { box, label, mirrored, oval, stroke } from '../../../../../art/shapes';

const GOLD = '#f4c24f';
const ROSEWOOD = '#94442c';

export default pictures({
  hall: room(
    {
      wall: '#88b8a8',
      paper: 'damask',
      floor: '#d8a878',
      boards: 'checks',
      line: 620,
      skirting: ROSEWOOD,
    },
    slab(204, 266, 272, 356, ROSEWOOD, 4),
    slab(250, 208, 180, 52, '#c83030', 6) + label('首富之家', 340, 247, 36, '#ffe9a0'),
    couplet('招得乘龙婿', 150, 290, 36, '#c83030', '#ffe9a0') +
      couplet('坐拥万贯财', 860, 290, 36, '#c83030', '#ffe9a0'),
    rug(480, 1080, 760, '#c83c40', GOLD),
  ),
  yard: combine(
    244,
    340,
    box(0, 0, 244, 340, 0, '#b8e8fc') + box(0, 170, 244, 60, 0, '#94d078'),
    tree(186, 190, 1.3),
    box(0, 220, 244, 120, 0, '#dcd4cc'),
  ),
  teaTable: centred(
    320,
    130,
    oval(0, 52, 150, 12, '#0003'),
    mirrored(0, rod('M-122-8q-20 26-4 42t-8 20', ROSEWOOD, 14)),
    solid('M-134-58H134L154-16V2H-154V-16Z', ROSEWOOD, 0),
    solid('M-134-58H134L154-16H-154Z', '#b8603c', 0) + stroke('M-140-7H140', GOLD, 3),
  ),
  banner: centred(
    580,
    110,
    slab(-284, -48, 568, 96, '#d82c30', 6) + stroke('M-272-36H272V36H-272Z', GOLD, 3),
    label('礼成！概不退换', 0, 21, 60, '#ffe9a0'),
  ),
});
