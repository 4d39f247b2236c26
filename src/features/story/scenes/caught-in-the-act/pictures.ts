/*
 * Draws the set and the clues from plain shapes. Sky and wall are separate backdrops, 1000 wide,
 * so that a person can stand between them. The heart and the letter are each drawn once and reused
 * at several sizes.
 */
import { backdrop } from '../../../../../art/backdrops';
import { centred, combine, type Drawing, pictures, place } from '../../../../../art/drawing';
import { thing } from '../../../../../art/emoji';
import { cutOut, icon } from '../../../../../art/icons';
import { at, bush, inked, lantern, rod, scatter, shadow, slab, spot } from '../../../../../art/map';
import { couplet } from '../../../../../art/notices';
import { face } from '../../../../../art/people/still';
import { box, disc, faint, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';
import { ANCIENT, IRON_GENERAL } from '../../../../people/cast';
import { LIN } from '../../../../people/houses';
import { COMPLEXION } from '../../../../people/look';

const [BRICK, MORTAR, ROUGE] = ['#6c7098', '#585c84', '#e8486c'] as const;
/**
 * Drawn around the origin, so that it can be scaled in place: 0.9 over the hands, 1.2 on the
 * letter, 1.3 for the heart in the air.
 */
const HEART = 'M0 14C-26-4-12-22 0-9C12-22 26-4 0 14Z';

/**
 * The stars alternate between radius 1.5 and 2.5. The larger, darker disc under the moon is its
 * halo.
 */
const sky = (): Drawing =>
  backdrop(
    box(0, 0, 1000, 1334, 0, '#262a5c'),
    repeat(40, (i) => disc(scatter(i, 1) * 1000, scatter(i, 2) * 400, 1.5 + (i % 2), '#dfe4ff')),
    disc(320, 240, 104, '#343a74') + disc(320, 240, 76, '#fff2c0'),
    disc(296, 222, 13, '#f2e0a4') + disc(346, 268, 9, '#f2e0a4'),
  );

/**
 * The joints of one row of bricks, as path data: a line along the top and ten short ones down.
 * Bricks are 110 by 46, and odd rows move by half a brick, 55. Seven rows from y = 470 end at 470
 * + 7 * 46 = 792, just where the grass begins.
 */
const course = (row: number) =>
  `M0 ${470 + row * 46}H1000${repeat(10, (i) => `M${i * 110 + (row % 2) * 55} ${470 + row * 46}v46`)}`;

const boot = (x: number) =>
  inked(`M${x} 950h28v32q22 2 22 18h-50Z`, '#7a5a54') + slab(x - 3, 944, 34, 12, '#a88474', 4);

/** The wall and the grass at its foot. It is apart from the sky, so that somebody can stand behind it. */
const wall = (): Drawing =>
  backdrop(
    repeat(7, (i) => slab(-24 + i * 160, 392, 88, 50, BRICK)),
    box(0, 430, 1000, 370, 0, BRICK) + slab(-4, 430, 1008, 22, '#8488b0'),
    stroke(repeat(7, course), MORTAR, 3),
    faint(0.2, oval(500, 720, 250, 230, '#ffd8a0'), oval(500, 740, 180, 170, '#ffd8a0')),
    couplet('城防重地', 244, 560, 34, '#e9dcc4', LIN.cloth),
    couplet('铁面无私', 756, 560, 34, '#e9dcc4', LIN.cloth),
    lantern(244, 500, 3.2) + lantern(756, 500, 3.2),
    box(0, 792, 1000, 542, 0, '#35605c') + oval(500, 900, 340, 104, '#4c7c68'),
    stroke(
      repeat(30, (i) => `M${scatter(i, 3) * 1000} ${960 + scatter(i, 4) * 220}l5 12 6-14`),
      '#5c9078',
      3,
    ),
    // The white carpet. He has taken off his boots for it.
    stroke(
      repeat(22, (i) => `M${302 + i * 19} 918v12`),
      '#e4dcec',
      4,
    ),
    inked('M340 826H660L704 920H296Z', '#fffaf6') +
      stroke('M350 836H650L684 910H316Z', '#e4d8ec', 3),
    shadow(568, 1000, 60, 7) + boot(516) + boot(570),
  );

/**
 * Measured from its middle. The flap's two folds meet at (0, 6), and the heart comes last so that
 * it lies over them like a seal.
 */
const envelope = centred(
  124,
  90,
  shadow(0, 34, 58, 9),
  slab(-54, -36, 108, 70, '#ffd0dc', 5) + stroke('M-52-34L0 6L52-34', '#d88ca0', 3),
  inked(HEART, ROUGE),
);

/**
 * Measured from its top left corner, unlike the envelope. It serves as the close-up, as the icon
 * of its clue, and small in the hand and on the pigeon.
 */
const letter = combine(
  440,
  250,
  slab(4, 4, 432, 242, '#ffeef0', 10),
  stroke('M30 70H410M30 122H410M30 174H410', '#f4c0cc', 2),
  label('娜娜：', 84, 58, 34, '#7a2c44'),
  label('城墙我替他守，', 220, 110, 34, '#7a2c44'),
  label('你，我也替他守。', 236, 162, 34, '#7a2c44'),
  label('你的铁铁', 170, 222, 32, ROUGE) + at(272, 210, 1.2, shape(HEART, ROUGE)),
);

/**
 * One arm comes in from each side, and the hands meet near the middle. The general's is the
 * thicker one; if his look names no complexion, the common one is used.
 */
const hands =
  rod('M-70 26L-16 4', '#2fa27c', 26) +
  rod('M74 22L22 2', LIN.cloth, 36) +
  spot(-10, 2, 16, COMPLEXION) +
  spot(12, 0, 21, IRON_GENERAL.complexion ?? COMPLEXION) +
  at(0, -38, 0.9, inked(HEART, ROUGE));

/**
 * The held letter keeps the proportions of the large one: at a width of 84 its height is 250 * 84
 * / 440, about 48.
 */
export default pictures({
  sky: sky(),
  wall: wall(),
  bush: combine(250, 150, at(122, 146, 5.6, bush(0, 0, 1, '#3c8060'))),
  envelope,
  letter,
  heldLetter: combine(84, 48, place(letter, 0, 0, { width: 84 })),
  heart: centred(48, 44, at(0, 0, 1.3, inked(HEART, ROUGE))),
  pigeon: thing('dove', { size: 96, flip: true }),
  /** What a cheated husband is said to wear. */
  greenHat: centred(
    170,
    120,
    inked('M-50 36L-42-46Q0-60 42-46L50 36Z', '#3cd060'),
    shape('M-47 8H47L49 30H-49Z', '#1c9844'),
    inked('M-80 40Q0 14 80 40Q0 68-80 40Z', '#3cd060'),
  ),
  lady: icon(face({ ...ANCIENT.SISTER, mood: 'love' })),
  hands: cutOut(0, -6, 120, hands),
});
