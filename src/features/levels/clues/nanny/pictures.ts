import { centred, combine, pictures } from '../../../../../art/drawing';
import { thing, thingAt } from '../../../../../art/emoji';
import { GOLD } from '../../../../../art/furniture/gold';
import { hen } from '../../../../../art/hen';
import { headIcons, icon } from '../../../../../art/icons';
import { at, inked, rod, slab, spot } from '../../../../../art/map';
import { paper } from '../../../../../art/notices';
import { head, moved, solid } from '../../../../../art/people/part';
import { disc, label, oval, shape, stroke } from '../../../../../art/shapes';
import { snapshot } from '../../../../../art/snapshot';
import { cat } from '../../../../props/animals/cat';
import { LOOKS } from './looks';

const FUR = '#f08838';
const tail =
  inked('M-56 30Q-10 44 26 10Q62-24 44-56Q-14-48-22-6Q-30 16-56 30Z', FUR) +
  shape('M44-56Q56-32 42-10L30-26L16-24L14-44Z', '#fff');
const foxHead =
  inked('M-84-20L-92-112L-26-62H26L92-112L84-20L108 22Q50 76 0 78Q-50 76-108 22Z', FUR) +
  shape('M-76-46L-80-92L-44-62ZM76-46L80-92L44-62Z', '#6c3838') +
  shape('M-104 22Q-40 4 0 52Q40 4 104 22Q50 74 0 76Q-50 74-104 22Z', '#fff6e8') +
  stroke('M-62-4Q-42-22-24 2M62-4Q42-22 24 2M-62-4l-10-8M62-4l10-8', '#3c2428', 6) +
  oval(-62, 30, 14, 8, '#f8b0a8') +
  oval(62, 30, 14, 8, '#f8b0a8') +
  oval(0, 46, 11, 8, '#3c2428') +
  stroke('M-18 58Q-8 68 0 56Q8 68 18 58', '#3c2428', 3);
const mirror = (radius: number, ...inside: string[]) =>
  centred(
    radius * 2 + 8,
    radius * 2 + 8,
    spot(0, 0, radius, GOLD),
    disc(0, 0, radius * 0.78, '#d4ecf8'),
    ...inside,
  );

const frightened = cat('猫咪').loop('startle');

const cv = paper('#ffffff', '简历', '五百年');
const hired = moved(
  `translate(${cv.width / 2} ${cv.height / 2 + 4}) rotate(-16)`,
  slab(-44, -26, 88, 48, '#ffd8d0', 5),
  label('录用', 0, 11, 36, '#d82c2c'),
);
const platter = oval(120, 112, 116, 26, '#c8d0dc') + oval(120, 106, 116, 26, '#f8f8fc');
const bones = [
  [18, 52],
  [110, 56],
  [66, 34],
  [40, 4],
  [92, 0],
]
  .map(([x = 0, y = 0]) => thingAt('bone', x, y, 78))
  .join('');
const ledger = paper('#a8c0e8', '账本', '第100家');
const burner = (stick: string) =>
  centred(
    110,
    140,
    rod('M0 16V-62', stick, 7),
    inked('M-46 14H46Q46 64 0 64T-46 14Z', '#c89c4c'),
    label('迷', 0, 50, 32, '#4a2c1a'),
  );
const bowlOf = (soup: string) =>
  centred(
    120,
    90,
    inked('M-54-16Q-48 40 0 40T54-16Z', '#f4f8fc'),
    stroke('M-44 8Q0 26 44 8', '#5c94d0', 5),
    oval(0, -16, 54, 16, '#d4dce8') + oval(0, -14, 46, 12, soup),
  );

export default pictures({
  ...headIcons(LOOKS),
  炸毛的猫: icon(snapshot(frightened)),
  尾巴: centred(130, 124, tail),
  简历: cv,
  录用: combine(cv.width, cv.height, cv.svg, hired),
  皮箱: centred(
    150,
    170,
    rod('M-22-54V-76H22V-54', '#54382c', 7),
    slab(-68, -56, 136, 134, '#a8583c', 14),
  ),
  爪印: thing('paw-prints', { size: 110, tint: '#6c4830' }),
  全鸡宴: combine(
    240,
    142,
    platter,
    thingAt('poultry-leg', 2, 34, 90),
    thingAt('poultry-leg', 142, 34, 90),
    thingAt('poultry-leg', 44, 0, 100),
    thingAt('poultry-leg', 96, 12, 104),
  ),
  啃光了: combine(240, 142, platter, bones),
  紫色的汤: bowlOf('#a050e0'),
  空碗: bowlOf('#e8ecf4'),
  鸡毛: thing('feather', { size: 74, tint: '#f8d048' }),
  照妖镜: mirror(54, stroke('M-14 4l18-20M-6 16l24-26', '#fff', 5)),
  符纸: centred(
    76,
    124,
    slab(-30, -58, 60, 116, '#f8d848'),
    stroke('M-14-40h28l-28 20h28l-14 15v46m-14-26h28', '#c8202c', 5),
  ),
  镜中的脸: mirror(96, at(0, 10, 0.56, foxHead)),
  鸡骨头: combine(190, 134, bones),
  迷魂香: burner('#a050e0'),
  灭了的香: burner('#8c8494'),
  账本: ledger,
  销账: combine(
    ledger.width,
    ledger.height,
    ledger.svg,
    stroke(`M14 62L${ledger.width - 14} 84M${ledger.width - 14} 58L14 88`, '#d82c2c', 7),
  ),
  狐狸耳朵: head(
    solid('M-54-30L-66-104L-12-62Z', FUR, 4, shape('M-50-48L-58-88L-26-62Z', '#6c3838')) +
      solid('M14-62L62-102L54-30Z', FUR, 4, shape('M26-60L56-86L50-46Z', '#6c3838')),
  ),
  母鸡: hen,
  狐妖: centred(
    340,
    420,
    oval(0, 196, 84, 12, '#2a1c3030'),
    at(84, 100, 1.35, tail),
    slab(-46, 160, 36, 36, '#6c3838', 14) + slab(10, 160, 36, 36, '#6c3838', 14),
    inked('M-36-10H36L76 170H-76Z', '#a858a8') + inked('M-26 30H26L46 150H-46Z', '#ffffff'),
    rod('M-34 24Q-70 70-98 40', FUR, 22) + rod('M34 24Q70 60 40 84', FUR, 22),
    thingAt('poultry-leg', -166, -34, 90),
    at(0, -76, 1, foxHead),
  ),
});
