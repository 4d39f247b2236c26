import { centred, combine, pictures } from '../../../../../art/drawing';
import { thingAt } from '../../../../../art/emoji';
import { GOLD } from '../../../../../art/furniture/gold';
import { inked, rod, shadow, slab, spot } from '../../../../../art/map';
import { chest } from '../../../../../art/people/part';
import { box, label, repeat, stroke } from '../../../../../art/shapes';

/** What a side keeps its money in. */
const cashBox = (colour: `#${string}`) =>
  combine(290, 124, slab(3, 3, 284, 118, colour, 16), box(15, 14, 260, 96, 10, '#20142860'));

const wheel = (x: number, y: number, r: number) =>
  stroke(
    repeat(4, (i) => {
      const [dx, dy] = [r * Math.cos(i * 0.785), r * Math.sin(i * 0.785)];
      return `M${x - dx} ${y - dy}L${x + dx} ${y + dy}`;
    }),
    '#c4ccd8',
    2.5,
  ) + rod(`M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0`, '#484858', 7);

export default pictures({
  tin: cashBox('#78a8c8'),
  briefcase: cashBox('#a8683c'),
  // Both about the point on the floor beneath the seat.
  chair: centred(
    220,
    400,
    shadow(0, 0, 90, 12) + rod('M-88-178H-58L-48-62H46L66-16H98', '#a8b4c4', 7),
    rod('M-54-160L-46-74H40', '#4870b0', 16) + wheel(58, -12, 11),
  ),
  wheel: centred(220, 400, wheel(-26, -52, 48)),
  agreement: centred(
    170,
    210,
    slab(-80, -100, 160, 200, '#fffaf0', 4) + label('离婚', 0, -52, 42, '#c8282c'),
    label('协议书', 0, -12, 34, '#40343c'),
    stroke('M-56 14H56M-56 36H56M-56 76H0', '#b4acb0', 4) + spot(40, 70, 18, '#f08080'),
  ),
  plan: centred(
    150,
    170,
    rod('M-40 80L0-60L40 80', '#a87040', 7) + slab(-70, -80, 140, 124, '#fff', 6),
    thingAt('full-moon', -62, -72, 64) +
      stroke('M-46-68v56M-30-72v64M-14-68v56M-60-50H0M-60-30H0', '#fff', 2),
    stroke('M6-10L26-34L38-22L58-64', '#e0383c', 6) + label('月球瓷砖', 0, 30, 28, '#40343c'),
  ),
  fur: chest(
    repeat(9, (i) =>
      spot(2 + 40 * Math.cos(i * 0.39), -100 + 30 * Math.sin(i * 0.39), 14, '#fffaf0'),
    ),
  ),
  jewel: chest(
    stroke('M-16-96Q4-40 22-96', GOLD, 4),
    inked('M-14-62l8-10h20l8 10L4-38Z', '#48c8f0'),
  ),
  tag: centred(
    120,
    76,
    inked(
      'M-42-34H42Q56-34 56-20V6Q56 20 42 20H12L0 34L-12 20H-42Q-56 20-56 6V-20Q-56-34-42-34Z',
      '#ffe45c',
    ),
  ),
});
