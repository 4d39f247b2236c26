import { room, sunbeam } from '../../../../../art/backdrops';
import { centred, pictures, place } from '../../../../../art/drawing';
import { thingAt } from '../../../../../art/emoji';
import { casement, curtains } from '../../../../../art/furniture';
import { icon } from '../../../../../art/icons';
import { moved, round, slab, solid } from '../../../../../art/people/part';
import { face } from '../../../../../art/people/still';
import {
  box,
  disc,
  faint,
  label,
  mirrored,
  repeat,
  shape,
  stroke,
} from '../../../../../art/shapes';
import { IN_LAW, MOTHER, ONLOOKERS } from './cast';

const bench = moved(
  'translate(260 1250)',
  stroke('M-100 10v50M100 10v50', '#6a7488', 10),
  solid('M-116-22H116L126 14H-126Z', '#f0b868', 4),
);

export default pictures({
  corridor: room(
    { wall: '#eef6ec', floor: '#c4dce0', boards: 'checks', line: 760, wainscot: '#8cccc0' },
    solid(slab(356, 346, 288, 416), '#8a9cb0', 3),
    mirrored(
      500,
      solid(slab(370, 360, 130, 400), '#e4eef8', 4, box(370, 600, 130, 30, 0, '#58a0e8')) +
        solid(round(435, 460, 38), '#a8dcf0', 0) +
        stroke('M484 530v54', '#6a7488', 8),
    ),
    solid(slab(400, 256, 200, 72), '#e8483f', 3) + label('手术中', 500, 310, 50, '#fff'),
    solid(round(240, 400, 62), '#fff', 3) + label('静', 240, 426, 72, '#3878c0'),
    solid(slab(690, 256, 160, 64), '#3878c0', 2) + label('妇产科', 770, 302, 38, '#fff'),
    thingAt('potted-plant', 860, 660, 140) + thingAt('potted-plant', 0, 660, 140),
    bench,
  ),
  openDoor: centred(
    300,
    420,
    box(-130, -200, 260, 400, 0, '#fff2b0'),
    repeat(5, (i) =>
      moved(`rotate(${i * 18 - 36} 0 -200)`, faint(0.6, shape('M0-200L-14 0H14Z', '#fff'))),
    ),
    mirrored(0, solid('M-130-200L-104-180V186L-130 200Z', '#e4eef8', 2)),
  ),
  theatre: room(
    { wall: '#68b8ac', paper: 'tiles', floor: '#4c8c90', line: 860 },
    faint(0.25, shape('M410 380H590L820 1160H180Z', '#fffbd0')),
    stroke('M500 0V300', '#dfe6ee', 16),
    solid('M370 380Q380 280 500 280T630 380Z', '#eef2f8', 6),
    repeat(4, (i) => disc(425 + i * 50, 378, 18, '#fff2a0')),
    solid(slab(600, 430, 190, 130), '#dfe6ee', 4) + box(612, 442, 166, 106, 8, '#203848'),
    stroke('M618 500h34l12-36l16 64l14-44l8 16h68', '#60f0a0', 5),
  ),
  ward: room(
    { wall: '#ffe4dc', floor: '#f4d4a8', boards: 'planks', line: 820 },
    place(casement(280, 260), 360, 300) + place(curtains(340, 310, '#ffb0c0'), 330, 270),
    thingAt('balloon', 204, 210, 130) + thingAt('balloon', 672, 210, 130),
    solid(slab(340, 190, 320, 84), '#e8483f', 3) + label('母子平安', 500, 254, 60, '#ffe27a'),
    sunbeam(400, 1100, 300, 220),
  ),
  laughingFace: icon(face(IN_LAW)),
  worriedFace: icon(face(MOTHER)),
  aunt: face(ONLOOKERS.aunt),
  girl: face(ONLOOKERS.girl),
  uncle: face(ONLOOKERS.uncle),
});
