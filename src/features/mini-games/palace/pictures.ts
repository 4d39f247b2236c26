/*
 * Draws the movable things of the palace stage: what the performers wear and hold, the tablets
 * with their rack, and the hangings around the opening. A few builders are shared, so that the
 * tablets have one shape and the tassels one pattern. The beauties table, the tablets and the hall
 * pick the finished pictures by key.
 */
import { darker, LAMPLIGHT, lighter } from '../../../../art/colour';
import { centred, combine, pictures } from '../../../../art/drawing';
import { blossom, peony } from '../../../../art/goods/flora';
import { at, inked, rod, shadow, slab, spot } from '../../../../art/map';
import { chest, part, solid } from '../../../../art/people/part';
import { box, disc, label, mirrored, oval, repeat, shape, stroke } from '../../../../art/shapes';

const RED = '#dc3c38';
const GOLD = '#f8cc5c';
const WOOD = '#7c3428';

/**
 * The point given is where the cord is tied, and the fringe ends 30 below it. On the lantern it
 * hangs from 102 to 132, inside the picture's height of 140.
 */
const tassel = (x: number, y: number) =>
  stroke(`M${x} ${y}v10`, GOLD, 2) +
  inked(`M${x - 3} ${y + 10}h6l3 20h-12Z`, GOLD) +
  spot(x, y + 10, 4, '#4cc490');

/** About the middle of the head. */
const veil = centred(
  220,
  260,
  '<g transform="translate(0 -2) scale(0.9 0.86)">',
  solid(
    'M-8-118C54-118 78-76 80-20Q82 24 94 58Q50 62 8 84Q-44 62-94 58Q-86 24-86-20C-88-90-72-118-8-118Z',
    RED,
    8,
    stroke('M-40-80Q-58-10-56 60M46-80Q62-10 60 60', darker(RED, 0.2), 3),
    stroke('M-94 48Q-44 52 8 73Q50 52 94 48', GOLD, 7),
    at(-32, -52, 0.76, peony(GOLD)),
  ),
  tassel(-92, 58) + tassel(8, 82) + tassel(92, 58),
  '</g>',
);

/**
 * The marks are painted last, over the wood and the green head. Back and faces share one size, so
 * the card keeps its outline when the picture is swapped in the middle of a turn.
 */
const tablet = (wood: string, ...marks: string[]) =>
  combine(
    54,
    140,
    slab(3, 26, 48, 112, wood, 4),
    inked('M3 40V20q0-10 12-9q12-16 24 0q12-1 12 9V40q-24-12-48 0Z', '#3cae7c') +
      disc(27, 20, 4, GOLD),
    ...marks,
  );

/**
 * The letters stand one below another, 38 apart: two sit at 76 and 114. A third would fall at 152,
 * below the picture's height of 140, so names must stay at two letters.
 */
const named = (name: string) =>
  tablet('#fff6e0', ...[...name].map((letter, i) => label(letter, 27, 76 + i * 38, 34, '#a82828')));

const rack = combine(
  330,
  110,
  shadow(165, 100, 160, 9),
  mirrored(165, inked('M26 44h22v40q0 12 10 18H22q8-20 4-58Z', WOOD)),
  slab(14, 14, 302, 26, lighter(WOOD, 0.14), 5) + slab(4, 36, 322, 14, WOOD, 5),
  inked('M96 38H234V78L165 98L96 78Z', GOLD) + at(143, 44, 0.44, blossom(RED)),
  stroke('M26 26H304', GOLD, 2),
);

/**
 * The curtain is drawn for the left side and mirrored about 290. The five swags are 108 wide each
 * and run from 20 to 560, which leaves 20 free at both ends of the 580. They come after the
 * curtains and so cover their tops.
 */
const valance = combine(
  580,
  330,
  mirrored(
    290,
    solid(
      'M18 0H110Q96 170 44 250Q58 290 56 326H18Z',
      RED,
      6,
      stroke('M50 0Q52 150 32 246M80 0Q72 150 38 246', darker(RED, 0.25), 3),
    ) + rod('M20 250h26', GOLD, 8),
  ),
  repeat(
    5,
    (i) =>
      inked(`M${20 + i * 108} 2h108v14q-54 52-108 0Z`, RED) +
      stroke(`M${26 + i * 108} 15q48 42 96 0`, GOLD, 3),
  ),
);

/**
 * The Chinese keys repeat the names written on the tablets, and the beauties table looks its faces
 * up by them.
 */
export default pictures({
  veil,
  tabletBack: tablet(
    '#d89c58',
    stroke('M11 48h32v80h-32Z', '#a86c38', 2),
    at(10, 64, 0.34, blossom('#f8e0a0')),
  ),
  桃夭: named('桃夭'),
  望舒: named('望舒'),
  青筠: named('青筠'),
  丹枫: named('丹枫'),
  傲雪: named('傲雪'),
  rack,
  valance,
  lantern: combine(
    70,
    140,
    stroke('M35 0V110', GOLD, 3),
    inked('M22 34h26c24 10 24 52 0 62H22c-24-10-24-52 0-62Z', '#f8683c') +
      oval(35, 65, 13, 27, LAMPLIGHT),
    slab(20, 28, 30, 9, GOLD, 2) + slab(20, 93, 30, 9, GOLD, 2) + tassel(35, 102),
  ),
  petal: combine(
    26,
    22,
    shape('M1 11Q12-4 25 6L20 11L25 16Q12 26 1 11Z', '#ff9fbc'),
    oval(9, 11, 5, 3, '#ffe0ea'),
  ),
  lute: chest(
    `<g transform="translate(14 -30) rotate(34)">`,
    rod('M-13-104h26M-13-94h26', '#fff3da', 4) + slab(-6, -112, 12, 60, WOOD, 4),
    solid('M0-70C12-66 32-20 32 4C32 38-32 38-32 4C-32-20-12-66 0-70Z', '#eebc74'),
    box(-13, 10, 26, 7, 2, WOOD) + stroke('M-6 10L-2-100M0 10V-100M6 10L2-100', '#fff', 1),
    '</g>',
  ),
  flute: part(
    80,
    rod('M-26-8L66 16', '#f0c878', 7),
    repeat(4, (i) => disc(14 + i * 12, 2.4 + i * 3.1, 1.8, WOOD)),
    tassel(60, 14),
  ),
});
