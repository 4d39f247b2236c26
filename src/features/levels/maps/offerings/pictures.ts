/*
 * Draws the props, figures and banner of the offerings map. Most pictures are `centred`, so their
 * coordinates run to either side of 0, 0 and the two numbers in front give the full width and
 * height; the basin, 230 wide, has from -115 to 115. Parts paint in the order they are listed,
 * which is how the packet comes to cover the lower ends of the three cigarettes. Ready-made art is
 * fitted instead of redrawn: the air conditioner goes from 280 by 108 to a width of 196, a factor
 * of 0.7, which makes it about 76 high in a box of 78.
 */
import { centred, combine, type Drawing, pictures, place } from '../../../../../art/drawing';
import { thing, thingAt } from '../../../../../art/emoji';
import { shutCurtains } from '../../../../../art/furniture';
import { AIR_CONDITIONER } from '../../../../../art/furniture/air-conditioner';
import { mobile } from '../../../../../art/furniture/mobile';
import { groceries } from '../../../../../art/goods/groceries';
import { inked, rod, slab, spot } from '../../../../../art/map';
import { endingBanner, paper } from '../../../../../art/notices';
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
import { GOLD } from './colours';

const CURTAIN = '#f4d078';

/**
 * Shared by the ox and his shadow on the curtain, so the two match in shape. One horn and one ear
 * are drawn on the left and mirrored about x 0. Shoulders and head follow, and the head must stay
 * last, because it covers the inner ends of horns and ears. Passing the same colour twice gives a
 * flat silhouette, as the shadow does with `#382838`.
 */
const oxOutline = (hide: string, horn: string) =>
  mirrored(
    0,
    inked('M-30-50Q-78-52-70-94Q-56-70-24-72Z', horn) +
      inked('M-40-44Q-84-50-80-22Q-56-12-40-24Z', hide),
  ) +
  inked('M-72 92Q-70 28 0 28T72 92Z', hide) +
  inked('M-46-30Q-46-76 0-76T46-30L40 36H-40Z', hide);

/** The ox-headed bailiff of the underworld, with his pass round his neck. */
const ox = (eye: string) =>
  centred(
    176,
    196,
    oxOutline('#a87048', '#fff0d0'),
    inked('M-72 92Q-70 34-30 30H30Q70 34 72 92Z', '#783050'),
    stroke('M-26 34L0 62L26 34', '#f05050', 5) +
      slab(-24, 58, 48, 32, GOLD, 4) +
      label('差', 0, 84, 26, '#502838'),
    inked('M-44 8a44 28 0 1 0 88 0a44 26 0 1 0-88 0Z', '#f4c0a8'),
    mirrored(0, eye + oval(-16, 2, 5, 7, '#885040')),
    stroke('M-11 12a12 13 0 1 0 22 0', '#d89820', 5),
  );

/**
 * The shadow, the ox and the lovestruck ox all measure 176 by 196 about the same middle, so one
 * can take another's place without a jump; keep the three sizes equal. Stacks are worked out from
 * the index: the bundles of paper money lie at y 24, 10 and -4, each 4 further right, and the
 * cigarettes start at x -21, -6 and 9, the middle one 9 lower.
 */
