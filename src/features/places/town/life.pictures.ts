import { combine, pictures } from '../../../../art/drawing';
import { inked, spot, walker } from '../../../../art/map';
import { disc, oval, shape, stroke } from '../../../../art/shapes';
import { cap, strawHat } from '../../../people/wardrobe/accessories';
import {
  dress,
  GREY_HAIR,
  perm,
  shoes,
  shortHair,
  tee,
  trousers,
} from '../../../people/wardrobe/basics';
import { pigtails } from '../../../people/wardrobe/hair';
import { jumper } from '../../../people/wardrobe/modern';

const duck = (x: number, scale: number, colour: string) =>
  `<g transform="translate(${x} 22) scale(${scale})">${
    oval(-1, 0, 13, 3, '#c4ecfb') +
    inked('M-12-10q4 3 10 2h10q2 8-8 8q-11 0-12-10Z', colour) +
    shape('M9-16l7 2l-7 3Z', '#ff8a2c') +
    spot(6, -14, 5, colour) +
    disc(7.5, -15, 1, '#333')
  }</g>`;

const bird = (wings: number) =>
  combine(
    60,
    34,
    ...[
      [44, 12],
      [16, 22],
    ].map(([x = 0, y = 0]) =>
      stroke(
        `M${x - 11} ${y - wings}q7-3 11 ${wings}q4 ${-wings - 3} 11 ${-wings}`,
        '#4c4660',
        2.4,
      ),
    ),
  );

export default pictures({
  ...walker('farmer', {
    wears: [shortHair(), strawHat(), tee('#4a90d8'), trousers('#6a5c54'), shoes()],
  }),
  ...walker('aunt', {
    woman: true,
    wears: [perm(GREY_HAIR), jumper('#c858a0'), trousers('#44507a'), shoes()],
  }),
  ...walker('girl', { woman: true, age: 'child', wears: [pigtails(), dress('#f0584a'), shoes()] }),
  ...walker('courier', {
    wears: [shortHair(), cap('#ffb02c'), tee('#ffb02c'), trousers('#44507a'), shoes()],
  }),
  ducks: combine(66, 28, duck(8, 0.6, '#ffe066'), duck(25, 0.6, '#ffe066'), duck(48, 1, '#fff')),
  wingsUp: bird(7),
  wingsDown: bird(-2),
  ripple: combine(40, 10, stroke('M3 6q4-5 8 0t8 0t8 0t8 0', '#fff', 2)),
  glint: combine(20, 20, shape('M10 0Q11 9 20 10Q11 11 10 20Q9 11 0 10Q9 9 10 0Z', '#fff')),
});
