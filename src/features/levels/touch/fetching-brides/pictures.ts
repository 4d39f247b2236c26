import { centred, combine, pictures } from '../../../../../art/drawing';
import { thing, thingAt } from '../../../../../art/emoji';
import { fluff } from '../../../../../art/fabrics';
import { moved, round, slab, solid } from '../../../../../art/people/part';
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

const [BRICK, MORTAR, IRON, DARK] = ['#cc6a48', '#f0cdb0', '#aab6c8', '#44424e'];
const PINK = '#ff9cb4';
const FUR = '#a8703e';

const SALOON = 'M-82 26V2Q-80-8-56-10L-38-38H26L48-12Q82-8 82 8V26Z';
const VAN = 'M-82 26V-44H44L66-10Q82-6 82 8V26Z';
/** Drives to the right. */
const car = (colour: string, body = SALOON, ...marks: string[]) =>
  centred(
    170,
    body === SALOON && marks.length ? 140 : 92,
    moved(
      `translate(0 ${marks.length ? 24 : 0})`,
      solid(
        body,
        colour,
        5,
        shape('M-44-12L-33-32H-8V-12ZM-2-12V-32H22L38-12Z', '#d8f2ff'),
        disc(78, 4, 7, '#fff3b0'),
      ),
      mirrored(0, disc(-48, 27, 17, DARK) + disc(-48, 27, 7, '#dde')),
      ...marks,
    ),
  );

const courses = (x: number, y: number, columns: number, rows: number) =>
  stroke(
    repeat(
      rows,
      (r) =>
        `M${x} ${y + r * 20}h${columns * 40}${repeat(columns, (c) => `M${x + c * 40 + (r % 2) * 20} ${y + r * 20}v20`)}`,
    ),
    MORTAR,
    2.5,
  );
const wall = (outline: string, ...marks: string[]) =>
  combine(380, 130, solid(outline, BRICK, 0, courses(0, 4, 10, 7)), ...marks);

const cow = (rx: number, ry: number) =>
  centred(
    190,
    190,
    [-0.65, -0.35, 0.25, 0.55]
      .map(
        (at) =>
          solid(slab(at * rx - 14, 50, 13, 40), '#fff', 0) + box(at * rx - 14, 81, 13, 10, 2, DARK),
      )
      .join(''),
    stroke(`M${-rx - 8} ${66 - ry}q-16 6-12 34`, DARK, 4),
    solid(
      round(-10, 72 - ry, rx, ry),
      '#fff',
      6,
      oval(-rx * 0.6, 60 - ry * 1.3, rx * 0.36, ry * 0.4, DARK),
      oval(0, 66 - ry * 0.5, rx * 0.3, ry * 0.3, DARK),
    ),
    thingAt('cow-face', 8, -34 - ry * 0.2, 86),
  );

