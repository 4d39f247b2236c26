/*
 * Draws the room and the things in it from vector shapes, and offers them under the keys by which
 * the scene and the two bunks pick them. What is needed in more than one picture is built first
 * around its own origin, then moved, turned or shrunk where it is used. Drawings given to centred
 * have their origin in the middle, those given to combine in the top left corner, and y grows
 * downwards in both.
 */
import { room, rug, sunbeam } from '../../../../../art/backdrops';
import { centred, combine, pictures, place } from '../../../../../art/drawing';
import { thing } from '../../../../../art/emoji';
import { bookcase, casement } from '../../../../../art/furniture';
import { icicles } from '../../../../../art/ice';
import { moved, round, slab, solid } from '../../../../../art/people/part';
import { face } from '../../../../../art/people/still';
import {
  box,
  disc,
  faint,
  heart,
  label,
  mirrored,
  oval,
  repeat,
  shape,
  stroke,
} from '../../../../../art/shapes';
import type { Look } from '../../../../people/look';
import { slickHair } from '../../../../people/wardrobe/basics';
import { PRINCESS } from './girls';

/**
 * The poster and the photo share this look, so that the man beside the princess can be recognised
 * as the one on the wall.
 */
const IDOL: Look = { mood: 'smug', wears: [slickHair('#6a8ce0')] };
const HEART = '#f0587c';

/**
 * Drawn around its own middle, then moved to (372, 664) in the room. The scene puts the bug on his
 * face at (374, 660), so the two places have to change together. The face is placed by its left
 * edge: from -50 with a width of 100 it fills the sheet from side to side.
 */
const idolPoster = moved(
  'translate(372 664) rotate(-4)',
  solid(slab(-50, -64, 100, 128), '#fff0f4', 0),
  place(face(IDOL), -50, -62, { width: 100 }),
  label('男神', 0, 56, 24, '#e0406c'),
  heart(-44, -56, 1.4, HEART) + heart(46, 26, 1.1, HEART),
);
/**
 * Used alone and on the pole. There it is moved by (150, -46), which brings its top edge from -42
 * to -88, just where the string ends that starts at -112 and is 24 long.
 */
const sock = solid(
  'M-14-42H16V8Q18 30-2 34L-26 40Q-44 36-38 22L-14 8Z',
  '#fffbe4',
  4,
  stroke('M-20-32h40M-20-22h40', '#e2574c', 4),
  disc(-30, 32, 10, '#a8a060'),
  disc(6, 2, 7, '#b8b470'),
);
/**
 * Lies along the x axis with its glass at x 38, 17 to either side. The beam of litTorch starts at
 * x 36 with the same 17, so a change to the glass needs one there too.
 */
const torch =
  solid('M-40-10H14V10H-40Z', '#e8564c', 3) +
  solid('M12-10L28-19H38V19H28L12 10Z', '#dfe6ee', 3) +
  oval(38, 0, 4, 17, '#ffe66a') +
  box(-14, -14, 14, 6, 2, '#544');
/**
 * The parts are painted from back to front: bowl, rim, water, ripple. The water measures 57 by 13
 * within a rim of 68 by 19, which leaves a red edge all round.
 */
const basin =
  solid('M-62-14Q-56 34-36 36H36Q56 34 62-14Z', '#fff', 5, label('囍', 0, 28, 26, '#e2413c')) +
  solid(round(0, -16, 68, 19), '#e8564c', 0) +
  oval(0, -15, 57, 13, '#7fd0f4') +
  stroke('M-30-16q10-5 20 0t20 0', '#fff', 3);
/** A village shawm, along the x axis: reed, wooden pipe with its holes, brass bell. */
const shawm =
  stroke('M-66 0H-46', '#f4dca0', 5) +
  solid(round(-46, 0, 4, 11), '#f4c24f', 0) +
  solid('M-42-5L20-10V10L-42 5Z', '#8a3c24', 3) +
  repeat(5, (i) => disc(-32 + i * 10, -1, 2.6, '#3a1810')) +
  solid('M18-11Q42-12 62-32V32Q42 12 18 11Z', '#f4c24f', 4) +
  solid(round(62, 0, 8, 32), '#ffe08a', 0) +
  stroke('M22 12q4 20-4 34', '#e8364c', 5);
