/*
 * Draws the mining district, with one strip of land for each class of mountain, and the plate
 * under each mountain. The ground is painted from the far snow at the top to the railway at the
 * bottom. Each plateau reaches down to the lower edge of the picture, so the nearer one has to
 * follow and cover the lower part of the one behind. The mountains themselves are added by
 * KaiKuangFirstView, whose sites must fit these heights.
 */
import { backdrop } from '../../../../art/backdrops';
import { darker } from '../../../../art/colour';
import { combine, pictures } from '../../../../art/drawing';
import { thingAt } from '../../../../art/emoji';
import { tuft } from '../../../../art/goods/kit';
import { inked, pine, rod, scatter, slab, tree } from '../../../../art/map';
import { plaque } from '../../../../art/notices';
import { box, label, oval, repeat, shape, stroke } from '../../../../art/shapes';

/** A plateau that reaches from `top` down to the next, with a cliff at its back. */
const plateau = (top: number, ground: string, cliff: string) =>
  shape(`M0 ${top - 44}${repeat(5, (i) => `q100 ${i % 2 ? 22 : -16} 200 0`)}V1334H0Z`, cliff) +
  stroke(
    repeat(22, (i) => `M${i * 47 + 8} ${top - 28 + scatter(i, top) * 12}l-4 30`),
    darker(cliff, 0.2),
    4,
  ) +
  shape(`M0 ${top + 10}${repeat(5, (i) => `q100 ${i % 2 ? -14 : 18} 200 0`)}V1334H0Z`, ground) +
  repeat(26, (i) =>
    oval(scatter(i, 3) * 1000, top + 40 + scatter(i, top) * 210, 12, 4, darker(ground, 0.1)),
  );

/**
 * A ribbon 200 wide and 40 high around x = 500, with a notch 14 deep at both ends. The y is its
 * upper edge, so 226 gives a ribbon from 226 to 266.
 */
const pennant = (words: string, y: number, colour: string) =>
  inked(`M400 ${y}H600l-14 20l14 20H400l14-20Z`, colour) + label(words, 500, y + 30, 27, '#fff');

export default pictures({
  district: backdrop(
    box(0, 0, 1000, 400, 0, '#9cd0f4'),
    tuft(240, 270, 90, 22, '#fff', 10) + tuft(770, 220, 100, 24, '#fff', 10),
    shape(
      'M0 400L90 270L170 340L290 290L400 370L500 300L600 370L740 280L850 350L930 260L1000 330V420H0Z',
      '#c0dcf4',
    ),
    box(0, 390, 1000, 240, 0, '#eef4fc'),
    plateau(610, '#e4c48c', '#9ca4c0'),
    plateau(912, '#a4cc74', '#b88454'),
    pine(120, 500, 2, true) +
      pine(890, 480, 1.8, true) +
      thingAt('cactus', 70, 690, 110) +
      thingAt('cactus', 850, 720, 90),
    tree(110, 1080, 2.2) + tree(900, 1060, 2),
    box(0, 1186, 1000, 148, 0, '#c8a878'),
    stroke(
      repeat(26, (i) => `M${i * 40} 1284l-10 34`),
      '#7c5434',
      10,
    ),
    rod('M0 1290H1000M0 1312H1000', '#a8b0bc', 5),
    plaque('选择矿山', 500, 128, 46, '#7c4424'),
    pennant('高级矿区', 226, '#9454c8') +
      pennant('中级矿区', 574, '#3c84d0') +
      pennant('初级矿区', 876, '#3c9c58'),
  ),
  plate: combine(184, 80, slab(2, 2, 180, 76, '#8c5c34', 12), box(7, 6, 170, 36, 8, '#fff3da')),
});
