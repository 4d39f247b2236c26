import { room, rug } from '../../../../../art/backdrops';
import { type Colour, underLight } from '../../../../../art/colour';
import { centred, combine, pictures, place } from '../../../../../art/drawing';
import { thing, thingAt } from '../../../../../art/emoji';
import { at, inked, litWindows, rod, slab, spot } from '../../../../../art/map';
import { endingBanner, note, plaque } from '../../../../../art/notices';
import { face, posed } from '../../../../../art/people/still';
import { box, disc, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';
import { snapshot } from '../../../../../art/snapshot';
import { flex } from '../../../../people/movements/feelings';
import { shorts, slickHair } from '../../../../people/wardrobe/basics';
import { moustache } from '../../../../people/wardrobe/hair';
import { bed } from '../../../../props/furniture/bed';
import { BOSS, BOSSES_WIFE } from './cast';

const GOLD = '#f0c040';
const WOOD = '#8c5838';

/** A white thing in another colour. */
const dyed = (name: string, colour: Colour) =>
  combine(84, 84, underLight(colour, thingAt(name, 0, 0, 84)));

const nightWindow =
  slab(416, 226, 448, 298, '#fbf1dc', 6) +
  box(430, 240, 420, 270, 0, '#4c6ca8') +
  disc(800, 290, 26, '#fff4c0') +
  shape('M430 510V380h80v50h40V350h70v110h110V400h70v40h50v70Z', '#38507f') +
  litWindows(444, 396, 3, 5, 20, 1) +
  litWindows(744, 414, 3, 4, 18, 2) +
  slab(402, 510, 476, 20, '#fbf1dc', 4);

/** He left through the window in a hurry, and a cat has found the last delivery. */
const leftovers =
  thingAt('mans-shoe', 540, 660, 56) +
  thingAt('black-cat', 372, 1030, 84) +
  thingAt('fish', 356, 1092, 44);

const wholeBed = snapshot(bed('', { quiltColour: '#e87888' }));
/** The head (0) or the foot (1) of the bed, sunk toward the break. */
const bedHalf = (half: 0 | 1) =>
  place(
    combine(
      222,
      210,
      `<svg width="222" height="210" viewBox="${half * 222} 0 222 210">${wholeBed.svg}</svg>`,
    ),
    half ? 246 : 14,
    20,
    { turn: half ? -11 : 11 },
  );

const pigHead = (mouth: string) =>
  combine(
    140,
    160,
    inked('M8 8H132V100Q132 140 70 156Q8 140 8 100Z', WOOD),
    thingAt('pig-face', 10, 12, 120),
    mouth,
  );

const musicBox = (onTop: string) =>
  combine(
    120,
    140,
    rod('M100 116h12v-14', GOLD, 5),
    slab(14, 94, 88, 42, '#e86890', 8),
    slab(22, 86, 72, 10, GOLD, 4),
    label('♪♫', 58, 127, 30, '#fff6d8'),
    onTop,
  );

export default pictures({
  room: room(
    { wall: '#bcd4c0', paper: 'damask', floor: '#d8c0a0', boards: 'checks', line: 660 },
    nightWindow,
    plaque('诚信为本', 640, 150, 38, WOOD),
    note(345, 432, 4, '老板不在', '真的不在'),
    note(720, 540, -5, '催债请', '排队取号'),
    leftovers,
    rug(690, 900, 380, '#e8a878', '#fff0d0'),
    thingAt('potted-plant', 0, 590, 130) + thingAt('amphora', 880, 580, 130),
    oval(190, 1204, 56, 16, '#b09878') + oval(190, 1200, 54, 15, '#fffaf0'),
  ),
  jianShenZhao: combine(
    120,
    160,
    slab(3, 3, 114, 154, GOLD, 4),
    box(12, 12, 96, 136, 0, '#a8e0f0'),
    at(
      60,
      144,
      0.37,
      posed(
        { ...BOSS, body: 'muscular', wears: [slickHair(), moustache(), shorts('#c82c30')] },
        { play: flex, time: flex.length / 2 },
      ),
    ),
  ),
  yanHuiGang: centred(
    96,
    70,
    inked('M-42 4H42L34 30H-34Z', '#88c0d8'),
    oval(0, 4, 42, 11, '#c8e8f4') + oval(0, 5, 30, 6, '#6c7480'),
    rod('M0 2L34-12', '#fff', 7) + stroke('M26-9l8-3', '#e89040', 7),
    stroke('M0-6q-10-8 0-14t-2-12', '#98a0ac', 3),
  ),
  zipaiGan: combine(
    110,
    230,
    rod('M55 80V180L20 224M55 180L90 224M55 180V226', '#6c7480', 6),
    thingAt('camera', 5, 0, 100),
  ),
  相机: thing('camera'),
  大嫂头像: face(BOSSES_WIFE),
  niuMa: combine(
    150,
    100,
    thingAt('ox', 0, 12, 80) + thingAt('horse', 68, 10, 80),
    slab(4, 86, 142, 11, GOLD, 4),
  ),
  baYinHe: musicBox(thingAt('carousel-horse', 16, 4, 84)),
  aWangHanBao: musicBox(thingAt('hamburger', 14, 8, 88) + thingAt('crown', 36, 0, 40)),
  hanBao: thing('hamburger', { size: 84 }),
  heiSuan: dyed('garlic', '#70606c'),
  chuiZi: thing('hammer', { size: 100 }),
  zhuTou: pigHead(slab(76, 110, 16, 20, GOLD, 4)),
  zhuTouMeiYa: pigHead(oval(70, 118, 24, 13, '#6c2830') + box(54, 106, 12, 12, 3, '#fff')),
  zhuTouJinYa: dyed('tooth', '#ffc830'),
  poChuang: combine(480, 250, oval(240, 222, 110, 22, '#a8d8e8'), bedHalf(0), bedHalf(1)),
  dongYu: combine(
    140,
    110,
    slab(6, 14, 128, 92, '#d0f0fc', 14),
    thingAt('fish', 8, 16, 72) + thingAt('fish', 60, 32, 72),
    stroke('M20 92l22-8M100 26l20 10', '#fff', 5),
  ),
  diZhuan: centred(
    170,
    90,
    spot(50, -26, 12, '#f8c0d0'),
    inked('M-60-28L62-22L78 36H-78Z', '#ecdcc0'),
    stroke('M-20-26l12 22l-18 14l14 24M-8-4l34 8l14 22', WOOD, 3),
  ),
  poDiBan: centred(
    200,
    100,
    inked('M-60-28L-10-20L20-32L62-22L78 36L20 28L-14 40L-78 34Z', '#4a3428'),
    repeat(3, (i) => inked(`M${-96 + i * 80} ${14 + (i % 2) * 16}l24-6l6 20h-22Z`, '#ecdcc0')),
  ),
  qingShu: thing('love-letter', { size: 88 }),
  zuanJie: thing('ring', { size: 88 }),
  yongJin: thing('money-bag', { size: 120 }),
  banner: endingBanner('佣金两清！'),
});
