import { backdrop, room } from '../../../../../art/backdrops';
import { centred, combine, pictures, place } from '../../../../../art/drawing';
import { thing, thingAt } from '../../../../../art/emoji';
import { GOLD } from '../../../../../art/furniture/gold';
import { halo } from '../../../../../art/furniture/lights';
import { headIcons } from '../../../../../art/icons';
import { at, inked, lantern, rod, slab, sweptRoof } from '../../../../../art/map';
import { paper } from '../../../../../art/notices';
import { face } from '../../../../../art/people/still';
import { box, disc, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';
import { LOOKS } from './looks';

/** A cross-beam at that height, on two posts that reach the floor. */
const beams = (y: number) =>
  box(0, y, 1000, 26, 0, '#54382c') +
  slab(176, y, 36, 750 - y, '#6c4434') +
  slab(788, y, 36, 750 - y, '#6c4434');
const SKIN = '#ffdcc4';

export default pictures({
  ...headIcons(LOOKS),
  hall: room(
    { wall: '#6c6c84', paper: 'bricks', floor: '#585464', line: 740, boards: 'checks' },
    beams(240),
    halo(480, 560, 280, 0.14),
    slab(404, 404, 152, 14, '#6c4434'),
  ),
  dawn: room(
    { wall: '#e8c8a0', paper: 'bricks', floor: '#b09078', line: 740 },
    box(0, 0, 1000, 400, 0, '#7c5c4c'),
    stroke(
      repeat(13, (i) => `M${140 + i * 60} 0L${i * 80 + 20} 400`),
      '#5c4034',
      14,
    ),
    beams(400),
    shape('M560 426H780L860 1000H400Z', '#fff4c850'),
  ),
  gate: backdrop(
    box(0, 0, 1000, 400, 0, '#242c50') + disc(720, 190, 56, '#f0e8c8'),
    box(0, 340, 1000, 540, 0, '#68708c') + box(280, 360, 440, 520, 0, '#a8e0d8'),
    at(160, 350, 3, sweptRoof(0, 0, 226, 28, '#3c4058')),
    lantern(236, 440, 4) + lantern(764, 440, 4),
    box(0, 876, 1000, 458, 0, '#4c5068') + slab(260, 868, 480, 26, '#8c90a4'),
  ),
  门扇: combine(
    214,
    510,
    slab(2, 2, 210, 506, '#7c3838'),
    stroke('M56 6V504M110 6V504M164 6V504', '#642c30', 3),
    `<circle cx="180" cy="290" r="20" fill="none" stroke="${GOLD}" stroke-width="6"/>`,
  ),
  回家: centred(
    300,
    130,
    slab(-140, -56, 280, 112, '#e8403c', 4),
    label('回家', 0, 34, 92, '#2c2428'),
  ),
  红渍: centred(
    260,
    200,
    repeat(7, (i) =>
      disc(Math.cos(i * 0.9) * 80, Math.sin(i * 0.9) * 56, 14 + (i % 3) * 8, '#3c2c44'),
    ),
    oval(0, 0, 70, 52, '#3c2c44'),
  ),
  zhong: thing('mantelpiece-clock', { size: 130 }),
  黄历: paper('#fff3da', '七月', '十五'),
  合影: combine(
    190,
    130,
    slab(3, 3, 184, 124, '#3c3848', 4),
    box(13, 13, 164, 104, 0, '#c8d0dc'),
    place(face(LOOKS.哥哥), 4, 14, { width: 104 }),
    place(face(LOOKS.嫂子), 82, 14, { width: 104 }),
  ),
  三副碗筷: combine(
    210,
    80,
    repeat(3, (i) => thingAt('cooked-rice', i * 68, 6, 72)),
  ),
  湿脚印: thing('footprints', { size: 110, tint: '#8cd0f0' }),
  字条: paper('#fff3da', '妹：', '写回家'),
  maobi: centred(
    70,
    130,
    rod('M0-58V20', '#d8b070', 11),
    inked('M-9 18H9Q14 44 0 62Q-14 44-9 18Z', '#2c2428'),
  ),
  狗血: centred(
    96,
    110,
    inked('M-24-44H24L20-32Q54 0 30 50H-30Q-54 0-20-32Z', '#54485c'),
    slab(-26, -12, 52, 50, '#fff3da'),
    label('狗血', 0, 22, 24, '#a82820'),
  ),
  擀面杖: centred(110, 70, rod('M-48 0H48', '#c89058', 9), rod('M-30 0H30', '#e8c088', 22)),
  shou: centred(
    340,
    230,
    inked(
      'M-50 84Q-84 56-92 8L-132-52Q-134-80-108-72L-66-22L-76-88Q-62-114-42-92L-24-34L-18-98Q2-118 16-96L20-32L44-86Q66-98 72-74L60 6L106-20Q136-20 124 6L50 84Z',
      SKIN,
    ),
    stroke('M-62 14Q-20 0 30 10M34 26Q8 40 10 68', '#e8b498', 4),
    slab(-66, 78, 132, 50, '#f0a058', 12),
  ),
  饺子: combine(
    150,
    90,
    oval(75, 68, 72, 18, '#f8f8fc'),
    thingAt('dumpling', 8, 6, 76),
    thingAt('dumpling', 64, 6, 76),
  ),
  补好的屋顶: centred(
    190,
    110,
    repeat(
      3,
      (i) =>
        slab(-84, -46 + i * 30, 168, 30, '#e0b070', 3) +
        disc(-70, -31 + i * 30, 4, '#54382c') +
        disc(70, -31 + i * 30, 4, '#54382c'),
    ),
  ),
  存折: paper('#f8b8b0', '存折'),
  怒容: combine(620, 640, place(face({ ...LOOKS.嫂子, mood: 'angry' }), 0, 0, { width: 620 })),
  抓痕: centred(
    520,
    700,
    repeat(3, (i) =>
      shape(
        `M${-120 + i * 150}-330Q${-150 + i * 130} 0 ${-250 + i * 150} 330Q${-110 + i * 130} 10 ${-120 + i * 150}-330Z`,
        '#f8f0ff',
      ),
    ),
  ),
});
