/*
 * Draws the village backdrop and the loose pictures that the scene places on it. The helpers
 * return strings of shapes, joined in painting order, so that what comes later covers what came
 * before. Backdrop coordinates have their origin at the top left, and the scene puts people and
 * things at matching points, which ties the bench, the path and the husks here to the positions
 * there.
 */
import { backdrop } from '../../../../../art/backdrops';
import { centred, pictures } from '../../../../../art/drawing';
import { thing } from '../../../../../art/emoji';
import { hen } from '../../../../../art/hen';
import { icon } from '../../../../../art/icons';
import { round, slab, solid } from '../../../../../art/people/part';
import { item } from '../../../../../art/people/photo';
import { face } from '../../../../../art/people/still';
import { box, disc, faint, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';
import { GIRL } from './looks';

/**
 * Takes the top left corner of the wall. The roof is 40 + 174 + 40 = 254 wide over a wall of 210,
 * so it juts out by 22 on each side.
 */
const cottage = (x: number, y: number) =>
  solid(slab(x, y, 210, 110), '#fff3dc') +
  solid(`M${x - 22} ${y + 6}l40-62h174l40 62Z`, '#c8664c', 6) +
  box(x + 84, y + 40, 44, 70, 3, '#a8483c') +
  repeat(2, (i) => box(x + 22 + i * 128, y + 36, 38, 36, 3, '#7cb4cc'));

/**
 * The trunk and branches go down first, then a dark row of leaves, then a lighter row higher up.
 * Every other disc is raised to break the line.
 */
const tree =
  solid('M640 730Q690 600 660 380H770Q750 600 810 730Z', '#96663e', 14) +
  stroke('M690 440L590 330M740 430L830 320', '#96663e', 34) +
  repeat(7, (i) => disc(560 + i * 74, 310 - (i % 2) * 70, 92, '#4f9c58')) +
  repeat(6, (i) => disc(600 + i * 76, 210 - (i % 2) * 80, 84, '#68b462'));

const loudspeaker =
  solid('M700 452l-70-30v76l70-26Z', '#c8d0dc') + oval(630, 460, 12, 38, '#6c7488');

const cob = (x: number, y: number, turn: number) => item('ear-of-corn', x, y, 76, turn);

const banner =
  stroke('M226 600V300', '#8a5a34', 12) +
  stroke('M226 312H600', '#8a5a34', 4) +
  solid(slab(246, 300, 230, 54), '#e2404c', 4) +
  label('村口情报站', 361, 341, 38, '#ffe84a');

/** Of a whole morning's melon seeds. */
const husks = repeat(40, (i) => {
  // A turn of 2.4 radians is close to the golden angle, so the husks spread without forming
  // spokes. They lie 60 to about 161 from the middle, flattened to 0.3 in height to look like a
  // patch of ground around the gossip's feet.
  const [turn, reach] = [i * 2.4, 60 + i * 2.6];
  return oval(640 + reach * Math.cos(turn), 946 + 0.3 * reach * Math.sin(turn), 5, 2.6, '#6c5444');
});

/**
 * Painted from the sky down to the bushes at the lower edge. The bench spans x 400 to 580, under
 * the two old people whom the scene seats at 452 and 530. Loose kernels are scattered by
 * remainders, the same on each run: for i = 3 the offsets are 141 % 130 = 11 and 87 % 50 = 37.
 */
const village = backdrop(
  box(0, 0, 1000, 700, 0, '#bfe6f4'),
  shape('M0 440Q160 290 380 410T760 390T1000 420V700H0Z', '#a8d4a4'),
  box(0, 510, 1000, 824, 0, '#a4cc6c'),
  cottage(-60, 440) + cottage(190, 450) + cottage(830, 440),
  shape('M440 510H560Q600 680 1000 780V1334H0V800Q400 680 440 510Z', '#ecd09a'),
  tree + loudspeaker + banner,
  faint(0.25, oval(490, 630, 110, 9, '#6a4a20')),
  stroke('M420 598l-8 32M560 598l8 32', '#8a5a34', 10),
  solid(slab(400, 588, 180, 13), '#b8804c', 3),
  husks,
  solid(round(380, 1130, 170, 66), '#c89a54', 8) + oval(380, 1126, 150, 52, '#e8c078'),
  repeat(7, (i) => cob(280 + i * 34, 1106 + (i % 2) * 30, i * 24)),
  repeat(14, (i) => oval(560 + ((i * 47) % 130), 1170 + ((i * 29) % 50), 5, 4, '#f4b428')),
  repeat(14, (i) => disc(i * 78, 1334 + (i % 2) * 14, 62, '#8cbc5c')),
);

/**
 * Growing widens each shape on all sides, so a dark copy with grow 3 beneath a light one with 0
 * leaves an even outline of 3 around the whole cloud, with no lines where the puffs overlap.
 */
const puffs = (grow: number, colour: string) =>
  box(-104 - grow, -10 - grow, 208 + 2 * grow, 62 + 2 * grow, 34, colour) +
  disc(-44, -16, 40 + grow, colour) +
  disc(24, -22, 50 + grow, colour);

/**
 * The portrait by the hearts is made from the girl's own look and follows any change to it.
 */
export default pictures({
  village,
  hen,
  heart: thing('red-heart', { size: 60 }),
  girl: icon(face(GIRL)),
  suitcase: thing('luggage', { size: 170 }),
  cloud: centred(
    220,
    160,
    puffs(3, '#3c4060') + puffs(0, '#737a9c'),
    ...[-26, 26].map((x) => disc(x, 6, 13, '#fff') + disc(x, 10, 6, '#2a2c44')),
    stroke('M-44-16l30 10M44-16l-30 10M-12 36q12-9 24 0', '#2a2c44', 5),
  ),
  bolt: centred(
    150,
    300,
    solid('M0-146H62L18-50H66L4 40H40L-30 146L-8 66H-48L-10-20H-58Z', '#ffe84a', 8),
  ),
  scorch: centred(
    220,
    50,
    faint(0.5, oval(0, 0, 104, 22, '#3a3038'), oval(0, 0, 70, 14, '#3a3038')),
  ),
  sun: thing('sun-with-face', { size: 190 }),
});
