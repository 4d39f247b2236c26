import { darker, LAMPLIGHT, lighter } from '../../../../art/colour';
import { centred, combine, pictures } from '../../../../art/drawing';
import { inked, rod, shadow, slab, spot } from '../../../../art/map';
import { plaque } from '../../../../art/notices';
import { moved } from '../../../../art/people/part';
import { box, disc, mirrored, oval, repeat, shape, stroke } from '../../../../art/shapes';

const IRON = '#5c6478';
const COPPER = '#c8643c';
const BRASS = '#e8b048';
const ROCK = '#8c8088';

const rivets = (x: number, y: number, count: number, pitch: number) =>
  repeat(count, (i) => disc(x + i * pitch, y, 3.5, lighter(IRON, 0.45)));

/** Cut out of the furnace's front, whose outline runs the other way round. */
const WINDOW = 'M-72 196V128q0-62 72-62t72 62v68Z';

const furnace = centred(
  300,
  560,
  slab(-42, -280, 84, 150, IRON) + box(20, -279, 21, 148, 0, darker(IRON, 0.18)),
  slab(-50, -226, 100, 16, lighter(IRON, 0.15), 4),
  inked('M-122-40Q-116-128-46-146H46Q116-128 122-40Z', COPPER),
  stroke('M-96-60Q-88-110-44-126', lighter(COPPER, 0.35), 8),
  inked(`M-122-44V270H122V-44Z${WINDOW}`, COPPER),
  box(96, -43, 25, 312, 0, darker(COPPER, 0.16)),
  slab(-132, -52, 264, 24, IRON, 6) + rivets(-112, -40, 9, 28),
  plaque('顾氏冶炼', 0, -18, 34, '#4a2420'),
  rod(WINDOW, BRASS, 11),
  slab(-138, 206, 276, 70, IRON, 6) + rivets(-120, 218, 9, 30),
  repeat(
    7,
    (i) =>
      box(-88 + i * 26, 234, 18, 30, 5, '#ff9a2e') + box(-84 + i * 26, 246, 10, 18, 4, LAMPLIGHT),
  ),
  spot(0, -94, 30, BRASS) + disc(0, -94, 23, '#fffaea'),
  stroke('M-16-92A16 16 0 0 1 4-110', '#58b060', 5) +
    stroke('M6-109A16 16 0 0 1 16-92', '#e0483c', 5),
);

const lump = (x: number, y: number, turn: number) =>
  moved(
    `translate(${x} ${y}) rotate(${turn})`,
    inked('M-22 8L-17-13L2-20L20-9L22 11L2 19Z', ROCK),
    shape('M-10-8l10-4 5 9-9 6ZM6 6l9-3 1 8-7 3Z', '#ffd24a'),
  );

export default pictures({
  furnace,
  hearth: centred(
    200,
    170,
    box(-100, -85, 200, 170, 0, '#a82c18'),
    oval(0, 50, 96, 100, '#e8641c'),
    oval(0, 66, 66, 70, '#ffa83c'),
  ),
  needle: centred(12, 40, stroke('M0 0V-17', '#3a2418', 3.5), disc(0, 0, 4.5, '#3a2418')),
  gear: centred(
    96,
    96,
    repeat(8, (i) => moved(`rotate(${i * 45})`, slab(-8, -45, 16, 18, BRASS, 3))),
    spot(0, 0, 35, BRASS) + spot(0, 0, 9, IRON),
    repeat(4, (i) => moved(`rotate(${i * 90})`, disc(0, -22, 6, darker(BRASS, 0.4)))),
  ),
  roller: centred(32, 32, spot(0, 0, 13, '#aab2c4'), stroke('M-8 0H8M0-8V8', IRON, 3.5)),
  hopper: combine(
    170,
    140,
    inked('M8 14H162L116 96V128H54V96Z', '#4c8c94'),
    shape('M134 15H160L115 95V127H100V92Z', darker('#4c8c94', 0.18)),
    slab(2, 4, 166, 18, IRON, 5) + rivets(17, 13, 6, 27),
    slab(46, 120, 78, 14, IRON, 4),
  ),
  ore: combine(
    170,
    90,
    lump(85, 24, 20) + lump(58, 42, 80) + lump(112, 42, 160),
    repeat(4, (i) => lump(34 + i * 34, 66, i * 70)),
  ),
  tray: combine(124, 22, inked('M2 2H122L110 20H14Z', '#aab2c4')),
  console: combine(
    110,
    130,
    shadow(55, 120, 54, 9),
    slab(14, 20, 82, 102, '#4c8c94', 6) + slab(6, 8, 98, 24, IRON, 8),
    spot(38, 58, 10, '#58d070') + spot(72, 58, 10, '#f0584c'),
    stroke('M34 88H76M34 102H76', darker('#4c8c94', 0.3), 5),
  ),
  lever: centred(
    44,
    190,
    rod('M0 0V-70', '#c8ccd8', 8),
    spot(0, -76, 16, '#e0483c'),
    disc(-5, -81, 4, '#ffb0a0'),
  ),
  pallet: combine(
    200,
    44,
    shadow(100, 36, 99, 8),
    mirrored(100, slab(14, 20, 26, 18, '#8a5a34')),
    inked('M18 2H182L196 14H4Z', '#d8483c') + slab(4, 14, 192, 10, '#a8322c'),
  ),
});
