import { room } from '../../../../art/backdrops';
import { COVER } from '../../../../art/cover';
import { combine, hide, pictures } from '../../../../art/drawing';
import { box, disc, faint, oval, shape, stroke } from '../../../../art/shapes';
import { roundButton } from '../../../../art/signs';
import { BUTTONS, CREAM, GOLD, RIM, RIM_SHADE, sliced } from '../../../../art/ui';

const CHALK = '#eaf6ee';

/** The classroom of the course: its blackboard holds the levels. */
const classroom = room(
  { wall: '#f3dcae', paper: 'stripes', floor: '#a36c3c', line: 1296, skirting: '#b9814c' },
  box(96, 312, 808, 880, 20, '#7a4a26'),
  box(96, 304, 808, 876, 20, '#b37a3f'),
  box(112, 320, 776, 846, 10, '#2f5d4c'),
  faint(0.05, oval(380, 560, 240, 90, CHALK), oval(660, 950, 200, 110, CHALK)),
  faint(
    0.45,
    stroke('M134 470l18-26 14 12 22-40m-14 2 14-2 2 14M132 410v70h60', CHALK, 4),
    stroke('M822 760a22 22 0 1 1 32 0v14h-32Zm4 26h24', CHALK, 4),
  ),
  box(80, 1166, 840, 22, 8, '#d9a869'),
  box(230, 1154, 54, 12, 5, '#fff'),
  box(296, 1154, 34, 12, 5, '#ffb3c1'),
);

/** A card with a window for the level's picture, which lies behind it. */
const card = combine(
  274,
  266,
  hide(
    box(0, 8, 274, 258, 24, RIM_SHADE) +
      box(0, 0, 274, 260, 24, RIM) +
      box(5, 5, 264, 250, 20, CREAM),
    box(13, 13, COVER.width - 2, COVER.height - 2, 14, '#000'),
  ),
);

const plate = (face: string, rim: string) =>
  combine(96, 34, oval(48, 19, 47, 14, rim), oval(48, 14, 47, 13, face));

export default pictures({
  classroom,
  card,
  frame: sliced(combine(80, 80, box(0, 0, 80, 80, 32, '#ffe36b')), 36, 36, 36, 36),
  number: combine(
    52,
    54,
    disc(26, 28, 26, RIM_SHADE),
    disc(26, 26, 26, CREAM),
    disc(26, 26, 22, '#e4533f'),
  ),
  medal: combine(
    76,
    92,
    shape('M16 50L6 88l18-7 10 11 6-36ZM60 50l10 38-18-7-10 11-6-36Z', '#dc4a3f'),
    disc(38, 36, 35, '#c98a1c'),
    disc(38, 35, 32, GOLD),
    disc(38, 35, 24, '#3fb15d'),
    stroke('M26 36l9 9 16-18', '#fff', 7),
  ),
  arrow: roundButton(BUTTONS.orange, 'M30 21L45 36L30 51'),
  litPlate: plate('#ffe08a', '#d99a2b'),
  darkPlate: plate('#c9b79c', '#9c8768'),
});
