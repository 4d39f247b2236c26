import { backdrop } from '../../../../art/backdrops';
import { centred, combine, pictures } from '../../../../art/drawing';
import { GOLD } from '../../../../art/furniture/gold';
import { inked, rod, scatter, shadow, slab, spot } from '../../../../art/map';
import { box, disc, faint, label, oval, repeat, stroke } from '../../../../art/shapes';

const WOOD = '#a86a3c';

/** In light shades, which the scene colours. Stones, ruts and spent arrows lie on it. */
const ground = backdrop(
  box(0, 0, 1000, 1334, 0, '#f0ece4'),
  oval(520, 930, 330, 120, '#fff') +
    stroke('M250 900q60-50 170-66M800 950q-50 70-190 86', '#d8d0c4', 5),
  repeat(26, (i) =>
    oval(scatter(i, 1) * 1000, 700 + scatter(i, 2) * 620, 8 + (i % 3) * 5, 5, '#c8c0b4'),
  ),
  repeat(9, (i) =>
    stroke(`M${60 + i * 112} ${760 + scatter(i, 3) * 400}l16-46m-8 2l8-2l6 8`, '#8c8078', 4),
  ),
);

const drum = combine(
  340,
  250,
  shadow(170, 232, 160, 16),
  inked('M20 90Q2 150 30 196Q170 270 310 196Q338 150 320 90Z', '#d03c30'),
  repeat(9, (i) => spot(34 + i * 34, 134 + 46 * Math.sin((Math.PI * (i + 0.6)) / 9.2), 6, GOLD)),
  oval(170, 90, 154, 74, '#7a3420') +
    oval(170, 88, 150, 70, '#f8e4b8') +
    oval(170, 88, 112, 50, '#fdf0d0'),
  `<g transform="translate(170 88) scale(1 .6)">${label('战', 0, 38, 110, '#d03c30')}</g>`,
);

const seal = (word: string, colour: `#${string}`) =>
  centred(
    150,
    150,
    spot(0, 0, 70, colour),
    stroke('M0-60a60 60 0 1 0 .1 0', '#fff3da', 3),
    label(word, 0, 17, 48, '#fff3da'),
  );

const ray = (i: number) => {
  const [turn, reach] = [(i * Math.PI) / 10, i % 2 ? 44 : 76];
  return `${i ? 'L' : 'M'}${(Math.cos(turn) * reach).toFixed(1)} ${(Math.sin(turn) * reach).toFixed(1)}`;
};

// A hand holds a picture by its middle, so the weapons' grips lie there.
export default pictures({
  ground,
  clouds: combine(
    1000,
    130,
    faint(
      0.4,
      ...[
        [150, 70],
        [480, 40],
        [800, 84],
      ].map(
        ([x = 0, y = 0]) =>
          box(x - 120, y, 240, 34, 17, '#fff') + box(x - 50, y - 24, 150, 34, 17, '#fff'),
      ),
    ),
  ),
  drum,
  drumstick: combine(44, 170, rod('M22 160V30', WOOD, 12), spot(22, 22, 19, '#e8503c')),
  ring: centred(310, 150, '<ellipse rx="148" ry="68" fill="none" stroke="#fff" stroke-width="8"/>'),
  burst: centred(164, 164, inked(`${repeat(20, ray)}Z`, '#ffd23c'), disc(0, 0, 38, '#ff8a3c')),
  won: seal('成功', '#d03c30'),
  lost: seal('失败', '#6c6880'),
  axe: centred(
    130,
    280,
    rod('M0 30V-120', WOOD, 9),
    inked('M4-116Q30-114 48-134Q70-92 48-52Q30-76 4-76Z', '#c8d4e0'),
  ),
  mallet: centred(90, 240, rod('M0 24V-80', WOOD, 9), slab(-38, -114, 76, 46, '#d8583c', 12)),
  abacus: centred(
    80,
    230,
    slab(-32, -110, 64, 120, WOOD, 5) + box(-25, -103, 50, 106, 2, '#f8e4b8'),
    repeat(15, (i) => oval(-15 + (i % 3) * 15, -92 + Math.floor(i / 3) * 21, 6, 8, '#7a3420')),
  ),
});