/**
 * The faces are 78 wide and start at -66 and -12, so they overlap by 24 in the middle, under the
 * heart. The small copy is 90 wide, and 90 × 110 / 140 gives its height of 71.
 */
const photo = centred(
  140,
  110,
  solid(slab(-66, -50, 132, 100), '#f4c24f', 3),
  box(-57, -41, 114, 82, 0, '#d8f0ff'),
  place(face({ ...PRINCESS, mood: 'laughing' }), -66, -36, { width: 78 }),
  place(face(IDOL), -12, -36, { width: 78, flip: true }),
  heart(0, -30, 0.9, HEART),
);
/**
 * Only the left half is written out; mirrored adds the right one. The legs come before the body,
 * which hides where they join, and the wings and eyes come after it. The footprint reuses the
 * whole fly at a width of 44.
 */
const fly = centred(
  76,
  72,
  mirrored(0, stroke('M-6 10l-14 8l-4 10M-8 2l-18 2', '#3c3440', 2.5)),
  solid(round(0, 8, 12, 20), '#48505c', 3),
  mirrored(
    0,
    moved('rotate(-38 -4 -2)', solid(round(-20, -2, 17, 9), '#e4f6ff', 0)) +
      solid(round(-7, -15, 8), '#e8484e', 2),
  ),
);
/**
 * Both calendar pages come from here, so they match in size and one can cover the other at the
 * same spot. The scale follows the spread and thus replaces a scale that centred may have set.
 */
const page = (colour: string, day: string, note: string) => ({
  ...centred(
    110,
    124,
    solid(slab(-50, -56, 100, 112), '#fff', 2, box(-50, -56, 100, 24, 0, colour)),
    mirrored(0, disc(-26, -45, 4, '#fff')),
    label(day, 0, 10, 40, colour) + label(note, 0, 42, 21, '#54434a'),
  ),
  scale: 2.4,
});

/**
 * The scene's helpers accept only these keys. The backdrop is laid out in the scene's own
 * coordinates, unlike the things. Some numbers do double duty: a tissue's x is also its turn in
 * degrees, so the one at -50 is turned by -50, and a stocking hangs lower by a quarter of its x,
 * -4.5 for one and 4 for the other. The toes of the footprint shrink by 0.7 from 6, down to 3.9
 * for the fourth, and the middle two sit 3 higher.
 */
