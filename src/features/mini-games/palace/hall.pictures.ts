/*
 * Draws the palace hall behind the stage as one picture, painted from back to front: the room, the
 * eaves, the plaque, the sides, the rug and the apron. Its coordinates are the ones the hall scene
 * uses to place its nodes, so moving a part here means checking the positions there.
 */
import { room, rug } from '../../../../art/backdrops';
import { darker, lighter } from '../../../../art/colour';
import { pictures } from '../../../../art/drawing';
import { peony } from '../../../../art/goods/flora';
import { fret } from '../../../../art/goods/vessels';
import { at, inked, slab, spot } from '../../../../art/map';
import { plaque } from '../../../../art/notices';
import { box, mirrored, repeat, stroke } from '../../../../art/shapes';

const RED = '#b83430';
const GOLD = '#eebc54';
const JADE = '#2c7c78';

/**
 * The 25 ribs step by 40: the last starts at 6 + 24 * 40 = 966 and ends at 992, inside the width
 * of 1000.
 */
const eaves = [
  box(0, 0, 1000, 170, 0, '#d8983c'),
  repeat(
    25,
    (i) => slab(6 + i * 40, -4, 26, 170, GOLD) + spot(19 + i * 40, 166, 15, lighter(GOLD, 0.2)),
  ),
  slab(-4, 190, 1008, 62, JADE) + at(4, 206, 3.6, fret(0, 0, 23, GOLD)),
  slab(-4, 252, 1008, 48, '#34548c'),
  repeat(13, (i) => at(2 + i * 80, 258, 0.36, peony(i % 2 ? '#ff9fbc' : GOLD))),
];

const lattice =
  slab(20, 350, 140, 420, '#ffe4a8', 3) +
  stroke(
    repeat(4, (i) => `M${48 + i * 28} 350v420`) + repeat(9, (i) => `M20 ${392 + i * 42}h140`),
    darker(RED, 0.3),
    5,
  );

/**
 * Drawn for the left side alone. Mirrored about x 500, the shaft from 178 to 232 comes again from
 * 768 to 822.
 */
const column =
  slab(178, 298, 54, 650, RED) +
  box(188, 300, 10, 646, 0, lighter(RED, 0.2)) +
  inked('M174 924h62l6 22h-74Z', GOLD);

const apron = [
  slab(150, 938, 700, 16, GOLD, 3),
  slab(162, 954, 676, 46, darker(RED, 0.2)),
  at(176, 966, 2.6, fret(0, 0, 21, darker(GOLD, 0.15))),
];

export default pictures({
  hall: room(
    { wall: darker(RED, 0.35), floor: '#6c4448', boards: 'checks', line: 930 },
    ...eaves,
    plaque('佳丽宫', 500, 128, 50, '#2c3c74'),
    mirrored(500, lattice + column),
    rug(500, 1170, 800, '#a83040', GOLD),
    ...apron,
  ),
});
