/** From noon on the cliff to nightfall on the boat. */
import { backdrop } from '../../../../../art/backdrops';
import { darker, lighter } from '../../../../../art/colour';
import { centred, pictures, place } from '../../../../../art/drawing';
import { couplet, plaque } from '../../../../../art/notices';
import { cloud } from '../../../../../art/outdoors';
import { moved, round, slab, solid } from '../../../../../art/people/part';
import { box, disc, faint, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';

const [ROCK, WOOD, RED, FOAM, BONE] = ['#d08c5c', '#a8744c', '#e2574c', '#e8fcfc', '#fff3da'];

const flying = (x: number, y: number) => stroke(`M${x} ${y}q14-16 26 0q12-16 26 0`, '#fff', 5);

const gull = centred(
  130,
  130,
  stroke('M-4 36V62h-12M14 36V62h-12', '#f4a03c', 5),
  solid('M-34-30Q-30-56-8-52T10-14Q36-10 62-14Q50 44 0 42Q-42 36-34-30Z', '#fff', 6),
  solid('M-4 2Q30-4 56 6Q30 36-4 18Z', '#a8b4c8', 3),
  solid('M-32-36L-62-26L-32-20Z', '#ffc03c', 0),
  disc(-20, -34, 4, '#3c2c3c') + stroke('M-28-39l16-5', '#3c2c3c', 3),
);

/** The water is lighter towards the horizon, and its waves smaller. */
const seascape = (sky: string, water: string, horizon: number, ...inTheSky: string[]) =>
  box(0, 0, 1000, horizon, 0, sky) +
  repeat(9, (i) => disc(i * 130, horizon - 50 - (i % 3) * 26, 110, lighter(sky, 0.25))) +
  repeat(12, (i) => disc(i * 90, horizon + 10 - (i % 2) * 20, 60, lighter(sky, 0.5))) +
  inTheSky.join('') +
  repeat(4, (i) => {
    const edge = i ? repeat(10, () => `q50 ${i * 12} 100 0`) : 'H1000';
    return shape(`M0 ${horizon + i * i * 60}${edge}V1334H0Z`, darker(water, i * 0.07));
  }) +
  repeat(30, (i) => {
    const crest = `q${6 + i / 2} ${4 + i / 3} ${12 + i} 0`;
    return stroke(
      `M${(i * 233) % 980} ${horizon + 24 + i * 26}${crest}${crest}`,
      lighter(water, 0.5),
      4,
    );
  });

/** Slanting beds of stone, to be painted onto a cliff. */
const strata = (top: number, rows: number) =>
  repeat(rows, (i) => {
    const bed = `M-20 ${top + i * 130}l230 20l90-14l120 34l280 10v48l-290-8l-110-26l-100 16l-220-24Z`;
    return shape(bed, i % 2 ? '#b87450' : '#e4ac74');
  });

const tuft = (x: number, y: number) =>
  solid(`M${x} ${y}l-12-26l18 14l6-26l8 26l16-14l-10 26Z`, '#5cac50', 0);

const lighthouse =
  solid(
    'M226 660L244 380H306L324 660Z',
    '#fff',
    10,
    repeat(3, (i) => box(200, 416 + i * 90, 140, 44, 0, RED)),
  ) +
  solid(slab(250, 326, 50, 46), '#ffe08c', 0) +
  solid('M238 328L275 288L312 328Z', RED) +
  solid(slab(230, 368, 90, 14), '#4a5474', 0);

const plane =
  stroke('M590 196H650', '#fff', 2) +
  solid('M330 172q65-16 130 0t130 0v52q-65 16-130 0t-130 0l20-26Z', '#fff3da', 0) +
  label('碧海欢迎您', 470, 211, 36, '#2c84c4') +
  solid('M646 166h16l16 18H740Q770 198 740 212H664Z', RED) +
  solid('M700 198h26l-22 34h-18Z', '#ffd84a', 0) +
  stroke('M760 176v44', '#fff', 4);

/** It ends where she has climbed through. */
const railing =
  repeat(5, (i) => solid(slab(20 + i * 92, 730, 18, 130), '#fff', 4)) +
  stroke('M0 756H400l40 50M0 806H396', '#a8b4c8', 9) +
  repeat(9, (i) => shape(`M${40 + i * 42} 752h10l8 44l-14-6Z`, RED));

const fossil =
  stroke(
    `M200 1000q50-50 110-30${repeat(4, (i) => `M${218 + i * 22} ${972 - i * 4}q-6 24 4 44`)}`,
    BONE,
    7,
  ) +
  solid('M296 946q50-20 66 16l-40 10l34 12q-30 18-56-4Z', BONE, 0) +
  disc(318, 956, 6, '#8c5838');

const farIsland = (x: number, y: number) =>
  shape(`M${x - 60} ${y}q60-40 120 0Z`, '#f8d898') +
  stroke(`M${x} ${y - 16}q0-30 10-48`, WOOD, 6) +
  stroke(`M${x - 20} ${y - 56}q14-18 30-8q18-12 32 8M${x - 6} ${y - 82}l16 18l18-18`, '#4ca05c', 8);

const frond = (turn: number, i: number) =>
  moved(
    `translate(350 330) rotate(${turn})`,
    solid(
      'M0 0Q130-110 280 24L226 4L222 26L176-6L166 22L122-10L108 18L70-6Z',
      i % 2 ? '#3c8c5c' : '#54a85c',
      5,
    ),
  );

const palm =
  solid(
    'M170 920Q170 560 330 330L366 344Q240 580 250 920Z',
    WOOD,
    12,
    stroke(
      repeat(11, (i) => `M150 ${380 + i * 48}l230 50`),
      '#845434',
      4,
    ),
  ) +
  [-200, -160, -120, -76, -36, 2, 130].map(frond).join('') +
  solid(round(326, 366, 27), '#7c5034') +
  solid(round(374, 368, 25), '#7c5034');

const starfish = (x: number, y: number) =>
  solid(`M${x} ${y}l8 18l22-2l-14 16l8 20l-22-10l-18 12l2-22l-16-12l22-4Z`, '#f8809c', 3);

const wheelhouse =
  solid(slab(-10, 330, 400, 560), '#dce0f0', 0, box(0, 780, 400, 110, 0, '#4c7cac')) +
  solid(slab(-10, 300, 430, 40), RED) +
  solid(slab(206, 380, 150, 140), '#ffe08c', 0) +
  stroke(`${round(280, 480, 40)}M280 426v92M226 480h108M242 442l76 76M318 442l-76 76`, WOOD, 7) +
  box(196, 516, 170, 16, 4, '#4c7cac') +
  plaque('禁止自拍', 290, 546, 32, '#c8382e');

const fishCrate =
  repeat(5, (i) =>
    moved(
      `translate(${574 + i * 46} 1226) rotate(${i * 14 - 24})`,
      solid('M0 30Q-26-10-4-40L-18-62H18L4-40Q26-10 0 30Z', i % 2 ? '#f8a078' : '#a8d0e8', 4),
    ),
  ) +
  solid(slab(540, 1226, 260, 108), '#4c8cc8', 8) +
  label('今日捞到', 670, 1270, 30, '#fff') +
  label('鱼五条 人一个', 670, 1312, 30, '#ffe08c');

export default pictures({
  clifftop: backdrop(
    seascape(
      '#5cc0f4',
      '#34bcd8',
      600,
      cloud(900, 300, 90, '#fff'),
      flying(400, 310),
      flying(470, 280),
    ),
    farIsland(750, 604),
    solid('M-20 640Q200 590 340 650Q420 720 470 860H-20Z', '#6cb45c', 10) + lighthouse + plane,
    repeat(6, (i) => disc(410 + (i % 3) * 22, 1230 + i * 20, 26, FOAM)),
    solid(
      'M-20 900H580L664 980L590 1030L500 1060L440 1130L410 1220L440 1350H-20Z',
      ROCK,
      22,
      strata(1030, 3),
    ),
    solid(
      'M-20 810Q300 790 520 860Q630 900 670 970l-36 20l-20-10l-30 30l-40-12l-40 26l-50-14l-50 24l-60-18l-70 20l-80-16H-20Z',
      '#8ccc5c',
      10,
    ),
    railing,
    solid(
      'M420 950q20-36 100-30t116 44q-10 22-40 14v34q-10 12-18 0v-30q-150 20-158-32Z',
      '#2c8454',
      0,
    ),
    stroke('M540 964h44M450 966h24', '#b4f4d0', 5),
    tuft(200, 1000) + tuft(350, 990) + tuft(80, 960),
    repeat(7, (i) => disc(110 + i * 44, 930 + (i % 3) * 22, 7, i % 2 ? '#fff' : '#ffd84a')),
    repeat(4, (i) => solid(`M${520 + (i % 2) * 26} ${1076 + i * 34}l14-6l8 12l-14 8Z`, ROCK, 0)),
    moved('rotate(4 310 1100)', label('网红打卡崖', 310, 1112, 42, '#b8302c')),
  ),
  cliff: backdrop(
    seascape('#8cccec', '#4cd0cc', 480, cloud(730, 320, 80, '#fff'), flying(620, 380)),
    farIsland(740, 484),
    shape('M560 790q-10-70 90-90t190 10t30 120t-150 60t-160-100Z', '#2ca0c8'),
    shape('M596 790q0-50 80-62t140 30t-40 90t-180-58Z', '#1c6cb0'),
    faint(0.5, shape('M640 800q40-44 100-10l34-20l-8 26l14 20l-38-8q-60 30-102-8Z', '#143c7c')),
    solid(
      'M-20-20H560L520 170L470 300L380 400L350 520L376 660L350 820L400 900L380 1040L330 1350H-20Z',
      ROCK,
      26,
      strata(60, 10),
    ),
    // Her own skid marks.
    stroke('M300 380q20 120 6 250M322 380q18 120 4 240M278 400q18 110 6 210', '#8c5838', 4),
    couplet('回头是岸', 234, 430, 40, '#e4ac74', '#b8302c'),
    fossil + tuft(440, 200) + tuft(250, 330),
    solid('M150 800H310L280 836L190 850Z', '#b87450'),
    place(gull, 196, 690, { width: 104, flip: true }),
    solid(
      'M196 772H304Q296 808 250 808T196 772Z',
      '#c8a050',
      0,
      stroke('M196 780l90 20M304 780l-90 20', '#8c6430', 3),
    ),
  ),
  island: backdrop(
    seascape(
      '#f8846c',
      '#5c9cc0',
      540,
      disc(600, 520, 84, '#ffe08c'),
      cloud(750, 400, 70, '#ffd0b0'),
      flying(690, 310),
    ),
    repeat(4, (i) => box(520 + i * 18, 552 + i * 20, 160 - i * 36, 8, 4, '#ffd08c')),
    shape('M-20 780Q300 720 480 820T860 940T820 1334H-20Z', '#9ce0d8'),
    shape('M-20 810Q300 750 470 850T820 960T790 1334H-20Z', FOAM),
    solid('M-20 830Q300 770 460 870T790 976T760 1350H-20Z', '#f8d898', 14),
    palm,
    moved('translate(460 1140) scale(1 0.62) skewX(-12)', label('SOS', 0, 0, 110, '#c8945c')),
    starfish(740, 1200) + starfish(330, 1230) + tuft(200, 930) + tuft(250, 924),
    repeat(9, (i) => oval(180 + ((i * 173) % 560), 1040 + ((i * 71) % 270), 7, 4, '#dcb070')),
  ),
  deck: backdrop(
    seascape('#48448c', '#3c64a8', 420, disc(720, 250, 50, '#fff3c8')),
    repeat(14, (i) => disc(120 + ((i * 311) % 800), 110 + ((i * i * 37) % 170), 3, '#fff3c8')),
    faint(0.5, farIsland(740, 424)),
    solid(slab(-10, 860, 1020, 490), '#c08c5c', 0),
    stroke(
      repeat(13, (i) => `M${i * 80 + 20} 860L${i * 130 - 280} 1334`),
      '#9c6c44',
      4,
    ),
    solid(slab(-10, 740, 1020, 130), '#4c7cac', 0) + solid(slab(-10, 720, 1020, 28), '#fff'),
    stroke(
      repeat(6, (i) => `M${440 + i * 26} 724l70 130M${570 + i * 26} 724l-130 130`),
      '#b4dcb4',
      3,
    ),
    wheelhouse,
    faint(0.25, oval(460, 1170, 320, 130, '#ffe08c')),
    stroke('M0 110Q300 250 640 120T1000 110', '#2c2850', 4),
    repeat(7, (i) =>
      disc(40 + i * 90, 194 - (i - 3) ** 2 * 6.4, 13, i % 2 ? '#ffe08c' : '#f8946c'),
    ),
    fishCrate,
  ),
});
