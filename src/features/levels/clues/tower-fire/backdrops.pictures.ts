/** Two blocks of flats against a burning dusk, and the morning after. */
import { backdrop } from '../../../../../art/backdrops';
import { darker, lighter } from '../../../../../art/colour';
import { pictures } from '../../../../../art/drawing';
import { round, slab, solid } from '../../../../../art/people/part';
import { box, disc, label, repeat, shape, stroke } from '../../../../../art/shapes';

const [LEFT_WALL, RIGHT_WALL] = ['#c8a894', '#b48c88'];

const skyline = (sky: string, glow: string, houses: string, y: number) =>
  box(0, 0, 1000, 1334, 0, sky) +
  repeat(9, (i) => disc(i * 130, y - 130 + (i % 3) * 40, 120, glow)) +
  box(0, y - 100, 1000, 900, 0, glow) +
  repeat(12, (i) => box(i * 86, y + ((i * 53) % 130), 78, 900, 0, houses));

const pane = (x: number, y: number, isLit: boolean) =>
  box(x - 4, y - 4, 68, 78, 4, '#6c5058') + box(x, y, 60, 70, 2, isLit ? '#ffd88c' : '#544c74');

/** Four windows wide. */
const block = (x: number, top: number, floors: number, wall: string) =>
  solid(slab(x, top, 420, floors * 120 + 170), wall, 12) +
  solid(slab(x - 8, top - 14, 436, 24), lighter(wall, 0.3), 3) +
  repeat(floors * 4, (i) =>
    pane(x + 30 + (i % 4) * 100, top + 44 + Math.floor(i / 4) * 120, i % 3 === 0),
  );

const road = (y: number, colour: string) =>
  box(0, y, 1000, 1334 - y, 0, colour) +
  box(0, y, 1000, 44, 0, lighter(colour, 0.3)) +
  box(0, y + 44, 1000, 8, 0, darker(colour));

const wheel = (x: number) =>
  solid(round(x, 880, 52), '#443c48') + solid(round(x, 880, 24), '#d0d4dc');

const fireEngine =
  solid('M200 610H630V580H740L800 700V870H200Z', '#e8443c', 12, box(190, 790, 620, 22, 0, '#fff')) +
  solid('M654 606H726L772 700H654Z', '#bce8fc') +
  solid(slab(664, 556, 50, 24), '#4c9cf4', 3) +
  label('消防 119', 420, 700, 62, '#fff3c8') +
  stroke(
    `M600 596L230 330M600 556L254 308${repeat(9, (i) => `M${576 - i * 40} ${578 - i * 29}l18-26`)}`,
    '#6c7488',
    10,
  ) +
  solid('M556 610L584 550H612L626 610Z', '#6c7488', 3) +
  wheel(320) +
  wheel(690);

export default pictures({
  street: backdrop(
    skyline('#5c4468', '#c86858', '#84505c', 600),
    block(-10, 520, 2, LEFT_WALL) + block(590, 400, 3, RIGHT_WALL),
    road(920, '#7c6874'),
    solid(slab(620, 806, 140, 114), '#443448', 0) + box(614, 770, 152, 38, 4, '#2c9c5c'),
    label('安全出口', 690, 799, 29, '#fff'),
    stroke('M370 750Q440 860 330 960', '#f4f1ea', 5),
  ),
  rooftops: backdrop(
    skyline('#443458', '#a85054', '#6c4054', 640),
    // The smoke climbs behind the burning block.
    repeat(7, (i) => disc(764 - i * 4 + (i % 2) * 14, 730 - i * 44, 34 + i, '#5c5468')),
    block(-20, 850, 4, LEFT_WALL) + block(600, 850, 4, RIGHT_WALL),
    solid('M-20 730H380L408 840H-20Z', '#9c8c94', 0) +
      solid('M620 730H1020V840H592Z', '#9c8c94', 0),
    stroke('M0 290L560 250M0 330L540 290', '#c8902c', 9),
    stroke(`M0 330${repeat(9, () => 'l30-42l30 38')}`, '#c8902c', 6),
    solid(slab(216, 1084, 170, 18), '#e4d0c0', 3),
    solid(
      'M400 1090Q500 1120 600 1090V1156H400Z',
      '#f4f1ea',
      0,
      repeat(4, (i) => box(412 + i * 50, 1080, 25, 80, 0, '#4c9c84')),
    ),
  ),
  morning: backdrop(
    skyline('#8cd0f4', '#ffe8c8', '#c4c8dc', 520),
    block(-60, 300, 4, LEFT_WALL) + block(680, 260, 4, RIGHT_WALL),
    shape('M240 420q10-70 40-40t50-30v70Z', '#6c5058'),
    road(840, '#a8a4b0'),
    fireEngine,
  ),
});
