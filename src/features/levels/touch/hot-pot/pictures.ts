import { room, rug } from '../../../../../art/backdrops';
import { centred, combine, pictures, place } from '../../../../../art/drawing';
import { thing, thingAt } from '../../../../../art/emoji';
import { casement } from '../../../../../art/furniture/windows';
import { inked, rod, shadow, slab, spot } from '../../../../../art/map';
import { box, disc, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';

const WOOD = '#8c4c30';
const COPPER = '#e09848';
const PINK = '#f8a8b8';
const CRACK = 'M-56-20L-24-8L-10-28L8 2L30-10L56 16M8 2L-4 30M-24-8L-38 22M30-10L40-34';
const HOLE = 'M-62-6L-40-34L-12-28L12-42L44-28L62 4L42 32L10 28L-18 40L-46 26Z';

const parlour = room(
  { wall: '#bcdcc4', paper: 'damask', floor: '#e8d4b4', boards: 'checks', line: 650 },
  place(casement(180, 160, { look: 'night' }), 410, 160),
  rod('M392 148H608', WOOD, 9),
  slab(214, 136, 150, 176, WOOD, 6),
  box(225, 147, 128, 154, 2, '#fff4c8'),
  box(225, 270, 128, 31, 0, '#98d070'),
  thingAt('rabbit', 234, 166, 120),
  stroke('M690 190L664 164L676 132M746 226l30 18', '#5c7060', 3),
  rug(520, 1170, 420, '#c8483c', '#f4c870'),
  slab(440, 1236, 160, 78, '#e8bc80', 22),
);

export default pictures({
  parlour,
  裂纹: centred(130, 90, stroke(CRACK, '#54403c', 5)),
  洞: centred(
    130,
    90,
    inked(HOLE, '#b87850'),
    `<g transform="scale(0.8)">${shape(HOLE, '#44302c')}</g>`,
  ),
  鱼缸: combine(
    164,
    110,
    slab(2, 2, 160, 106, '#e4f8fc', 8),
    box(6, 18, 152, 86, 5, '#88d0f0'),
    box(6, 94, 152, 10, 4, '#e8d098'),
    disc(24, 30, 4, '#fff') + disc(34, 24, 3, '#fff'),
  ),
  花盆: combine(64, 46, inked('M2 2H62L54 44H10Z', '#d8744c')),
  存钱罐: centred(
    110,
    90,
    slab(-28, 20, 16, 22, PINK, 5) + slab(12, 20, 16, 22, PINK, 5),
    inked('M16-26L30-42L36-18Z', '#f0849c'),
    slab(-46, -30, 88, 62, PINK, 31),
    slab(36, -8, 16, 22, '#f0849c', 7),
    disc(24, -8, 3.5, '#3c2420'),
    spot(-8, -33, 10, '#ffd050') + box(-22, -26, 28, 5, 2, '#8c4050'),
    label('¥', -8, 16, 30, '#d8607c'),
  ),
  碎罐: centred(
    110,
    90,
    inked('M-48 6L-32 20L-18 8L0 22L16 8L30 20L46 4Q44 42 0 42Q-46 42-48 6Z', PINK),
  ),
  水缸: combine(
    130,
    140,
    inked('M16 18Q-14 70 30 136H100Q144 70 114 18Z', '#a86c44'),
    oval(65, 18, 54, 14, '#c88c58') + oval(65, 18, 45, 9, '#58b0e0'),
    inked('M65 50L95 82L65 114L35 82Z', '#d83c34') + label('水', 65, 93, 30, '#ffe08c'),
  ),
  荷叶: centred(
    130,
    100,
    rod('M-16 46V0M22 46V-10', '#58a848', 5),
    inked('M-60 2Q-20-34 16 2Q-20 20-60 2Z', '#58b858'),
    place(thing('lotus', { size: 70 }), -12, -52),
  ),
  刀: centred(
    130,
    76,
    slab(18, -28, 44, 18, WOOD, 7),
    slab(-60, -30, 84, 58, '#c4ccd8', 5),
    box(-58, 16, 80, 10, 3, '#f8fcff'),
    disc(-46, -17, 5, '#6c7480'),
  ),
  桌: combine(
    400,
    190,
    shadow(200, 172, 180, 16),
    slab(56, 80, 22, 96, WOOD, 4) + slab(322, 80, 22, 96, WOOD, 4),
    oval(200, 76, 196, 62, WOOD) + oval(200, 62, 196, 60, '#c8844c'),
  ),
  锅: combine(
    340,
    190,
    slab(100, 156, 140, 30, '#4a5060', 8),
    repeat(5, (i) => shape(`M${108 + i * 26} 172q-2-14 10-22q12 8 10 22Z`, '#68b8ff')),
    rod('M28 72h-20v26h26M312 72h20v26h-26', COPPER, 7),
    inked('M22 60Q26 156 110 156H230Q314 156 318 60Z', COPPER),
    oval(170, 60, 150, 56, '#f8c878') + oval(170, 60, 138, 47, '#fff0d0'),
    shape('M170 13A138 47 0 0 0 170 107Q210 84 170 60T170 13Z', '#e03c24'),
    stroke('M170 107Q210 84 170 60T170 13', '#f8c878', 6),
    repeat(8, (i) => disc(64 + i * 30, 48 + (i % 3) * 14, 5, i < 4 ? '#ff9050' : '#fff')),
  ),
});
