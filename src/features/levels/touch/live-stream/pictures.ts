import { centred, combine, pictures, place } from '../../../../../art/drawing';
import { thing, thingAt } from '../../../../../art/emoji';
import { print } from '../../../../../art/fabrics';
import { halo } from '../../../../../art/furniture';
import { inked, rod, slab, spot } from '../../../../../art/map';
import { head, moved, round, solid } from '../../../../../art/people/part';
import { box, disc, label, mirrored, oval, repeat, stroke } from '../../../../../art/shapes';
import { bicycle, sportsCar } from '../../../../../art/vehicles';

const GOLD = '#ffcf40';
const WOOD = '#a07c58';
const INK = '#3a3048';
const PEARL = '#fff6fa';

const newspaper = (x: number, y: number, turn: number, words: string) =>
  moved(
    `translate(${x} ${y}) rotate(${turn})`,
    slab(0, 0, 112, 122, '#ece4cc'),
    label(words, 56, 32, 25, '#584c48'),
    print(12, 50, 88, 5),
  );
const flute = (x: number, y: number) =>
  rod(`M${x} ${y}v-16m-8 16h16`, '#d8f4ff', 2) +
  inked(`M${x - 16} ${y - 34}h32q0 18-16 18t-16-18Z`, '#ffe070');
const onAir = (y: number) =>
  box(-39, y, 78, 30, 8, '#f03858') + label('直播中', 0, y + 23, 24, '#fff');

