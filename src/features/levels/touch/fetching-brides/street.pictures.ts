import { backdrop } from '../../../../../art/backdrops';
import { pictures } from '../../../../../art/drawing';
import { thingAt } from '../../../../../art/emoji';
import { plaque } from '../../../../../art/notices';
import { round, slab, solid } from '../../../../../art/people/part';
import { box, disc, label, mirrored, repeat, shape, stroke } from '../../../../../art/shapes';

const STEEL = '#f4a824';

const crane = stroke(
  `M750 600V150H784V600${repeat(10, (i) => `M750 ${590 - i * 42}l34 -21l-34 -21`)}` +
    `M370 192H900V166H390ZM767 150V118L520 166M767 118L890 166${repeat(12, (i) => `M${390 + i * 42} 192l21 -26l21 26`)}`,
  STEEL,
  6,
);

const hotel =
  solid(slab(405, 300, 220, 230), '#ffe4dc', 8) +
  solid('M390 304L515 232L640 304Z', '#e2688c', 0) +
  label('囍', 515, 294, 40, '#fff3da') +
  solid('M460 530V400A55 55 0 0 1 570 400V530Z', '#b8506c', 0);

export default pictures({
  street: backdrop(
    box(0, 0, 1000, 540, 0, '#8fd0f2'),
    shape(`M0 540${repeat(12, (i) => `V${330 + ((i * 83) % 110)}h84`)}V540Z`, '#bfe4f4'),
    box(0, 520, 1000, 200, 0, '#e4dac8'),
    shape('M0 500Q200 470 400 520L385 700H0Z', '#9cd07a'),
    box(630, 520, 370, 140, 0, '#c8a070'),
    crane,
    hotel,
    shape('M460 530H570L600 720H430Z', '#e04a4a'),
    box(0, 716, 1000, 14, 0, '#b0a494') + box(0, 730, 1000, 250, 0, '#747886'),
    repeat(7, (i) => box(i * 160 - 20, 822, 90, 8, 0, '#f2eee4')),
    repeat(7, (i) => box(430, 740 + i * 34, 140, 18, 0, '#e8e6e0')),
    box(0, 976, 1000, 360, 0, '#e9dcc4') + box(0, 976, 1000, 12, 0, '#f8f2e6'),
    stroke(
      `M0 1090H1000M0 1215H1000${repeat(9, (i) => `M${100 + i * 100} 990l${(i - 4) * 26} 344`)}`,
      '#d8c8ac',
      3,
    ),
  ),
  stage: backdrop(
    box(0, 0, 1000, 1334, 0, '#c8303a'),
    repeat(10, (i) => box(i * 100 + 30, 0, 40, 620, 0, '#b82832')),
    solid(round(500, 330, 84), '#ffd86a', 6) + label('囍', 500, 370, 110, '#c8303a'),
    plaque('十全十美', 500, 140, 54, '#8c1c28'),
    mirrored(500, stroke('M275 0V190', '#ffd86a', 4) + thingAt('red-paper-lantern', 205, 170, 140)),
    box(0, 600, 1000, 734, 0, '#ffe9d0'),
    repeat(3, (i) => box(0, 690 + i * 212, 1000, 110, 0, '#f0b8a0')),
    repeat(40, (i) => disc((i * 397) % 1000, (i * 211) % 1300, 6, i % 2 ? '#ffd86a' : '#ff9cb8')),
  ),
});
