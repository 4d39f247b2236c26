/*
 * Draws the things in the man's flat, the parts of the phone's app and what the television shows.
 * Shapes used more than once are built first, then combined into named pictures. People on the
 * poster, the screen and the app come from the looks in the cast, so they resemble the figures in
 * the scene. In most pictures 0, 0 is the middle and y runs down; later shapes cover earlier ones.
 */
import { centred, combine, pictures, place } from '../../../../../art/drawing';
import { thing, thingAt } from '../../../../../art/emoji';
import { tubBack, tubFoam, tubFront } from '../../../../../art/furniture/bathtub';
import { inside, moved, round, slab, solid } from '../../../../../art/people/part';
import { face, posed } from '../../../../../art/people/still';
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
import { flex } from '../../../../people/movements/feelings';
import { NAVY, PARTNER, PRESENTER, STRONGMAN } from './cast';

/**
 * One width for back, front and foam. Drawn in equal boxes from the same left edge, they line up
 * when laid over each other.
 */
const TUB = { width: 220 };
/**
 * One blade turned by 0, 120 and 240 degrees. They are kept apart from the cage so that they can
 * also spin as a picture of their own.
 */
const blades = repeat(3, (i) =>
  moved(`rotate(${i * 120})`, solid('M0 0Q-26-22-10-44Q24-48 0 0Z', '#58b8e8', 2)),
);
/**
 * Two rings and a hub around 0, 0, the point the blades turn about.
 */
const cage =
  stroke(round(0, 0, 52) + round(0, 0, 34), '#fff', 4) + solid(round(0, 0, 11), '#fff', 2);
/**
 * The drink starts at -26, 14 below the rim at -40. Its box is wider than the glass, 60 against
 * 52, and runs past the bottom, so it counts on `solid` to trim it to the outline. Marks come last
 * and lie on the drink.
 */
const glass = (drink: string, ...marks: string[]) =>
  solid('M-26-40H26L20 40H-20Z', '#eaf8ff', 0, box(-30, -26, 60, 70, 0, drink), ...marks);
/**
 * A single shoe; the pair is this one twice. The sole is drawn longer than the shoe and trimmed
 * like the drink above.
 */
const shoe = solid(
  'M-40-18Q-24-10-10-22Q8-4 34 0Q48 4 46 16H-42Z',
  '#8a4c2c',
  3,
  box(-50, 10, 100, 8, 0, '#3c2820'),
  stroke('M18 2l14 3M-10-12l6-4M-2-7l6-4', '#ffe8d0', 3),
);
/**
 * Marks come after the pane, so they show on the glass. It reaches from -176 to 94, which leaves
 * room for a sign below.
 */
const doorLeaf = (...marks: string[]) =>
  centred(
    230,
    400,
    solid(slab(-112, -196, 224, 392), '#f4f8f8', 4),
    box(-92, -176, 184, 270, 8, '#bfe6f0'),
    disc(92, 120, 9, '#8a94a8'),
    ...marks,
  );

/**
 * Several numbers here depend on each other. The fan's head is raised by 22, and the spinning
 * blades in `blowDry` use the same 22. On the poster the strongman stands at 120, but the frame
 * ends at 72, so his feet are cut off and the caption fits beneath. The presenter's face, 88 wide
 * from x 96, is centred on 140, like the jacket under it. The egg comes after its two arms, which
 * span -56 to -14 and 14 to 56, and hides their inner ends. Berries in the tea are spread by
 * remainders, so they fall the same way each time: x -16, -3, 10, -11, 2, 15.
 */
