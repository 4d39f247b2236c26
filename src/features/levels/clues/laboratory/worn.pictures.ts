import { pictures } from '../../../../../art/drawing';
import { chest, head, part, solid } from '../../../../../art/people/part';
import { item } from '../../../../../art/people/photo';
import { disc, faint, repeat, stroke } from '../../../../../art/shapes';

const SCALES = '#6cc04c';

export default pictures({
  camera: chest(stroke('M-12-100L-8-56M18-100L18-56', '#3c3444', 3), item('camera', 6, -50, 44)),
  slime: chest(
    solid(
      'M-20-104H26V-78q-5 10-10 0v-6q-4-4-7 0v20q-6 12-12 0V-82q-4-4-7 0v6q-5 9-10 0Z',
      '#8cf03c',
      2,
    ),
  ),
  redEyes: head(
    repeat(
      2,
      (i) =>
        faint(0.4, disc(i * 46 - 10, 4, 19, '#ff3030')) +
        disc(i * 46 - 10, 4, 11, '#ff3c30') +
        disc(i * 46 - 8, 4, 4, '#ffe9a0'),
    ),
  ),
  claw: part(60, solid('M-13-4H13L24 20L26 48L13 28L5 54L-4 28L-18 48L-18 18Z', SCALES, 3)),
  tail: part(130, solid('M-10 0Q-50 50-84 20Q-100 0-106-30Q-128 50-76 70Q-34 80-6 40Z', SCALES, 5)),
  key: part(70, item('key', 8, 30, 54)),
});
