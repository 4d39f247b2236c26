import { backdrop } from '../../../../../art/backdrops';
import { centred, combine, pictures, place } from '../../../../../art/drawing';
import { thing, thingAt } from '../../../../../art/emoji';
import { GOLD } from '../../../../../art/furniture/gold';
import { halo } from '../../../../../art/furniture/lights';
import { safe } from '../../../../../art/furniture/safe';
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
import { endingBanner } from '../../../../../art/notices';
import { cloud } from '../../../../../art/outdoors';
import { part, solid } from '../../../../../art/people/part';
import { box, disc, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';
import { privateJet, sportsCar } from '../../../../../art/vehicles';

const jet = privateJet('#e8403c');
const duck = thingAt('duck', 2, 20, 140);

/** Furrows with cabbages, which nobody wants to hoe any more. */
const field = [
  shape('M584 764H900L960 930H556Z', '#b08050'),
  repeat(4, (row) => stroke(`M${580 - row * 7} ${784 + row * 40}H${910 + row * 14}`, '#946438', 7)),
  repeat(12, (i) =>
    thingAt(
      'leafy-green',
      588 + (i % 6) * 58 - Math.floor(i / 6) * 16,
      742 + Math.floor(i / 6) * 130,
      44,
    ),
  ),
].join('');

/** With a plate on each of its many toilets. */
const toilet = (x: number, y: number) =>
  at(x, y, 2, pane(0, 0, 32, 38)) +
  slab(x + 14, y + 42, 36, 34, '#fff6ec', 4) +
  label('厕', x + 32, y + 69, 27, '#3c68b0');

export default pictures({
  yard: backdrop(
    box(0, 0, 1000, 700, 0, '#bce4f4') +
      halo(700, 330, 100, 0.4) +
      disc(700, 330, 46, '#fff0a8') +
      cloud(250, 330, 80, '#ffffff') +
      cloud(760, 250, 60, '#ffffff') +
      oval(250, 650, 420, 170, '#a8d490') +
      oval(820, 650, 460, 130, '#8cc47c'),
    tree(150, 650, 5) + tree(890, 640, 5),
    box(0, 640, 1000, 694, 0, '#d8b480') + box(0, 640, 1000, 18, 0, '#b8905c'),
    shape('M350 640h96Q470 900 660 1334H290Q390 900 350 640Z', '#ecd4a4'),
    field,
    oval(268, 1190, 128, 34, '#b8905c') + oval(268, 1186, 116, 27, '#8cd0e8'),
    stroke('M200 1180h44M290 1194h50', '#d8f4fc', 4),
    shadow(700, 1134, 96, 12) + at(668, 1240, 2.4, crate(0, 0, 46)),
    repeat(16, (i) =>
      stroke(
        `M${scatter(i, 1) * 1000} ${960 + scatter(i, 2) * 340}l-6-14m6 14l0-18m0 18l8-14`,
        '#8cac5c',
        3,
      ),
    ),
  ),
  梦: combine(
    460,
    150,
    solid(
      'M60 132A40 40 0 0 1 40 62A48 48 0 0 1 120 44A70 56 0 0 1 236 36A70 56 0 0 1 350 46A46 46 0 0 1 424 68A36 36 0 0 1 400 132Z',
      '#ffffff',
      7,
    ),
  ),
  院墙: combine(
    440,
    130,
    slab(2, 14, 436, 114, '#c8946c'),
    box(0, 4, 440, 16, 6, '#8c6c58'),
    stroke('M2 54H438M2 92H438M80 20v34M200 54v38M130 92v34M320 20v34M380 92v34', '#a87850', 3),
  ),
  破房: combine(
    390,
    330,
    slab(30, 136, 330, 192, '#c8a078') + shape('M32 250l60-30l40 50l70-20v76H32Z', '#b48c64'),
    slab(160, 190, 84, 138, '#6a4a38') + rod('M180 190V328M204 190V328M226 190V328', '#8a6248', 2),
    slab(56, 190, 76, 70, '#54485a') + rod('M50 200l88 50M52 252l84-54', '#a8784c', 8),
    stroke('M300 150l-14 40l20 24l-12 44l16 30', '#8a6a50', 5),
    inked(
      'M4 150L76 16H314L386 150Q340 164 300 148Q250 166 200 150Q150 166 100 148Q50 164 4 150Z',
      '#d8b85c',
    ) +
      stroke(
        repeat(13, (i) => `M${82 + i * 19} 22L${20 + i * 30} 144`),
        '#b89840',
        3,
      ),
    shape('M216 62l50-12l22 44l-56 20Z', '#54485a') + slab(110, 76, 60, 42, '#8cb0c8'),
    stroke('M116 82l48 30M164 82l-48 30', '#6c8ca4', 3),
  ),
  别墅: combine(
    400,
    430,
    slab(20, 130, 360, 298, '#fff6e8') + at(0, 134, 2.5, roof(0, 0, 160, 44, '#4c78c8')),
    repeat(4, (i) => toilet(38 + i * 87, 158)) + toilet(38, 296) + toilet(299, 296),
    slab(8, 258, 384, 18, GOLD, 4) + repeat(13, (i) => rod(`M${24 + i * 29} 236V258`, GOLD, 4)),
    slab(14, 228, 372, 9, GOLD, 4),
    inked('M150 426V336a50 50 0 0 1 100 0V426Z', '#b83838') +
      rod('M200 290V424', '#8c2424', 3) +
      spot(186, 372, 6, GOLD) +
      spot(214, 372, 6, GOLD),
    rod('M132 276V424M268 276V424', '#ffffff', 16),
  ),
  红毯: combine(
    420,
    570,
    inked('M112 2H212L418 568H4Z', '#d8443c') + stroke('M122 2L26 566M202 2L396 566', GOLD, 8),
  ),
  锄头: combine(
    130,
    220,
    rod('M70 30L60 214', '#a8784c', 8) +
      inked('M52 18H112Q128 22 126 78L104 74Q106 44 98 38H52Z', '#98a4b4'),
    slab(6, 84, 118, 56, '#fff6d8', 4),
    label('不种了', 65, 124, 36, '#c8443c'),
  ),
  保险柜: combine(
    190,
    190,
    place(safe(true), 0, 20),
    repeat(9, (i) => slab(46 + (i % 3) * 34, 136 - Math.floor(i / 3) * 24, 32, 22, '#ffd84a', 4)),
    thingAt('money-bag', 46, 0, 70),
  ),
  旧扫把: combine(
    110,
    210,
    rod('M86 6L56 140', '#a8784c', 7),
    inked('M44 130L70 136L84 206L62 198L52 208L36 196L8 200Z', '#d8b85c'),
    stroke('M50 146L28 192M58 148L52 196M64 150L70 194', '#b89840', 2),
    rod('M42 140L72 146', '#c8503c', 4),
  ),
  旧车: thing('motor-scooter', { size: 200, tint: '#98a08c' }),
  豪车: sportsCar('#e8403c'),
  鸭: combine(146, 160, duck),
  阔鸭: combine(
    146,
    190,
    at(0, 30, 1, duck, stroke('M44 80q24 26 46 0', GOLD, 9) + spot(66, 98, 11, GOLD)),
    thingAt('crown', 34, 4, 50),
  ),
  蛋糕: thing('birthday-cake', { size: 84 }),
  飞机模型: combine(160, 96, shadow(80, 90, 60, 6), place(jet, 4, 14, { width: 152 })),
  飞机: jet,
  银行卡: thing('credit-card', { size: 110 }),
  裤兜: centred(
    76,
    96,
    at(0, -8, 1, slab(-20, -34, 46, 60, '#f8c828', 6), box(-19, -22, 44, 10, 0, '#8c5c28')),
    inked('M-34 -2Q0 8 34 -2V30Q0 58 -34 30Z', '#e0d4b8') +
      stroke('M-30 8Q0 18 30 8', '#b8a888', 3),
  ),
  彩票: centred(
    150,
    90,
    slab(-72, -42, 144, 84, '#fff6ec', 6),
    box(-71, -41, 142, 34, 5, '#e8403c'),
    label('头等奖', 0, -14, 26, '#fff'),
    repeat(5, (i) => spot(-52 + i * 26, 16, 10, i < 4 ? '#f8788c' : '#5c94e0')),
  ),
  行李箱: part(90, thingAt('luggage', -40, -12, 84)),
  花光: endingBanner('花光啦！'),
  破产: centred(
    340,
    190,
    '<rect x="-160" y="-84" width="320" height="168" rx="18" fill="#fff6ecd0" stroke="#d82c2c" stroke-width="12"/>',
    label('破产', 0, 42, 120, '#d82c2c'),
  ),
});
