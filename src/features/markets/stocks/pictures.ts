/*
 * Draws the exchange's pictures from shapes: the hall, the counter, the parts of the rows, the
 * seal and the newspaper. Coordinates run right and down, mostly from the top left corner. Other
 * files rely on places in these drawings: the chart is set on the hall's big panel, the tape on
 * the counter's dark strip, and the lists on its pale panel. Whoever moves one of these must move
 * its partner too.
 */
import { room } from '../../../../art/backdrops';
import { centred, combine, pictures } from '../../../../art/drawing';
import { thingAt } from '../../../../art/emoji';
import { halo } from '../../../../art/furniture';
import { at, inked, rod, shadow, slab, spot } from '../../../../art/map';
import { plaque } from '../../../../art/notices';
import { box, disc, faint, label, oval, repeat, stroke } from '../../../../art/shapes';
import { BUTTONS, type ButtonColours, GOLD, sliced } from '../../../../art/ui';

/**
 * Navy serves for the walls' trim, the floor and the counter; the darker shade is for whatever
 * shows figures, the tape's strip included.
 */
const NAVY = '#27365e';
const SCREEN = '#141c36';

/**
 * The course is a relative path that starts 18 units in and 50 down, so the same string draws the
 * same curve on any monitor.
 */
const monitor = (x: number, y: number, course: string, colour: string) =>
  slab(x, y, 140, 100, '#5a6484', 8) +
  box(x + 7, y + 7, 126, 86, 4, SCREEN) +
  stroke(`M${x + 18} ${y + 50}${course}`, colour, 4);

/**
 * The hands are one relative path from the centre. The first hand goes out and back before the
 * second sets off, as in v-17 v17 h12.
 */
const clock = (x: number, hands: string) =>
  spot(x, 170, 30, GOLD) + disc(x, 170, 24, '#fffaf0') + stroke(`M${x} 170${hands}`, NAVY, 3.5);

const hall = room(
  { wall: '#c4d6ee', paper: 'stripes', floor: NAVY, line: 620 },
  box(0, 0, 1000, 116, 0, NAVY),
  halo(690, 380, 170, 0.2),
  plaque('证券中心', 396, 130, 40, '#b8322c'),
  clock(668, 'v-17v17h12') + clock(748, 'l-11-11l11 11v13'),
  slab(204, 212, 388, 310, '#5a6484', 14) + box(214, 222, 368, 290, 8, SCREEN),
  stroke(
    repeat(5, (i) => `M226 ${316 + i * 45}H570`),
    '#2a365c',
    2,
  ),
  stroke(
    repeat(6, (i) => `M${230 + i * 67} 316V496`),
    '#2a365c',
    2,
  ),
  monitor(36, 230, 'l20 20 24-26 22 10 36-34', '#ff6252'),
  monitor(36, 350, 'l22-28 22 30 24-10 34 36', '#3ee08a'),
  monitor(830, 230, 'l24 24 22-12 22 6 34-44', '#ff6252'),
  thingAt('potted-plant', 830, 390, 150),
);

/** The bull of rising prices, in gold. */
const bull = at(
  0,
  0,
  1,
  shadow(0, 0, 44, 6) + slab(-40, -10, 80, 10, '#7a3c2c', 3),
  rod('M-34-44q-14-6-8-20', GOLD, 3),
  inked('M-36-10l3-34q4-12 22-12q16-12 34 0l4 46h-11l-4-16h-30l-7 16Z', GOLD),
  rod('M18-58q-10-8-4-20M38-58q10-8 4-20', '#fff3da', 4),
  spot(28, -46, 17, GOLD) + oval(30, -37, 12, 8, '#ffe6a0'),
  disc(22, -50, 2.4, NAVY) + disc(35, -50, 2.4, NAVY),
);

/** Its top lies at y = 80; the tape runs along its front, and the lists hang below that. */
const counter = combine(
  1000,
  880,
  box(0, 100, 1000, 780, 0, NAVY),
  faint(
    0.25,
    repeat(10, (i) => box(i * 100 + 48, 150, 4, 730, 0, SCREEN)),
  ),
  slab(-4, 76, 1008, 26, '#f4ecdc') + box(0, 95, 1000, 7, 0, '#cbbda4'),
  box(0, 102, 1000, 46, 0, SCREEN) + box(0, 148, 1000, 4, 0, GOLD),
  at(752, 90, 0.8, bull),
  slab(204, 250, 592, 492, '#e4ecf8', 16),
);

/**
 * The face is 58 high on a key of 64, which leaves 6 units of the edge colour showing below. The
 * one larger border, 24 against 18, allows for those 6 so that they don't stretch.
 */
const key = ([face, , edge]: ButtonColours) =>
  sliced(combine(44, 64, box(0, 4, 44, 60, 16, edge), box(0, 0, 44, 58, 16, face)), 18, 18, 18, 24);

/**
 * The chips take the same red and green as rises and falls, though here they stand for risk.
 */
const chip = (risk: string, colour: string) =>
  combine(90, 32, box(0, 0, 90, 32, 8, colour), label(risk, 45, 25, 24, '#fff'));

export default pictures({
  hall,
  counter,
  card: sliced(
    combine(40, 40, box(0, 3, 40, 37, 12, '#c0cce2'), box(0, 0, 40, 37, 12, '#fff')),
    14,
    14,
    14,
    16,
  ),
  redKey: key(BUTTONS.red),
  greenKey: key(BUTTONS.green),
  blueKey: key(BUTTONS.blue),
  highRisk: chip('高风险', '#d20d00'),
  lowRisk: chip('低风险', '#03a239'),
  seal: centred(
    250,
    96,
    box(-122, -45, 244, 90, 14, GOLD) + box(-116, -39, 232, 78, 10, '#c8281e'),
    label('全资收购', 0, 18, 50, '#ffe9a0'),
  ),
  newspaper: combine(
    500,
    230,
    slab(2, 2, 496, 226, '#fffdf6', 6),
    stroke('M22 115H478', '#c8bca8', 2),
    stroke('M392 90l24-30 18 14 36-44m-22 0h22v22', '#f6c4bc', 9),
  ),
});
