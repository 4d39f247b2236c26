import { backdrop } from '../../../../../art/backdrops';
import { centred, combine, pictures } from '../../../../../art/drawing';
import { PEONIES } from '../../../../../art/fabrics';
import { at, inked, lantern, rod, scatter, shadow, slab, spot } from '../../../../../art/map';
import { moved, round, solid } from '../../../../../art/people/part';
import { box, disc, faint, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';

const TIMBER = '#7c4830';
const RED = '#d8342c';
const GREEN = '#2c8c78';
const NIGHT = '#283c78';

/** The snowy yard, as a window or the door shows it. */
const yard = (x: number, y: number, w: number, h: number) =>
  box(x, y, w, h, 0, NIGHT) +
  shape(`M${x} ${y + h * 0.7}q${w / 3}-30 ${w} 0V${y + h}H${x}Z`, '#dce8fc') +
  repeat(18, (i) =>
    disc(x + 6 + scatter(i, 1) * (w - 12), y + 6 + scatter(i, 2) * h * 0.62, 3.5, '#fff'),
  );

const corn = (x: number) =>
  repeat(8, (i) =>
    moved(
      `translate(${x} ${150 + i * 22}) rotate(${i % 2 ? 28 : -28})`,
      slab(-11, 0, 22, 58, '#f8c838', 11) + stroke('M-4 8V50M4 8V50', '#d89c20', 2),
    ),
  );

const sausages = (x: number) =>
  stroke(`M${x} 140v20`, '#d8b878', 3) +
  [-9, 9]
    .map((side) =>
      repeat(
        2,
        (i) =>
          slab(x + side - 8, 152 + i * 31, 16, 32, '#b83c34', 8) +
          disc(x + side - 2, 162 + i * 31, 2, '#f8c8b0') +
          disc(x + side + 2, 174 + i * 31, 2, '#f8c8b0'),
      ),
    )
    .join('');

const brickwork = (top: number, rows: number, height: number, colour: string) =>
  stroke(
    repeat(rows, (row) => {
      const y = top + row * height;
      return `M0 ${y}H1000${repeat(11, (i) => `M${(i + (row % 2) / 2) * height * 2.8} ${y}v${height}`)}`;
    }),
    colour,
    3,
  );

const walls = [
  box(0, 0, 1000, 790, 0, '#fcecc8'),
  box(0, 0, 1000, 120, 0, '#54301c') + repeat(13, (i) => slab(i * 80 + 6, -4, 30, 120, '#946040')),
  slab(-4, 108, 1008, 36, TIMBER),
  box(0, 780, 1000, 554, 0, '#b87858') + brickwork(780, 10, 58, '#a06448'),
  faint(0.18, oval(470, 1200, 300, 120, '#fff0b0')),
  slab(212, 226, 244, 220, GREEN) + yard(224, 238, 220, 196),
  stroke('M334 238V434M224 310H444', GREEN, 8),
  inked('M390 242l32 32l-32 32l-32-32Z', RED) + label('春', 390, 285, 30, '#ffe9a0'),
  rod('M200 220H466', TIMBER, 8) + slab(204, 444, 262, 16, '#c89058', 4),
  solid('M336 426Q390 440 444 426Q438 448 390 448T336 426Z', '#e0b858', 3),
  [250, 310, 370, 430].map(sausages).join('') +
    corn(150) +
    corn(850) +
    lantern(60, 200, 5) +
    lantern(940, 200, 5),
  stroke('M520 144V200', '#d8b878', 3) + spot(518, 362, 6, TIMBER),
  slab(572, 250, 232, 534, TIMBER) + yard(586, 264, 204, 518),
  slab(590, 186, 196, 52, RED) + label('吃好喝好', 688, 226, 40, '#ffe9a0'),
].join('');

/** The heated brick bed, with what is left of the feasting. */
const kang = [
  shadow(270, 842, 300, 14),
  solid('M-4 700H556V838H-4Z', '#c85840', 0, brickwork(712, 4, 32, '#e8a888')),
  inked('M-4 626H530L560 700H-4Z', '#f0d488') +
    stroke(
      repeat(14, (i) => `M${i * 38} 630l22 66`),
      '#dcb860',
      2,
    ),
  slab(-4, 694, 568, 20, TIMBER, 6),
  inked('M222 838V790a34 34 0 0 1 68 0V838Z', '#3c2018') +
    shape('M232 836q-2-26 12-34q2 12 10-20q22 20 26 54Z', '#f8902c'),
  [RED, GREEN, '#e868a0']
    .map((colour, i) =>
      at(440, 616 - i * 40, 1, solid('M-64-20H64q18 20 0 40H-64q-18-20 0-40Z', colour, 4, PEONIES)),
    )
    .join(''),
  rod('M404 668v20M516 668v20', TIMBER, 9) + slab(386, 658, 148, 13, '#a86438', 4),
  repeat(6, (i) => slab(474 + (i % 2) * 3, 649 - i * 9, 54, 9, '#fff', 4)),
  solid(round(430, 652, 38, 8), '#fff', 0) +
    [414, 444].map((x) => solid(`M${x - 16} 650q16-32 32 0Z`, '#fff4dc', 3)).join(''),
].join('');

const dressingTable = [
  shadow(250, 1296, 110, 12),
  rod('M170 1130V1290M322 1130V1290', TIMBER, 13),
  rod('M246 1010V1070', TIMBER, 10),
  solid(round(246, 946, 52, 68), RED, 3) +
    solid(round(246, 946, 42, 58), '#c8ecf8', 0, stroke('M214 950l44-50M224 976l54-62', '#fff', 7)),
  inked('M160 1040H326L346 1130H140Z', '#d89858'),
  slab(140, 1128, 206, 48, '#b87440', 4) + spot(250, 1152, 7, '#f4c24f'),
].join('');

const scales =
  shadow(486, 1320, 134, 10) +
  inked('M386 1226H586L606 1276H366Z', '#e8f0f4') +
  slab(366, 1274, 240, 48, '#a8b8c8', 8);

const reading = (words: string, colour: string) =>
  centred(150, 44, slab(-70, -19, 140, 38, '#282c3c', 6), label(words, 0, 11, 30, colour));

const stool =
  shadow(730, 1312, 70, 9) +
  rod('M684 1260l-8 48M776 1260l8 48', TIMBER, 11) +
  inked('M676 1214H784L796 1262H664Z', '#d89858');

export default pictures({
  room: backdrop(walls, kang, dressingTable, scales, stool),
  /** He is seen through its upper half. */
  door: combine(
    204,
    518,
    inked('M1 1H203V517H1ZM18 22V280H186V22Z', GREEN),
    faint(0.1, box(18, 22, 168, 258, 0, '#d8f0ff')),
    shape('M19 279V262q40-18 80-2t86-6V279Z', '#fff'),
    slab(22, 310, 160, 180, '#247464', 4),
    moved(
      'translate(102 400) rotate(180)',
      inked('M0-66L66 0L0 66L-66 0Z', RED),
      label('福', 0, 22, 62, '#ffe08c'),
    ),
  ),
  handle: combine(
    204,
    518,
    stroke(round(184, 312, 12), '#f4c24f', 5),
    spot(184, 298, 7, '#f4c24f'),
  ),
  overload: reading('已爆表', '#ff7060'),
  slim: reading('刚刚好', '#78f0a0'),
  firework: centred(
    150,
    150,
    repeat(12, (i) =>
      moved(
        `rotate(${i * 30})`,
        stroke('M0-22V-52', i % 2 ? '#ffe060' : '#ff88b0', 5),
        disc(0, -66, 5, '#fff'),
      ),
    ),
  ),
});
