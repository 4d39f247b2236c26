import { room, rug } from '../../../../../art/backdrops';
import { pictures, place } from '../../../../../art/drawing';
import { casement, floorLamp } from '../../../../../art/furniture';
import { moved, slab, solid } from '../../../../../art/people/part';
import { item } from '../../../../../art/people/photo';
import { box, label } from '../../../../../art/shapes';

const crookedMotto = moved(
  'rotate(9 520 360)',
  solid(slab(460, 300, 120, 120), '#c8945c', 0) + box(470, 310, 100, 100, 0, '#d8403c'),
  label('囍', 520, 390, 78, '#ffe08c'),
);

export default pictures({
  home: room(
    { wall: '#c4d8c8', paper: 'stripes', floor: '#b88c68', boards: 'planks', line: 640 },
    place(casement(170, 220, { look: 'dusk' }), 620, 280),
    place(floorLamp('#f6d890'), 60, 300),
    item('potted-plant', 880, 600, 170),
    crookedMotto,
    rug(500, 970, 720, '#e8d8bc', '#c8ac84'),
  ),
  station: room(
    { wall: '#eef2f8', wainscot: '#5c84c8', floor: '#c8d0dc', boards: 'checks', line: 800 },
    solid(slab(220, 300, 220, 80), '#34487c', 0) + label('派出所', 330, 360, 54, '#fff'),
    item('police-car-light', 330, 460, 110),
    box(490, 380, 300, 440, 0, '#7c8498') + box(490, 770, 300, 60, 0, '#646c80'),
  ),
});
