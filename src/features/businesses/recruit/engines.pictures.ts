import { room } from '../../../../art/backdrops';
import { type Colour, darker, lighter } from '../../../../art/colour';
import { centred, combine, pictures } from '../../../../art/drawing';
import { inked, rod, slab, spot } from '../../../../art/map';
import { couplet } from '../../../../art/notices';
import { platform } from '../../../../art/platform';
import { box, disc, faint, mirrored, repeat, stroke } from '../../../../art/shapes';

const BRASS = '#e8b44c';
const IRON = '#5a5866';

const gauge = (x: number, y: number) =>
  spot(x, y, 22, BRASS) + disc(x, y, 16, '#fff8ec') + stroke(`M${x} ${y}l9-9`, '#dc4a3f', 4);

/** A steam engine. Each grade has a taller chimney and one more gauge or dome. */
const engine = (grade: number, colour: Colour) =>
  combine(
    400,
    480,
    slab(56, 130 - grade * 22, 52, 160, IRON, 3),
    slab(44, 112 - grade * 22, 76, 26, BRASS, 6),
    repeat(Math.ceil(grade / 2), (i) => slab(150 + i * 74, 164, 56, 80, BRASS, 26)),
    slab(40, 340, 300, 116, '#a8583c', 4),
    stroke('M42 380H338M42 418H338', '#7c3c2c', 3),
    inked('M70 452V404a42 36 0 0 1 84 0V452Z', '#3a2428'),
    inked('M84 450q-6-30 14-44q0 16 10 16q0-24 14-32q24 30 18 60Z', '#ffa02c'),
    slab(20, 204, 340, 150, colour, 66),
    box(60, 220, 260, 16, 8, lighter(colour, 0.4)),
    box(60, 326, 260, 16, 8, darker(colour, 0.2)),
    ...[76, 290].map((x) => slab(x, 202, 16, 154, BRASS, 3)),
    repeat(Math.min(grade + 1, 4), (i) => gauge(122 + i * 46, 276)),
    slab(8, 452, 384, 24, IRON, 6),
  );

export default pictures({
  workshop: room(
    { wall: '#c98a68', paper: 'bricks', floor: '#8a8490', boards: 'checks', line: 730 },
    faint(0.35, disc(500, 540, 270, '#ffe08c')),
    mirrored(
      500,
      rod('M0 250H200q34 0 34 34V700', '#8a98a8', 26) + slab(212, 420, 44, 16, BRASS, 4),
    ),
    couplet('安全生产', 716, 280, 28, '#fff3da', '#c8402f'),
    platform('#9aa0b0', '#f5c04a'),
  ),
  engine0: engine(0, '#8a8f9c'),
  engine1: engine(1, '#c8784c'),
  engine2: engine(2, '#4c9c7c'),
  engine3: engine(3, '#4a84c8'),
  engine4: engine(4, '#f8cc48'),
  flywheel: centred(
    170,
    170,
    repeat(3, (i) => `<g transform="rotate(${i * 60})">${rod('M-70 0H70', '#dc4a3f', 10)}</g>`),
    rod('M-72 0a72 72 0 0 0 144 0a72 72 0 0 0-144 0', '#dc4a3f', 18),
    spot(0, 0, 18, BRASS),
  ),
  oilCan: combine(
    130,
    110,
    rod('M34 50q-30 0-26 22q2 18 24 18', IRON, 6),
    rod('M80 76L120 16', BRASS, 8),
    inked('M36 44H76L90 106H22Z', '#dc4a3f'),
    slab(44, 30, 24, 14, BRASS, 4),
    inked('M56 62q16 22 0 28q-16-6 0-28Z', '#ffe08c'),
  ),
});
