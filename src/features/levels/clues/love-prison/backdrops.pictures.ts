/** The four rooms of the flat, each in the light of its hour. */
import { room, rug, sunbeam } from '../../../../../art/backdrops';
import { underLight } from '../../../../../art/colour';
import { pictures, place } from '../../../../../art/drawing';
import { bookcase, casement, curtains, floorLamp, halo } from '../../../../../art/furniture';
import { slab, solid } from '../../../../../art/people/part';
import { item } from '../../../../../art/people/photo';
import { box, disc, faint, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';
import { toyColour } from './looks';

const brick = (x: number, y: number, i: number) =>
  solid(`M${x} ${y}h7v-7h10v7h8v-7h10v7h7v26h-42Z`, toyColour(i), 3);

/** By moonlight the playpen looks like a cell. */
const nursery = () =>
  room(
    { wall: '#56628f', paper: 'bricks', floor: '#48507a', boards: 'checks', line: 800 },
    box(548, 286, 216, 236, 10, '#2c3154') + box(562, 300, 188, 208, 4, '#22397a'),
    disc(690, 366, 58, '#35509a') + disc(690, 366, 38, '#fdf3c8'),
    stroke(
      repeat(4, (i) => `M${600 + i * 38} 300V508`),
      '#2c3154',
      10,
    ),
    faint(0.13, shape('M562 508H750L800 1150H130Z', '#dfe9ff')),
    oval(480, 1070, 350, 96, '#7682b4'),
    faint(
      0.35,
      repeat(7, (i) => shape(`M${250 + i * 80} 900h16l${i * 20 - 100} 280h-28Z`, '#2c3154')),
    ),
    repeat(13, (i) => solid(slab(12 + i * 80, 610, 18, 290), '#aeb6d8', 5)),
    solid(slab(-10, 590, 1020, 28), '#c4cbe8', 4) + solid(slab(-10, 884, 1020, 24), '#aeb6d8', 4),
    repeat(7, (i) => disc(21 + i * 160, 578, 16, underLight('#c4cbe8', toyColour(i)))),
    underLight('#b4bce8', item('teddy-bear', 716, 880, 130, 10) + brick(240, 1120, 1)),
    underLight('#b4bce8', item('baby-bottle', 600, 920, 70, 50)),
  );

const kitchen = () =>
  room(
    { wall: '#fff0c4', paper: 'stripes', floor: '#e0aa6c', boards: 'planks', line: 780 },
    stroke('M0 110Q500 230 1000 110', '#b08a62', 4),
    item('socks', 310, 190, 76) + item('t-shirt', 470, 206, 90) + item('shorts', 680, 192, 76),
    solid(slab(620, 650, 400, 160), '#7cc4b4') + solid(slab(606, 630, 420, 24), '#f6f1e6', 3),
    repeat(3, (i) => solid(slab(634 + i * 122, 670, 110, 122), '#96d6c6', 3)),
    repeat(3, (i) => box(674 + i * 122, 684, 30, 8, 4, '#4d8c80')),
    shape('M690 654h60v46q-9 14-16 0v-22q-10 10-18 0v60q-9 14-16 0Z', '#fff'),
    oval(700, 826, 70, 14, '#fff'),
    place(casement(200, 240), -20, 330),
    rug(450, 1070, 520, '#8fc7e8', '#fff3da'),
    shape('M610 960q40-30 110-16t90 24q-10 30-90 28t-110-36Z', '#ff9cc4'),
    repeat(5, (i) => oval(610 - i * 44, 930 - (i % 2) * 16, 10, 6, '#ff9cc4')),
    brick(216, 1010, 0) + brick(730, 1110, 2) + brick(676, 1128, 3) + brick(380, 880, 1),
    item('crayon', 250, 1120, 60, 20),
  );

const livingRoom = () =>
  room(
    { wall: '#6c5484', paper: 'damask', floor: '#6e4c58', boards: 'planks', line: 780 },
    place(casement(230, 260, { look: 'night', frame: '#b8a4c8' }), 400, 290),
    place(curtains(330, 340, '#3f7484'), 350, 262),
    underLight('#a890c0', place(bookcase(200, 4), 810, 390)),
    disc(746, 350, 46, '#3c2c4c') + disc(746, 350, 39, '#efe2d0'),
    stroke('M746 322V350H766', '#3c2c4c', 5),
    halo(250, 470, 190, 0.12),
    place(floorLamp('#ffd98c', true), 180, 420),
    rug(500, 1050, 700, '#9a5c6c', '#d8a890'),
    faint(0.12, oval(400, 930, 340, 130, '#ffe08c')),
  );

const hall = () =>
  room(
    { wall: '#ffe2d2', wainscot: '#fff6ea', floor: '#f0c890', boards: 'checks', line: 800 },
    place(casement(180, 230), 820, 320),
    solid('M290 272H710L690 316L710 360H290L310 316Z', '#f2584c', 5),
    label('欢迎回家', 500, 338, 60, '#fff3c8'),
    sunbeam(420, 810, 380, 420),
    rug(500, 1070, 560, '#f79aa4', '#fff3da'),
    item('potted-plant', 900, 778, 120),
  );

export default pictures({
  nursery: nursery(),
  kitchen: kitchen(),
  livingRoom: livingRoom(),
  hall: hall(),
});
