import { combine, type Drawing, pictures, place } from '../../../../../art/drawing';
import { GOLD } from '../../../../../art/furniture/gold';
import { story } from '../../../../../art/goods/story';
import { icicles } from '../../../../../art/ice';
import { at, inked, rod, shadow, slab, spot, sweptRoof } from '../../../../../art/map';
import { courtyard } from '../../../../../art/outdoors';
import { chest } from '../../../../../art/people/part';
import { face } from '../../../../../art/people/still';
import { disc, label, mirrored, repeat, stroke } from '../../../../../art/shapes';
import { ANCIENT } from '../../../../people/cast';

const [BRONZE, TOY] = ['#5c9088', '#ffc428'] as const;
const TALLIES = [story.青龙符, story.白虎符, story.麒麟符, story.朱雀符, story.玄武符];

/** Spread like a hand of cards. */
const tallies = (): Drawing =>
  combine(
    440,
    230,
    ...[0, 4, 1, 3, 2].map((i) =>
      place(TALLIES[i] as Drawing, 10 + i * 70, 14 + Math.abs(i - 2) ** 2 * 16, {
        width: 140,
        turn: (i - 2) * 16,
      }),
    ),
  );

const side = rod('M44 150q-36-6-34-50', BRONZE, 12) + inked('M62 250l-18 76h22l30-64Z', BRONZE);

const furnace = combine(
  240,
  334,
  shadow(120, 326, 100, 8),
  side + mirrored(120, side),
  inked('M50 130H190Q232 200 176 268H64Q8 200 50 130Z', BRONZE),
  inked('M56 124Q62 70 104 62Q88 34 120 22Q152 34 136 62Q178 70 184 124Z', '#6ca69c'),
  spot(120, 16, 11, GOLD) + slab(40, 118, 160, 18, GOLD, 8),
  icicles(50, 136, [18, 30, 14, 26, 20]),
  spot(120, 212, 40, '#c4ecff') + label('丹', 120, 230, 50, '#2c5c84'),
);

/** Trodden on: the arm is off, the cab askew, the wheels have rolled away. */
const brokenToy = combine(
  190,
  110,
  shadow(95, 100, 90, 8),
  slab(18, 82, 76, 18, '#54505c', 9) + repeat(2, (i) => disc(32 + i * 34, 91, 4.5, '#b8b4c0')),
  `<g transform="rotate(-16 56 80)">${inked('M20 78V54H40V28H70l-8 14l12 8l-6 10l8 18Z', TOY) + slab(45, 35, 14, 18, '#bfe8fa', 3)}</g>`,
  rod('M96 94L124 58', TOY, 8) + rod('M134 66l24 26', TOY, 8),
  inked('M160 76l22 4q2 24-26 22q10-10 4-26Z', '#7c7888'),
  spot(112, 100, 6, '#b8b4c0') + spot(8, 100, 6, '#b8b4c0'),
  stroke('M84 24l8-12M94 38l14-6', '#fff3da', 3),
);

const darkWindow =
  slab(58, 136, 60, 104, '#30386a', 4) +
  stroke(`M78 138v100M98 138v100${repeat(3, (i) => `M60 ${162 + i * 26}h56`)}`, '#5c6498', 3);

/** The upper floor, behind the wall. The boy sleeps with the light on now. */
const mansion = combine(
  460,
  270,
  slab(40, 100, 380, 176, '#5c6498'),
  darkWindow + mirrored(230, darkWindow),
  slab(134, 124, 192, 128, '#ffe08c', 4),
  slab(140, 208, 84, 38, '#fff8ec', 16),
  place(face({ ...ANCIENT.SON, mood: 'sleeping' }), 140, 136, { width: 100, turn: -50 }),
  inked('M214 250Q208 200 244 196Q300 186 324 214V250Z', '#f08878'),
  label('z Z', 270, 170, 32, '#a87838'),
  slab(126, 246, 208, 12, '#6c3850', 4),
  at(4, 108, 2, sweptRoof(0, 0, 226, 38, '#3c4480')),
);

export default pictures({
  mansion,
  yard: courtyard('night'),
  furnace,
  brokenToy,
  tallies: tallies(),
  heldTallies: combine(110, 58, place(tallies(), 0, 0, { width: 110 })),
  /** At the belt; the tallies stick out of it. */
  pouch: chest(
    at(
      -8,
      -44,
      1,
      place(tallies(), -14, -14, { width: 76 }),
      inked('M2 10H46Q62 62 24 62Q-14 62 2 10Z', '#dc3a30'),
      label('符', 24, 48, 26, GOLD),
    ),
  ),
});