export default pictures({
  redCar: car('#f0584a'),
  blueCar: car('#4a9ae8'),
  greenCar: car('#58c08a'),
  van: car('#f4f0f8', VAN),
  taxi: car(
    '#ffc93c',
    SALOON,
    solid(slab(-50, -66, 56, 28), '#e2483f', 0) + label('空车', -22, -43, 24, '#fff'),
    repeat(10, (i) => box(-46 + i * 9, (i % 2) * 7 - 4, 9, 7, 0, DARK)),
  ),
  trafficLight: combine(
    170,
    300,
    stroke('M135 296V40M135 24H14', '#5a6478', 9),
    solid('M112 8h46v124h-46Z', DARK, 0),
    disc(135, 32, 15, '#2a2830') + stroke('M126 22l8 10l-5 4l12 8', '#8a8a98', 2),
    disc(135, 70, 15, '#8a7a3a') + disc(135, 108, 15, '#4fe07a'),
    stroke(
      `${repeat(4, (i) => `M108 26l${-84 * Math.cos(i * 0.48)} ${84 * Math.sin(i * 0.48)}`)}M78 26q8 22 26 30M52 26q10 44 48 56`,
      '#fff',
      2,
    ),
  ),
  /** On all fours, with its red behind in the air. */
  monkey: centred(
    112,
    116,
    stroke('M-22-12Q-46-30-32-48q12-10 16 4', FUR, 7),
    stroke('M-22 16L-30 52h8M-10 18L-10 52h8M18 24L14 52h8M28 22L34 52h8', FUR, 10),
    solid('M-24-16Q10-16 34 6Q40 32 16 32L-24 26Z', FUR, 3),
    solid(round(-30, 4, 23), '#ff3a3a', 3, oval(-36, -6, 7, 4, '#ffb0a8')),
    thingAt('monkey-face', -10, -34, 66),
  ),
  redGlow: centred(
    130,
    130,
    faint(0.3, disc(0, 0, 64, '#ff3a3a')),
    faint(0.4, disc(0, 0, 42, '#ff3a3a')),
  ),
  spider: thing('spider', { size: 76 }),
  cloud: centred(
    180,
    100,
    solid(`${fluff(0, 0, 66, 26, 9)}`, { fill: '#fff', shade: '#ffe9b0', line: '#e8b858' }, 6),
    stroke('M-34 6q-4-18 12-16q10 6 0 12M16 8q-2-20 16-16q8 8-2 12', '#e8b858', 3),
  ),
  hook: centred(
    70,
    90,
    stroke('M0-10V6C28 10 22 38 0 38Q-18 38-18 20', DARK, 9),
    solid('M-20-44H20V-22L0-6L-20-22Z', '#f4a824', 3, stroke('M-20-20L4-46M0-12L26-40', DARK, 6)),
  ),
  drill: centred(
    90,
    116,
    stroke('M-38-46H38', DARK, 12),
    solid('M-15 10H15L0 56Z', IRON, 2, stroke('M-14 24L14 16M-10 38L12 30', DARK, 2)),
    solid('M-22-54H22V0L14 14H-14L-22 0Z', '#ffb824', 4),
    shape('M4-44L-10-18H0L-4 2L12-26H2Z', DARK),
  ),
  pump: centred(
    90,
    116,
    stroke('M-4 42Q40 56 34 10Q30-10 42-16', DARK, 5),
    stroke('M-12-48V-10', IRON, 6) + stroke('M-36-50H12M-36 52H12', DARK, 10),
    solid(slab(-24, -24, 24, 72), '#3a9ae8', 4),
    solid(round(2, 22, 11), '#fff', 0) + stroke('M2 22l5-6', '#e2483f', 2),
  ),
  cow: cow(56, 36),
  balloonCow: cow(78, 78),
  wall: wall(
    slab(2, 4, 380, 124),
    stroke('M96 6l-14 30l20 18l-18 28l12 22M102 54l26 8', DARK, 4),
    stroke(round(46, 66, 30), '#fff', 4),
    label('拆', 46, 80, 38, '#fff'),
  ),
  brokenWall: wall('M2 128V44H22V84H42V108H130V84H150V44H170V4H382V128Z'),
  bricks: centred(
    120,
    72,
    repeat(6, (i) => {
      const row = i < 3 ? 0 : i < 5 ? 1 : 2;
      return solid(
        slab(-57 + row * 19 + (i - row * 3 + (row >> 1)) * 38, 12 - row * 22, 38, 22),
        '#e8805a',
        3,
      );
    }),
  ),
  bridge: combine(
    260,
    340,
    solid('M150 20Q290 120 190 330H160Q230 150 130 60Z', '#9a4a34', 0),
    solid('M50 10H160Q250 110 160 334H20Q120 120 50 10Z', BRICK, 0, courses(0, 4, 7, 17)),
    stroke('M50 10Q120 120 20 334M160 10Q250 110 160 334', '#fff3e0', 10),
  ),
  hole: centred(
    130,
    60,
    solid(fluff(0, 0, 52, 16, 10), '#b08858', 2),
    oval(0, 0, 42, 13, '#3a2620'),
  ),
  piggyBank: centred(
    100,
    100,
    thingAt('coin', -14, -50, 36),
    solid(slab(-20, 28, 14, 18) + slab(16, 28, 14, 18), PINK, 0),
    solid(round(4, 10, 42, 31), PINK, 4) + solid('M-26-10L-26-28L-8-19Z', PINK, 0),
    solid(round(-39, 14, 9, 12), '#f2688c', 0) + disc(-22, 2, 3.5, DARK),
    box(-8, -18, 26, 5, 2, DARK) + label('¥', 12, 26, 32, '#fff'),
  ),
  shards: centred(
    96,
    40,
    repeat(4, (i) =>
      moved(
        `translate(${i * 22 - 33} ${(i % 2) * 8}) rotate(${i * 70})`,
        solid('M-12-8L12-10L6 4L-2 0L-8 10Z', '#ffb0b8', 2),
      ),
    ),
  ),
  coin: thing('coin', { size: 70 }),
  vendingMachine: combine(
    136,
    220,
    solid(slab(2, 2, 132, 216), '#e2574c', 6),
    label('售货机', 68, 32, 26, '#fff'),
    box(12, 42, 112, 116, 6, '#39405c'),
    box(14, 172, 56, 32, 4, DARK) + thingAt('coin', 76, 172, 32) + box(114, 172, 7, 32, 3, DARK),
  ),
  glass: combine(
    112,
    116,
    faint(0.3, box(0, 0, 112, 116, 6, '#d8f2ff')),
    faint(0.7, stroke('M10 36L38 8M12 54L58 8', '#fff', 4)),
  ),
  jetPack: centred(
    84,
    104,
    mirrored(
      0,
      solid('M-30 30H-8L-4 46H-34Z', '#ffb824', 0) +
        solid('M-36 32V-22Q-19-72-2-22V32Z', '#eef2fa', 4, box(-40, -52, 40, 28, 0, '#e2483f')),
    ),
    box(-36, 0, 72, 10, 2, '#8a5a3a'),
  ),
  lead: centred(
    130,
    170,
    stroke('M0 0Q44-4 36 44', '#e2483f', 6),
    stroke(round(36, 60, 24, 16), '#e2483f', 9),
  ),
});
