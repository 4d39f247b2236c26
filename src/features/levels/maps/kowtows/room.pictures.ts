/*
 * Paints the still background of the lounge, with the parts that nobody moves gathered into one
 * picture. Each constant is a fragment in room coordinates, and the export layers them, so a later
 * fragment covers an earlier one. Many positions are paired with those in the scene: the patches
 * on the wall, the glass case, the washboard and the bucket lie where movable things are placed.
 * Moving one side of a pair without the other pulls them apart.
 */
import { room } from '../../../../../art/backdrops';
import { carpet, mouseHole, onFloor, placard } from '../../../../../art/clutter';
import { pictures, place } from '../../../../../art/drawing';
import { thingAt } from '../../../../../art/emoji';
import { at, inked, lantern, shadow, slab, spot } from '../../../../../art/map';
import { couplet, note, plaque } from '../../../../../art/notices';
import { moved } from '../../../../../art/people/part';
import { face } from '../../../../../art/people/still';
import { box, disc, label, mirrored, oval, repeat, stroke } from '../../../../../art/shapes';
import { LADY, SUITOR } from '../shared/godfather-cast';
import { WALNUT } from './colours';

const CHINA = '#f4f8ff';
const COBALT = '#3868b8';

/**
 * The tiled part ends at 690 and the floor strip runs from 692 to 760, which is the line where the
 * room's wall meets its floor. The toilet is not painted here, because the scene places it at
 * (214, 680) as a thing of its own.
 */
const bathroom =
  slab(124, 400, 170, 362, '#f8f0e0', 4) +
  box(138, 414, 142, 346, 0, '#88c8d8') +
  stroke(
    repeat(6, (i) => `M140 ${460 + i * 46}H278`) + repeat(2, (i) => `M${185 + i * 48} 416V690`),
    '#b8e4ec',
    3,
  ) +
  box(138, 692, 142, 68, 0, '#5898b0') +
  plaque('WC', 209, 430, 28, '#386888') +
  thingAt('roll-of-paper', 142, 540, 50) +
  oval(214, 736, 26, 9, '#284858') +
  thingAt('duck', 194, 696, 44);

/** What is left on the wall when painting, fridge and air conditioner are gone. */
const bareSpots =
  box(396, 235, 220, 170, 0, '#b4d4cc') +
  box(146, 206, 188, 58, 8, '#b4d4cc') +
  mouseHole(786, 762) +
  placard('别搬我家', 786, 680, -4) +
  disc(506, 256, 6, WALNUT) +
  stroke('M300 222q-20 30 4 34M312 222q14 16 2 30', '#c84040', 4) +
  thingAt('spider', 470, 290, 64) +
  stroke('M502 258V300', '#fff', 2);

/**
 * Spans 660 to 850 across and 230 to 360 down, so its middle is (755, 295). The scene puts the 190
 * by 150 grille on that same point, and the wine and the gold inside the case.
 */
const showcase = slab(660, 230, 190, 130, WALNUT, 6) + box(672, 242, 166, 106, 0, '#983040');

/** His written apology is so long that it rolls up at the foot. */
const apology =
  slab(566, 432, 116, 156, '#fffaf0', 2) +
  label('检讨书', 624, 466, 30, '#a82820') +
  repeat(4, (i) => label('我错了我错了', 624, 494 + i * 22, 17, '#585060')) +
  slab(560, 578, 128, 22, '#f0e4d0', 11) +
  spot(624, 432, 6, '#d83838');

/**
 * The couple come from the shared cast, and the spread comes first so that the happy mood replaces
 * whatever mood they have there.
 */
const weddingPhoto = moved(
  'translate(786 404) rotate(4) scale(.8)',
  slab(-70, -42, 140, 80, '#f8f0e0', 3) + box(-63, -35, 126, 66, 0, '#e87878'),
  place(face({ ...SUITOR, mood: 'happy' }), -66, -38, { width: 72 }),
  place(face({ ...LADY, mood: 'happy' }), -6, -38, { width: 72 }),
);

/** What he is sorry for. */
const brokenVase = at(
  540,
  862,
  1,
  shadow(0, 8, 56, 10) + shadow(98, 8, 44, 8),
  inked('M-26 8Q-62-34-48-72L-28-54L-14-78L4-52L24-74L34-54L48-66Q60-32 26 8Z', CHINA),
  stroke(
    'M-28-2H28M-14-28a14 14 0 1 1 14 14a7 7 0 1 1 0-14M-42-40q12 2 10 16M42-40q-12 2-10 16',
    COBALT,
    4,
  ),
  moved(
    'translate(92 -12) rotate(62)',
    inked(
      'M-22-48H22Q8-26 14-12L38 10L20 4L10 22L-4 6L-20 22L-24 4L-38 10L-14-12Q-8-26-22-48Z',
      CHINA,
    ),
    stroke('M-16-41H16M-12-14H12', COBALT, 4),
  ),
  inked('M-72 4l20 4l-12 12ZM36 18l20-8l-4 18Z', CHINA),
  placard('干爹的宝瓶', 230, -14, 3),
);

/**
 * The ridges fan out to follow the sloping sides. The first leans 11 to the left, the seventh is
 * almost upright at 6 * 1.8 - 11 = -0.2, and the last leans 10.6 to the right. The board reaches
 * from 506 to 732 so that it lies under the debtor, who kneels at x 606.
 */
const washboard =
  inked('M520 1176H716L732 1222H506Z', '#e0b070') +
  stroke(
    repeat(13, (i) => `M${532 + i * 14.4} 1182l${i * 1.8 - 11} 34`),
    '#a87840',
    4,
  );

/**
 * The rim is painted over the body and the water over the rim, which leaves a dark ring showing.
 * The scene lays the rag at (214, 1180), by the bucket's mouth.
 */
const bucket =
  shadow(200, 1232, 56, 9) +
  inked('M148 1166L158 1230H242L252 1166Z', '#58a0e0') +
  oval(200, 1166, 52, 11, '#286098') +
  oval(200, 1167, 46, 8, '#b8ecf8');

/**
 * The carpet has to come before the vase, the washboard, the cushion and the bucket, or it would
 * cover them.
 */
export default pictures({
  lounge: room(
    {
      wall: '#90b8b0',
      paper: 'damask',
      floor: '#e0d0b8',
      boards: 'checks',
      wainscot: '#487870',
      line: 760,
    },
    bathroom,
    bareSpots,
    plaque('家和万事兴', 506, 142, 34, WALNUT),
    mirrored(506, stroke('M350 0V150', WALNUT, 3) + lantern(350, 168, 2.6)),
    showcase,
    apology,
    weddingPhoto,
    couplet('和气生财', 60, 300, 40, '#f8f0d8', '#484048'),
    couplet('知错就改', 945, 300, 40, '#f8f0d8', '#484048'),
    at(214, 300, 1.5, note(0, 0, -4, '家规', '先认错')),
    note(340, 316, 6, '本月下跪', '正正正正'),
    carpet([520, 1244, 860, 300], '#486898', '#f0d8a0'),
    brokenVase,
    washboard,
    slab(724, 1122, 140, 40, '#e87888', 18),
    onFloor('cat', 812, 1250, 84) + placard('同罪', 806, 1284, -4),
    onFloor('amphora', 60, 800, 120) + onFloor('potted-plant', 942, 806, 116),
    onFloor('luggage', 940, 1090, 130) + onFloor('teapot', 60, 1230, 90),
    bucket,
  ),
});
