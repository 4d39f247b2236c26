import { centred, pictures, place } from '../../../../../art/drawing';
import { thing, thingAt } from '../../../../../art/emoji';
import { halo } from '../../../../../art/furniture/lights';
import { at, inked, rod, shadow, slab, spot } from '../../../../../art/map';
import { endingBanner, paper } from '../../../../../art/notices';
import { moved } from '../../../../../art/people/part';
import {
  box,
  disc,
  faint,
  label,
  mirrored,
  oval,
  repeat,
  shape,
  stroke,
} from '../../../../../art/shapes';
import { DARK, RED } from './colours';

const GOLD = '#f8c838';
const JADE = '#30c880';
const ROCK = '#90909c';

const glint = (x: number, y: number) =>
  shape(`M${x} ${y - 16}q2 14 16 16q-14 2-16 16q-2-14-16-16q14-2 16-16Z`, '#fff');
const globeLamp = (globe: string, foot: string, ...marks: string[]) =>
  centred(
    104,
    140,
    rod('M0 20V56', foot, 10),
    inked('M-34 66Q0 36 34 66Z', foot),
    spot(0, -20, 46, globe),
    stroke('M-28-30Q-24-48-8-52', '#fff', 6),
    ...marks,
  );
const banknote = (x: number, y: number, turn: number) =>
  moved(
    `translate(${x} ${y}) rotate(${turn})`,
    slab(-34, -18, 68, 36, '#f08090', 3),
    disc(0, 0, 11, '#ffd8d8'),
  );
const lampBowl = inked('M-78 0H78Q70 58 0 58T-78 0Z', '#fff0b8') + rod('M-78 0H78', '#b88840', 7);
const rockHalf =
  inked('M0-56L-44-46L-72-6L-66 40L-36 56H0Z', ROCK) +
  stroke('M-50-10l14-16M-44 30h16', '#686874', 5);
const HOLE =
  'M-30-82L8-70L48-80L62-44L86-20L74 20L82 62L30 72L-10 66L-70 74L-72 26L-88-10L-64-40L-66-70Z';

