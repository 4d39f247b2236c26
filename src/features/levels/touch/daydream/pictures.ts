import { backdrop } from '../../../../../art/backdrops';
import { centred, combine, pictures, place } from '../../../../../art/drawing';
import { thing, thingAt } from '../../../../../art/emoji';
import { GOLD } from '../../../../../art/furniture/gold';
import { halo } from '../../../../../art/furniture/lights';
import {
  at,
  crate,
  inked,
  pane,
  rod,
  roof,
  scatter,
  shadow,
  slab,
  spot,
  tree,
} from '../../../../../art/map';
import { cloud } from '../../../../../art/outdoors';
import { box, disc, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';
import { sportsCar } from '../../../../../art/vehicles';

const duck = thingAt('duck', 0, 10, 120);

export default pictures({
  yard: backdrop(
    box(0, 0, 1000, 620, 0, '#ffe0b4') +
      halo(720, 290, 100, 0.4) +
      disc(720, 290, 48, '#ffb85c') +
      cloud(650, 326, 70, '#fff6e8') +
      oval(700, 600, 520, 150, '#b8cc88'),
    tree(110, 640, 5) + tree(900, 600, 4.6),
    box(0, 620, 1000, 714, 0, '#dcbc88'),
    shape('M350 630h80Q470 900 680 1334H330Q400 900 350 630Z', '#e8d0a0'),
    shadow(256, 856, 60, 10) + shadow(700, 1084, 84, 12) + shadow(266, 1266, 46, 9),
    at(690, 1250, 2, crate(0, 0, 36)),
    repeat(18, (i) =>
      stroke(
        `M${scatter(i, 1) * 1000} ${680 + scatter(i, 2) * 620}l-6-14m6 14l0-18m0 18l8-14`,
        '#9cac5c',
        3,
      ),
    ),
  ),
  院墙: combine(
    440,
    120,
    slab(2, 14, 436, 104, '#c8946c'),
    box(0, 4, 440, 16, 6, '#8c6c58'),
    stroke('M2 54H438M2 88H438M80 20v34M200 54v34M130 88v30', '#a87850', 3),
  ),
  破房: combine(
    380,
    300,
    slab(30, 120, 320, 178, '#c8a078') +
      slab(156, 176, 74, 122, '#6a4a38') +
      slab(58, 170, 66, 60, '#54485a'),
    rod('M52 180l78 40', '#a8784c', 8) + stroke('M290 150l-14 40l20 24l-12 44', '#8a6a50', 4),
    inked('M4 140L70 20H310L376 140Z', '#d8b85c') +
      stroke(
        repeat(12, (i) => `M${80 + i * 20} 26L${24 + i * 30} 134`),
        '#b89840',
        3,
      ),
    shape('M230 60l40-8l16 36l-44 14Z', '#54485a'),
  ),
  别墅: combine(
    400,
    400,
    slab(20, 130, 360, 268, '#fff6e8') + at(0, 134, 2.5, roof(0, 0, 160, 40, '#4c78c8')),
    repeat(4, (i) => at(44 + i * 84, 160, 2, pane(0, 0, 30, 36))) +
      [44, 296].map((x) => at(x, 290, 2, pane(0, 0, 30, 36))).join(''),
    slab(10, 250, 380, 16, GOLD) +
      slab(160, 290, 80, 108, '#b83838', 30) +
      rod('M140 270V396M260 270V396', '#ffffff', 14),
  ),
  旧扫把: combine(
    110,
    210,
    rod('M86 6L56 140', '#a8784c', 7),
    inked('M44 130L70 136L84 206L62 198L52 208L36 196L8 200Z', '#d8b85c'),
    stroke('M50 146L28 192M58 148L52 196M64 150L70 194', '#b89840', 2),
    rod('M42 140L72 146', '#c8503c', 4),
  ),
  旧车: thing('motor-scooter', { size: 180, tint: '#98a08c' }),
  豪车: sportsCar('#e8403c'),
  鸭: combine(120, 130, duck),
  阔鸭: combine(120, 130, duck, thingAt('crown', 12, -4, 36), stroke('M24 56q16 22 36 0', GOLD, 7)),
  蛋糕: thing('birthday-cake', { size: 84 }),
  飞机模型: thing('small-airplane', { size: 110 }),
  飞机: combine(360, 360, place(thing('small-airplane', { size: 360 }), 0, 0)),
  银行卡: thing('credit-card', { size: 110 }),
  裤兜: centred(
    80,
    110,
    inked('M0-52l20 22H8v20H-8V-30H-20Z', '#ffe45c'),
    slab(-16, -2, 32, 22, '#f8c828', 3),
    inked('M-24 10H24V36L0 48L-24 36Z', '#e0d4b8'),
  ),
  彩票: centred(
    150,
    90,
    slab(-72, -42, 144, 84, '#fff6ec', 6),
    box(-71, -41, 142, 34, 5, '#e8403c'),
    label('头等奖', 0, -14, 26, '#fff'),
    repeat(5, (i) => spot(-52 + i * 26, 16, 10, i < 4 ? '#f8788c' : '#5c94e0')),
  ),
  破产: centred(
    340,
    190,
    '<rect x="-160" y="-84" width="320" height="168" rx="18" fill="#fff6ecd0" stroke="#d82c2c" stroke-width="12"/>',
    label('破产', 0, 42, 120, '#d82c2c'),
  ),
});