export default pictures({
  tubBack: centred(
    230,
    170,
    place(tubBack('#8a8848'), -110, -80, TUB),
    place(tubFront('#b8c4d8'), -110, -80, TUB),
  ),
  foam: centred(230, 170, place(tubFoam('#f4ecff'), -110, -82, TUB)),
  shutDoor: doorLeaf(
    faint(0.4, disc(0, -70, 52, '#4a7088'), box(-62, -16, 124, 110, 34, '#4a7088')),
    faint(0.4, mirrored(0, stroke('M50 10L74 0L70-50', '#4a7088', 26))),
    label('洗澡中', -6, 156, 40, '#e2574c'),
  ),
  detergent: centred(
    100,
    130,
    solid(slab(-26, -62, 30, 20), '#fff', 2),
    solid(
      'M-30-44H14Q44-40 44-6V50Q44 60 32 60H-34Q-44 60-44 50V-20Z',
      '#9a62d8',
      5,
      oval(24, -20, 8, 13, '#e8dcc4'),
      box(-44, 4, 88, 40, 0, '#fff'),
    ),
    label('洗衣液', 0, 34, 27, '#7040b0'),
  ),
  fan: centred(
    120,
    170,
    solid('M-10 20H10V64H26V80H-26V64H-10Z', '#fff', 2),
    moved('translate(0 -22)', disc(0, 0, 52, '#dceef8'), blades, cage),
  ),
  blades: centred(100, 100, disc(0, 0, 48, '#dceef8'), blades),
  poster: centred(
    170,
    230,
    solid(slab(-80, -110, 160, 220), '#ffd860', 0),
    inside(
      slab(-78, -108, 156, 180),
      moved('translate(0 120) scale(.66)', posed(STRONGMAN, { play: flex })),
    ),
    label('猛男', 0, 102, 32, '#c8302c'),
  ),
  plug: centred(
    80,
    110,
    stroke('M-10-44v18M10-44v18', '#e2ae48', 6),
    stroke('M0 8Q-4 44 36 46', '#3c3648', 6),
    solid('M-24-28H24V-6Q24 14 0 14T-24-6Z', '#4c4658', 2),
  ),
  pluggedIn: centred(
    140,
    200,
    stroke('M-20-50Q-24 70 50 76', '#3c3648', 6),
    solid(round(-20, -62, 21), '#4c4658', 2),
  ),
  studio: combine(
    232,
    128,
    box(0, 0, 232, 128, 4, '#ffe4ec'),
    label('西装', 46, 56, 32, '#d8346c') + label('特卖', 46, 96, 32, '#d8346c'),
    solid('M112 130V84Q112 70 140 70T168 84V130Z', '#ffdcc0', 2, box(122, 80, 36, 60, 6, '#fff')),
    place(face(PRESENTER), 96, -8, { width: 88 }),
  ),
  suit: centred(
    110,
    76,
    solid('M-16-30L-42-22L-52 30H-34L-31 6V32H31V6L34 30H52L42-22L16-30Z', NAVY, 3),
    shape('M-16-30H16L0 16Z', '#fff') + shape('M-4-28H4L6 0L0 12L-6 0Z', '#d8453e'),
  ),
  juice: centred(
    84,
    124,
    moved(
      'translate(0 18)',
      stroke('M8-20L16-62l14-6', '#fff', 5),
      glass('#6cc048'),
      label('苦', 0, 22, 32, '#fff'),
    ),
    place(thing('cucumber', { size: 54, turn: -30 }), -42, -58),
  ),
  tea: centred(
    84,
    124,
    moved(
      'translate(0 18)',
      glass(
        '#ffc878',
        repeat(6, (i) => oval(((i * 13) % 34) - 16, (i % 3) * 7 - 22, 6, 4, '#e8342c')),
      ),
      label('枸杞', 0, 24, 21, '#b8281c'),
    ),
  ),
  powder: centred(
    110,
    130,
    solid(slab(-36, -60, 72, 20), '#e2483f', 2),
    solid(
      'M-36-42H36Q50-38 50-24V50Q50 60 38 60H-38Q-50 60-50 50V-24Q-50-38-36-42Z',
      '#4c4658',
      4,
      box(-50, -20, 100, 44, 0, '#ffd860'),
    ),
    label('蛋白粉', 0, 13, 29, '#4c3420'),
    stroke('M48-40L16-34M48-40L26-16M48-40L46-8M26-36q6 14 21 14', '#fff', 1.5),
    repeat(4, (i) => disc(i * 17 - 30, 40 + (i % 2) * 9, 7 - i, '#9ab858')),
  ),
  dumbbell: centred(
    140,
    80,
    solid(slab(-60, -7, 120, 14), '#c0c8d8', 2),
    mirrored(
      0,
      solid(round(-50, 0, 12, 28), '#4c4658', 2) + solid(round(-36, 0, 13, 36), '#5c566c', 3),
    ),
  ),
  shoes: centred(130, 80, moved('translate(12 -10)', shoe), moved('translate(-10 14)', shoe)),
  nest: centred(
    170,
    76,
    solid(round(0, -14, 80, 20), '#e8bc58', 0, oval(0, -10, 64, 14, '#a87828')),
    solid(
      'M-80-16Q0 16 80-16Q80 32 0 32T-80-16Z',
      '#e8bc58',
      4,
      stroke('M-60 0l30 16M-20 6l34 14M60-2l-30 20M-84-14l20 6', '#a87828', 3),
    ),
  ),
  hen: centred(
    170,
    170,
    solid('M-52-58q-8-22 8-18q4-14 14-2q16-6 10 18Z', '#e8483f', 2),
    solid('M-58-48L-80-38L-58-30Z', '#ffb43c', 0) + solid(round(-56, -20, 7, 11), '#e8483f', 0),
    solid(
      'M-60-44Q-58-66-36-66Q-14-64-10-26Q20-10 44-50Q54-60 58-44Q76-48 70-28Q84-18 68-4Q68 64 0 64Q-70 60-60-44Z',
      '#fff6e4',
      7,
    ),
    solid('M-22 6Q10-4 44 6Q34 44 0 40Q-24 34-22 6Z', '#f0d0a0', 3),
    disc(-42, -44, 5, '#3c3038') +
      stroke('M-39-49l7-5', '#3c3038', 2) +
      faint(0.5, oval(-34, -30, 9, 5, '#ff7a98')),
  ),
  egg: centred(
    110,
    90,
    thingAt('flexed-biceps', 14, -32, 42),
    place(thing('flexed-biceps', { size: 42, flip: true }), -56, -32),
    thingAt('egg', -42, -42, 84),
  ),
  phone: centred(
    84,
    100,
    moved(
      'rotate(-14)',
      box(-27, -44, 54, 88, 9, '#3c3648'),
      box(-22, -37, 44, 74, 5, '#8ce0cc'),
      thingAt('flexed-biceps', -18, -18, 36),
      disc(24, -40, 9, '#f0382e'),
    ),
  ),
  app: combine(
    320,
    440,
    box(0, 0, 320, 440, 36, '#3c3648'),
    box(12, 14, 296, 412, 26, '#fff'),
    label('上门健身', 150, 70, 36, '#28907c'),
    label('已下单', 160, 260, 44, '#9a94a8'),
  ),
  offer: centred(
    270,
    310,
    box(-130, -150, 260, 300, 16, '#dcf8f0'),
    place(face(PARTNER), -100, -146, { width: 200 }),
    box(-112, 66, 224, 68, 34, '#ff8a3c') + label('呼叫陪练', 0, 113, 36, '#fff'),
  ),
  close: centred(
    80,
    80,
    disc(0, 0, 30, '#e2574c'),
    stroke('M-11-11L11 11M11-11L-11 11', '#fff', 6),
  ),
  star: thing('sparkles', { size: 90 }),
});
