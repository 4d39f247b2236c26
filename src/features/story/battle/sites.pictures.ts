/** What is fought for. Each stands on the lower edge of its picture. */
import { combine, pictures } from '../../../../art/drawing';
import { GOLD } from '../../../../art/furniture/gold';
import { icicles } from '../../../../art/ice';
import { at, bush, inked, lantern, rod, slab, spot, sweptRoof, tree } from '../../../../art/map';
import { plaque } from '../../../../art/notices';
import { box, disc, mirrored, repeat, shape, stroke } from '../../../../art/shapes';
import type { Colour } from '../../../people/colour';
import { LIN } from '../../../people/houses';

const site = (...parts: string[]) => combine(1000, 450, ...parts);
const roof = (width: number, eaves: number, colour: Colour) =>
  at(500 - width / 2, eaves, 2.6, sweptRoof(0, 0, width / 2.6, 30, colour));
const pillars = (count: number, top: number, pitch: number) =>
  repeat(count, (i) => slab(488 + (i - (count - 1) / 2) * pitch, top, 24, 420 - top, '#c8402f'));
const studs = (top: number, colour: Colour) =>
  repeat(24, (i) => spot(425 + (i % 6) * 30, top + Math.floor(i / 6) * 42, 6, colour));

export default pictures({
  wall: site(
    slab(370, 100, 260, 120, '#b84a3c') +
      roof(420, 110, LIN.cloth) +
      plaque('王城', 500, 122, 34, LIN.cloth),
    repeat(13, (i) => slab(i * 80 - 4, 180, 48, 50, '#a8a0a0')),
    slab(-4, 214, 1008, 234, '#a8a0a0'),
    stroke(
      repeat(
        5,
        (row) =>
          `M0 ${254 + row * 40}H1000${repeat(11, (i) => `M${i * 100 + (row % 2) * 50} ${214 + row * 40}v40`)}`,
      ),
      '#8c8488',
      3,
    ),
    inked('M400 448V340a100 90 0 0 1 200 0V448Z', '#7a2c30') + studs(304, GOLD),
    rod('M716 446L756 196M760 446L796 196', '#a86a3c', 8) +
      stroke(
        repeat(7, (i) => `M${722 + i * 5} ${416 - i * 32}h42`),
        '#7a4a2c',
        7,
      ),
  ),
  stage: site(
    slab(-4, 300, 1008, 148, '#f4e0d4') + box(0, 290, 1000, 22, 6, '#b86888'),
    slab(260, 130, 480, 290, '#a83858') + disc(500, 300, 90, '#ffe4b0'),
    inked('M260 150H440Q420 300 280 410H260Z', '#f088a8') +
      mirrored(500, inked('M260 150H440Q420 300 280 410H260Z', '#f088a8')),
    pillars(2, 130, 480) + slab(220, 408, 560, 40, '#e8d0b0'),
    roof(680, 130, '#d86890') + plaque('佳丽宫', 500, 140, 36, '#8a2c50'),
    lantern(300, 190, 4) + lantern(700, 190, 4),
  ),
  garden: site(
    tree(210, 352, 5, '#f0a0b8') + tree(790, 382, 5.4) + tree(620, 282, 4, '#4c9c58'),
    slab(-4, 240, 1008, 208, '#f4f0e4') + box(0, 222, 1000, 30, 8, '#5c6478'),
    spot(500, 366, 100, '#b8b0a4') +
      disc(500, 366, 86, '#78b868') +
      shape('M470 448l22-90h16l22 90Z', '#e8dcc0'),
    plaque('御花园', 500, 186, 36, '#2c6c58'),
    inked('M690 448l-8-70l26-22l-10-52l44-20l22 56l30 22l-6 86Z', '#9c9cac') +
      disc(736, 360, 13, '#6c6c80'),
    [120, 300, 890].map((x) => bush(x, 446, 4)).join(''),
  ),
  ironGate: site(
    slab(-4, 250, 1008, 198, '#7c6ca8') + box(0, 236, 1000, 26, 6, '#3c3468'),
    slab(320, 130, 360, 318, '#8c7cb8') +
      roof(540, 134, '#3c3468') +
      plaque('储君宫', 500, 146, 36, '#3c3468'),
    slab(396, 222, 208, 226, '#44445a') +
      stroke('M500 222V448', '#2c2c3c', 5) +
      studs(256, '#9aa0b8'),
    rod('M380 330H620', '#2c2c3c', 16),
  ),
  palace: site(
    slab(340, 80, 320, 110, '#b84a3c') +
      roof(480, 92, LIN.cloth) +
      plaque('林王宫', 500, 100, 32, LIN.cloth),
    slab(170, 220, 660, 190, '#8a3440') +
      slab(440, 270, 120, 140, '#c4ecff') +
      pillars(6, 220, 130),
    roof(860, 236, LIN.cloth) +
      icicles(
        150,
        238,
        Array.from({ length: 24 }, (_, i) => 14 + ((i * 7) % 4) * 7),
      ),
    slab(60, 404, 880, 24, '#fbf1dc') + slab(20, 426, 960, 22, '#e8dcc4'),
  ),
});
