import { backdrop } from '../../../../../art/backdrops';
import { dye, mix, recolour } from '../../../../../art/colour';
import { centred, combine, pictures, place } from '../../../../../art/drawing';
import { thing } from '../../../../../art/emoji';
import { ICE, icicles } from '../../../../../art/ice';
import { at, inked, pine, scatter, slab } from '../../../../../art/map';
import { plaque } from '../../../../../art/notices';
import { moved, solid } from '../../../../../art/people/part';
import { posed } from '../../../../../art/people/still';
import { box, disc, faint, oval, repeat, shape, stroke } from '../../../../../art/shapes';
import { flex } from '../../../../people/movements/feelings';
import { STATUE } from './cast';

const NEON = ['#ff8cc0', '#ffd86a', '#70e8c0', '#c0a0ff'];
const neon = (i: number) => NEON[i % NEON.length] as string;
const NIGHT = '#1c2858';
const BLOCK = { fill: '#c0e8fc', shade: '#94ccf0', line: '#4c8cc4' };

/** A tower of ice bricks, lit from within. */
const tower = (x: number, top: number, width: number, light: string) => {
  const colour = mix(light, NIGHT, 0.42);
  const left = x - width / 2;
  return (
    box(left, top, width, 620 - top, 0, colour) +
    shape(`M${left - 10} ${top}L${x} ${top - width * 1.2}L${left + width + 10} ${top}Z`, light) +
    stroke(
      repeat(Math.floor((620 - top) / 30), (i) => `M${left} ${top + i * 30}h${width}`),
      mix(light, NIGHT, 0.25),
      2,
    ) +
    box(x - 11, top + 36, 22, 46, 11, '#fff4c8')
  );
};

const park = backdrop(
  box(0, 0, 1000, 640, 0, NIGHT),
  faint(0.16, shape('M0 300Q260 90 520 200T1000 110V230Q760 370 520 290T0 400Z', '#60f0c0')),
  repeat(40, (i) => disc(scatter(i, 1) * 1000, scatter(i, 2) * 400, 2, '#fff8d8')),
  box(0, 510, 1000, 110, 0, '#3c5494'),
  [70, 235, 345, 745, 850, 950]
    .map((x, i) => tower(x, 400 + (i % 2) * -50 + (i % 3) * 24, 76, neon(i)))
    .join(''),
  shape('M0 610Q250 570 500 600T1000 590V1334H0Z', '#dce8fa'),
  pine(150, 700, 2.6, true) + pine(860, 720, 2.8, true),
  place(thing('snowman-without-snow', { size: 110 }), 696, 560),
  shape('M0 930Q240 896 500 920T1000 906V1334H0Z', '#fff'),
  shape('M0 946Q240 912 500 936T1000 922V1334H0Z', '#8cc4ec'),
  stroke('M210 990l50-24M620 972l44-20M600 1128l60-28M860 1020l60-30M90 1080l60-30', '#c8e8fc', 5),
  oval(718, 1060, 76, 42, '#f0fbff') + oval(718, 1062, 62, 31, '#2868b0'),
  stroke('M686 1058q12-8 24 0t24 0M704 1074q10-6 20 0', '#8cd0ff', 4),
  oval(560, 884, 200, 20, '#b8c8e8'),
  solid('M392 822L424 790H696L728 822V884H392Z', BLOCK, 8),
  shape('M396 822L426 793H694L724 822Z', '#f0fbff'),
  icicles(396, 822, [22, 30, 18]) + icicles(634, 822, [20, 32, 24]),
  oval(438, 808, 13, 6, '#e0603c') + oval(682, 808, 13, 6, '#e0603c'),
);

const figure = at(
  0,
  0,
  1.5,
  recolour(posed(STATUE, { play: flex, time: flex.length / 2 }, false), (colour) =>
    dye(mix(colour, '#ffffff', 0.12), '#58b8f0'),
  ),
);
/** A stage of the statue, drawn about the place between its feet. */
const stage = (...svg: string[]) => combine(420, 560, moved('translate(210 545)', ...svg));

const rubble = (x: number, y: number, i: number) =>
  moved(
    `translate(${x} ${y}) rotate(${i * 67}) scale(${0.7 + scatter(i, 3) * 0.6})`,
    solid('M-36-20L6-34L38-8L26 28L-24 30Z', BLOCK, 7),
  );

