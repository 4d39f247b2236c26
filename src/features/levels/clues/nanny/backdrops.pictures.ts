/** Where the fox comes in, what she cooks, who sees through her, and where she is found out. */
import { backdrop, room, rug } from '../../../../../art/backdrops';
import { slabFloor } from '../../../../../art/courses';
import { pictures, place } from '../../../../../art/drawing';
import { thingAt } from '../../../../../art/emoji';
import { GOLD } from '../../../../../art/furniture/gold';
import { halo } from '../../../../../art/furniture/lights';
import { casement, curtains } from '../../../../../art/furniture/windows';
import { inked, lantern, litWindows, rod, slab, spot } from '../../../../../art/map';
import { couplet } from '../../../../../art/notices';
import { box, disc, faint, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';

/** The front door stands wide open, and the morning falls in. */
const hallway = () =>
  room(
    { wall: '#bfe0d4', paper: 'stripes', floor: '#dca468', boards: 'planks', line: 770 },
    slab(540, 300, 236, 474, '#f8ecd4', 3),
    box(558, 318, 200, 454, 0, '#a4dcf4'),
    disc(620, 390, 26, '#fff') + oval(640, 404, 54, 17, '#fff'),
    shape('M558 560Q640 500 758 566V772H558Z', '#94cc7c'),
    shape('M640 560Q700 620 610 772H740Q736 640 664 560Z', '#f0dcae'),
    thingAt('deciduous-tree', 556, 476, 96),
    inked('M776 304L862 262V838L776 772Z', '#c8644c') + spot(794, 560, 9, GOLD),
    faint(0.34, shape('M558 772H758L690 1250H240Z', '#fff4c0')),
    inked('M548 792H770L790 856H530Z', '#6c94b8'),
    // Coats over the cabinet for the shoes.
    slab(186, 360, 250, 18, '#a8683c', 5),
    thingAt('coat', 196, 376, 120) + thingAt('handbag', 316, 378, 96),
    slab(186, 620, 240, 168, '#f0b868', 4) + slab(178, 606, 256, 20, '#f8cc88', 4),
    stroke('M306 634V776', '#a8683c', 4) + spot(290, 700, 7, GOLD) + spot(322, 700, 7, GOLD),
    thingAt('potted-plant', 200, 506, 104),
  );

/** One lamp over the table; chicken hangs from every hook. */
const diningRoom = () =>
  room(
    { wall: '#f4c468', floor: '#8c5444', boards: 'checks', wainscot: '#b0543c', line: 760 },
    place(casement(150, 180, { look: 'night' }), 200, 330),
    rod('M180 262H820', '#5c3430', 8),
    repeat(
      5,
      (i) =>
        stroke(`M${400 + i * 92} 262v34`, '#5c3430', 4) +
        (i === 1 ? '' : thingAt('poultry-leg', 356 + i * 92, 288, 88)),
    ),
    slab(668, 470, 150, 14, '#a8683c', 3),
    repeat(
      2,
      (i) =>
        slab(680 + i * 64, 408, 56, 62, '#d83c3c', 5) +
        label('鸡', 708 + i * 64, 452, 36, '#fff0c0'),
    ),
    faint(0.22, shape('M440 330H560L850 1080H150Z', '#ffe890')),
    stroke('M500 0V290', '#4c2c2c', 5),
    inked('M470 290H530L566 344H434Z', '#f8d468') + oval(500, 346, 40, 9, '#fff8d8'),
  );

/** Cars rush under the footbridge; the master sells on it. */
const bridge = () =>
  backdrop(
    box(0, 0, 1000, 800, 0, '#28306c') + disc(500, 310, 44, '#f8f0c0'),
    repeat(6, (i) => {
      const top = 360 + ((i * 7) % 4) * 44;
      return (
        box(i * 170 - 10, top, 130, 460, 0, '#3c4488') +
        litWindows(i * 170, top + 18, 4, 7, 28, i + 1)
      );
    }),
    shape('M440 590H560L940 810H60Z', '#44406c'),
    stroke('M470 596L190 800M488 596L330 800', '#ffe890', 7),
    stroke('M512 596L670 800M530 596L810 800', '#f85c5c', 7),
    box(0, 790, 1000, 544, 0, '#8c84ac') + slabFloor(800, '#8c84ac'),
    stroke(
      repeat(21, (i) => `M${i * 50} 680V806`),
      '#5cb4b8',
      7,
    ),
    rod('M0 672H1000M0 806H1000', '#6cccc8', 13),
    rod('M232 812V330h56', '#4c4878', 11) +
      halo(300, 344, 120, 0.24) +
      spot(300, 336, 20, '#fff4c0'),
    oval(500, 1080, 350, 120, '#b0a4c0'),
    rod('M744 1040V300H640', '#8a5a34', 10),
    couplet('捉妖打折', 668, 310, 50, '#fff3da', '#b82028'),
    lantern(744, 306, 2.4),
  );

/** By candlelight and smoke. */
const bedroom = () =>
  room(
    { wall: '#5c4c84', paper: 'damask', floor: '#4c3c60', boards: 'planks', line: 770 },
    place(casement(150, 230, { look: 'night', frame: '#b8a0c8' }), 442, 300),
    place(curtains(230, 300, '#a83c70'), 402, 276),
    faint(0.16, shape('M450 780H590L720 1200H300Z', '#d8e0ff')),
    rug(500, 1050, 620, '#a83c70', '#f0c060'),
  );

export default pictures({
  玄关: hallway(),
  餐厅: diningRoom(),
  天桥: bridge(),
  卧室: bedroom(),
});
