/*
 * Draws the attic and the things that change in it. Walls, loft bed and stairwell are joined into
 * one backdrop in that order, each painted over the one before. The grime is a separate layer in
 * the room's own coordinates, so it can lie on top and fade by itself. The remaining pictures are
 * loose props, most of them drawn around their own centre so they can be placed freely.
 */
import { backdrop } from '../../../../../art/backdrops';
import { centred, combine, pictures } from '../../../../../art/drawing';
import { print } from '../../../../../art/fabrics';
import { inked, rod, scatter, shadow, slab, spot } from '../../../../../art/map';
import { inside, moved, round, solid } from '../../../../../art/people/part';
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

const PINE = '#e8b878';
const RAFTER = '#9c6448';
/**
 * The outline of the room under the roof, with its peak above the top edge at x = 500. It fills
 * the wall, clips the wallpaper stripes and shapes the grime, so all three follow any change.
 */
const GABLE = 'M500-60L1000 400V1100H0V400Z';

/**
 * Four lamps are placed by hand along each of the two cords, so bending a cord means moving its
 * lamps. The defaults of 0 satisfy the type checker; each pair listed has both numbers. Colours
 * alternate by index.
 */
const fairyLights =
  stroke('M170 250Q330 230 400 110M600 110Q680 220 830 250', '#7c6484', 2) +
  [
    [226, 244],
    [280, 222],
    [330, 194],
    [370, 158],
    [634, 156],
    [680, 192],
    [730, 218],
    [780, 242],
  ]
    .map(
      ([x = 0, y = 0], i) =>
        faint(0.4, disc(x, y, 15, '#fff8c4')) + spot(x, y, 7, i % 2 ? '#ffe060' : '#ff90b0'),
    )
    .join('');

/**
 * Night sky and rain come first, and the gable then covers them, leaving them visible just outside
 * the roof slopes. The rafters are drawn for the left and mirrored at x = 500. The floor lines fan
 * out from the middle: they are 86 apart at y 830 and 124 apart at y 1100, so the centre one is
 * upright while the first runs from x -16 to -244.
 */
const walls = [
  box(0, 0, 1000, 420, 0, '#384470'),
  stroke(
    repeat(44, (i) => `M${scatter(i, 1) * 1000} ${scatter(i, 2) * 330}l-8 26`),
    '#7c94c8',
    3,
  ),
  shape(GABLE, '#fcd8d0'),
  inside(
    GABLE,
    stroke(
      repeat(18, (i) => `M0 ${i * 48}H1000`),
      '#f0c0bc',
      3,
    ),
  ),
  mirrored(500, rod('M500-60L-10 410', '#c84c50', 46) + rod('M500-24L-10 446', RAFTER, 18)),
  spot(500, 200, 62, '#fff') + spot(500, 200, 52, '#4c5c94'),
  stroke('M478 172l-5 16M526 176l-5 16M482 214l-5 16M530 210l-5 16', '#a8c4f0', 3),
  stroke('M500 148V252M448 200H552', '#fff', 6),
  fairyLights,
  moved(
    'translate(606 258) rotate(5)',
    slab(-40, 0, 80, 80, '#fff') + box(-39, 1, 78, 30, 0, '#e8483c'),
    label('明天', 0, 25, 24, '#fff') + label('开学', 0, 67, 32, '#e8483c'),
  ),
  box(0, 830, 1000, 270, 0, '#a8d4c4'),
  stroke(
    `M0 880H1000M0 942H1000M0 1016H1000${repeat(13, (i) => `M${500 + (i - 6) * 86} 830L${500 + (i - 6) * 124} 1100`)}`,
    '#8cbcb0',
    3,
  ),
  slab(-4, 812, 1008, 20, '#fff4ec'),
  // A basin catches what comes through the roof.
  slab(684, 470, 116, 10, PINE, 3),
  solid('M692 436H788L776 470H704Z', '#e8584c', 4) + solid(round(740, 436, 48, 8), '#a8e0f8', 0),
  spot(742, 498, 5, RAFTER),
].join('');

/**
 * The order gives the depth: desk and books stand behind, then the posts, the bedding, the rail
 * and finally the ladder. The mattress spans x 218 to 654, exactly the space between the posts.
 * The books are 24 high and stacked by 24, every other one pushed 8 to the side. The five rungs
 * lie 58 apart, from y 580 to 812.
 */