export default pictures({
  rocket: centred(
    130,
    150,
    moved(
      'rotate(30)',
      inked('M-16 40Q-14 62 0 74Q14 62 16 40Z', '#ffb030'),
      mirrored(0, solid('M-22 0Q-50 22-42 52L-18 36Z', '#f04868', 0)),
      solid(
        'M0-74Q44-30 22 42H-22Q-44-30 0-74Z',
        '#ffffff',
        6,
        box(-40, -80, 80, 40, 0, '#f04868'),
      ),
      spot(0, -10, 15, GOLD) + disc(0, -10, 9, '#58c0f8'),
    ),
  ),
  giftBar: centred(
    580,
    130,
    slab(-286, -58, 572, 116, '#48305c', 40),
    label('榜一大哥', -190, -6, 32, GOLD) + label('就是你', -190, 32, 28, '#e8d8f8'),
    label('火箭', 190, -6, 32, GOLD) + label('管够', 190, 32, 28, '#e8d8f8'),
  ),

  paperedWindow: centred(
    270,
    300,
    slab(-126, -138, 252, 276, WOOD, 3) + box(-114, -126, 228, 252, 0, '#485068'),
    newspaper(-112, -126, 2, '晚报') +
      newspaper(4, -120, -4, '招工') +
      newspaper(-116, 6, -3, '寻猫'),
    inked('M6 4H114V70L84 50L70 96L44 70L6 124Z', '#ece4cc'),
    rod('M0-130V130M-120 0H120', WOOD, 7),
  ),
  window: centred(
    290,
    320,
    slab(-128, -140, 256, 280, PEARL, 6),
    box(-114, -126, 228, 252, 0, '#a8e4ff') + disc(70, -84, 22, '#ffe468'),
    repeat(4, (i) => box(-112 + i * 57, -50 + (i % 2) * 30, 50, 90, 3, '#8cc4ec')),
    box(-114, 20, 228, 40, 0, '#84cc70') + box(-114, 50, 228, 76, 0, '#d8d4dc'),
    slab(-138, 126, 276, 16, PEARL, 5) + rod('M-136-144H136', GOLD, 8),
  ),
  /** Not quite drawn. */
  curtain: centred(
    256,
    290,
    solid(
      `M-124-140H124V132${'q-15.5 14-31 0'.repeat(7)}Q-88-20-124-140Z`,
      '#9c68e0',
      0,
      stroke(
        repeat(7, (i) => `M${i * 31 - 93}-140V140`),
        '#8450c8',
        7,
      ),
    ),
  ),
  bicycle: combine(170, 112, place(bicycle('#a86040'), 0, 0, { width: 170 })),
  car: combine(196, 78, place(sportsCar('#ff5890'), 0, 0, { width: 196 })),

  // The phone is held at y = -140.
  sticks: centred(
    200,
    500,
    oval(0, 234, 76, 12, '#0003'),
    rod('M0 140L-6 30L2-70M-30-84L2-60L30-86M-58 232L8 120M60 234L-10 122M4 130V240', WOOD, 9),
    stroke('M-14 126l26 6m-26 4l26 6M-16 26l20 4m-20 5l20 4', '#e8dcc0', 5),
  ),
  ringLight: centred(
    250,
    530,
    oval(0, 234, 76, 12, '#0003'),
    halo(0, -140, 122, 0.3),
    rod('M0-80V150M-60 232L0 150L60 232M0 150V240', GOLD, 8),
    rod(round(0, -140, 88), '#ffffff', 20),
  ),
  oldPhone: centred(
    90,
    140,
    slab(-41, -66, 82, 132, '#686070', 10) + box(-33, -56, 66, 104, 2, '#a8bcac'),
    stroke('M10 10L-33-14M10 10L33-20M10 10L-20 48M10 10L33 34M10 10L0-30', '#fff', 2),
    onAir(-60),
  ),
  phone: centred(
    96,
    146,
    slab(-44, -69, 88, 138, GOLD, 14) + box(-38, -63, 76, 126, 10, '#ffd8f0'),
    thingAt('growing-heart', -28, -20, 56),
    onAir(-60),
  ),

  brokenTable: centred(
    210,
    270,
    oval(0, 120, 96, 12, '#0003'),
    rod('M-68 10L-74 118M66 20V66', WOOD, 11),
    repeat(3, (i) => slab(42 + (i % 2) * 6, 68 + i * 18, 48, 17, '#b8684c', 2)),
    moved(
      'rotate(5)',
      solid('M-80-18H80L96 8L60 10L50 0L42 24H-96V8Z', WOOD, 4),
      thingAt('steaming-bowl', -50, -84, 84),
    ),
  ),
  feast: centred(
    210,
    270,
    oval(0, 120, 96, 12, '#0003'),
    mirrored(0, rod('M-60 30q-22 30-4 54t-12 34', GOLD, 9)),
    solid(`M-96 0V44${'q16 18 32 0'.repeat(6)}V0Z`, '#ff9cc8', 4) +
      solid(round(0, 0, 96, 24), PEARL, 3),
    thingAt('birthday-cake', -14, -98, 104) +
      place(thing('lobster', { size: 84, turn: -60 }), -92, -58),
  ),
  brokenCabinet: centred(
    190,
    360,
    solid('M-82-170H82V160H64V174H48V160H-48V174H-64V160H-82Z', WOOD, 6),
    box(-70, -156, 140, 304, 0, '#504038'),
    slab(-70, -156, 68, 304, '#b8946c', 2) +
      moved('rotate(7 4-156)', slab(10, -150, 64, 290, '#ac8860', 2)),
    moved('rotate(-20)', slab(-62, -40, 110, 22, '#d0b084', 2)) + disc(-14, 40, 5, INK),
  ),
  cabinet: centred(
    190,
    360,
    solid('M-82-170H82V174H-82Z', PEARL, 6) + slab(-90, -176, 180, 16, GOLD, 5),
    slab(-70, -148, 140, 206, '#6c3c8c', 6) + box(-70, -24, 140, 8, 0, GOLD),
    repeat(3, (i) => thingAt('bottle-with-popping-cork', -70 + i * 40, -4, 60)),
    mirrored(0, slab(-70, 72, 66, 88, '#ffe0ec', 6) + spot(-14, 114, 5, GOLD)),
  ),
  chippedGlass: centred(
    80,
    110,
    rod('M0 10V48m-20 0h40', '#c8d4d0', 5),
    solid('M-30-46l14 16l10-16l14 24l10-24h12Q34 10 0 14Q-34 10-30-46Z', '#c8d4d0', 4),
    moved('rotate(-20)', slab(-20, -14, 44, 13, '#e8c088', 4)),
  ),
  champagne: centred(
    130,
    120,
    repeat(3, (i) => flute(i * 40 - 40, 52)) + flute(-20, 17) + flute(20, 17) + flute(0, -18),
  ),
  wok: centred(
    160,
    150,
    rod('M10 70V20', WOOD, 9),
    moved(
      'rotate(-35)',
      rod('M50-4h26', WOOD, 9),
      solid('M-54-6Q-46 36 0 36T54-6Z', '#585460', 5),
      inked(round(0, -6, 54, 14), '#787480'),
      rod('M0-4V-48m-12 0h24', '#c8c8d0', 3),
    ),
  ),
  dish: centred(
    190,
    170,
    inked('M-14 72L12 10L42 72Z', GOLD),
    moved(
      'rotate(-35)',
      solid('M-68-6Q-56 44 0 44T68-6Z', PEARL, 6),
      inked(round(0, -6, 68, 18), '#d8ecff'),
      rod('M-36-6L0-44L36-6', GOLD, 3),
      spot(0, -44, 7, '#f04868'),
      stroke('M-16-60q16-12 32 0M-30-72q30-22 60 0', '#30b8f0', 6),
    ),
  ),

  catEars: head(
    rod('M-56-14Q-52-72 2-72T58-20', '#ffffff', 6),
    mirrored(
      2,
      solid('M-46-52L-50-98L-12-72Z', '#ffffff', 0) + inked('M-40-62L-42-84L-24-72Z', '#ff9cc8'),
    ),
    solid(round(-54, 6, 15, 22), '#ff9cc8', 3),
  ),
  stubble: centred(
    70,
    70,
    oval(0, 0, 28, 33, '#d0e898'),
    stroke(
      repeat(6, (i) => `M${(i % 3) * 8 - 14} ${i * 5 - 16}q14-8 16 4t14 6`),
      INK,
      3,
    ),
  ),
  rose: thing('cherry-blossom', { size: 50 }),

  /** The screen is 360 by 560; the count lies over its foot. */
  liveRoom: centred(
    420,
    640,
    slab(-200, -310, 400, 620, INK, 40) + box(-184, -294, 368, 588, 28, '#c8b8f0'),
    moved('translate(-126 -274)', onAir(0)),
    stroke('M130-274l30 30m0-30l-30 30', INK, 7),
  ),
  countPlate: centred(
    368,
    190,
    box(-184, -94, 368, 188, 28, '#48305c'),
    slab(-164, -76, 328, 96, '#fff4c8', 30),
  ),
});
