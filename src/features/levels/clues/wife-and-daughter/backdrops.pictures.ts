/** A poor supper, a girl's room at sunset, a station in the snow, and a ward in the morning. */
import { backdrop, room, rug, sunbeam } from '../../../../../art/backdrops';
import { pictures, place } from '../../../../../art/drawing';
import { thingAt } from '../../../../../art/emoji';
import { halo } from '../../../../../art/furniture/lights';
import { casement, curtains } from '../../../../../art/furniture/windows';
import { inked, rod, slab, spot } from '../../../../../art/map';
import { couplet, plaque } from '../../../../../art/notices';
import { box, disc, faint, oval, repeat, shape, stroke } from '../../../../../art/shapes';

/** A bare bulb, a wall that is painted up to the hip, and a pale patch where the television hung. */
const kitchen = () =>
  room(
    { wall: '#e8dcb8', floor: '#8c9088', boards: 'checks', line: 780, skirting: '#4c7468' },
    box(0, 560, 1000, 192, 0, '#6ca08c') + box(0, 556, 1000, 8, 0, '#4c7468'),
    place(casement(150, 190, { look: 'night', frame: '#a87c58' }), 206, 330),
    box(610, 350, 184, 126, 4, '#f8f0d4') +
      stroke('M702 476V540Q702 560 730 556', '#4c4448', 5) +
      spot(632, 366, 5, '#8c8488') +
      spot(772, 366, 5, '#8c8488'),
    stroke('M520 0V300', '#4a3c40', 5) + halo(520, 330, 230, 0.2) + spot(520, 322, 24, '#fff0b0'),
    couplet('家和万事兴', 420, 290, 38, '#d84838', '#ffe9a0'),
    faint(0.14, oval(500, 1040, 380, 170, '#ffe890')),
  );

/**
 * The curtains are 270 wide from x 201 and the window 200 wide from 236, so they reach 35 past it
 * on both sides and share its middle at 336. They are placed after the window and therefore hang
 * in front of it; move the two together. The sunbeam comes before the rug, which is painted over
 * it.
 */
const girlsRoom = () =>
  room(
    { wall: '#f4c8d0', paper: 'stripes', floor: '#d09470', boards: 'planks', line: 770 },
    place(casement(200, 220, { look: 'dusk' }), 236, 310) +
      place(curtains(270, 270, '#8c7cd0'), 201, 286),
    plaque('小提琴一等奖', 640, 300, 36, '#c8483c'),
    thingAt('musical-notes', 500, 400, 80) + thingAt('teddy-bear', 740, 420, 76),
    slab(690, 490, 160, 14, '#fff3da', 3),
    sunbeam(380, 780, 240, 330),
    rug(490, 1070, 560, '#8cb8e8', '#fff'),
  );

/** The waiting room is warm and bright; they stand outside. */
const station = () =>
  backdrop(
    box(0, 0, 1000, 800, 0, '#202858'),
    inked('M180 800V420L330 360H790L940 420V800Z', '#5c5c98'),
    inked('M160 424L330 350H790L960 424Z', '#e8f0ff'),
    repeat(5, (i) => {
      // The five lit arches are 92 wide and start every 126, which leaves 34 of wall between them;
      // the last runs from 718 to 810, inside the front wall. The arc's radius of 46 is half the
      // width, so each top is a true half circle that peaks at 590 - 46 = 544. The centre bar
      // starts just below that, at 548, and x + 46 keeps it in the middle. A new width needs a new
      // radius and bar as well.
      const x = 214 + i * 126;
      return (
        inked(`M${x} 800V590a46 46 0 0 1 92 0V800Z`, '#f8cc68') +
        stroke(`M${x + 46} 548V800M${x} 640h92`, '#a8784c', 5)
      );
    }),
    plaque('火车站', 620, 366, 56, '#b83040'),
    spot(740, 510, 38, '#fff8e0') + stroke('M740 486V510L756 520', '#3c3448', 6),
    box(0, 790, 1000, 544, 0, '#b8c4ec') +
      shape('M0 800Q250 770 520 806T1000 794V850H0Z', '#dce4fc'),
    faint(0.5, oval(430, 1070, 330, 130, '#fff0b8')),
    rod('M212 1000V300h70', '#3c4458', 13) +
      halo(300, 330, 150, 0.24) +
      spot(296, 314, 24, '#fff0b0'),
    oval(212, 1002, 40, 12, '#f4f8ff'),
  );

/**
 * The pale shape is daylight on the floor: it begins under the window, between x 206 and 400, and
 * slants right as it widens to 390 at the bottom. It is faint and painted over the room, so the
 * tiles show through. The drip stand is pieced together from absolute coordinates: the bag hangs
 * around x 213 from the arm at y 520, its tube starts at that same x, and the foot is at the
 * pole's 226. Moving one piece means moving all of them.
 */
const ward = () =>
  room(
    { wall: '#d8f0f4', floor: '#c8dcd8', boards: 'checks', wainscot: '#88ccc0', line: 770 },
    place(casement(190, 250), 206, 290),
    faint(0.4, shape('M206 780H400L640 1240H250Z', '#fff8c8')),
    plaque('住院部', 640, 262, 38, '#48a078'),
    stroke('M226 850V520M200 520h52', '#8c98a8', 9),
    inked('M196 526h34v54q-17 16-34 0Z', '#c8ecf8') +
      stroke('M213 588Q214 700 250 740', '#a8c0d0', 4),
    disc(226, 856, 15, '#6c7888'),
  );

/**
 * The keys are the names by which a scene picks its backdrop. The four functions are called here,
 * once, as the module loads; being constants, they have to be defined above this line.
 */
export default pictures({ 饭桌: kitchen(), 房间: girlsRoom(), 街头: station(), 病房: ward() });
