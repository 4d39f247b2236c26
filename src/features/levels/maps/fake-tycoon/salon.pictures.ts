/*
 * Draws the salon's backdrop and the larger pieces that stand in it: the table, the bicycle and
 * the unpaid bills. Labels that give the tycoon away, such as a poodle sold as a mastiff, are part
 * of the backdrop, so they are mere decoration.
 */
import { room, rug } from '../../../../../art/backdrops';
import { onFloor, placard } from '../../../../../art/clutter';
import { combine, pictures, place } from '../../../../../art/drawing';
import { floorLamp } from '../../../../../art/furniture/lights';
import { inked, rod, shadow, slab, spot } from '../../../../../art/map';
import { couplet, note, paper } from '../../../../../art/notices';
import { GOLD, moved } from '../../../../../art/people/part';
import { oval, repeat, stroke } from '../../../../../art/shapes';
import { bicycle } from '../../../../../art/vehicles';

const VELVET = '#b02c48';

/**
 * Five swags of 200 cover a width of 1000. Each draws the cord and tassel at its own left edge.
 */
const swags = repeat(5, (i) => {
  const x = i * 200;
  return (
    inked(`M${x} 0h200v120q-100 110-200 0Z`, VELVET) +
    stroke(`M${x + 4} 60q96 100 192 0M${x + 4} 90q96 104 192 0`, '#8c2038', 5) +
    stroke(`M${x} 120q100 110 200 0`, GOLD, 9) +
    rod(`M${x} 120v50`, GOLD, 5) +
    spot(x, 176, 11, GOLD)
  );
});

/** What the painting hides. */
const peeling =
  inked('M186 250l70-22 60 20 70-10-8 80 14 72-80 14-54-16-72 10 10-74Z', '#c87c5c') +
  stroke('M194 290H378M198 340H382M250 240v50M326 290v50M260 340v50', '#e8c8a8', 4) +
  placard('房东催租', 288, 314, -6) +
  placard('明天搬走', 292, 364, 3);

/**
 * Drawn in the room's coordinates, then shifted by (-290, -1094) into a picture of 620 by 170. The
 * middle of that is (600, 1179) in the room, which is where the scene puts it.
 */
const table =
  shadow(590, 1246, 280, 14) +
  rod('M350 1190v52M830 1190v52', GOLD, 16) +
  slab(304, 1180, 570, 24, GOLD, 8) +
  inked('M326 1104H858L874 1184H304Z', '#fffaec');

/**
 * Four papers 110 apart, tilted by -8 and 7 degrees in turn, each about a point near its own
 * middle.
 */
const bills = ['房租', '电费', '欠条', '罚单'].map((words, i) =>
  moved(
    `rotate(${i % 2 ? 7 : -8} ${60 + i * 110} 50)`,
    place(paper('#fff0c0', words), 20 + i * 110, 12),
  ),
);

/**
 * Furniture in the backdrop has to match positions in the scene: the stool's top at y 592 carries
 * the vase, and the ovals round x 665 lie under the car.
 */
export default pictures({
  showroom: room(
    {
      wall: '#2c7078',
      paper: 'damask',
      floor: '#e8dcc8',
      boards: 'checks',
      line: 520,
      skirting: GOLD,
    },
    swags,
    peeling,
    couplet('视金钱如粪土', 60, 200, 26, VELVET, GOLD),
    note(600, 322, -5, '豪车摆拍', '十元一次') + note(790, 312, 4, '随手关灯', '电费很贵'),
    place(floorLamp('#f8d890', true), -10, 420) + place(floorLamp('#f8d890', true), 890, 400),
    onFloor('money-bag', 56, 1010, 104) + placard('道具', 58, 1040, -4),
    onFloor('bottle-with-popping-cork', 940, 1060, 110) + placard('汽水', 940, 1090, 5),
    oval(665, 566, 214, 34, '#b09868') + oval(665, 556, 214, 34, '#f8ecd0'),
    rug(480, 1010, 620, '#7c58a0', GOLD),
    onFloor('poodle', 728, 1050, 130) + placard('藏獒', 730, 1086, -4),
    onFloor('rooster', 176, 790, 100) + placard('凤凰', 250, 750, 6),
    shadow(345, 640, 54, 9) +
      rod('M315 606v32M375 606v32', '#8c5030', 9) +
      slab(298, 592, 94, 16, '#8c5030', 5),
  ),
  table: combine(620, 170, moved('translate(-290 -1094)', table)),
  bicycle: combine(
    240,
    160,
    place(bicycle('#f8c030'), 0, 0, { width: 240 }),
    placard('真座驾', 130, 120, -4),
  ),
  bills: combine(450, 100, ...bills),
});
