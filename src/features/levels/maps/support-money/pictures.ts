import { room, rug } from '../../../../../art/backdrops';
import { centred, combine, pictures, place } from '../../../../../art/drawing';
import { thing, thingAt } from '../../../../../art/emoji';
import { chandelier } from '../../../../../art/furniture/lights';
import { at, inked, rod, shadow, slab, spot } from '../../../../../art/map';
import { endingBanner, plaque } from '../../../../../art/notices';
import { face } from '../../../../../art/people/still';
import { box, disc, label, oval, repeat, stroke } from '../../../../../art/shapes';
import { WIFE } from './cast';

/** Pale where the furniture keeps the sun off the wall. */
const stoveCorner =
  box(286, 470, 200, 100, 0, '#dff0ea') +
  stroke(
    repeat(2, (i) => `M286 ${503 + i * 34}h200`) + repeat(3, (i) => `M${336 + i * 50} 470v100`),
    '#a9cfc6',
    2,
  ) +
  slab(290, 580, 196, 90, '#f6ead2', 4) +
  stroke('M388 590v76M374 622v22M402 622v22', '#b89c6c', 4) +
  slab(282, 564, 212, 20, '#6c5a74', 4) +
  slab(280, 396, 214, 14, '#8c5838');

/** The family in the order of its rank. */
const portraits =
  slab(520, 184, 176, 214, '#f0b83c', 8) +
  box(532, 196, 152, 190, 0, '#f8c8dc') +
  place(face({ ...WIFE, mood: 'smug' }), 532, 226, { width: 152 }) +
  thingAt('crown', 576, 186, 64) +
  slab(396, 196, 100, 92, '#f0b83c', 6) +
  box(405, 205, 82, 74, 0, '#d8ecf8') +
  thingAt('poodle', 408, 202, 76);

const dogsThrone =
  shadow(798, 936, 84, 12) +
  slab(721, 880, 154, 54, '#a84c9c', 24) +
  label('狗粮三千', 798, 918, 32, '#fff') +
  thingAt('poodle', 735, 774, 124) +
  thingAt('crown', 735, 760, 44);

const fridge = combine(
  160,
  300,
  slab(4, 4, 152, 288, '#c8d0dc', 12),
  stroke('M80 6V200M6 200H154M68 80v60M92 80v60M50 222h60', '#7c8898', 5),
  box(102, 34, 38, 48, 4, '#58b8e8'),
);
const wine = centred(
  80,
  110,
  inked('M-20-52h14v26q12 8 12 22v54h-38v-54q0-14 12-22Z', '#681c34'),
  slab(-28, 4, 30, 30, '#fff3da') + label('82', -13, 26, 18, '#a82820'),
  thingAt('wine-glass', -4, -2, 54),
);
const handbag = thing('handbag', { size: 100 });

const computer = (...shown: string[]) =>
  combine(
    150,
    136,
    rod('M75 100v28M45 130h60', '#5a5560', 8),
    slab(3, 3, 144, 102, '#5a5560', 8),
    box(12, 12, 126, 84, 4, '#2c303c'),
    ...shown,
  );

