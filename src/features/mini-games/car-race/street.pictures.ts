/*
 * Draws the whole street as one backdrop 1000 wide, painted from back to front, so whatever comes
 * later in the list covers what came before. The helpers return pieces of SVG for a given place,
 * and most of the scene is drawn for the left half and mirrored about x 500. Stalls with lettering
 * are placed on each side one by one, since a mirror image would reverse the characters.
 */
import { backdrop } from '../../../../art/backdrops';
import { darker, LAMPLIGHT, lighter } from '../../../../art/colour';
import { pictures } from '../../../../art/drawing';
import { halo } from '../../../../art/furniture';
import { at, awning, lantern, rod, scatter, slab, spot, sweptRoof } from '../../../../art/map';
import { box, disc, label, mirrored, oval, repeat, stroke } from '../../../../art/shapes';
import { GOLD } from '../../../../art/ui';

const PAVING = '#74587c';
const ROAD = '#4c4464';
const LACQUER = '#d0403a';
/**
 * Keep these as six-digit colours: the confetti appends 90 to them as the alpha part.
 */
const SPARKS = ['#ffd05a', '#ff7c8c', '#78e0e8'];

/**
 * Twelve rays, 30 degrees apart, close the circle. Each starts 16 from the centre, runs 20, skips
 * 10 and ends in a dash of 2, so a firework reaches 48 out.
 */
const firework = (x: number, y: number, colour: string) =>
  repeat(
    12,
    (i) =>
      `<g transform="rotate(${i * 30} ${x} ${y})">${stroke(`M${x} ${y - 16}v-20m0-10v-2`, colour, 4)}</g>`,
  );

/**
 * The roof is 99 wide at scale 2, so its 198 overhang the 170 of the wall by 14 on both sides.
 */
const house = (x: number) =>
  slab(x, 270, 170, 100, '#a86c58') +
  repeat(3, (i) => slab(x + 18 + i * 48, 296, 38, 46, LAMPLIGHT, 3)) +
  at(x - 14, 276, 2, sweptRoof(0, 0, 99, 22, '#5c5c8c'));

/**
 * Only the pillars and lanterns are mirrored. The beam (366 to 634) and the roof (340 to 660) are
 * already centred on x 500.
 */
const gate = [
  mirrored(500, slab(384, 190, 28, 184, LACQUER) + slab(376, 356, 44, 22, '#a89ca8', 4)),
  slab(366, 186, 268, 22, LACQUER),
  at(340, 190, 2.5, sweptRoof(0, 0, 128, 32, '#e8a030')),
  mirrored(500, lantern(352, 232, 2.8)),
];

/** Between the dragons' lanes. */
const stall = (x: number, y: number, sign: string, colour: string) =>
  oval(x + 60, y + 96, 76, 12, '#20102830') +
  rod(`M${x + 6} ${y + 20}v50M${x + 114} ${y + 20}v50`, '#a87048', 5) +
  repeat(5, (i) => spot(x + 24 + i * 18, y + 52, 8, i % 2 ? '#ffa030' : '#f05040')) +
  slab(x, y + 58, 120, 38, '#b87850', 3) +
  label(sign, x + 60, y + 86, 25, '#ffe9a0') +
  at(x - 8, y, 1.5, awning(0, 0, 91, 18, colour));

/**
 * Here y is the foot of the post, so a lamp can be set by where it stands on the pavement.
 */
const lamp = (y: number) =>
  halo(366, y - 56, 46, 0.12) + rod(`M366 ${y}v-80`, '#8c5030', 5) + lantern(366, y - 58, 2.4);

export default pictures({
  street: backdrop(
    box(0, 0, 1000, 380, 0, '#30245c'),
    repeat(6, (i) => firework(70 + i * 172, 150 + (i % 2) * 50, SPARKS[i % 3] as string)),
    box(0, 360, 1000, 980, 0, PAVING),
    stroke(
      repeat(
        16,
        (row) =>
          `M0 ${372 + row * 62}H1000${repeat(11, (i) => `M${i * 100 + (row % 2) * 50} ${372 + row * 62}v62`)}`,
      ),
      darker(PAVING, 0.1),
      3,
    ),
    mirrored(500, house(-10) + house(186)),
    box(392, 200, 216, 1000, 0, lighter(PAVING, 0.4)) + box(404, 200, 192, 1000, 0, ROAD),
    stroke(
      repeat(9, (i) => `M500 ${400 + i * 80}v36`),
      '#ffe08c90',
      6,
    ),
    repeat(24, (i) =>
      box(
        404 + (i % 12) * 16,
        346 + Math.floor(i / 12) * 16,
        16,
        16,
        0,
        (i + Math.floor(i / 12)) % 2 ? '#fff' : '#282034',
      ),
    ),
    oval(500, 1270, 420, 150, GOLD) +
      oval(500, 1270, 410, 141, '#b83038') +
      oval(500, 1270, 300, 96, '#cc4440'),
    repeat(90, (i) =>
      disc(scatter(i, 1) * 1000, 390 + scatter(i, 2) * 740, 3, `${SPARKS[i % 3]}90`),
    ),
    ...gate,
    stall(208, 520, '糖葫芦', '#f05040') + stall(672, 520, '年糕', '#48a8e0'),
    stall(208, 740, '春联', '#f8a030') + stall(672, 740, '炮仗', '#f05040'),
    stall(672, 970, '饺子', '#48b878'),
    mirrored(500, stall(30, 520, '', '#b070d8') + stall(30, 970, '', '#f8a030')),
    mirrored(500, lamp(620) + lamp(840) + lamp(1060)),
  ),
});
