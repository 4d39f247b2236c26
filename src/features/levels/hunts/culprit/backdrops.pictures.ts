/** A gambler's flat, with little left in it to pawn; and the place where he ends up. */
import { backdrop } from '../../../../../art/backdrops';
import { darker } from '../../../../../art/colour';
import { combine, pictures } from '../../../../../art/drawing';
import { couplet, plaque } from '../../../../../art/notices';
import { GOLD, moved, round, slab, solid } from '../../../../../art/people/part';
import { actor } from '../../../../../art/people/photo';
import { box, disc, faint, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';
import { HUSBAND, WIFE } from './looks';

const [PLASTER, DADO, LEATHER, PAINT, WOOD] = [
  '#f0d4a0',
  '#4c8c84',
  '#d8846c',
  '#d02c30',
  '#7c5034',
];

/** Chequered tiles from that line down, larger towards the player. */
function tiles(top: number, light: string, dark: string): string {
  const depth = (row: number) => row * 44 + row * row * 6;
  const corner = (column: number, row: number) =>
    `${500 + (column - 6) * (90 + depth(row) / 7)} ${top + depth(row)}`;
  const darkOnes = repeat(48, (i) => {
    const row = Math.floor(i / 6);
    const at = (i % 6) * 2 + (row % 2);
    return `M${corner(at, row)}L${corner(at + 1, row)}L${corner(at + 1, row + 1)}L${corner(at, row + 1)}Z`;
  });
  return box(0, top, 1000, 1334 - top, 0, light) + shape(darkOnes, dark);
}

const barePatch = (x: number, y: number) =>
  moved(
    `translate(${x} ${y})`,
    solid(
      'M0 20L30 0L90 6L120 34L96 70L40 76L8 56Z',
      '#c88464',
      0,
      stroke('M0 26H120M0 52H120M44 0V26M80 26V52M36 52V80', '#f0dcc0', 3),
    ),
  );

/** The seven before the last one, which is pinned on top of them. */
const oldPledges = repeat(7, (i) =>
  moved(
    `translate(${244 + (i % 4) * 46} ${i < 4 ? 262 : 400}) rotate(${((i * 7) % 5) * 5 - 10})`,
    solid(slab(-34, 0, 68, 88), '#e8d8b8', 0) + disc(0, 5, 4, PAINT),
    label('保证', 0, 34, 24, '#b87c64') + stroke('M-22 52h44M-22 68h28', '#c0ac90', 3),
  ),
);

const weddingPhoto = moved(
  'translate(444 290) rotate(8)',
  stroke('M30 0L80-36L130 0', WOOD, 3) + solid(slab(-8, -8, 176, 166), GOLD, 0),
  solid(
    slab(2, 2, 156, 146),
    '#f8b4b8',
    0,
    actor(WIFE, 'happy', 48, { y: 200, scale: 0.5 }) +
      actor(HUSBAND, 'smug', 116, { y: 196, scale: 0.5, left: true }),
    stroke('M86 0L72 40L90 70L70 104L84 148M90 70l40 24M72 40L40 20', '#fff', 3),
  ),
);

const door =
  solid(slab(626, 250, 200, 400), WOOD, 0) +
  solid(slab(640, 264, 172, 386), '#b4bcb4', 8) +
  moved(
    'rotate(-7 720 400)',
    label('还', 716, 372, 100, PAINT) + label('钱', 720, 476, 100, PAINT),
  ) +
  label('彪哥留', 744, 530, 28, PAINT) +
  solid(round(660, 530, 10), GOLD, 2);

const lamp =
  faint(0.22, shape('M470 190H570L900 660H140Z', '#fff')) +
  stroke('M520 0V140', '#4a3444', 5) +
  disc(520, 192, 20, '#fff8d0') +
  solid('M456 190Q466 134 520 134T584 190Z', DADO);

/** Patched, and with a spring coming through. */
const sofa =
  oval(400, 786, 240, 16, '#00000030') +
  solid(
    'M210 700V570Q210 530 250 530H560Q600 530 600 570V700Z',
    LEATHER,
    10,
    stroke('M340 534V690M470 534V690', darker(LEATHER), 4),
  ) +
  solid(slab(214, 764, 22, 24) + slab(574, 764, 22, 24), WOOD, 0) +
  solid('M226 660H584L600 724V768H210V724Z', '#f0b094', 0, box(200, 724, 420, 50, 0, LEATHER)) +
  [164, 578].map((x) => solid(`M${x} 770V650q0-30 32-30t32 30V770Z`, LEATHER, 8)).join('') +
  moved(
    'rotate(-8 420 570)',
    solid(slab(390, 552, 56, 42), '#e8c078', 0),
    stroke('M400 546v12M418 546v12M436 546v12M400 588v12M418 588v12M436 588v12', WOOD, 3),
  ) +
  stroke('M300 738l20 14l16-12l22 14', '#fff8e8', 6);

const bottle = (x: number, y: number, turn: number) =>
  moved(
    `translate(${x} ${y}) rotate(${turn})`,
    solid('M-14 0V-50L-5-68V-90H5V-68L14-50V0Z', '#4ca464', 4, box(-14, -40, 28, 22, 0, '#fff0c8')),
  );

const cell =
  box(410, 290, 600, 590, 0, '#6c7490') +
  stroke(
    repeat(
      9,
      (i) =>
        `M410 ${330 + i * 56}H1000${repeat(5, (n) => `M${450 + n * 120 + (i % 2) * 60} ${330 + i * 56}v56`)}`,
    ),
    '#5c6480',
    3,
  ) +
  box(410, 800, 600, 80, 0, '#545c74') +
  faint(0.2, shape('M560 290H640L780 870H430Z', '#fff8d0'));

export default pictures({
  home: backdrop(
    box(0, 0, 1000, 650, 0, PLASTER) +
      box(0, 500, 1000, 150, 0, DADO) +
      box(0, 492, 1000, 10, 0, darker(DADO)),
    barePatch(230, 140) + stroke('M760 100l-20 50l26 30l-14 50M740 150l-40 14', '#b8945c', 3),
    tiles(650, '#e0c8a8', '#c8a484'),
    lamp + oldPledges + weddingPhoto + door + sofa,
    bottle(214, 880, 0) + bottle(250, 892, 0) + bottle(290, 880, 80),
    // Lottery tickets, none of them a winner.
    repeat(9, (i) =>
      moved(
        `translate(${260 + ((i * 131) % 480)} ${836 + ((i * 97) % 460)}) scale(1 0.6) rotate(${i * 47})`,
        solid(slab(-24, -16, 48, 32), '#fff', 0, box(-24, -16, 48, 10, 0, '#f4786c')),
      ),
    ),
  ),
  // The open door at night, and the stairwell's light on the floor.
  doorway: combine(
    630,
    1070,
    faint(0.3, shape('M450 386H622L520 1070H0Z', '#ffe9a0')),
    box(450, 0, 172, 386, 0, '#ffe9a0') +
      shape(`M450 386V300${repeat(5, () => 'h34v-34')}H622V386Z`, '#d8b064'),
    stroke(
      `M454 200L618 36${repeat(5, (i) => `M${468 + i * 34} ${188 - i * 34}v110`)}`,
      '#b08848',
      6,
    ),
  ),
  tape: combine(
    1000,
    150,
    moved(
      'rotate(-5 500 75)',
      solid(slab(-10, 50, 1020, 50), '#ffd030', 0),
      repeat(
        5,
        (i) =>
          label('警戒线', 100 + i * 200, 87, 34, '#3c3048') +
          shape(`M${180 + i * 200} 100l18-50h22l-18 50Z`, '#3c3048'),
      ),
    ),
  ),
  station: backdrop(
    box(0, 0, 1000, 880, 0, '#e4eef8') +
      box(0, 600, 1000, 280, 0, '#5c84c8') +
      box(0, 580, 1000, 10, 0, '#5c84c8'),
    tiles(880, '#dce0e8', '#bcc8dc') + cell,
    plaque('派出所', 300, 310, 46, '#34487c'),
    couplet('坦白从宽', 130, 400, 36, '#c82c30', '#ffe9a0'),
    solid('M250 410H350V500L300 530L250 500Z', '#c82c30', 0) + stroke('M242 410H358', GOLD, 7),
    label('神探', 300, 472, 38, '#ffe9a0'),
  ),
});
