import { jointed, pictures } from '../../../art/drawing';
import { disc, faint, oval, repeat, shape, stroke } from '../../../art/shapes';

const DROP = 'M0 -19Q12 -1 12 6a12 12 0 0 1 -24 0Q-12 -1 0 -19Z';
const arm = (i: number) =>
  `<g transform="rotate(${i * 60})">${stroke('M0 0V-13M-4 -11L0 -7L4 -11', '#ffffff', 2.6)}</g>`;

export default pictures({
  drop: jointed(22, stroke(DROP, '#b4c4d8', 4), shape(DROP, '#ffffff')),
  stream: jointed(22, oval(0, 0, 11, 20, '#ffffff')),
  streak: jointed(28, shape('M0 -27L2.5 24a2.5 2.5 0 0 1 -5 0Z', '#ffffff')),
  flake: jointed(10, faint(0.4, disc(0, 0, 9, '#dcecff')), disc(0, 0, 6.5, '#ffffff')),
  crystal: jointed(16, repeat(6, arm)),
});