export default pictures({
  park,
  虚线圈: centred(
    400,
    160,
    '<ellipse rx="190" ry="68" fill="none" stroke="#e8503c" stroke-width="5" stroke-dasharray="18 14"/>',
  ),
  切口: centred(400, 160, oval(0, 0, 196, 73, '#2868b0'), oval(0, -2, 186, 64, '#c8e8fc')),
  冰洞: centred(
    400,
    160,
    oval(0, 0, 197, 75, '#f4fbff') + oval(0, 0, 188, 67, '#78b4e4'),
    oval(0, 10, 178, 57, '#2868b0'),
    stroke('M-130 6q16-10 32 0t32 0M-30 38q16-10 32 0t32 0M50 -6q16-10 32 0t32 0', '#88c4f4', 4),
  ),
  新冰: centred(
    400,
    160,
    oval(0, 0, 197, 75, '#f4fbff') + oval(0, 0, 188, 67, '#b4dcf6'),
    stroke('M-120 14l44-34M-70 36l70-52M30 40l52-40M104 18l26-20', '#f4fbff', 6),
    stroke('M-40-48l18 26l-30 20M60-44l-8 24l34 16l-6 22', '#88c0e8', 3),
  ),
  冰砖: centred(
    230,
    144,
    solid('M-112-69H112V69H-112Z', BLOCK, 10),
    stroke('M-90 0l44-46M-86 34l76-78M60 44l28-28', '#fff', 6),
  ),
  冰壳: centred(
    280,
    450,
    faint(0.6, box(-128, -214, 256, 428, 22, '#f0fbff')),
    [-212, -74, 66].map((y) => icicles(-120, y, [30, 52, 24, 44, 60, 28, 48, 34])).join(''),
  ),
  毛坯: stage(
    solid(
      'M-84 0L-66-200L-90-180L-134-250L-96-340L-84-470L-30-510H50L96-460L100-350L120-404L176-400L160-290L80-270L66-200L90 0Z',
      BLOCK,
      14,
    ),
    stroke('M-84-470L-10-420L50-510M-10-420L20-320L-80-270M20-320L66-200L-30-130L0 0', '#fff', 4),
  ),
  粗雕: stage(
    figure,
    [
      [-50, -30],
      [46, -34],
      [0, -130],
      [-84, -250],
      [130, -320],
      [-50, -470],
      [40, -240],
    ]
      .map(([x = 0, y = 0], i) => rubble(x, y, i))
      .join(''),
  ),
  冰雕: stage(figure),
  闪光: centred(60, 60, shape('M0-28L6-6L28 0L6 6L0 28L-6 6L-28 0L-6-6Z', '#fff')),
  彩灯: stage(
    stroke('M-170 0V-370A170 170 0 0 1 170-370V0', '#3c6450', 4),
    repeat(25, (i) => {
      const turn = ((i - 7) * Math.PI) / 10;
      const [x, y] =
        i < 7
          ? [-170, -20 - i * 50]
          : i > 17
            ? [170, -20 - (24 - i) * 50]
            : [-170 * Math.cos(turn), -366 - 160 * Math.sin(turn)];
      return faint(0.35, disc(x, y, 19, neon(i))) + slab(x - 10, y - 10, 20, 20, neon(i), 10);
    }),
  ),
  彩带: combine(190, 70, inked('M2 6Q90 40 188 36V62Q90 66 2 32Z', '#f04440')),
  立柱: centred(
    60,
    250,
    oval(0, 112, 28, 9, '#b8803c') +
      slab(-5, -104, 10, 216, '#ffd060', 4) +
      disc(0, -110, 12, '#ffd060'),
  ),
  碎冰: combine(
    440,
    260,
    repeat(7, (i) => rubble(64 + i * 52, 212, i)),
    repeat(4, (i) => rubble(130 + i * 58, 166, i + 7)),
    `<svg x="130" y="10" width="190" height="176" viewBox="-95 -526 190 176">${figure}</svg>`,
    solid('M140 190L170 170L226 184L280 168L310 192Z', ICE),
  ),
  横幅: combine(460, 110, plaque('冰城第一猛男', 230, 10, 56, '#c82c30')),
});