export default pictures({
  锯子: thing('carpentry-saw', { size: 110 }),
  锤子: thing('hammer', { size: 100 }),
  房屋模型: thing('house', { size: 96 }),
  橙汁: centred(
    84,
    104,
    rod('M6-10L16-44H34', RED, 5),
    inked('M-30-26H30L22 48H-22Z', '#ffa820'),
    oval(0, -24, 27, 5, '#ffd878'),
    spot(-24, -26, 15, '#ff8820') + disc(-24, -26, 9, '#ffe0a0'),
  ),
  台灯: globeLamp(
    '#f4f8ff',
    '#687890',
    stroke('M-10 8V-14q10-16 20 0V8', '#e0b878', 4),
    stroke('M26 22V42', DARK, 2) + disc(26, 44, 4, RED),
  ),
  台金球: globeLamp(
    GOLD,
    GOLD,
    stroke(
      'M0-34l15 11l-6 17h-18l-6-17ZM0-34V-64M15-23L42-34M9-6L26 16M-9-6L-26 16M-15-23L-42-34',
      '#c08818',
      3,
    ),
    glint(32, -50),
  ),
  红色笔记本: paper('#f08078', '笔记'),
  房产证: centred(
    110,
    120,
    slab(-52, -56, 104, 112, RED, 6),
    shape('M0-44L30-18H20V4H-20V-18H-30Z', GOLD),
    label('房产证', 0, 40, 30, GOLD),
  ),
  吊灯: centred(
    200,
    200,
    halo(0, 10, 88, 0.3),
    stroke('M-74 58l-12 12M-40 74l-7 16M0 78v18M40 74l7 16M74 58l12 12', '#fff0a0', 6),
    stroke('M0-62L-66 0M0-62L66 0', DARK, 3),
    banknote(-34, -6, -30) + banknote(34, -4, 24),
    lampBowl,
    faint(
      0.3,
      repeat(5, (i) => disc(-44 + i * 22, 26 + (i % 2) * 12, 11, '#886020')),
    ),
  ),
  钱堆: centred(
    190,
    130,
    shadow(0, 48, 90, 12),
    inked(
      'M-90 10L-66 22L-58 2L-36 50Q-84 52-90 10ZM90 14L66 24L60 6L40 52Q84 54 90 14Z',
      '#fff0b8',
    ),
    banknote(-26, -22, -40) +
      banknote(24, -26, 30) +
      banknote(0, -4, 6) +
      banknote(-30, 16, -12) +
      banknote(30, 18, 14),
    repeat(5, (i) => spot(-48 + i * 24, 42 + (i % 2) * 6, 13, GOLD)),
  ),
  大鹅牌包: centred(
    124,
    124,
    rod('M-26-16Q-26-54 0-54T26-16', '#784828', 7),
    inked('M-48-20H48L58 58H-58Z', '#e878a0'),
    place(thing('goose', { size: 68, turn: 24 }), -34, -16),
  ),
  玩霸9代: centred(
    150,
    100,
    slab(-72, -42, 144, 84, '#f8d040', 26),
    slab(-40, -32, 80, 64, '#58b8f0', 5),
    label('9', 0, 18, 48, '#fff'),
    stroke('M-66 0h20M-56-10v20', DARK, 6),
    disc(54, -10, 7, RED) + disc(58, 10, 7, RED),
  ),
  药酒: centred(
    100,
    130,
    slab(-44, -40, 88, 102, '#e0a040', 24),
    inked('M-28-60H28L36-36H-36Z', RED),
    stroke('M-22-22q18 4 24-4t22 6', '#fff0c0', 6),
    slab(-36, 0, 72, 42, '#fff8e0', 3),
    label('药酒', 0, 33, 31, RED),
  ),
  原石: centred(
    170,
    124,
    shadow(0, 52, 78, 9),
    mirrored(0, rockHalf),
    box(-3, -53, 6, 106, 0, ROCK),
    oval(26, -16, 15, 10, JADE),
    repeat(5, (i) => box(-3, -50 + i * 22, 6, 13, 2, '#fff')),
  ),
  翡翠: centred(
    190,
    124,
    shadow(0, 52, 88, 9),
    mirrored(
      0,
      moved(
        'translate(-22 0)',
        rockHalf,
        oval(-16, 0, 34, 54, '#187850'),
        oval(-16, 0, 29, 48, JADE),
        oval(-22, -12, 12, 24, '#a0f0c8'),
      ),
    ),
    glint(56, -40),
  ),
  冰箱: centred(
    150,
    290,
    shadow(0, 136, 72, 8),
    slab(-66, -140, 132, 276, '#d8e8c8', 16),
    stroke('M-66-44H66', '#788868', 4) + rod('M46-104v40M46-24v60', '#a0a8b0', 7),
    shape('M-63 84q22-14 30 12t30 36H-52Q-63 130-63 118Z', '#b88050'),
    rod('M-30 10l44 40M14 10l-44 40', '#e8c878', 12),
    thingAt('snowflake', -44, -122, 60),
  ),
  西装: centred(
    150,
    180,
    stroke('M0-64V-86', '#687080', 5),
    inked(
      'M-16-68L-50-56L-72 44L-50 48L-42 0L-44 76L-28 68L-16 82L0 70L20 82L44 74L42 0L50 48L72 44L50-56L16-68Z',
      '#485070',
    ),
    inked('M-16-68H16L0 4Z', '#fff') + shape('M-5-62H5L8-24L0-8L-8-24Z', RED),
    stroke('M-18-64L-28-36L0 6L28-36L18-64M0 6V66', '#283048', 3),
    slab(-36, 22, 26, 26, '#e8a048', 2) + slab(14, 38, 22, 22, '#78b878', 2),
  ),
  裂缝: centred(
    190,
    180,
    inked('M-40-50L6-62L44-34L36 10L54 44L4 58L-46 36L-34-6Z', '#c87858'),
    stroke('M-36-24H40M-34 4H36M-44 32H46M-14-54V-24M22-24V4M-20 4V32', '#e8c8a8', 3),
    shape('M-14-88L10-44L0-22L22 10L6 40L16 88L-10 42L-6 14L-24-20L-8-46Z', DARK),
    glint(0, -4),
  ),
  墙洞: centred(190, 180, inked(HOLE, '#c87858'), at(0, 0, 0.86, shape(HOLE, DARK))),
  NiWawa: centred(
    100,
    120,
    mirrored(0, rod('M-20 14L-40 28M-12 40V50', '#b08058', 13)),
    oval(0, 24, 27, 27, '#b08058'),
    spot(0, -22, 32, '#c09068'),
    disc(-12, -26, 5, DARK) + disc(13, -22, 3, DARK),
    stroke('M-10-8q8 6 20-2', DARK, 3),
  ),
  GudongBaobei: centred(
    120,
    124,
    mirrored(0, rod('M-20-34V-54H-40V-34', GOLD, 7) + rod('M-28 26L-36 54', GOLD, 11)),
    inked('M-48-30H48Q58 36 0 36T-48-30Z', GOLD) + slab(-54, -36, 108, 12, GOLD, 4),
    stroke('M-40-6h14v-8h-8M40-6h-14v-8h8', '#a87018', 3) + spot(0, 2, 14, JADE),
    glint(42, 18) + glint(0, -46),
  ),
  KatongWanju: thing('teddy-bear', { size: 112 }),
  礼台: centred(690, 56, slab(-340, -25, 680, 50, RED, 6), label('聘礼 888888', 0, 14, 38, GOLD)),
  banner: endingBanner('这门亲准了'),
});