export default pictures({
  chuangLian: shutCurtains(250, 216, CURTAIN),
  niuTouYingZi: centred(176, 196, faint(0.5, oxOutline('#382838', '#382838'))),
  niuTou: ox(
    disc(-20, -36, 12, '#fff') +
      disc(-18, -34, 6, '#302028') +
      stroke('M-34-54L-8-46', '#302028', 5),
  ),
  oxInLove: ox(shape('M-20-20L-35-38a8 8 0 0 1 15-9a8 8 0 0 1 15 9Z', '#ff4070')),
  huoPen: centred(
    230,
    130,
    oval(0, 50, 96, 13, '#00000030'),
    inked('M-104-24Q-92 52-50 52H50Q92 52 104-24Z', '#c88838'),
    oval(0, -24, 112, 32, '#805018') +
      oval(0, -24, 109, 29, '#e8b058') +
      oval(0, -22, 92, 21, '#382828'),
    rod('M-50-14L30-38M-34-38L52-16', '#a87048', 11),
    label('爷爷收', 0, 40, 30, '#682818'),
  ),
  daHuoJi: centred(
    76,
    110,
    shape('M-4-54Q14-34 8-24H-12Q-18-36-4-54Z', '#ffb030'),
    slab(-20, -22, 40, 22, '#c8d0d8', 3) + spot(12, -22, 7, '#687080'),
    slab(-21, -2, 42, 54, '#f04840', 7) + stroke('M-11 8V42', '#ffa098', 5),
  ),
  fangBianMian: groceries.泡面 as Drawing,
  laTiao: groceries.辣条 as Drawing,
  dianNao: thing('laptop', { size: 116 }),
  shouJi: mobile('#88d8f8', thingAt('telephone-receiver', -17, -20, 34)),
  kaFei: thing('hot-beverage', { size: 80 }),
  kongTiao: combine(196, 78, place(combine(280, 108, AIR_CONDITIONER), 0, 0, { width: 196 })),
  zhiQian: centred(
    120,
    110,
    repeat(3, (i) => slab(-54 + i * 4, 24 - i * 14, 100, 26, '#f0d880', 2)),
    slab(-50, -44, 100, 56, '#f8e8a0', 3) + label('冥币', 0, -4, 34, '#b83028'),
  ),
  shenBao: centred(
    92,
    108,
    slab(-26, -50, 52, 20, GOLD, 4) + slab(-42, -32, 84, 82, '#38a070', 12),
    box(-41, -12, 82, 42, 0, '#fff8e0') + label('神宝片', 0, 19, 26, '#b83028'),
  ),
  yinXiang: centred(
    110,
    156,
    slab(-50, -74, 100, 148, '#484058', 10),
    spot(0, -38, 21, '#58d8e8') + disc(0, -38, 10, '#282030'),
    spot(0, 26, 37, '#f868a8') + disc(0, 26, 28, '#282030') + disc(0, 26, 11, '#9890a8'),
  ),
  huJiao: centred(
    76,
    100,
    inked('M-24-24Q-24-48 0-48T24-24Z', '#c8d0d8') +
      repeat(3, (i) => disc(i * 11 - 11, -35, 3, '#484058')),
    inked('M-24-24H24L34 46H-34Z', '#f8f0e0') + label('胡椒', 0, 26, 28, '#584030'),
  ),
  guiChaiZheng: centred(
    110,
    100,
    stroke('M-8-20Q-34-46 0-46T8-20', '#f05050', 5),
    slab(-52, -22, 104, 68, GOLD, 8) + label('鬼差证', 0, 24, 30, '#502838'),
  ),
  jiLuPian: centred(
    104,
    124,
    slab(-48, -58, 96, 116, '#98d878', 6) + box(-47, 22, 94, 34, 4, '#f878a0'),
    thingAt('cow-face', -38, -54, 76) + thingAt('cherry-blossom', 12, -56, 32),
    label('纪录片', 0, 49, 28, '#fff'),
  ),
  yan: centred(
    76,
    96,
    repeat(3, (i) => slab(-21 + i * 15, -44 + (i % 2) * 9, 12, 40, '#f0b060', 2)),
    slab(-32, -18, 64, 62, '#d84038', 4) + label('香烟', 0, 24, 27, '#fff'),
  ),
  fangChanZheng: paper('#f8b0a0', '房产证'),
  footBath: centred(
    150,
    64,
    inked('M-68-18L-58 28H58L68-18Z', '#c08850') + stroke('M-63 8H63', '#785030', 5),
    oval(0, -18, 68, 11, '#785030') + oval(0, -18, 62, 8, '#90e0f0'),
  ),
  banner: endingBanner('爷爷享福啦'),
});
