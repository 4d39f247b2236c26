import { room, rug } from '../../../../art/backdrops';
import { combine, pictures, place } from '../../../../art/drawing';
import { thing } from '../../../../art/emoji';
import {
  bookcase,
  casement,
  chandelier,
  curtains,
  fireplace,
  floorLamp,
} from '../../../../art/furniture';
import { GOLD, GOLD_LIGHT, GOLD_SHADE } from '../../../../art/furniture/gold';
import { box, faint, label, repeat, shape, stroke } from '../../../../art/shapes';

const WALL = '#f0c8a0';
const MARBLE = '#fdf4e2';
const WINDOW = { width: 216, height: 400 };

/** The family's old plaque. The new owner has pasted his name over theirs. */
const plaque = () =>
  box(222, 296, 190, 78, 8, GOLD) +
  box(229, 303, 176, 64, 4, '#4a2420') +
  label('府', 358, 352, 46, GOLD_LIGHT) +
  label('林', 284, 346, 46, GOLD_LIGHT) +
  `<g transform="rotate(-9 276 346)">${box(242, 316, 68, 68, 2, '#e2483f')}${label('顾', 276, 367, 48, '#fff6dc')}${box(262, 308, 30, 14, 1, '#fff6dccc')}</g>`;

/** A line from the chandelier to the curtain rod: he still washes his own vests. */
const washing = () =>
  stroke('M440 196Q470 300 548 300', '#8a6248', 3) +
  `<g transform="rotate(14 482 272)">${shape('M458 270h12q4 18 14 18t14-18h12q-2 24 6 32v52H452V302q8-8 6-32Z', '#d8d0cc')}${shape('M460 272h8q5 19 16 19t16-19h8q-2 24 5 31v48H455V303q7-7 5-31Z', '#fff')}${box(490, 322, 15, 15, 2, '#9cc4e8')}</g>`;

const parlour = room(
  { wall: WALL, paper: 'damask', wainscot: MARBLE, floor: '#b87848', boards: 'planks', line: 800 },
  box(0, 0, 1000, 150, 0, MARBLE) + box(0, 150, 1000, 10, 0, GOLD),
  repeat(25, (i) => box(i * 42 + 6, 126, 24, 24, 3, '#ead8b8')),
  place(bookcase(170, 4), 0, 400),
  place(fireplace(), 186, 596, { width: 262 }),
  place(floorLamp('#f6e0b0'), 840, 470),
  place(thing('potted-plant', { size: 170 }), 860, 760),
  plaque(),
  washing(),
  place(chandelier(110), 350, 0, { width: 240 }),
  rug(500, 1046, 700, '#3f7f8c', GOLD),
);

const window = (look: 'day' | 'night') =>
  combine(
    300,
    510,
    place(casement(WINDOW.width, WINDOW.height, { look, arched: true }), 42, 50),
    look === 'night' ? shape('M184 176a24 24 0 1 0 16 36a20 20 0 0 1-16-36Z', '#fff3c8') : '',
    box(34, 446, 232, 14, 4, GOLD_SHADE),
    place(curtains(300, 510, '#a83a48'), 0, 0),
  );

const beam = (colour: string) =>
  combine(520, 330, faint(0.22, shape('M300 0H400L200 330H0ZM414 0H514L430 330H228Z', colour)));

/** The living room of the mansion. */
export default pictures({
  parlour,
  dayWindow: window('day'),
  nightWindow: window('night'),
  sunlight: beam('#fff6c0'),
  moonlight: beam('#cfe0ff'),
});