export default pictures({
  dormitory: room(
    {
      wall: '#cdeadf',
      paper: 'stripes',
      floor: '#f0d6ac',
      boards: 'checks',
      line: 930,
      skirting: '#7fb8a8',
    },
    place(casement(190, 330), -10, 300),
    place(bookcase(170, 4), 826, 570),
    idolPoster,
    rug(540, 1230, 560, '#ffc4cc', '#fff'),
    sunbeam(300, 1020, 300, 320),
    place(thing('books', { size: 70 }), 250, 976),
    place(thing('running-shoe', { size: 96 }), 626, 1010),
  ),
  airConditioner: centred(
    220,
    84,
    solid(
      'M-96-38H96Q106-38 106-28V16Q106 38 86 38H-86Q-106 38-106 16V-28Q-106-38-96-38Z',
      '#fff',
      4,
    ),
    box(-88, 16, 176, 13, 6, '#8a94a8'),
    disc(76, -12, 15, '#ff7a5c') + stroke('M70-18a9 9 0 1 0 12 0M76-23v10', '#fff', 3),
  ),
  frost: centred(
    220,
    180,
    box(10, -28, 88, 34, 6, '#2c4a7c') + label('16℃', 54, -1, 28, '#9ff0ff'),
    icicles(-90, 34, [26, 48, 20, 54, 30, 42]),
  ),
  pillow: centred(
    116,
    84,
    solid('M-54-34Q0-24 54-34Q46 0 54 36Q0 28-54 36Q-46 0-54-34Z', '#c8aef4', 5),
    heart(0, 2, 1.7, HEART),
  ),

  clock: thing('alarm-clock', { size: 84 }),
  sock: centred(84, 90, sock),
  sockOnPole: centred(
    380,
    280,
    stroke('M-24 14L150-112', '#b98552', 7),
    stroke('M150-112v24', '#54434a', 2),
    moved('translate(150 -46)', sock),
  ),
  basin: centred(140, 80, basin),
  puddle: centred(
    200,
    50,
    faint(0.8, shape(round(0, 0, 80, 17) + round(56, 10, 40, 12), '#8fd8f8')),
    stroke('M-40-2q16-6 32-2', '#fff', 3),
  ),
  spray: centred(
    64,
    88,
    solid('M-9-40H16V-32H9V-22H-9Z', '#544a54', 0),
    solid('M-19-14Q-19-25 0-25T19-14V40H-19Z', '#f0524c', 4, box(-20, -8, 40, 34, 0, '#fff')),
    place(thing('hot-pepper', { size: 32 }), -16, -7),
  ),
  tissues: centred(
    150,
    70,
    ...[
      [-50, 16],
      [-14, 20],
      [24, 17],
      [54, 21],
      [-30, -6],
      [8, -6],
    ].map(([x, y]) =>
      moved(
        `translate(${x} ${y}) rotate(${x})`,
        solid(
          'M-16-4L-8-14L4-11L14-12L17 2L8 13L-4 10L-14 11Z',
          '#fff',
          3,
          stroke('M-6-4l6 4l6-4', '#c8c0c8', 1.5),
        ),
      ),
    ),
  ),
  torch: centred(92, 76, moved('rotate(-25)', torch)),
  litTorch: {
    ...centred(520, 180, faint(0.6, shape('M36-17L236-80Q266 0 236 80L36 17Z', '#fff27a')), torch),
    scale: 1,
  },
  stockings: centred(
    84,
    130,
    ...[-18, 16].map((x) =>
      moved(
        `translate(${x} ${x / 4})`,
        solid(
          'M-12-56H12L9 30L20 44Q20 58 6 54L-10 40Z',
          '#9a62d8',
          3,
          repeat(5, (i) => box(-14, i * 17 - 46, 28, 7, 0, '#fff')),
        ),
      ),
    ),
  ),
  bug: thing('beetle', { size: 72, tint: '#8a9a3c', turn: -20 }),
  fly,
  hangingCorner: centred(
    92,
    84,
    solid(
      'M-38-36H38Q26 4 4 36Q-24 4-38-36Z',
      '#f0a2ac',
      4,
      stroke('M-24-20Q-10 8 4 20', '#d8848f', 3),
    ),
  ),
  turnedUpCorner: centred(
    104,
    84,
    solid(
      'M-44 34Q-34-10-6-34Q20 2 44 34Z',
      '#c4dcf4',
      4,
      stroke('M-26 22Q-16 0-6-14', '#9cc0e4', 3),
    ),
  ),
  gleam: centred(
    120,
    110,
    faint(0.5, mirrored(0, shape('M0-38L30-46L44 48L0 40Z', '#fff27a'))),
    box(-2.5, -42, 5, 84, 2, '#fffbd0'),
  ),
  footprint: centred(
    80,
    96,
    faint(
      0.45,
      shape('M-14-18Q14-26 16-2Q10 14 10 32Q0 46-12 34Q-6 10-14-18Z', '#6a5048'),
      repeat(4, (i) => disc(-14 + i * 10, -30 - (i % 3 ? 3 : 0), 6 - i * 0.7, '#6a5048')),
    ),
    place(fly, -22, -14, { width: 44, turn: 160 }),
  ),
  phone: thing('mobile-phone', { size: 72, turn: 60 }),
  player: combine(
    220,
    340,
    box(0, 0, 220, 340, 28, '#3c3648'),
    box(10, 12, 200, 316, 20, '#ffe9d0'),
    disc(110, 92, 62, '#e8564c'),
    moved('translate(108 96) rotate(-38) scale(.8)', shawm),
    label('唢呐叫醒曲', 110, 190, 30, '#7a3428'),
    box(30, 206, 160, 6, 3, '#e0b898'),
  ),
  playButton: centred(
    100,
    100,
    solid(round(0, 0, 44), '#46c070', 4),
    shape('M-14-22L24 0L-14 22Z', '#fff'),
  ),
  photo,
  smallPhoto: combine(90, 71, place(photo, 0, 0, { width: 90 })),
  friday: page('#4a90d8', '周五', '八点上课'),
  saturday: page('#e8484e', '周六', '今天没课'),
});
