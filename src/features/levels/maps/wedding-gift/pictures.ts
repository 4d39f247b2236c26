/*
 * Draws the props, dishes, gifts and close-up documents of the wedding level. Shapes needed more
 * than once, such as the bag, the microphone or the photo, are built first as constants around
 * their own origin or corner, and the exported pictures then turn, shrink or frame them. heap()
 * piles six copies of one fruit, each turned 50 degrees further, behind a name plate. Scene and
 * level pick the pictures by key, so a key can't be renamed here alone.
 */
import { centred, combine, pictures, place } from '../../../../../art/drawing';
import { thing, thingAt } from '../../../../../art/emoji';
import { mobile } from '../../../../../art/furniture/mobile';
import { at, inked, rod, shadow, slab, spot } from '../../../../../art/map';
import { endingBanner, paper } from '../../../../../art/notices';
import { chest, moved } from '../../../../../art/people/part';
import { portrait } from '../../../../../art/people/still';
import { box, disc, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';
import { BRIDE, GUEST } from './cast';
import { GOLD, RED } from './colours';

const INK = '#4a2c1a';
/**
 * Shared by the roll and by the strips across the groom's chest, so that they look like the same
 * tape.
 */
const TAPE = '#e8b848';

/** A little heap of one kind of fruit, with its name. */
const heap = (name: string, fruit: string) =>
  centred(
    112,
    104,
    ...[
      [0, -30],
      [-17, -15],
      [17, -15],
      [-32, 2],
      [32, 2],
      [0, 2],
    ].map(([x, y], i) => moved(`translate(${x} ${y}) rotate(${i * 50 - 30})`, fruit)),
    slab(-38, 14, 76, 36, '#fff6d8', 6) + label(name, 0, 43, 30, INK),
  );

/**
 * Three plates with their centres at x = 50, 130 and 210, painted before the food that is to lie
 * on them.
 */
const emptyPlates = repeat(
  3,
  (i) => oval(50 + i * 80, 112, 40, 14, '#fff') + oval(50 + i * 80, 112, 26, 8, '#e8dcd0'),
);
/**
 * Only the food on the first plate varies: a poultry leg before the meal and a bare bone after it.
 * The lobster and the pot stay in place, so exchanging one picture for the other seems to change a
 * single dish.
 */
const dishes = (first: string) =>
  combine(
    260,
    140,
    emptyPlates,
    first,
    thingAt('lobster', 86, 34, 88),
    thingAt('pot-of-food', 170, 44, 80),
  );
/**
 * Serves twice, as the prop that is dragged and, enlarged to 200 by 132, as the bag with the
 * lobster sticking out in packed.
 */
const bag = centred(
  100,
  110,
  shadow(0, 48, 48, 7),
  inked('M-36-14l2-36h14l4 28h32l4-28h14l2 36Q52 50 30 50H-30Q-52 50-36-14Z', '#c8ecf8'),
  label('打包', 0, 28, 30, '#2c78b0'),
);
/**
 * Drawn upright around (0, 0), which lets shuaTong tilt it by 60 degrees and heldMicrophone shrink
 * it to 0.8 without moving it off its middle.
 */
const microphone =
  rod('M0 34V-14', '#484858', 14) +
  spot(0, -28, 19, '#c8d0dc') +
  stroke('M-15-34h30M-16-24h32M-5-44v32M6-44v32', '#8890a0', 2);
/**
 * The hole is a smaller pale disc over the roll, so it doesn't let the background through. The
 * loose end reaches x = 46, past the roll's radius of 34.
 */
const tape =
  spot(0, 0, 34, TAPE) + spot(0, 0, 18, '#fff6e4') + inked('M0 34H46l-5-7 5-7H28Z', TAPE);
/**
 * Bottle, cap and label go around the origin like the other gifts: full size on the prop, 0.8 of
 * it in the guest's hand.
 */
const liquor =
  inked('M-8-46H8v18q14 6 14 18V48H-22V-10q0-12 14-18Z', '#f4f8fc') +
  slab(-10, -54, 20, 14, GOLD, 3) +
  slab(-18, 0, 36, 38, RED) +
  label('酒', 0, 30, 30, GOLD);
/**
 * One sheet for both uses, alone as a prop and moved up by 62 inside the frame of heldDiagnosis.
 */
const diagnosis = paper('#fff', '诊断书');
/**
 * Measured from its top left corner, 330 by 230. The bride is flipped to turn towards the guest,
 * and both get the mood love after the spread, leaving their looks in the cast untouched. In the
 * opened wallet it is enlarged by 1.3 to 429 by 299, which from (65, 50) ends at y = 349 and
 * leaves room for the caption at 408.
 */
const oldPhoto =
  slab(0, 0, 330, 230, '#fff', 4) +
  box(12, 12, 306, 206, 0, '#fcd8e0') +
  place(portrait({ ...GUEST, mood: 'love' }), 4, 30, { width: 174 }) +
  place(portrait({ ...BRIDE, mood: 'love' }), 152, 30, { width: 174, flip: true }) +
  thingAt('red-heart', 140, 16, 50);

/**
 * The level swaps some of these for one another on a node that stays. Thus shouJi and live both
 * come from mobile() with different screens, and the held versions of the gifts are smaller
 * drawings of the same shapes. The four heaps answer the letters on the desk by sound: 枣 for 早, 生
 * for 生, 桂 for 贵 and 子 for 子.
 */
export default pictures({
  banquet: combine(
    300,
    150,
    shadow(150, 138, 146, 12),
    inked('M6 34L12 124Q150 156 288 124L294 34Z', RED),
    stroke('M60 70v60M120 76v62M180 76v62M240 70v60', '#a82830', 4),
    oval(150, 34, 145, 32, '#ffe8a8'),
  ),
  loudspeaker: combine(
    110,
    140,
    shadow(55, 132, 54, 8),
    slab(8, 4, 94, 128, '#484458', 8),
    spot(55, 90, 32, '#787490') + disc(55, 90, 12, '#383444') + spot(55, 32, 16, '#787490'),
  ),
  desk: combine(
    800,
    340,
    inked('M30 4H770L796 170H4Z', '#ffe8b8'),
    slab(4, 170, 792, 168, RED),
    [...'早生贵子']
      .map((letter, i) => {
        // Plates stand at x = 120, 250, 380 and 510. Each is 120 wide, so 10 remain between the
        // rims, and the last ends at 570, clear of the envelopes from 586 on. The red eggs keep
        // the same step of 130; change one and the other should follow.
        const x = 120 + i * 130;
        // The brown oval lies 4 lower than the white one and shows as the plate's shadow.
        return (
          oval(x, 134, 60, 28, '#c89868') +
          oval(x, 130, 60, 27, '#fff') +
          oval(x, 130, 42, 17, '#d8e8f4') +
          label(letter, x, 218, 44, GOLD)
        );
      })
      .join(''),
    thingAt('red-envelope', 586, 6, 46) + thingAt('red-envelope', 612, 4, 46),
    thingAt('candy', 660, 10, 34) + thingAt('candy', 26, 60, 34),
    label('收礼处', 680, 216, 38, '#fff'),
  ),
  hongZao: heap(
    '红枣',
    inked('M-19 0a19 13 0 1 0 38 0a19 13 0 1 0-38 0', '#b82828') + stroke('M-9-5h14', '#e87060', 3),
  ),
  huaSheng: heap(
    '花生',
    inked('M0-7C-26-22-26 22 0 7C26 22 26-22 0-7Z', '#e8c080') +
      stroke('M-13-2h5M8 2h5', '#b88848', 3),
  ),
  guiYuan: heap('桂圆', spot(0, 0, 16, '#b88040') + disc(-5, -5, 4, '#e0b878')),
  guaZi: heap(
    '瓜子',
    inked('M20 0Q-18-22-18 0T20 0Z', '#403c48') + stroke('M-12-4L10-1M-12 4L10 1', '#e8e4dc', 2),
  ),
  blessing: thing('baby'),
  produce: thing('basket'),
  /** What is handed round when a child is born. */
  redEggs: combine(
    480,
    90,
    repeat(4, (i) =>
      at(
        45 + i * 130,
        48,
        1,
        inked('M0-44C36-44 50 38 0 38S-36-44 0-44Z', RED),
        label('喜', 0, 16, 36, GOLD),
      ),
    ),
  ),
  sizhi: centred(
    92,
    108,
    inked('M-42-50H42V26L18 50H-42Z', '#f8a0b0') +
      label('结', -2, 22, 66, '#a82030') +
      inked('M42 26L14 22L18 50Z', '#fff'),
  ),
  divorce: centred(92, 92, slab(-42, -42, 84, 84, RED, 6), label('离', 0, 24, 66, GOLD)),
  dishes: dishes(thingAt('poultry-leg', 8, 42, 82)),
  eaten: dishes(thingAt('bone', 24, 76, 52)),
  packed: combine(
    260,
    140,
    place(bag, 30, 0, { width: 200, height: 132 }),
    thingAt('lobster', 96, 0, 66),
  ),
  oneDish: thing('poultry-leg'),
  suLiaoDai: bag,
  shuaTong: centred(100, 84, moved('rotate(60)', microphone)),
  jiaoDai: centred(96, 84, shadow(4, 34, 42, 7), tape),
  baiJiu: centred(80, 112, liquor),
  heldMicrophone: centred(50, 110, at(0, -8, 0.8, microphone)),
  heldTape: centred(90, 70, at(0, 0, 0.8, tape)),
  heldLiquor: centred(60, 120, at(0, -6, 0.8, liquor)),
  taped: chest(rod('M-36-84L38-66M-40-52L40-62M-40-44L40-24M-38-12L40-26', TAPE, 10)),
  diagnosis,
  heldDiagnosis: centred(220, 160, place(diagnosis, 2, -62)),
  coin: centred(160, 140, spot(40, -22, 37, '#d8e0e8'), label('1元', 40, -10, 34, '#586070')),
  shouJi: mobile('#7cc6f0', disc(0, 0, 18, '#e8487c'), shape('M-6-10L11 0L-6 10Z', '#fff')),
  live: mobile('#fcd8e0', place(portrait(BRIDE), -21, -13, { width: 42 }), disc(-12, -28, 6, RED)),
  qianTiao: combine(
    110,
    110,
    repeat(4, (i) =>
      place(paper('#fff6d8', '欠条'), 10 + (i % 2) * 8, 28 - i * 8, { turn: 9 - i * 5 }),
    ),
  ),
  qianBao: centred(
    100,
    90,
    shadow(0, 34, 48, 9),
    moved(
      'rotate(-12)',
      slab(-26, -38, 48, 40, '#fff') + thingAt('red-heart', -15, -36, 26),
      slab(-42, -14, 84, 52, '#986038', 8),
      slab(16, 2, 28, 20, '#b88050', 6),
      disc(28, 12, 4, GOLD),
    ),
  ),
  oldPhoto: combine(330, 230, oldPhoto),
  shade: combine(8, 8, box(0, 0, 8, 8, 0, '#20101890')),
  zhengDuanShu: combine(
    480,
    560,
    slab(4, 4, 472, 552, '#fff', 8),
    label('诊断书', 240, 90, 60, RED) + stroke('M40 120H440', RED, 4),
    place(portrait({ ...GUEST, mood: 'tired' }), 160, 130, { width: 160 }),
    ['诊断：钱包衰竭（晚期）', '症状：一随礼就心绞痛', '医嘱：多吃席，少掏钱']
      .map((row, i) => label(row, 240, 370 + i * 64, 36, INK))
      .join(''),
  ),
  qianBaoNode: combine(
    560,
    460,
    slab(4, 4, 552, 452, '#986038', 28) + stroke('M26 26H534V434H26Z', '#d8a870', 3),
    at(65, 50, 1.3, oldPhoto),
    label('我和新娘，恋爱三周年', 280, 408, 40, '#fff6d8'),
  ),
  banner: endingBanner('随礼一块钱'),
});
