import { type Colour, LAMPLIGHT } from '../../../../art/colour';
import { combine, pictures, place } from '../../../../art/drawing';
import { halo } from '../../../../art/furniture';
import {
  at,
  bush,
  inked,
  lantern,
  rod,
  roof,
  scatter,
  slab,
  spot,
  sweptRoof,
} from '../../../../art/map';
import { couplet, plaque } from '../../../../art/notices';
import { portrait } from '../../../../art/people/still';
import { box, disc, faint, label, mirrored, oval, repeat, stroke } from '../../../../art/shapes';
import type { Look } from '../../../people/look';
import { GUESTS } from './looks';
import { PAVING } from './paving';

// A lane is 600 units wide and joins itself at its sides. Its paving begins 260 units down.

const RED = '#c8402f';
const STONE = '#d8c4b0';

const flagstones =
  repeat(24, (i) => {
    const row = Math.floor(i / 6);
    const colour = scatter(i, 4) < 0.5 ? '#ac7460' : '#9c6858';
    const x = (i % 6) * 100 + (row % 2) * 50;
    return [x, x - 600].map((left) => box(left + 3, 263 + row * 50, 94, 44, 9, colour)).join('');
  }) +
  repeat(2, (i) =>
    [148, 116].map((r) => faint(0.22, oval(150 + i * 300, 400, r, r * 0.38, '#ffc860'))).join(''),
  );

/** Two sagging wires of lanterns, from one side of the lane to the other. */
const lanterns = (y: number) =>
  repeat(2, (half) =>
    at(
      half * 300,
      y,
      1,
      stroke('M0 0Q150 56 300 0', '#3a2028', 2.5),
      repeat(4, (i) => {
        const share = (i + 0.5) / 4;
        const hook = 22 + 112 * share * (1 - share);
        return halo(share * 300, hook, 34, 0.14) + lantern(share * 300, hook, 2);
      }),
    ),
  );

const lane = (...behind: string[]) =>
  combine(
    600,
    460,
    box(0, 0, 600, 460, 0, PAVING),
    flagstones,
    box(0, 260, 600, 12, 0, '#5a2c2838'),
    ...behind,
  );

/** Somebody who looks out for his supper; (x, y) is the middle of the sill. */
const onlooker = (guest: number, x: number, y: number, flip = false) =>
  place(portrait({ ...(GUESTS[guest] as Look), mood: 'love' }), x - 46, y - 99, {
    width: 92,
    flip,
  });

const lattice = (x: number) =>
  slab(x, 96, 84, 104, LAMPLIGHT, 3) +
  stroke(
    `M${x + 14} 97v102M${x + 70} 97v102M${x + 1} 112h82M${x + 1} 184h82M${x + 30} 132h24v32h-24ZM${x + 42} 112v20m0 32v20`,
    '#c07838',
    2.5,
  );

const teaHouse = lane(
  box(0, 60, 600, 200, 0, '#8a4630'),
  [26, 124, 392, 490].map(lattice).join(''),
  slab(240, 96, 120, 164, '#ffd078'),
  onlooker(3, 300, 208),
  slab(-2, 206, 604, 54, '#a85838'),
  stroke(
    repeat(12, (i) => `M${i * 50 + 8} 218h34v28h-34Z`),
    '#7a3828',
    2.5,
  ),
  repeat(4, (i) => slab([-10, 214, 366, 590][i] as number, 70, 20, 192, RED)),
  box(0, 70, 600, 18, 0, '#30141c50'),
  roof(-40, 72, 680, 62, '#2c6470'),
  lanterns(14),
  sweptRoof(196, 58, 208, 46, '#e8a83c'),
  plaque('只有茶水', 300, 58, 26, '#5a2c20'),
);

const plumTree = (x: number) =>
  rod(`M${x} 70q-6-30-40-44M${x} 70q14-34 52-46`, '#6a4030', 6) +
  repeat(26, (i) =>
    disc(
      x - 70 + scatter(i, 5) * 150,
      14 + scatter(i, 6) * 40,
      9 + (i % 3) * 2,
      i % 3 ? '#f490b0' : '#ffc8d4',
    ),
  );

const garden = lane(
  repeat(11, (i) => disc(i * 60, 56, 40 + (i % 2) * 8, i % 2 ? '#24505c' : '#2c6060')),
  plumTree(120) + plumTree(470),
  box(0, 90, 600, 170, 0, '#ecc8a0'),
  box(0, 90, 600, 20, 0, '#8a4c4040') + slab(-2, 226, 604, 34, '#94808c'),
  spot(300, 184, 76, '#94808c') + disc(300, 184, 65, '#28386c'),
  halo(322, 156, 30, 0.14) + disc(322, 156, 14, '#fff4c8'),
  bush(268, 240, 2, '#3c8468') + bush(330, 244, 1.6, '#4c9870') + box(252, 238, 96, 22, 0, STONE),
  roof(-40, 96, 680, 34, '#48507c'),
  couplet('减肥明天', 28, 112, 22, RED, '#ffe9a0') +
    couplet('再说不迟', 572, 112, 22, RED, '#ffe9a0'),
  lanterns(44),
);

const lotusLamp = (x: number, y: number, colour: Colour) =>
  at(
    x,
    y,
    1,
    halo(0, -6, 24, 0.14),
    oval(0, 5, 20, 5, '#3c9478'),
    disc(0, -10, 6, LAMPLIGHT),
    inked('M0 5Q-18 4-17-11L-7-5L0-12L7-5L17-11Q18 4 0 5Z', colour),
  );

const boat = at(
  300,
  150,
  1,
  oval(0, 26, 110, 10, '#ffc86838'),
  slab(-56, -80, 112, 84, '#ffd078'),
  onlooker(0, 0, 12),
  mirrored(0, rod('M-56 0V-80', RED, 6)),
  sweptRoof(-82, -80, 164, 30, '#e8a83c'),

  inked('M-112-14Q-60 2 0 2T112-14Q96 28 60 28H-60Q-96 28-112-14Z', '#a85838'),
  label('闻香号', 0, 23, 19, '#ffe9a0'),
);

const canal = lane(
  box(0, 20, 600, 240, 0, '#204880') + box(0, 40, 600, 30, 0, '#1c3868'),
  repeat(10, (i) => slab(i * 60, 12, 60, 30, '#a08c90', 3)),
  repeat(40, (i) =>
    box(
      10 + scatter(i, 7) * 540,
      76 + scatter(i, 8) * 130,
      20 + (i % 3) * 12,
      4,
      2,
      i % 3 ? '#3868a8' : '#f0b060',
    ),
  ),
  lotusLamp(36, 130, '#ff9cb8') +
    lotusLamp(160, 186, '#ffd060') +
    lotusLamp(452, 180, '#ff9cb8') +
    lotusLamp(560, 140, '#ffd060'),
  lanterns(8),
  boat,
  slab(-2, 244, 604, 16, STONE) + slab(-2, 210, 604, 12, STONE),
  repeat(9, (i) => slab(i * 75 - 8, 200, 16, 56, STONE, 3) + spot(i * 75, 196, 9, STONE)),
);

export default pictures({ teaHouse, garden, canal });
