import { room, rug } from '../../../../../art/backdrops';
import { centred, combine, pictures, place } from '../../../../../art/drawing';
import { thing, thingAt } from '../../../../../art/emoji';
import { icon } from '../../../../../art/icons';
import { inked, rod, slab, spot } from '../../../../../art/map';
import { endingBanner, note } from '../../../../../art/notices';
import { face } from '../../../../../art/people/still';
import { box, label, oval, repeat, stroke } from '../../../../../art/shapes';
import type { Colour } from '../../../../people/colour';
import { HUSBAND, NEIGHBOUR, WIFE } from './cast';

const STEEL = '#8c98a8';

const livingRoom = room(
  {
    wall: '#f4e4c8',
    paper: 'stripes',
    floor: '#c89c70',
    boards: 'planks',
    wainscot: '#b8d0b0',
    line: 720,
  },
  slab(380, 250, 240, 170, '#d8a850', 6) + box(394, 264, 212, 142, 0, '#ffe0e4'),
  place(face({ ...HUSBAND, mood: 'happy' }), 388, 268, { width: 130 }) +
    place(face({ ...WIFE, mood: 'happy' }), 484, 268, { width: 130, flip: true }),
  note(430, 450, -4, '家务轮值', '今天老公') + note(570, 456, 5, '体检报告', '一切正常'),
  slab(644, 406, 200, 14, '#b8804c'),
  thingAt('basket', 380, 650, 110) +
    thingAt('t-shirt', 396, 630, 76) +
    thingAt('potted-plant', 20, 580, 150) +
    thingAt('running-shoe', 750, 1170, 90),
  rug(540, 1080, 620, '#d8887c', '#fff0d8'),
);

const mobile = (colour: Colour) =>
  centred(
    76,
    100,
    slab(-26, -44, 52, 88, colour, 9),
    box(-20, -36, 40, 68, 3, '#bfe8fa'),
    spot(22, -38, 11, '#e8403c'),
  );

const cup = (...drink: string[]) =>
  centred(
    90,
    90,
    rod('M26-12q24 4 0 32', '#ffffff', 7),
    inked('M-32-30H28L22 38H-26Z', '#f4f8fc'),
    oval(-2, -30, 30, 8, '#b8c8d8'),
    ...drink,
  );

export default pictures({
  room: livingRoom,
  wheelchair: combine(
    260,
    270,
    rod('M20 10H50L66 176H196L214 244H246', STEEL, 10) + slab(44, 40, 26, 130, '#4c5c84', 8),
    `<circle cx="100" cy="196" r="66" fill="none" stroke="#3c3848" stroke-width="12"/>`,
    stroke(
      repeat(
        4,
        (i) =>
          `M${100 - 60 * Math.cos(i * 0.785)} ${196 - 60 * Math.sin(i * 0.785)}l${120 * Math.cos(i * 0.785)} ${120 * Math.sin(i * 0.785)}`,
      ),
      STEEL,
      3,
    ),
    spot(206, 252, 15, '#3c3848'),
    // The cord by which his phone hangs.
    stroke('M24 6L8 50H24L30 6', '#e8403c', 4),
  ),
  mallet: centred(70, 190, rod('M0 20V-66', '#c89058', 8), slab(-30, -90, 60, 30, '#e8584c', 12)),
  neighbour: icon(face(NEIGHBOUR)),
  knee: thing('leg', { size: 96 }),
  tonic: centred(
    76,
    96,
    slab(-14, -46, 28, 16, '#f0c040', 3),
    slab(-32, -32, 64, 76, '#4c68b8', 10),
    label('肾', 0, 2, 30, '#fff'),
    label('宝', 0, 34, 30, '#fff'),
  ),
  greens: thing('green-salad', { size: 100 }),
  emptyCup: cup(),
  fullCup: cup(oval(-2, -29, 26, 6, '#e8c040')),
  pot: centred(
    130,
    90,
    rod('M-30-24q20-30 44-4', '#a8744c', 7),
    rod('M30-4L54-24', '#c89058', 20),
    inked('M-56 36Q-62-28-6-28T44 36Z', '#c89058'),
    label('夜', -6, 22, 36, '#fff3da'),
  ),
  phone: mobile('#4a5060'),
  pinkPhone: mobile('#f890b4'),
  globe: combine(
    96,
    104,
    rod('M48 80v18M28 99h40', '#b8804c', 6),
    thingAt('globe-showing-asia-australia', 6, 0, 84),
  ),
  computer: thing('desktop-computer', { size: 130 }),
  card: centred(
    104,
    76,
    `<g transform="rotate(-10)">${slab(-46, -28, 92, 56, '#f0c040', 7) + label('VIP', 0, 12, 34, '#7a3420')}</g>`,
  ),
  banner: endingBanner('医学奇迹！'),
});
