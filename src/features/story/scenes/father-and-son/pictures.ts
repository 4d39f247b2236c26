import { backdrop } from '../../../../../art/backdrops';
import { centred, combine, type Drawing, pictures, place } from '../../../../../art/drawing';
import { excavator } from '../../../../../art/excavator';
import { GOLD } from '../../../../../art/furniture/gold';
import { icon } from '../../../../../art/icons';
import {
  at,
  inked,
  lantern,
  scatter,
  shadow,
  slab,
  spot,
  sweptRoof,
  tree,
} from '../../../../../art/map';
import { plaque } from '../../../../../art/notices';
import { hazySky } from '../../../../../art/outdoors';
import { face } from '../../../../../art/people/still';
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
import { ANCIENT, SON } from '../../../../people/cast';
import { LIN } from '../../../../people/houses';

const [WALL, DOOR, STONE, GINKGO] = ['#c8584a', '#8e2c34', '#e9dcc4', '#f7c53a'] as const;

const leaf =
  inked('M338 440H424V796H338Z', DOOR) +
  repeat(18, (i) => spot(356 + (i % 3) * 25, 470 + Math.floor(i / 3) * 46, 7, GOLD)) +
  spot(404, 724, 13, GOLD);

const slabs = stroke(
  [836, 896, 976, 1076, 1200].map((y) => `M0 ${y}H1000`).join('') +
    repeat(9, (i) => `M${20 + i * 120} 800L${-380 + i * 220} 1334`),
  '#d2bf9e',
  3,
);

const fallenLeaf = (i: number) =>
  at(
    60 + scatter(i, 1) * 880,
    850 + scatter(i, 2) * 330,
    1,
    shape('M0 8L-13-4Q0-13 13-4Z', GINKGO),
  );

/** The palace gate on an autumn morning. The square before it begins at y = 800. */
const gate = (): Drawing =>
  backdrop(
    hazySky('#bfe3ee', '#e2f0e6', 260),
    stroke(
      repeat(5, (i) => `M${250 + i * 34} ${150 + Math.abs(i - 2) * 14}q8-9 13 1q5-10 13-1`),
      '#5c7088',
      3,
    ),
    tree(150, 470, 5, GINKGO) + tree(860, 470, 5.4, GINKGO),
    box(0, 440, 1000, 360, 0, WALL) + box(0, 440, 1000, 26, 0, '#a84440'),
    box(0, 736, 1000, 64, 0, '#b4a89c') +
      stroke(
        repeat(11, (i) => `M${i * 100} 738v60`),
        '#9a8e84',
        3,
      ),
    at(-100, 446, 2, sweptRoof(0, 0, 600, 20, LIN.cloth)),
    box(0, 800, 1000, 534, 0, STONE) + slabs,
    // The gatehouse, and through its gap the bright court.
    slab(306, 320, 388, 480, '#d86452') + box(308, 330, 384, 22, 0, '#a84440'),
    box(338, 440, 324, 358, 0, '#fff0c4') + box(338, 680, 324, 118, 0, '#f2d89c'),
    faint(
      0.45,
      at(400, 560, 2, sweptRoof(0, 0, 100, 26, LIN.cloth)),
      box(424, 560, 152, 120, 0, WALL),
    ),
    leaf + mirrored(500, leaf),
    at(210, 334, 2.9, sweptRoof(0, 0, 200, 32, LIN.cloth)),
    plaque('林王宫', 500, 356, 42, LIN.cloth),
    lantern(268, 384, 4) + lantern(732, 384, 4),
    slab(318, 790, 364, 20, '#cfc0a8', 4),
    faint(0.55, shape('M424 812H576L680 1200H320Z', '#fff6d8')),
    repeat(22, fallenLeaf),
  );

const link = (i: number) => {
  const [x, y] = [14 + i * 19.2, 14 + 20 * Math.sin((i / 10) * Math.PI)];
  return `<ellipse cx="${x}" cy="${y}" rx="12" ry="7" fill="none" stroke="#565068" stroke-width="5"/>`;
};

export default pictures({
  gate: gate(),
  chain: combine(
    220,
    84,
    repeat(11, link),
    slab(150, 30, 44, 36, '#9aa0b8', 7),
    disc(172, 46, 5, '#3a3448'),
  ),
  /** Hangs round a guard's neck. */
  blindSign: combine(
    124,
    70,
    stroke('M30 30L62 2L94 30', '#7a4a34', 3),
    slab(4, 26, 116, 40, '#fff3da', 5),
    label('暂时失明', 62, 55, 26, '#a82820'),
  ),
  censer: combine(
    110,
    72,
    shadow(55, 66, 46, 6),
    inked('M28 46l-6 20h12l8-18ZM82 46l6 20H76l-8-18Z', '#8c6a34'),
    inked('M14 14H96Q96 56 55 56Q14 56 14 14Z', '#b88c44') + oval(55, 14, 43, 7, '#d8d0c4'),
  ),
  stick: combine(6, 20, box(0, 0, 6, 20, 0, '#a8442c')),
  ember: centred(24, 24, disc(0, 0, 11, '#ffb04080'), disc(0, 0, 5, '#ff5a2c')),
  excavator: combine(160, 116, place(excavator, 0, 0, { width: 160 })),
  heldExcavator: combine(100, 72, place(excavator, 0, 0, { width: 100 })),
  wife: icon(face(ANCIENT.WIFE)),
  son: icon(face({ ...SON, mood: 'sad' })),
});
