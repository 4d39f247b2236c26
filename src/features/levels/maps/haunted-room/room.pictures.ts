/*
 * Draws the haunted room and the loose pieces that the scene lays over it. The parts of the
 * backdrop are built first as strings of shapes and joined with `+`, so a later shape is painted
 * over an earlier one. The room is 1000 wide, and the scene places its nodes by the same
 * coordinates: the doors, the view through the window and the cord of the swing fit only while the
 * numbers here and there agree.
 */
import { room } from '../../../../../art/backdrops';
import { combine, pictures } from '../../../../../art/drawing';
import { thingAt } from '../../../../../art/emoji';
import { couplet, note, plaque } from '../../../../../art/notices';
import { GOLD, moved, round, slab, solid } from '../../../../../art/people/part';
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

const WOOD = '#4a2c48';
const RED = '#b8303c';
const NIGHT = '#1c2456';
const MOON = '#fff6c8';
/**
 * The last two hex digits are the opacity: 50 is 80 of 255, a little under a third.
 */
const SHADOW = '#10082850';

const cobweb = stroke(
  'M0 0L150 0M0 0L130 70M0 0L70 130M0 0V150M50 0Q36 10 43 23Q28 28 23 43Q10 36 0 50M100 0Q76 20 87 47Q56 56 47 87Q20 76 0 100',
  '#b8c4f080',
  2,
);

/**
 * The cobweb has its corner at 0,0, so moving it by 184 hangs it from the lower edge of the beam
 * (150 + 34). The spider is 44 wide and starts at 86, which centres it on its thread at x 108. The
 * red cord at x 650 is the one the swinging ghost and the pendant are placed on.
 */
const beams =
  box(0, 0, 1000, 150, 0, '#241a44') +
  box(0, 150, 1000, 34, 0, WOOD) +
  stroke(
    repeat(20, (i) => `M${i * 50 + 8} 176v-18h30v12h-16`),
    '#7a5a8c',
    3,
  ) +
  mirrored(500, moved('translate(0 184)', cobweb)) +
  stroke('M108 184V300', '#b8c4f080', 2) +
  stroke('M650 184V294', '#e0403c', 4) +
  thingAt('spider', 86, 290, 44);

/**
 * The opening is 200 by 360 with its foot at 500,700. Two `leaf` pictures of 100 by 360 cover it
 * exactly, so a change to one size needs the other.
 */
const doorway =
  solid(slab(386, 326, 228, 376), WOOD, 0) +
  box(400, 340, 200, 360, 0, '#5fc8d0') +
  oval(500, 560, 84, 140, '#9fe8e0') +
  oval(500, 580, 54, 110, '#dffcf0') +
  plaque('余音绕梁', 500, 250, 38, '#241a44');

/**
 * The pane of 210 by 220 has its centre at 813,392, where the scene puts a masked group of the
 * same size.
 */
const nightWindow =
  solid(slab(696, 270, 234, 244), WOOD, 0) +
  box(708, 282, 210, 220, 0, NIGHT) +
  disc(800, 370, 70, MOON) +
  disc(776, 350, 12, '#f0e0a0') +
  disc(826, 396, 16, '#f0e0a0') +
  stroke('M918 470Q850 450 810 410M866 450L872 400M838 434L790 446', '#120c30', 7) +
  thingAt('bat', 722, 290, 50);

const couch =
  oval(820, 806, 200, 20, SHADOW) +
  solid(
    slab(650, 580, 350, 100),
    '#6a3a58',
    0,
    stroke(
      repeat(7, (i) => slab(664 + i * 50, 594, 36, 50)),
      '#9a6488',
      3,
    ),
  ) +
  solid('M650 660H1000V736H630Z', '#5fa8b8', 0) +
  solid(
    'M630 736H1000V772H680Q660 772 660 806H630Z',
    '#6a3a58',
    0,
    stroke('M630 750H1000', GOLD, 3),
  ) +
  repeat(3, (i) =>
    solid(slab(916, 690 - i * 24, 100, 24), ['#b8508c', '#e8c06a', '#7f90d8'][i] as string, 4),
  );

/** Her eighty years of waiting, five to a mark. */
const tally = repeat(16, (i) =>
  label('正', 30 + (i % 3) * 27, 420 + Math.floor(i / 3) * 30, 23, '#a8b4e8'),
);

const drum =
  oval(940, 1216, 70, 14, SHADOW) +
  stroke('M896 1214L974 1110M984 1214L906 1110', WOOD, 9) +
  solid('M880 1070Q868 1104 884 1136Q940 1154 996 1136Q1012 1104 1000 1070Z', RED, 7) +
  solid(round(940, 1070, 60, 18), '#e8d8b8', 0) +
  repeat(6, (i) => disc(890 + i * 20, 1100, 3.5, GOLD));

/**
 * The transforms apply from right to left: the sheet is turned first, then flattened to 0.6 of its
 * height, then moved. Turned last, it would look skewed instead of lying on the floor.
 */
const playbill = moved(
  'translate(470 900) scale(1 .6) rotate(14)',
  solid(slab(0, 0, 110, 130), '#d8ccc0', 0),
  label('压轴好戏', 55, 34, 22, RED),
  label('等郎归', 55, 78, 32, '#33305a'),
  label('连演八十年', 55, 114, 19, RED),
);

