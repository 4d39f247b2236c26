/*
 * Draws the loose pictures of the kowtow level: the things that can be handed over, the covers
 * that hide some of them, the safe in both states, the props and the closing banner. Most shapes
 * made by hand are plotted around a middle origin inside a stated width and height, and later
 * parts are painted over earlier ones. The keys are a contract with the rest of the map. Each
 * bindNodeName in RECORD is a key here, and the scene asks for its props by the same strings, so a
 * renamed key has to change in those places too.
 */
import { centred, combine, type Drawing, pictures, place } from '../../../../../art/drawing';
import { thing, thingAt } from '../../../../../art/emoji';
import { AIR_CONDITIONER } from '../../../../../art/furniture/air-conditioner';
import { safe } from '../../../../../art/furniture/safe';
import { painting } from '../../../../../art/furniture/walls';
import { groceries } from '../../../../../art/goods/groceries';
import { goldenToad } from '../../../../../art/jewellery';
import { inked, rod, scatter, slab, spot } from '../../../../../art/map';
import { endingBanner, paper } from '../../../../../art/notices';
import { head } from '../../../../../art/people/part';
import { box, disc, faint, label, repeat, shape, stroke } from '../../../../../art/shapes';
import { snapshot } from '../../../../../art/snapshot';
import { fridge } from '../../../../props/furniture/fridge';
import { WALNUT } from './colours';

/**
 * Shared by the padlock and the gold bars, so the lock on the grille has the same colour as what
 * it guards.
 */
const GOLD = '#f0c040';

/**
 * Sizes here are tied to other drawings. The daub is 204 by 154 so that it fits inside the 240 by
 * 190 painting it is laid over. The air conditioner is drawn at 280 by 108 and shrunk to a width
 * of 210, a factor of 0.75, which makes it 81 high and just fits the 82 given. The berries come
 * before their container, whose front then covers the lower ones.
 */
export default pictures({
  /** Bars and a padlock say that what lies behind them is not to be had. */
  grille: centred(
    190,
    150,
    faint(0.3, box(-83, -53, 166, 106, 0, '#d0ecf8')),
    rod(
      repeat(6, (i) => `M${i * 28 - 70}-54V54`),
      '#a8b0c0',
      4,
    ),
    rod('M-11 42V30a11 11 0 0 1 22 0V42', '#c8d0d8', 5) +
      slab(-19, 40, 38, 30, GOLD, 5) +
      disc(0, 54, 5, WALNUT),
  ),
  jiu: thing('sake', { size: 80 }),
  huangJin: centred(80, 50, inked('M-36 22L-28 2H28L36 22ZM-24 2L-16-18H16L24 2Z', GOLD)),
  caiPiao: paper('#f8d8e0', '彩票'),
  zhenTou: centred(
    120,
    96,
    inked('M-54-42Q0-30 54-42Q44 0 54 42Q0 32-54 42Q-44 0-54-42Z', '#d86058'),
  ),
  kongTiao: combine(210, 82, place(combine(280, 108, AIR_CONDITIONER), 0, 0, { width: 210 })),
  bingXiang: snapshot(fridge('', { colour: '#f8c8b8' })),
  maTong: thing('toilet', { size: 136 }),
  dianNao: thing('laptop', { size: 116 }),
  mabuSpine: painting(240, 190),
  /** A scrawl in the dirt; one corner of the real painting shows. */
  daub: centred(
    204,
    154,
    shape('M-100-75H100V20Q60 20 44 75H-100Z', '#b8a888'),
    repeat(9, (i) =>
      disc(scatter(i, 1) * 160 - 84, scatter(i, 2) * 90 - 58, 6 + scatter(i, 3) * 8, '#a09070'),
    ),
    stroke(
      'M-62 0a42 46 0 1 0 84 0a42 46 0 1 0-84 0M-30-46l-8-20M-20-46V-68M-8-46l8-20',
      '#584030',
      5,
    ),
    stroke('M-38-12h1M-4-14h1', '#584030', 10) +
      stroke('M-44 16q12-12 24 0q12-12 24 0M-32 30h24', '#584030', 5),
    label('名', 64, -36, 32, '#a82820') + label('画', 64, -2, 32, '#a82820'),
  ),
  maBu: centred(
    104,
    90,
    inked('M-44-30Q0-44 44-28L48 26Q26 42 4 30T-46 38Z', '#f8e070'),
    stroke('M-42 22Q-20 26 2 16T44 14', '#f08858', 5) + label('抹布', 0, 4, 30, '#885020'),
  ),
  sheJiu: centred(
    100,
    136,
    inked('M-24-44Q-46-36-46-10V50Q-46 64-30 64H30Q46 64 46 50V-10Q46-36 24-44Z', '#f8d888'),
    thingAt('snake', -38, -24, 76),
    inked('M-32-38L-22-52L-28-64H28L22-52L32-38Z', '#d83838'),
  ),
  gouQi: centred(
    96,
    96,
    repeat(12, (i) => spot(-32 + (i % 6) * 13, i < 6 ? -26 - (i % 2) * 7 : -14, 8, '#f04028')),
    inked('M-44-8H44Q44 44 22 44H-22Q-44 44-44-8Z', '#fffaf0') +
      label('枸杞', 0, 26, 30, '#a82820'),
  ),
  jieHunZheng: paper('#f8b0a0', '房产证'),
  baoXianGuiGuan: safe(false),
  baoXianGuiKai: safe(true),
  huangJinWa: goldenToad,
  shoe: thing('high-heeled-shoe', { size: 96 }),
  liuLian: groceries.榴莲 as Drawing,
  bump: head(
    inked('M18-42Q16-84 40-82T54-30Z', '#ffa898'),
    stroke('M26-68L48-54M46-72L30-50', '#fff6e4', 8),
  ),
  sack: centred(
    150,
    160,
    inked('M-20-48Q-74-10-70 44Q-66 76 0 76T70 44Q74-10 20-48L34-74Q0-62-34-74Z', '#a8c070'),
    rod('M-22-46H22', '#c83030', 6) + label('诚意', 0, 36, 44, '#385020'),
  ),
  banner: endingBanner('这事翻篇了'),
});