export default pictures({
  room: room(
    { wall: '#7fbfb6', paper: 'damask', floor: '#f2dfc2', boards: 'checks', line: 668 },
    stoveCorner,
    portraits,
    plaque('百善孝为先', 782, 200, 30, '#8c4830'),
    // Nobody has looked there for years.
    stroke(
      'M698 250V316M698 250L728 304M698 250L752 280M698 250H764M698 290Q712 286 718 284Q728 276 731 266Q736 256 738 250',
      '#fff',
      2.5,
    ),
    place(chandelier(40, true), 128, 60, { width: 200 }),
    rug(500, 1075, 800, '#8c4a7c', '#ffd890'),
    dogsThrone,
  ),
  lowTable: centred(
    310,
    130,
    shadow(0, 56, 140, 12),
    rod('M-118 10V54M118 10V54', '#e0a83c', 12),
    inked('M-130-34H130L150 8H-150Z', '#fff6e4') + slab(-150, 8, 300, 14, '#e0a83c', 5),
  ),
  plinth: centred(
    150,
    110,
    shadow(0, 48, 76, 10),
    slab(-52, -30, 104, 74, '#f4ecdc') + slab(-66, -48, 132, 20, '#e0a83c', 5),
    slab(-66, 34, 132, 16, '#e0a83c', 5),
  ),
  /** Held by its left edge. */
  bill: centred(
    220,
    100,
    slab(-14, -42, 122, 80, '#fffaf0', 4),
    label('30万', 62, 13, 40, '#d02c2c'),
  ),
  tower: centred(
    76,
    130,
    slab(-35, -62, 70, 124, '#5a5560', 6),
    stroke('M-22 26h44M-22 38h44M-22 50h44', '#b878f0', 4),
  ),
  bingXiang: fridge,
  zaoTai: centred(
    130,
    84,
    slab(-60, 10, 120, 28, '#343844', 5),
    inked('M-26 8Q-34-14-14-34Q-12-16 0-22Q8-40 16-30Q36-10 26 8Z', '#58a8f0'),
    spot(-40, 24, 7, '#c8d0dc') + spot(40, 24, 7, '#c8d0dc'),
  ),
  baoZi: centred(
    90,
    76,
    inked('M-30 14Q-34-20 0-28Q34-20 30 14Z', '#fffaf0'),
    stroke('M0-26l-14 16M0-26v18M0-26l14 16', '#d8c4a0', 2.5),
    slab(-40, 8, 80, 22, '#d8b070', 5) + stroke('M-38 19h76', '#a8804c', 2),
  ),
  hongJiu: wine,
  baoBao: handbag,
  yaoShi: centred(
    80,
    96,
    inked('M-6 8H6V44l-6 2l-6-8l4-6l-4-6Z', '#d8dce4'),
    slab(-24, -44, 48, 60, '#343844', 18),
    thingAt('automobile', -20, -38, 40),
  ),
  shouJi: combine(84, 90, thingAt('mobile-phone', 6, 4, 72), slab(16, 70, 52, 14, '#f4f4f0', 5)),
  yinHangKa: thing('credit-card', { size: 80 }),
  zhenTou2: centred(
    124,
    90,
    inked('M-56-38Q0-28 56-38Q46 0 56 38Q0 28-56 38Q-46 0-56-38Z', '#f8d070'),
    disc(0, 0, 6, '#d8a040'),
  ),
  dianNao: computer(),
  dianNaoKaiJi: computer(
    box(12, 12, 126, 84, 4, '#6c48a8'),
    thingAt('crown', 48, 12, 52),
    label('氪金王', 75, 90, 32, '#ffe070'),
  ),
  powerButton: centred(
    60,
    60,
    spot(0, 0, 24, '#58d878'),
    stroke('M-9-8a13 13 0 1 0 18 0M0-14V0', '#fff', 4),
  ),
  penZai: centred(
    110,
    150,
    // Something is hidden in it.
    `<g transform="rotate(-10)">${slab(-2, -70, 26, 40, '#f08890', 2)}</g>` +
      `<g transform="rotate(12)">${slab(-26, -66, 26, 40, '#f08890', 2)}</g>`,
    inked('M-24-50H24Q10-34 18-22Q66 10 26 66H-26Q-66 10-18-22Q-10-34-24-50Z', '#f4f8fc'),
    stroke('M-16-24H16M-30 52H30M-32-2q16 12 32 0t32 0', '#3868c8', 5),
    repeat(5, (i) =>
      at(0, 27, 1, disc(11 * Math.cos(i * 1.257), 11 * Math.sin(i * 1.257), 6, '#3868c8')),
    ),
  ),
  lieFeng: centred(
    130,
    60,
    inked('M-60 20L-50-10L-30 6L-34 26ZM60 22L46-12L28 4L36 26ZM-14 26L0 10L16 26Z', '#dce8fc'),
  ),
  siFangQian: centred(
    110,
    90,
    repeat(3, (i) => slab(-48 + i * 4, 4 - i * 14, 86, 38, '#f08890', 3)),
    label('100', 4, 4, 24, '#a82820'),
  ),
  diBanXia: centred(
    190,
    100,
    inked('M-84 0L-56-30L-20-22L14-38L46-20L86-8L62 26L20 22L-14 38L-50 24Z', '#4c3020'),
    slab(-92, 22, 56, 14, '#c89c70') + slab(46, -42, 46, 14, '#c89c70'),
  ),
  yuZhuo: centred(
    90,
    70,
    `<ellipse rx="33" ry="23" fill="none" stroke="#2c7c58" stroke-width="18"/>`,
    `<ellipse rx="33" ry="23" fill="none" stroke="#68d8a0" stroke-width="12"/>`,
    oval(-18, -19, 9, 3, '#fff'),
  ),
  guaizhangSpine: centred(84, 170, rod('M14 78V-52q0-24-22-24t-22 22', '#8c5838', 11)),
  /** All that she drives off with, roped onto the bed of her tricycle. */
  tricycle: combine(
    620,
    400,
    shadow(310, 386, 290, 12),
    place(fridge, 40, 50, { width: 134 }),
    place(computer(), 176, 180, { width: 130 }) + place(wine, 216, 84, { width: 70 }),
    place(handbag, 286, 190),
    rod('M36 150L300 250M36 260L300 170', '#d8b070', 5),
    slab(20, 290, 370, 44, '#3c8cc0', 6) + stroke('M40 312h330', '#ffd850', 6),
    rod('M390 316H470L540 200M516 196h50', '#3c8cc0', 12) + slab(404, 282, 96, 18, '#4c3c40', 8),
    repeat(3, (i) => {
      const x = [100, 300, 550][i] as number;
      return (
        disc(x, 344, 44, '#343038') + disc(x, 344, 30, '#d8dce4') + disc(x, 344, 10, '#343038')
      );
    }),
  ),
  banner: endingBanner('老有所养！'),
});