/**
 * The remainders scatter the 14 petals without chance, so the picture comes out the same each
 * time. For i = 5 the petal lies at 590 + 335 % 300 = 625 and 1090 + 205 % 230 = 1295.
 */
const floor =
  oval(500, 1010, 330, 120, '#6a3468') +
  stroke(round(500, 1010, 308, 106), '#c8904a', 4) +
  stroke(round(500, 1010, 150, 50), '#8a4a80', 10) +
  faint(0.16, shape('M400 702H600L720 1130H280Z', '#9fe8e0')) +
  repeat(14, (i) => oval(590 + ((i * 67) % 300), 1090 + ((i * 41) % 230), 6, 3, '#d8c8e8')) +
  thingAt('folding-hand-fan', 20, 1040, 80) +
  playbill +
  thingAt('teapot', 300, 1030, 56) +
  thingAt('teacup-without-handle', 360, 1056, 30) +
  drum;

/** The chest's box; its lid is shut or open. */
const trunk =
  oval(125, 246, 122, 13, SHADOW) +
  solid(
    slab(15, 150, 220, 96),
    RED,
    8,
    mirrored(125, box(36, 150, 14, 96, 0, GOLD) + shape('M15 222l24 24H15Z', GOLD)),
  );

/**
 * The glow has a radius of 76, the widest part. With the shift of 40, the lanterns at 36 and 724
 * stand at 76 and 764, so their glows just reach both edges of the 840 wide picture.
 */
const lantern = (x: number) =>
  faint(0.22, disc(x, 90, 76, '#ffd070')) +
  stroke(`M${x} 0V150`, GOLD, 4) +
  solid(round(x, 90, 46, 38), '#f0483e', 5) +
  label('囍', x, 105, 42, '#ffe9a0');

/**
 * Both chests share `trunk`, and in both its box ends 14 above the lower edge: 170 - (246 - 90)
 * when shut, 260 - 246 when open. Aligned by their lower edges, they can be swapped without the
 * box moving. `ring` has the size of `leaf`, so its place on the door can be read off directly.
 */
export default pictures({
  room: room(
    {
      wall: '#464c94',
      paper: 'damask',
      floor: '#3a3468',
      boards: 'planks',
      line: 700,
      skirting: WOOD,
    },
    beams + doorway + nightWindow + couch + tally + floor,
    couplet('今夜客满', 960, 290, 26, '#c8b8d8', '#33305a'),
    note(650, 510, 5, '半夜吊嗓', '邻居见谅'),
  ),
  leaf: combine(
    100,
    360,
    solid(slab(1, 1, 98, 358), '#7a4468', 0),
    box(12, 14, 76, 206, 0, '#a8dce0'),
    stroke(
      repeat(3, (i) => `M${31 + i * 19} 14V220`) + repeat(7, (i) => `M12 ${40 + i * 26}H88`),
      '#7a4468',
      4,
    ),
    stroke(slab(14, 262, 72, 80), WOOD, 4),
  ),
  /** Caught between the doors of the wardrobe. */
  sleeve: combine(
    70,
    110,
    solid(
      'M3 2Q44 8 50 40Q48 74 66 96Q50 110 36 98Q22 110 8 100Q14 70 3 56Z',
      '#fff',
      4,
      box(0, 0, 70, 48, 0, '#e0403c'),
      box(0, 48, 70, 7, 0, GOLD),
    ),
  ),
  wisp: combine(
    70,
    80,
    faint(0.18, disc(35, 46, 33, '#7ff0d8')),
    shape('M35 66C10 64 18 38 30 30Q36 22 34 10C52 24 62 64 35 66Z', '#7ff0d8'),
    oval(36, 54, 7, 9, '#eafff8'),
  ),
  ring: combine(100, 360, stroke(round(82, 242, 9), GOLD, 4)),
  xiangzi_he: combine(
    250,
    170,
    moved(
      'translate(0 -90)',
      trunk,
      solid(
        'M15 156V128Q15 98 50 98H200Q235 98 235 128V156Z',
        '#d8403c',
        6,
        mirrored(125, box(36, 90, 14, 70, 0, GOLD)),
      ),
    ),
    stroke('M113 70V56a12 12 0 0 1 24 0V70', '#c8d0e0', 6) +
      solid(slab(101, 68, 48, 40), GOLD, 4) +
      disc(125, 83, 6, WOOD) +
      box(122, 85, 6, 15, 2, WOOD),
  ),
  xiangzi_kai: combine(
    250,
    260,
    solid('M24 152L10 60Q10 40 40 40H210Q240 40 240 60L226 152Z', '#d8403c', 0) +
      shape('M38 152L28 58H222L212 152Z', '#ffd87a'),
    trunk,
  ),
  lanterns: combine(
    840,
    170,
    moved(
      'translate(40 0)',
      shape('M60 0Q220 110 380 10Q540 110 700 0Q540 60 380 0Q220 60 60 0Z', '#f0483e'),
      lantern(36),
      lantern(724),
      plaque('百年好合', 380, 78, 42, RED),
    ),
  ),
});
