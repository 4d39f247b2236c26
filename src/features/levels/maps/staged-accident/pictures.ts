import { backdrop } from '../../../../../art/backdrops';
import { house } from '../../../../../art/buildings';
import { centred, pictures, place } from '../../../../../art/drawing';
import { thing } from '../../../../../art/emoji';
import { GOLD } from '../../../../../art/furniture/gold';
import { icon } from '../../../../../art/icons';
import { thickChain } from '../../../../../art/jewellery';
import { inked, rod, slab, spot } from '../../../../../art/map';
import { endingBanner } from '../../../../../art/notices';
import { face } from '../../../../../art/people/still';
import { box, disc, label, repeat, stroke } from '../../../../../art/shapes';
import { sportsCar } from '../../../../../art/vehicles';
import { DRIVER } from './cast';

const SHOPS = [
  house({ width: 340, floors: 1, wall: '#f0d8b8', colour: '#d8584c', sign: '表演培训' }),
  house({ width: 330, floors: 1, wall: '#c8dce8', colour: '#4c88c8', sign: '跌打损伤' }),
  house({ width: 330, floors: 1, wall: '#e8ccd4', colour: '#58a868', sign: '行车记录仪' }),
];

export default pictures({
  street: backdrop(
    box(0, 0, 1000, 500, 0, '#b4e0f4'),
    ...SHOPS.map((shop, i) => place(shop, i * 335, 420 - shop.height)),
    box(0, 420, 1000, 70, 0, '#d8d0c4') + box(0, 490, 1000, 14, 0, '#a8a098'),
    box(0, 504, 1000, 830, 0, '#8c909c'),
    repeat(6, (i) => box(20 + i * 180, 900, 110, 12, 4, '#f4f0e0')),
    // The cars stopped well short of him.
    place(sportsCar('#e8584c'), 90, 480, { width: 360, flip: true }),
    place(sportsCar('#4c5c84'), 550, 480, { width: 360 }),
  ),
  Chepai: centred(
    130,
    50,
    slab(-62, -21, 124, 42, '#3868c8', 5),
    label('88888', 0, 12, 34, '#fff'),
  ),
  Xiaojingren: centred(
    60,
    90,
    slab(-16, 30, 32, 12, GOLD, 3),
    inked('M-9 30L-12-12Q0-20 12-12L9 30Z', GOLD),
    inked('M-10-12L-28-30L-22 4ZM10-12L28-30L22 4Z', GOLD),
    spot(0, -28, 10, GOLD),
  ),
  MoTongChe: thing('motor-scooter', { size: 200 }),
  TouKui: thing('rescue-workers-helmet', { size: 76 }),
  贵妇菜篮: thing('handbag', { size: 90 }),
  Shouji: thing('mobile-phone', { size: 70 }),
  JingShoubiao: centred(
    56,
    70,
    slab(-10, -32, 20, 64, GOLD, 6),
    spot(0, 0, 22, GOLD) + disc(0, 0, 15, '#fffaf0') + stroke('M0-11V0h8', '#4a2c1a', 3),
  ),
  JingXiangLian: thickChain,
  YiFu: thing('coat', { size: 96 }),
  FaXing: icon(face(DRIVER)),
  briefcase: thing('briefcase', { size: 100 }),
  Money: thing('dollar-banknote', { size: 90 }),
  DaJingYa: centred(
    44,
    48,
    inked('M-16-16Q0-10 16-16Q22 0 12 20L6 20L0 6L-6 20L-12 20Q-22 0-16-16Z', GOLD),
  ),
  magnifier: centred(
    170,
    170,
    rod('M30 30L72 72', '#8c5838', 14),
    `<circle r="40" fill="#d8f4ff" fill-opacity=".5" stroke="${GOLD}" stroke-width="9"/>`,
    stroke('M-24-8Q-20-22-6-26', '#fff', 5),
  ),
  banner: endingBanner('腿不疼了！'),
});
