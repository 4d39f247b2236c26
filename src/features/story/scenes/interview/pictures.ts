import { backdrop } from '../../../../../art/backdrops';
import type { Colour } from '../../../../../art/colour';
import { centred, combine, pictures, place } from '../../../../../art/drawing';
import { thing, thingAt } from '../../../../../art/emoji';
import { GOLD } from '../../../../../art/furniture/gold';
import { inked, rod, scatter, shadow, slab, spot } from '../../../../../art/map';
import { inside, moved, solid } from '../../../../../art/people/part';
import { face } from '../../../../../art/people/still';
import { box, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';
import { sunglasses } from '../../../../people/wardrobe/accessories';
import { slickHair } from '../../../../people/wardrobe/basics';

const STEEL = '#5c7c74';
const BEAM = '#6a4634';
const CARDBOARD = '#dcb078';
const HEART = 'M0 28C-52-6-24-42 0-16C24-42 52-6 0 28Z';
const ROOF_HOLE = 'M350 222l14-52l-16-26l44-14l10-30l60 8l40-20l46 18l52-4l8 36l26 24l-14 60Z';

/** Somebody else's application, on the floor. */
const rejected = (x: number, y: number, turn: number) =>
  moved(
    `translate(${x} ${y}) scale(1 0.7) rotate(${turn})`,
    slab(-48, -58, 96, 116, '#e8dcc4', 3) + label('简历', 0, -20, 30, BEAM),
    stroke('M-22 0l44 40M22 0l-44 40', '#c8403c', 7),
  );

const hut = [
  box(0, 0, 1000, 930, 0, '#b8704c'),
  stroke(
    repeat(
      17,
      (row) =>
        `M0 ${290 + row * 38}H1000${repeat(11, (i) => `M${i * 96 + (row % 2) * 48} ${290 + row * 38}v38`)}`,
    ),
    '#9c5a3c',
    4,
  ),
  box(0, 930, 1000, 404, 0, '#7c5c48') + box(0, 930, 1000, 22, 0, '#644838'),
  // The red carpet is made of feed sacks.
  inked('M590 950H770L900 1334H560Z', '#c8403c'),
  stroke('M586 1030H796M578 1130H830M570 1240H868', '#f0c8a0', 3),
  label('猪饲料', 712, 1306, 54, '#e07060'),
  rejected(280, 1240, -14) + rejected(400, 1276, 10) + rejected(500, 1216, -4),
].join('');

/** Her accomplice lies on the thatch, with a rod. */
const thatch = [
  box(0, 0, 1000, 230, 0, '#a8843c'),
  stroke(
    repeat(110, (i) => `M${i * 9.2} ${scatter(i, 1) * 190}l${scatter(i, 2) * 14 - 7} 46`),
    '#84642c',
    4,
  ),
  inked(ROOF_HOLE, '#b4e4f8'),
  inside(
    ROOF_HOLE,
    oval(470, 240, 84, 40, '#34303c'),
    place(face({ mood: 'sly', wears: [slickHair(), sunglasses()] }), 400, 86, { width: 140 }),
  ),
  rod('M548 220L604 128', '#e8c060', 6) + stroke('M604 128V214', '#40343c', 2),
  slab(-10, 216, 1020, 76, BEAM),
  spot(410, 216, 14, '#ffdcc0') + spot(548, 214, 14, '#ffdcc0'),
].join('');

const tower = (i: number) => {
  const [x, top] = [128 + i * 82, 586 + scatter(i, 4) * 70];
  const colour = ['#4c88d0', '#7c78d0', '#3ca8b8'][i % 3] as Colour;
  return (
    inked(`M${x} 900L${x + 3} ${top}l68 ${(i % 3) * 5 - 5}L${x + 74} 900Z`, colour) +
    repeat(14, (n) => box(x + 14 + (n % 2) * 28, top + 18 + (n >> 1) * 32, 16, 18, 3, '#fff0a0'))
  );
};

/** The view from the 88th floor, in crayon on cardboard. One corner has come off the wall. */
const skyline = [
  inked('M104 506H896V916H104Z', CARDBOARD),
  box(118, 520, 764, 382, 0, '#a8e0f8'),
  spot(250, 566, 28, '#ffd040') + oval(610, 586, 50, 14, '#fff') + oval(630, 574, 26, 14, '#fff'),
  repeat(9, tower),
  shape('M730 504H898V640Z', '#b8704c') + inked('M730 506L896 640Q800 650 742 616Z', CARDBOARD),
  moved(
    'rotate(-3 500 560)',
    slab(376, 528, 236, 50, '#fff6e0', 3),
    label('88楼江景(画的)', 494, 564, 30, '#a82820'),
  ),
  stroke('M366 540l24-12M596 520l24 14M190 498v26M690 498v26', '#f4e8b0', 14),
].join('');

const office = backdrop(
  hut,
  skyline,
  inked('M196 292H804V354Q500 370 196 354Z', '#dc3a30'),
  label('顾氏环卫 全球高管招聘会', 500, 342, 44, '#ffe9a0'),
  box(180, 366, 640, 112, 0, '#40201840') + slab(170, 472, 660, 20, '#e0b070', 3),
  shape('M400 292H600L700 940H380Z', '#fff6d024'),
  thatch,
);

/** A door on two fish barrels, with a cardboard computer and a tin-can telephone. */
const desk = combine(
  460,
  290,
  shadow(230, 276, 220, 12),
  [40, 300]
    .map(
      (x) =>
        solid(`M${x} 130h120q14 70 0 144h-120q-14-70 0-144Z`, '#3c80c0', 10) +
        stroke(`M${x - 4} 236h128`, '#285c94', 5),
    )
    .join(''),
  inked('M34 78H426L456 132H4Z', '#58a080') + slab(4, 132, 452, 20, '#3c7c60', 3),
  stroke('M60 88H220V122H42ZM246 88H400L416 122H246Z', '#3c7c60', 3) + spot(424, 142, 11, GOLD),
  inked('M96 152H330V226L213 240L96 226Z', '#fff6e0'),
  label('总裁办', 213, 192, 38, '#a82820') + label('兼饭桌', 213, 223, 26, '#6a4a38'),
  inked('M290 14H416L406 104H280Z', CARDBOARD) + slab(252, 102, 156, 10, '#c89860', 3),
  repeat(3, (i) => box(308 + i * 28, 70 - i * 18, 20, 20 + i * 18, 2, '#d8443c')),
  slab(76, 66, 36, 46, '#d0d8e0', 4) + box(77, 78, 34, 22, 0, '#e8543c'),
  stroke('M76 92Q30 90 26 150T10 230', '#fff6e0', 3),
);

const treasure = (name: string) => thing(name, { size: 92 });

const safe = (...front: string[]) =>
  combine(
    190,
    230,
    shadow(95, 222, 90, 7),
    slab(26, 206, 26, 16, '#3c504c') + slab(138, 206, 26, 16, '#3c504c'),
    slab(12, 4, 166, 206, STEEL, 12),
    ...front,
  );

export default pictures({
  office,
  desk,
  bossChair: combine(
    250,
    330,
    rod('M50 326V90M200 326V90', '#c89850', 14),
    solid('M14 110Q10 6 125 6T236 110L216 300H34Z', '#8c2c3c', 12),
    slab(186, 150, 38, 40, '#e8b040', 3) + stroke('M30 120l26 22M52 118l-20 26', '#d8d8d8', 9),
  ),
  hook: combine(
    40,
    520,
    stroke('M20 0V480', '#fff6e0', 3),
    rod('M20 474v26a8 9 0 1 1-15 2', '#d8e0e8', 4),
  ),
  trophy: treasure('trophy'),
  radio: treasure('radio'),
  vase: treasure('amphora'),
  teapot: treasure('teapot'),
  clock: treasure('mantelpiece-clock'),
  ham: treasure('meat-on-bone'),
  safe: safe(
    slab(26, 18, 138, 178, '#74988c', 6) + spot(95, 122, 32, '#d8e0e4') + spot(95, 122, 12, GOLD),
    stroke(
      repeat(4, (i) => ['M95 94v8', 'M95 142v8', 'M67 122h8', 'M115 122h8'][i] ?? ''),
      '#3c504c',
      3,
    ),
    slab(44, 32, 102, 42, '#fff3da', 3) + label('机密', 95, 65, 32, '#a82820'),
  ),
  openSafe: safe(
    box(26, 18, 138, 178, 6, '#243430') + box(26, 104, 138, 8, 0, STEEL),
    inked('M26 18L3 2V216L26 196Z', '#74988c'),
    thingAt('spider-web', 96, 20, 66),
  ),
  loot: combine(100, 100, thingAt('money-bag', 0, 0, 100)),
  greyHeart: centred(72, 66, inked(HEART, '#b8b4b0')),
  redHeart: centred(72, 66, inked(HEART, '#f8486c'), stroke('M-20-10q4-8 10-4', '#ffc4d0', 4)),
  halfHeart: centred(72, 66, inked('M0 28C-52-6-24-42 0-16l-7 12l11 10l-8 10Z', '#f8486c')),
});
