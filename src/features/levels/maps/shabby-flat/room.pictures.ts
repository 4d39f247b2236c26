/*
 * Paints the backdrop of the flat and three cut-outs of it. Window, altar and basin are drawn once
 * in room coordinates, used in the room as they stand, and shifted to the corner of a small
 * picture for the list of finds. Moving one of them therefore means changing its shift here and
 * its boxes in the scene too.
 */
import { room } from '../../../../../art/backdrops';
import { carpet, onFloor, placard } from '../../../../../art/clutter';
import { combine, pictures, place } from '../../../../../art/drawing';
import { thing, thingAt } from '../../../../../art/emoji';
import { at, inked, rod, shadow, slab, spot } from '../../../../../art/map';
import { couplet, note } from '../../../../../art/notices';
import { moved } from '../../../../../art/people/part';
import {
  box,
  faint,
  label,
  mirrored,
  oval,
  repeat,
  shape,
  stroke,
} from '../../../../../art/shapes';
import { BRICK, CHINA, DARK, RED, WATER, WOOD } from './colours';

/**
 * Eight upright lines, 55 apart, run from 0 to 385; the ninth, at 440, is the edge drawn by the
 * first path.
 */
const wetCorner =
  box(0, 560, 440, 150, 0, '#b8dcd8') +
  stroke(
    `M0 560H440V710M0 610H440M0 660H440${repeat(8, (i) => `M${i * 55} 560V710`)}`,
    '#88b4b0',
    3,
  );

/**
 * Dry here. The leak is added only in the cut-out, because in the room the water is a node of its
 * own that appears when the plug is out.
 */
const basin =
  shadow(350, 764, 50, 9) +
  inked('M330 670H370L378 762H322Z', CHINA) +
  rod('M396 630V584q0-16-18-16t-18 16', '#a8b0c0', 9) +
  inked('M280 632H420Q416 690 350 690T280 632Z', CHINA) +
  oval(350, 632, 72, 17, '#8898a0') +
  oval(350, 632, 69, 14, '#d0e4e8');

const altar =
  shadow(560, 782, 100, 10) +
  rod('M484 676V776M636 676V776M484 768H636', '#683028', 12) +
  slab(478, 750, 164, 20, '#885040', 3) +
  slab(468, 662, 184, 18, '#683028', 4) +
  slab(516, 534, 88, 112, DARK, 4) +
  box(524, 542, 72, 96, 0, '#c8d0d8') +
  thingAt('ghost', 520, 552, 80) +
  mirrored(560, slab(482, 606, 16, 56, CHINA, 3) + oval(490, 592, 8, 14, '#58d8a0')) +
  inked('M534 640H586L578 664H542Z', '#e0b048');

/**
 * Painted open and empty. The scene hangs doors of 176 by 270 at (774, 633), which cover 686 to
 * 862 across and leave 6 units of this frame showing on either side.
 */
const cabinet =
  shadow(774, 782, 104, 10) +
  slab(680, 490, 188, 288, WOOD, 6) +
  box(692, 504, 164, 258, 3, '#e0c090') +
  box(692, 626, 164, 10, 0, WOOD) +
  thingAt('spider-web', 692, 504, 80);

/**
 * Sun and rays turn about (258, 430), the middle of the frame: 140 + 118 and 326 + 104. Ten rays
 * at 36 degrees close the circle. The curtain is put on the same point and is larger than the
 * frame, so it hides all this until it is drawn back.
 */
const sunnyWindow =
  slab(140, 326, 236, 208, CHINA, 4) +
  box(152, 338, 212, 184, 0, '#ffb050') +
  repeat(10, (i) =>
    moved(`translate(258 430) rotate(${i * 36})`, shape('M-14-56L0-90L14-56Z', '#f86030')),
  ) +
  spot(258, 430, 58, '#ffe050') +
  mirrored(258, inked('M214 412H254Q252 440 234 440T214 412Z', DARK)) +
  stroke('M250 416h16M234 456Q262 474 286 450', DARK, 5);

/** The luxuries of the advertisement, each with the seller's own label. */
const luxuries = [
  stroke('M470 156V180', DARK, 4) + place(thing('light-bulb', { size: 56, turn: 180 }), 442, 174),
  placard('水晶灯', 458, 276, -5),
  slab(540, 172, 130, 92, '#fff8e0', 2) + box(548, 180, 114, 76, 0, '#c8ecf8'),
  shape('M548 226q14-14 28 0t29 0t28 0t29 0V256H548Z', '#4898d8'),
  thingAt('sailboat', 614, 184, 44) + label('江景', 582, 210, 30, RED),
  shadow(656, 850, 76, 8) + rod('M600 828H712', '#a8b0c0', 7),
  mirrored(656, slab(586, 804, 30, 46, BRICK, 3)) + placard('健身房', 786, 846, 6),
  rod('M418 1040l-12-44M424 1040V986M430 1040l14-42', '#58b050', 6),
  shadow(424, 1078, 34, 7) + inked('M396 1036H452L444 1078H404Z', BRICK),
  placard('空中花园', 322, 1076, -3),
  shadow(400, 1216, 76, 10) + inked('M326 1164L342 1214H458L474 1164Z', '#e85860'),
  oval(400, 1164, 76, 22, CHINA) + oval(400, 1165, 67, 16, WATER) + thingAt('duck', 384, 1118, 54),
  placard('泳池', 400, 1232, 3),
];

/**
 * Painted from back to front, so the wet floor must come before the basin that stands on it. The
 * last two shadows belong to the bed and the rat, which are nodes of the scene and have to be
 * moved together with them. In the cut-outs the shift is the thing's corner less a margin: the
 * window's frame starts at (140, 326), so -136 and -322 leave 4 units, and 236 + 8 gives the width
 * of 244.
 */
export default pictures({
  flat: room(
    { wall: '#e0d4a8', paper: 'stripes', floor: '#b0a088', boards: 'checks', line: 720 },
    faint(0.25, shape('M640 0H1000V330Q960 250 900 270T800 200T700 150Q630 110 640 0Z', '#787838')),
    rod('M0 150H1000M930 150V716', '#889098', 12),
    thingAt('spider-web', 800, 160, 120),
    couplet('江景豪宅', 70, 250, 38, RED, '#ffe9a0'),
    at(756, 200, 1.5, note(0, 0, -6, '急售', '不还价')),
    wetCorner,
    sunnyWindow,
    basin,
    altar,
    cabinet,
    carpet([680, 1240, 400, 150], '#b84840', '#f0d080'),
    ...luxuries,
    onFloor('bucket', 940, 860, 100) + onFloor('broom', 70, 810, 120),
    onFloor('bicycle', 944, 1100, 120) + placard('车位', 944, 1146, 4),
    onFloor('books', 60, 1130, 80) + placard('学区', 60, 1174, -4),
    shadow(316, 1000, 190, 16),
    shadow(210, 1204, 60, 9) + onFloor('cheese-wedge', 292, 1226, 56),
  ),
  供桌: combine(200, 260, at(-460, -528, 1, altar)),
  窗户: combine(244, 216, at(-136, -322, 1, sunnyWindow)),
  洗手盆: combine(
    160,
    220,
    at(-270, -556, 1, basin, rod('M350 630Q346 540 296 584M350 630V566', WATER, 10)),
  ),
});
