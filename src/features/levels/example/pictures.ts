import { room } from '../../../../art/backdrops';
import { pictures } from '../../../../art/drawing';
import { thing } from '../../../../art/emoji';

export default pictures({
  kitchen: room({ wall: '#cfe8dc', floor: '#d9a869', boards: 'planks' }),
  fish: thing('fish', { size: 84 }),
  chocolate: thing('chocolate-bar', { size: 90 }),
});
