/*
 * Draws the props, items and plaques of the level as vector pictures. Shapes that appear in two
 * states, such as the chair, the vase and the key, are built from one shared part, so that the
 * real and the fake version line up when the level swaps or fades them. The picture names double
 * as keys: the scene looks its furniture up by them, and the level takes replacement drawings from
 * here. Within a drawing, coordinates start from the middle and y grows downwards, unlike the
 * positions on the stage.
 */
import { centred, combine, pictures, place } from '../../../../../art/drawing';
import { thing, thingAt } from '../../../../../art/emoji';
import { inked, rod, shadow, slab, spot } from '../../../../../art/map';
import { endingBanner, paper, plaque } from '../../../../../art/notices';
import { GOLD, moved, part } from '../../../../../art/people/part';
import { box, disc, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';
import { sportsCar } from '../../../../../art/vehicles';

const INK = '#3c3048';
const RED = '#d83830';
const CHINA_BLUE = '#3c68b8';
/**
 * Used for the car's body and for its door, so that the closed door blends in.
 */
const CAR = '#f04838';

/**
 * Draws both the golden chair and the cardboard one. As they share size and outline, the cardboard
 * can fade in right on top of the gold. `marks` are drawn last, over the finished chair.
 */
const throne = (frame: string, cushion: string, ...marks: string[]) =>
  centred(
    190,
    280,
    shadow(0, 126, 84, 12),
    rod('M-62 70V124M62 70V124', frame, 16),
    inked('M-66 40V-84Q-66-108-36-108L-24-132L0-114L24-132L36-108Q66-108 66-84V40Z', frame),
    slab(-46, -88, 92, 116, cushion, 20),
    slab(-74, 30, 148, 50, frame, 10) + slab(-58, 20, 116, 34, cushion, 14),
    rod('M-76 50V-4M76 50V-4', frame, 16) + spot(-76, -8, 14, frame) + spot(76, -8, 14, frame),
    ...marks,
  );

/**
 * One size for both titles, so that `redraw` can swap them in place. They differ in a single
 * character, which turns the city's richest man into its most indebted.
 */
const honour = (words: string) => combine(290, 96, plaque(words, 145, 3, 56, '#8c2848'));

/**
 * The outline begins and ends at the rim, with the base at y 62, where the standing vase meets the
 * stool.
 */
const VASE = 'M-20-66H20Q10-40 22-26Q56 10 24 62H-24Q-56 10-22-26Q-10-40-20-66Z';
/**
 * Used upright and, turned by 90 degrees, as the fallen vase. The flower has five petals: 1.257 is
 * about a fifth of a full turn in radians, so they lie evenly on a circle of radius 14 round (0,
 * 14).
 */
const vase =
  inked(VASE, '#f4f8fc') +
  stroke('M-14-50H14M-24-20H24M-26 48H26', CHINA_BLUE, 6) +
  repeat(5, (i) => disc(14 * Math.sin(i * 1.257), 14 - 14 * Math.cos(i * 1.257), 7, CHINA_BLUE));

/**
 * Eleven links, 10 apart, along a parabola. With a sag of 56 the ends (i = 0 and 10) are at y 28 -
 * 56 = -28, and the middle (i = 5) is at y 28, so the chain hangs down.
 */
const chain = (sag: number) =>
  repeat(11, (i) => spot(-50 + i * 10, sag / 2 - ((i - 5) / 5) ** 2 * sag, 9, GOLD));
/**
 * Drawn at the size worn on the wrist; the item's picture is the same watch at three times the
 * size.
 */
const goldWatch =
  slab(-12, -5, 24, 10, GOLD) +
  spot(0, 0, 14, GOLD) +
  disc(0, 0, 9.5, '#fffaec') +
  stroke('M0-7V0l5 3', INK, 1.6);
/**
 * The same print goes on the item's sack and on the one he wears. The red line follows from
 * `size`: at size 34 it is 68 long, and about 11 below the baseline of the words.
 */
const sackPrint = (y: number, size: number) =>
  label('尿素', 0, y, size, '#288848') +
  stroke(`M${-size} ${y + size / 3}h${2 * size}`, RED, size / 6);
/**
 * Common to the car key and the lighter, which differ in what sticks out at the top: a blade or a
 * flame.
 */
const keyFob =
  slab(-32, -24, 64, 72, RED, 18) +
  thingAt('racing-car', -27, -34, 54) +
  disc(-11, 33, 6, '#fff') +
  disc(11, 33, 6, '#fff');

/** An old master, with an aeroplane and a racing car in it. */
const scroll = centred(
  260,
  220,
  slab(-126, -106, 252, 212, GOLD, 4) + box(-112, -92, 224, 184, 0, '#f0e0b4'),
  shape('M-112 70L-70-30L-44 14L-14-14L30 60L70 20L112 64V92H-112Z', '#9cac90'),
  shape('M-112 92V60L-60 36L0 78L60 62L112 92Z', '#607868'),
  thingAt('airplane', -34, -92, 84) + thingAt('racing-car', -20, 6, 90),
  [...'唐代真迹'].map((letter, i) => label(letter, 90, -60 + i * 30, 28, INK)).join(''),
  box(-102, -82, 22, 22, 2, RED),
);

/**
 * Some pairs depend on each other. `doorway` and `chemen` have the same outline and size, so the
 * shut door covers the opening. `richest` and `poorest` are swapped in place, as are the car key
 * and `lighterKey`. The bottom of the vase, with its microwave label, is drawn only in the fallen
 * version, since the upright one can't show it.
 */
export default pictures({
  richest: honour('全市首富'),
  poorest: honour('全市首负'),
  古画: scroll,
  car: combine(420, 163, place(sportsCar(CAR), 0, 0, { width: 420 })),
  doorway: centred(
    120,
    110,
    inked('M-52-8Q-20-44 40-44V48H-44Z', INK) + slab(10, -24, 24, 66, '#c89868', 8),
  ),
  chemen: centred(
    120,
    110,
    inked('M-52-8Q-20-44 40-44V48H-44Z', CAR),
    inked('M-40-10Q-14-36 32-36V-10Z', '#a8e4f8') + slab(6, 4, 26, 9, GOLD, 4),
  ),
  合同文件: paper('#fffaec', '合同'),
  金椅子: throne(
    GOLD,
    '#c82c48',
    thingAt('sparkles', 20, -120, 50),
    oval(-20, 66, 18, 8, '#98784c'),
  ),
  cardboardChair: throne(
    '#b8946c',
    '#d0b088',
    moved('rotate(-20)', box(-60, 44, 70, 16, 0, '#e8dcb0') + box(10, -100, 70, 16, 0, '#e8dcb0')),
    label('纸箱', 0, -40, 34, INK) + label('勿压', 0, 0, 34, RED),
  ),
  抹布: centred(
    96,
    84,
    inked('M-40-24Q-4-36 38-28Q32 0 44 26Q20 38 0 30T-44 32Q-34 4-40-24Z', '#78b8e8'),
    stroke('M-37-17Q-4-28 35-21M-38 24Q-20 20 0 23T39 20', '#fff', 4),
    label('抹布', 0, 11, 28, '#20487c'),
  ),
  二锅头: centred(
    84,
    190,
    inked('M-11-84H11V-44Q32-32 32-10V88H-32V-10Q-32-32-11-44Z', '#48a070'),
    slab(-13, -92, 26, 26, GOLD, 3) + slab(-25, -10, 50, 92, '#fff', 3),
    [...'二郭头'].map((letter, i) => label(letter, 0, 18 + i * 28, 28, RED)).join(''),
  ),
  黑桃A: centred(
    80,
    108,
    slab(-37, -51, 74, 102, '#fffaec', 8) + label('A', -22, -26, 24, INK),
    shape('M0-22Q44 14 18 26Q8 28 3 20L9 38H-9L-3 20Q-8 28-18 26Q-44 14 0-22Z', INK),
  ),
  苍蝇拍: centred(
    80,
    170,
    rod('M0 0V78', '#f8d048', 8) + slab(-34, -80, 68, 84, '#f8d048', 16),
    stroke(
      repeat(4, (i) => `M${i * 14 - 21}-70v64M-26 ${i * 16 - 62}h52`),
      '#b08820',
      2.5,
    ),
  ),
  橘子树: centred(
    150,
    220,
    shadow(0, 102, 52, 8) + rod('M0 50V-10', '#8c5830', 10),
    spot(-34, -24, 36, '#58a850') + spot(34, -24, 36, '#58a850') + spot(0, -60, 44, '#68b858'),
    inked('M-44 40H44L32 102H-32Z', GOLD) + label('金', 0, 84, 34, '#8c2848'),
  ),
  goldFruit: centred(40, 40, spot(0, 0, 16, GOLD) + disc(-5, -5, 4, '#fff8d8')),
  桔子: thing('tangerine', { size: 44 }),
  瓷瓶: centred(100, 140, vase),
  倒瓷瓶: centred(
    170,
    100,
    moved('translate(-12 0) rotate(-90)', vase),
    spot(40, 0, 42, '#f0e4cc') +
      label('微波炉', 40, -2, 24, CHINA_BLUE) +
      label('专用', 40, 24, 24, CHINA_BLUE),
  ),
  香水: centred(
    84,
    120,
    slab(-12, -44, 24, 26, GOLD, 3) + spot(0, -44, 13, '#f0789c'),
    slab(-36, -20, 72, 76, '#90e0b0', 18) + slab(-28, 0, 56, 34, '#fff', 4),
    label('香水', 0, 26, 24, '#8c2848'),
  ),
  mosquito: thing('mosquito', { size: 90 }),
  tieNode: thing('magnet', { size: 84 }),
  金项链: centred(124, 84, chain(56)),
  车钥匙: centred(80, 140, inked('M-9-20V-60L0-68L9-60l-6 7l6 7l-6 7l6 7V-20Z', '#d0d8e0'), keyFob),
  lighterKey: centred(
    80,
    160,
    thingAt('fire', -30, -80, 60),
    slab(-16, -22, 32, 24, '#c8d0dc', 2),
    moved('translate(0 22)', keyFob),
  ),
  phone: centred(
    76,
    110,
    slab(-30, -48, 60, 98, GOLD, 10) + box(-24, -40, 48, 80, 5, INK) + label('¥', 0, 14, 40, GOLD),
    spot(22, -40, 14, RED) + label('99', 22, -34, 16, '#fff'),
  ),
  herPhone: centred(
    60,
    96,
    slab(-26, -44, 52, 88, '#f0789c', 9) +
      box(-20, -36, 40, 70, 4, '#d8f8e8') +
      label('扫', 0, 10, 30, '#288848'),
  ),
  watch: centred(96, 96, moved('scale(3)', goldWatch)),
  wornWatch: part(54, moved('translate(0 28)', goldWatch)),
  sack: centred(
    100,
    110,
    inked('M-40-50H-20Q0-30 20-50H40L46 50H-46Z', '#f4f4e8'),
    sackPrint(12, 34),
  ),
  // Mirrored, because he faces left.
  wornSack: part(70, moved('scale(-1 1)', sackPrint(-30, 19))),
  火机: centred(
    50,
    100,
    slab(-18, -24, 36, 70, '#48c0e8', 6) +
      slab(-18, -44, 36, 22, '#c8d0dc', 3) +
      box(2, -48, 16, 10, 2, RED),
  ),
  一元: centred(76, 76, spot(0, 0, 34, '#d0d8e0') + label('1', 0, 16, 46, '#687080')),
  硬币: centred(76, 76, spot(0, 0, 34, '#e0a848') + label('5', 0, 16, 46, '#8c5830')),
  banner: endingBanner('原形毕露！'),
});