const loftBed = [
  faint(0.16, box(208, 520, 456, 330, 0, '#4a2c54')),
  // The desk.
  slab(222, 736, 14, 118, '#f4ece4') +
    slab(404, 736, 14, 118, '#f4ece4') +
    slab(214, 722, 212, 18, '#fff', 4),
  // Homework, as good as new.
  shadow(312, 856, 68, 7),
  repeat(3, (i) =>
    slab(250 + (i % 2) * 8, 832 - i * 24, 116, 24, i % 2 ? '#f8d060' : '#6cb8f0', 3),
  ),
  slab(252, 750, 116, 34, '#fff', 3) + label('寒假作业', 310, 776, 25, '#e8483c'),
  [198, 654]
    .map(
      (x) =>
        shadow(x + 10, 862, 20, 5) + slab(x, 380, 20, 482, PINE, 6) + spot(x + 10, 378, 14, PINE),
    )
    .join(''),
  solid('M220 470q-8-56 24-56h50q22 0 16 56Z', '#fff4c8', 5),
  slab(218, 462, 436, 40, '#fff', 14) + repeat(11, (i) => disc(240 + i * 39, 480, 5, '#f8a8c0')),
  slab(206, 494, 460, 36, PINE, 6),
  rod(`M440 520V868M504 520V868${repeat(5, (i) => `M440 ${580 + i * 58}h64`)}`, PINE, 10),
].join('');

/**
 * Lies below the room, from y 1100 down to 1334. Six steps of 36 climb from 1340 to 1124, which is
 * the underside of the floor edge at 1098 + 26, so the stairs end flush with it. Changing the step
 * height or count breaks that meeting.
 */
const stairwell = [
  box(0, 1100, 1000, 234, 0, '#54406c'),
  faint(0.25, shape('M580 1120H780L640 1334H160Z', '#ffe08c')),
  inked(`M380 1340${'v-36h70'.repeat(6)}H1004V1340Z`, RAFTER),
  slab(-4, 1098, 1008, 26, RAFTER),
  // The trapdoor.
  inked('M596 1040H760L780 1092H590Z', PINE) + stroke('M594 1058H766M592 1075H772', '#c89458', 2),
  stroke(round(684, 1070, 14, 7), '#6c7480', 4),
].join('');

/**
 * Drawn for a top left corner at (0, 0). The grime uses it twice, flipping the second with
 * scale(-1 1) to fit the corner on the right beneath the bed.
 */
const cobweb = stroke(
  'M0 0L90 0M0 0L76 44M0 0L44 76M0 0V90M34 0Q26 8 29 17Q18 18 17 29Q8 26 0 34M66 0Q52 16 56 32Q36 36 32 56Q16 52 0 66',
  '#fff',
  2,
);

/**
 * The grime is 1100 high, the height of the room without the stairwell, so the stairs stay clear
 * of it. The messy and the folded quilt share their pink and their dots, so one can pass for the
 * other once tidied. The folds are 31 high but stacked by 30, and this overlap of 1 keeps the
 * background from showing through.
 */
export default pictures({
  attic: backdrop(walls, loftBed, stairwell),
  /** Lies over the room, and thins with every chore. */
  grime: combine(
    1000,
    1100,
    faint(0.36, shape(GABLE, '#5c5430')),
    moved('translate(220 532)', cobweb) + moved('translate(652 532) scale(-1 1)', cobweb),
    faint(
      0.25,
      repeat(9, (i) => oval(180 + i * 80, 870 + scatter(i, 5) * 190, 46, 12, '#4c3c20')),
    ),
  ),
  被子乱: centred(
    250,
    190,
    solid(
      'M-116 50Q-124 0-80-8Q-84-60-30-56Q-6-96 40-66Q92-66 88-14Q126 0 114 50Q120 86 84 84Q60 56 30 66Q-10 94-40 62Q-90 76-116 50Z',
      '#f890b4',
      9,
      repeat(16, (i) =>
        disc(-96 + (i % 6) * 40, -50 + Math.floor(i / 6) * 50 + (i % 2) * 16, 7, '#fff0f4'),
      ),
      stroke('M-80-8Q-40 4-20 34M-30-56Q10-40 16-8M88-14Q56-6 46 26', '#c8608c', 3),
    ),
  ),
  叠好的被子: centred(
    170,
    100,
    repeat(
      3,
      (i) =>
        slab(-80, 16 - i * 30, 160, 31, '#f890b4', 10) +
        repeat(5, (n) => disc(-56 + n * 28, 31 - i * 30, 5, '#fff0f4')),
    ),
  ),
  pizzaBoxes: centred(
    130,
    70,
    repeat(
      3,
      (i) =>
        slab(-58 + (i % 2) * 8, 10 - i * 20, 108, 20, '#e0b880', 2) +
        print(-20, 17 - i * 20, 40, 2),
    ),
  ),
  bucket: centred(
    96,
    76,
    shadow(0, 32, 42, 5),
    solid('M-40-30H40L32 32H-32Z', '#f8c040', 5),
    slab(-44, -34, 88, 11, '#ffd868', 5),
  ),
  duster: centred(
    80,
    300,
    rod('M0 20V-40', '#b8804c', 6),
    repeat(7, (i) =>
      mirrored(
        0,
        inked(`M0 ${-104 + i * 13}q4-26 24-30q2 22-24 30Z`, i % 2 ? '#e8783c' : '#b83c2c'),
      ),
    ),
  ),
  award: combine(
    330,
    110,
    slab(3, 3, 324, 104, '#e8483c', 6) + slab(13, 13, 304, 84, '#fff4c8', 3),
    label('卫生标兵', 165, 76, 60, '#d8302c'),
  ),
});
