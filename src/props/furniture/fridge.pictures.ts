import { combine, pictures } from '../../../art/drawing';
import {
  bodyOnFloor,
  contactShadow,
  front,
  hollow,
  onFloor,
  soft,
} from '../../../art/furniture/carpentry';
import { box, disc, faint, mirrored, oval, repeat, shape, stroke } from '../../../art/shapes';
import { HOLLOW, LIGHT, SHADE } from '../../../art/tones';

const COLD: [string, string] = ['#c4e2ea', '#e6f6f8'];
const handle = (y: number, length: number) =>
  faint(0.15, box(143, y + 4, 12, length, 6, '#3a1a10')) +
  box(141, y, 12, length, 6, '#a9b0ba') +
  box(141, y, 8, length - 2, 4, '#f2f5f8');
const leaf = (height: number) =>
  combine(168, height, front(168, height, 14), box(9, 16, 7, height - 36, 3.5, LIGHT));
const lining = (height: number) =>
  box(9, 9, 150, height - 18, 9, '#f4fafa') + box(20, 20, 128, height - 40, 6, '#d5eaee');
const bottle = (x: number, y: number, colour: string) =>
  box(x, y - 44, 30, 44, 8, colour) +
  box(x + 8, y - 60, 14, 20, 3, colour) +
  box(x + 7, y - 64, 16, 7, 2, '#ffffff');
const rack = (y: number) =>
  box(16, y - 20, 136, 24, 5, '#b4d6de') + box(16, y - 20, 136, 6, 3, '#ffffff');

export default pictures({
  body: bodyOnFloor(
    196,
    366,
    contactShadow(168),
    mirrored(0, box(-70, -14, 24, 14, 4, HOLLOW)),
    soft('M-77 -330V-338L-66 -356H66L77 -338V-330Z', LIGHT, 8),
    box(-85, -346, 170, 336, 14, SHADE),
  ),
  inside: onFloor(
    196,
    366,
    hollow(-72, -332, 144, 88, COLD),
    hollow(-72, -224, 144, 198, COLD),
    shape('M-72 -122l10 -10h124l10 10Z', '#b4dbe6'),
    box(-72, -122, 144, 6, 2, '#ffffff'),
    box(-16, -222, 32, 9, 4, '#ffe9a0'),
  ),
  upper: leaf(108),
  upperTrim: combine(
    168,
    108,
    handle(48, 44),
    disc(52, 44, 9, '#ee6f5c'),
    disc(76, 58, 7, '#f7c948'),
  ),
  upperLining: combine(168, 108, lining(108)),
  lower: leaf(220),
  lowerTrim: combine(
    168,
    220,
    handle(18, 72),
    box(42, 34, 46, 54, 2, '#fff6d8'),
    stroke('M51 54h28M51 64h28M51 74h16', '#c9b490', 3),
    disc(65, 36, 6, '#5f93ad'),
  ),
  lowerLining: combine(
    168,
    220,
    lining(220),
    repeat(3, (i) => oval(48 + i * 36, 56, 14, 15, '#f6dcb4')),
    rack(80),
    bottle(36, 182, '#f5a23c'),
    bottle(82, 182, '#7fb86a'),
    rack(188),
  ),
});
