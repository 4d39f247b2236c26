import { backdrop } from '../../../../../art/backdrops';
import { LAMPLIGHT } from '../../../../../art/colour';
import { combine, type Drawing, pictures } from '../../../../../art/drawing';
import { GOLD, GOLD_LIGHT } from '../../../../../art/furniture/gold';
import { mansionDoor, mansionHall, NIGHT, SNOW, SNOW_SHADE } from '../../../../../art/halls';
import { cutOut, icon } from '../../../../../art/icons';
import { inside, moved, part, round, slab, solid } from '../../../../../art/people/part';
import { face, posed } from '../../../../../art/people/still';
import { box, disc, heart, mirrored, oval, repeat, shape, stroke } from '../../../../../art/shapes';
import { suitcase } from '../../../../../art/suitcase';
import { BROTHER, MOTHER, SISTER } from '../../../../people/family';
import { kneel } from '../../../../people/movements/basics';
import { INJURED_HERO, PREGNANT_WIFE, RUINED_HERO } from './looks';

const PHONE =
  solid('M-13-52H13Q19-52 19-46V6Q19 12 13 12H-13Q-19 12-19 6V-46Q-19-52-13-52Z', GOLD, 0) +
  box(-15, -47, 30, 54, 3, '#2d3550') +
  box(-11, -43, 16, 7, 3, '#f2483c') +
  heart(0, -20, 1.1, '#ff7a9a');

const BLADE =
  solid('M-7 4L0-58Q13-30 7 4Z', { fill: '#dbe6f2', shade: '#dbe6f2', line: '#33384f' }, 0) +
  stroke(`M0 4V14${round(0, 27, 9, 13)}`, '#e2322a', 7);

/** What the phone shows: the hero on his knees, live. The scene writes the words. */
const liveStream = (): Drawing =>
  combine(
    220,
    390,
    solid('M30 2H190Q218 2 218 30V360Q218 388 190 388H30Q2 388 2 360V30Q2 2 30 2Z', GOLD, 0),
    box(9, 9, 202, 372, 22, '#2d3550'),
    inside(
      slab(16, 22, 188, 270),
      box(0, 0, 220, 210, 0, '#f0d6a6') + box(0, 210, 220, 90, 0, '#b8322f'),
      moved('translate(104 322) scale(-.88 .88)', posed(INJURED_HERO, { stance: kneel })),
    ),
    box(20, 28, 104, 34, 17, '#f2483c') + disc(33, 45, 5, '#fff'),
    heart(182, 240, 1.6, '#ff7a9a') + heart(188, 204, 1.2, '#ff7a9a'),
    box(24, 342, 130, 26, 13, '#4a5474') + heart(180, 356, 1.4, '#ff7a9a'),
  );

/** The ruin at the edge of town; far behind it, the lights of the city. */
function oldHouse(): Drawing {
  const [wall, wood, roof] = ['#a08a8c', '#5c4048', '#464468'];
  const tower = (i: number) => {
    const [x, top] = [i * 84 - 10, 560 + ((i * 5) % 4) * 34];
    return (
      box(x, top, 70, 300, 0, '#2b3562') + box(x + 14 + (i % 3) * 14, top + 22, 9, 12, 0, GOLD)
    );
  };
  const outskirts = [
    oval(500, 820, 900, 420, '#2c3866') + oval(500, 860, 760, 330, '#394778'),
    repeat(13, tower),
    shape('M0 800Q200 750 500 790T1000 780V1334H0Z', SNOW_SHADE),
    stroke(
      'M206 860Q220 600 190 440M208 620Q260 520 280 380M200 520L120 420M262 460L330 400',
      wood,
      16,
    ),
    // Walls that have lost their plaster, under a roof that sags.
    box(610, 340, 52, 110, 0, wall) + box(602, 326, 68, 20, 10, SNOW),
    solid('M270 880L278 560H742L752 880Z', wall, 0),
    shape('M280 770l50-14l22 40l-14 84H272ZM690 580h52l3 90l-40-16Z', '#8a5c58'),
    stroke('M278 796h64M276 824h66M274 852h62M306 770v26M318 824v28M540 570l-14 40l18 22', wood, 3),
    shape('M226 590L320 396Q500 440 700 396L796 590Q500 560 226 590Z', roof),
    stroke(
      repeat(12, (i) => `M${330 + i * 33} 440L${262 + i * 45} 572`),
      '#37365a',
      5,
    ),
    shape('M556 486l34-22l40 12l14 44l-44 20l-40-14Z', GOLD_LIGHT),
    stroke('M582 466l6 70M612 470l14 56', wood, 8),
    shape(
      'M274 480L314 384Q500 424 706 384L750 480Q700 500 660 456Q560 440 520 492Q460 470 420 500Q350 466 274 480Z',
      SNOW,
    ),
    shape(
      repeat(
        9,
        (i) => `M${262 + i * 60} ${584 - Math.min(i, 8 - i) * 2}h14l-7 ${22 + (i % 3) * 12}Z`,
      ),
      SNOW,
    ),
    box(602, 660, 116, 220, 4, wood) + box(612, 670, 96, 210, 0, LAMPLIGHT),
    solid('M708 668L662 690L668 892L708 880Z', '#7a5450', 0),
    box(312, 618, 118, 104, 4, wood) + box(321, 627, 100, 86, 0, LAMPLIGHT),
    stroke('M371 622V718M316 670H426', wood, 6) +
      solid('M300 692l134-52l8 20l-134 52Z', '#8a6a58', 0),
    shape('M0 900Q240 850 420 880T1000 880V1334H0Z', SNOW),
    shape('M612 884H668L760 1204H290Z', '#f6ecdc'),
    stroke(
      'M60 930v-80M110 924v-90M160 920l8-76M40 880l150-12M850 920v-84M906 926l-8-80M830 866l130 10',
      wood,
      12,
    ),
  ];
  // The sky is left free for the narration.
  return backdrop(
    box(0, 0, 1000, 1334, 0, NIGHT),
    disc(690, 108, 74, '#2c3866') + disc(690, 108, 48, '#fdf3c8'),
    moved('translate(0 130)', ...outskirts),
  );
}

export default pictures({
  hall: mansionHall(),
  door: mansionDoor(),
  oldHouse: oldHouse(),

  hero: icon(face(INJURED_HERO)),
  wife: icon(face(PREGNANT_WIFE)),
  mother: icon(face(MOTHER)),
  brother: icon(face(BROTHER)),
  sister: icon(face(SISTER)),
  ruinedHero: cutOut(4, -232, 220, posed(RUINED_HERO)),
  foot: cutOut(-2, -24, 70, posed(INJURED_HERO, {}, false)),
  phoneClue: cutOut(0, -20, 72, moved('rotate(12 0 -20)', PHONE)),
  liveStream: liveStream(),

  phone: part(56, PHONE),
  scissors: part(
    90,
    moved('translate(0 -26)', mirrored(0, moved('rotate(22)', BLADE)), disc(0, 0, 4, GOLD)),
  ),
  watch: part(
    60,
    solid(slab(-7, -54, 14, 58), GOLD, 0),
    solid(round(0, -28, 17), GOLD, 0) +
      disc(0, -28, 12, '#fff') +
      stroke('M0-36V-28L6-25', '#4a2420', 2.4),
  ),
  scrap: combine(
    64,
    44,
    solid('M4 16L24 4L32 14L58 8L52 24L60 36L30 32L16 41L14 28Z', '#a9d0f0', 3),
  ),
  suitcase,
});
