/** A show flat, the alley where its family is for hire, and the boy's real home. */
import { backdrop, room, rug } from '../../../../../art/backdrops';
import { courses, slabFloor } from '../../../../../art/courses';
import { pictures, place } from '../../../../../art/drawing';
import { thingAt } from '../../../../../art/emoji';
import { chandelier } from '../../../../../art/furniture/lights';
import { awning, litWindows, rod, slab, spot } from '../../../../../art/map';
import { box, disc, faint, label, repeat, shape, stroke } from '../../../../../art/shapes';

const priceTag = (x: number, y: number, price: string) =>
  stroke(`M${x} ${y - 26}V${y}`, '#8c5c50', 3) +
  slab(x - 46, y, 92, 42, '#ffe468', 5) +
  label(price, x, y + 31, 27, '#c82828');

/** High above the town. */
const window = (x: number) =>
  slab(x, 250, 210, 320, '#e8c88c', 3) +
  box(x + 12, 262, 186, 296, 0, '#9cdcf4') +
  repeat(4, (i) => {
    const top = 390 + ((i * 5) % 3) * 40;
    return box(x + 18 + i * 46, top, 38, 558 - top, 0, '#68acd0');
  }) +
  box(x + 100, 262, 10, 296, 0, '#e8c88c');

/** Everything shines, and everything has its price. */
const showFlat = () =>
  room(
    { wall: '#fbeee4', floor: '#ecdccc', boards: 'checks', wainscot: '#f0d8b4', line: 770 },
    window(176) + window(618),
    place(chandelier(30, true), 400, 80, { width: 200 }),
    thingAt('potted-plant', 170, 610, 170) + priceTag(250, 760, '三百'),
    rug(500, 1060, 640, '#c84868', '#f8d890'),
  );

/** Evening between two walls; the main street shines at the end. */
const alley = () =>
  backdrop(
    box(0, 0, 1000, 800, 0, '#f08c6c') + disc(470, 440, 70, '#ffd88c'),
    stroke('M0 300Q480 400 1000 250M0 330Q500 440 1000 280', '#80506c', 4),
    slab(330, 520, 130, 290, '#a85c74') + slab(452, 470, 150, 340, '#8c5078'),
    litWindows(350, 550, 3, 9, 32, 3) + litWindows(470, 500, 4, 10, 31, 5),
    courses([0, 200, 340, 610], '#80506c', 34, 84),
    courses([590, 160, 410, 650], '#94586c', 34, 84),
    awning(600, 270, 250, 46, '#f8c04c'),
    rod('M190 330H340M230 330v40M300 330v40', '#5c3c54', 5),
    thingAt('t-shirt', 190, 350, 80) + thingAt('jeans', 262, 356, 80),
    box(0, 800, 1000, 534, 0, '#8c7488') + slabFloor(806, '#8c7488'),
    faint(0.4, shape('M340 806H590L760 1334H160Z', '#ffc080')),
  );

/** One room for everything. It is drawn by day; the night lies over it. */
const home = () =>
  room(
    { wall: '#ecd4ac', floor: '#b08c70', boards: 'planks', line: 770, skirting: '#8c6850' },
    courses([640, 0, 360, 742], '#d8a888', 34, 84),
    shape('M640 0L600 60L650 150L590 260L660 380L610 480L650 600L620 742H660V0Z', '#d8a888'),
    stroke('M380 0V250', '#4a3c40', 4) + spot(380, 270, 20, '#fff0b0'),
    rug(510, 1060, 520, '#7ca49c', '#e8d8a8'),
  );

export default pictures({ 客厅: showFlat(), 巷口: alley(), 小屋: home() });
