import { room, rug } from '../../../../../art/backdrops';
import { pictures, place } from '../../../../../art/drawing';
import { thing } from '../../../../../art/emoji';
import { casement, painting } from '../../../../../art/furniture';

export default pictures({
  kitchen: room(
    { wall: '#fbe6c0', paper: 'tiles', floor: '#d9a869', boards: 'planks' },
    place(casement(280, 260), 250, 250),
    place(painting(170, 130), 590, 280),
    rug(520, 1110, 520, '#8fc7b0', '#fff3da'),
  ),
  fish: thing('fish', { size: 84 }),
  chocolate: thing('chocolate-bar', { size: 90 }),
});
