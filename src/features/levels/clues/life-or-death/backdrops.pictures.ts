import { room, rug } from '../../../../../art/backdrops';
import { pictures, place } from '../../../../../art/drawing';
import { casement, curtains, floorLamp, halo } from '../../../../../art/furniture';
import { item } from '../../../../../art/people/photo';
import { box, disc, faint, oval, repeat, shape, stroke } from '../../../../../art/shapes';

const home = room(
  { wall: '#f4d4b4', paper: 'stripes', floor: '#b8805c', boards: 'planks', line: 760 },
  place(casement(170, 210, { look: 'night' }), 650, 250),
  place(curtains(240, 290, '#5c9c94'), 615, 226),
  halo(250, 420, 150, 0.14) + place(floorLamp('#ffd98c', true), 170, 390),
  stroke('M0 130Q250 230 500 140Q750 230 1000 130', '#b08a62', 3),
  repeat(9, (i) =>
    item('red-heart', 100 + i * 100, [176, 194, 194, 180, 156][4 - Math.abs(4 - i)] ?? 0, 44),
  ),
  rug(460, 1090, 560, '#5c9c94', '#fff3da'),
);

const cellar = room(
  { wall: '#4c6864', paper: 'bricks', floor: '#4a5458', boards: 'checks', line: 790 },
  stroke('M0 720H150V0M1000 560H860V0', '#34484c', 26),
  faint(0.1, shape('M400 200H600L880 1000H120Z', '#eaffd0')),
  faint(0.14, oval(500, 1000, 380, 110, '#eaffd0')),
  // Daylight, behind the iron door.
  box(424, 450, 152, 338, 0, '#fff3c0') + box(424, 700, 152, 88, 0, '#b4dc84'),
  oval(300, 1240, 110, 22, '#3c6470') + oval(690, 1260, 60, 18, '#2c3438'),
  repeat(5, (i) => stroke(`M${654 + i * 18} 1250v20`, '#6c787c', 5)),
  item('rat', 480, 1236, 84) + item('spider-web', 760, 330, 130),
  repeat(3, (i) => disc(150, 200 + i * 200, 19, '#586c70')),
);

export default pictures({ home, cellar });
