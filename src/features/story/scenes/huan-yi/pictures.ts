import { room, rug } from '../../../../../art/backdrops';
import { combine, pictures, place } from '../../../../../art/drawing';
import { thing } from '../../../../../art/emoji';
import { halo } from '../../../../../art/furniture/lights';
import { casement } from '../../../../../art/furniture/windows';
import { inked, rod, shadow, slab } from '../../../../../art/map';
import { box, label, oval, repeat, stroke } from '../../../../../art/shapes';

const WOOD = '#b8804c';

/** A bedsheet for a curtain, dried fish, a cracked mirror, and the parcel that it all came in. */
const corner = room(
  { wall: '#e8c898', paper: 'planks', floor: '#b8844e', boards: 'planks', line: 860 },
  halo(500, 420, 300),
  rug(520, 1130, 520, '#e8907c', '#fff0d8'),
  stroke('M0 236Q500 290 1000 236', '#6a4a38', 5),
  inked('M40 246H300Q280 600 310 850H30Z', '#f8b8c4'),
  stroke(
    repeat(4, (i) => `M${84 + i * 54} 262q-10 300 4 574`),
    '#e898ac',
    4,
  ),
  place(casement(200, 190), 400, 420),
  repeat(
    5,
    (i) =>
      stroke(`M${370 + i * 90} 258v26`, '#6a4a38', 3) +
      place(thing('fish', { size: 84, tint: '#b89468' }), 328 + i * 90, 278, { turn: 90 }),
  ),
  shadow(730, 884, 90, 9),
  rod('M672 880l14-110M788 880l-14-110', WOOD, 10),
  slab(656, 500, 148, 320, WOOD, 70) + box(670, 514, 120, 292, 58, '#cfeaf4'),
  stroke('M700 600l46-50M696 650l70-76', '#fff', 7) + stroke('M790 700l-34 22l10 26', '#8cb0c4', 2),
  shadow(440, 900, 84, 9) + oval(420, 796, 34, 18, '#8ce02c') + oval(464, 792, 30, 20, '#e8342c'),
  slab(364, 800, 152, 96, '#dca564', 4) + label('国际潮流', 440, 860, 30, '#a82820'),
);

export default pictures({
  corner,
  page: combine(
    230,
    340,
    slab(3, 12, 224, 324, '#fffaf0', 10) + box(15, 26, 200, 298, 6, '#ffe8dc'),
    slab(106, 1, 18, 40, '#e8b040', 4),
  ),
});
