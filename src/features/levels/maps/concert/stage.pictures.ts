import { lighter } from '../../../../../art/colour';
import { combine, pictures, place } from '../../../../../art/drawing';
import { thing } from '../../../../../art/emoji';
import { note } from '../../../../../art/notices';
import { down } from '../../../../../art/paint';
import { GOLD, inside, moved, round, slab, solid } from '../../../../../art/people/part';
import {
  box,
  disc,
  faint,
  label,
  mirrored,
  oval,
  repeat,
  shape,
  stroke,
} from '../../../../../art/shapes';

const RED = '#cf3b35';
const NEON = ['#ff6fa5', '#ffe066', '#5fe3d0', '#8fb4ff'];
const neon = (i: number) => NEON[i % NEON.length] as string;

const cloud = (x: number, y: number, size: number, fill: string) =>
  moved(
    `translate(${x} ${y}) scale(${size})`,
    shape('M-70 20a22 22 0 0 1 8-42a30 30 0 0 1 54-14a26 26 0 0 1 46 12a22 22 0 1 1 22 44Z', fill),
    stroke('M-30 4a12 12 0 1 1 16-12M26 6a9 9 0 1 0-10-12', '#00000022', 4),
  );

const sky =
  box(0, 0, 1000, 900, 0, '#241a4d') +
  repeat(46, (i) => disc((i * 217) % 1000, (i * 83) % 150, 1.5 + (i % 3), '#fff3c4')) +
  disc(950, 56, 40, '#ffefb0');

/** The screen behind the band: a setting sun, and the mountains on the way west. */
const screen = inside(
  slab(60, 320, 880, 350),
  box(60, 320, 880, 350, 0, '#6a2f9e'),
  repeat(9, (i) =>
    moved(`rotate(${i * 20 - 80} 500 620)`, shape('M500 620L452 60H548Z', '#8440b8')),
  ),
  disc(500, 600, 215, '#b453b8'),
  disc(500, 600, 170, '#f0779c'),
  disc(500, 600, 125, '#ffb066'),
  shape(
    'M60 670V520q40-130 80-10q40-70 80 60q60-90 110 40q80-40 170 30q90-70 170-30q50-130 110-40q40-130 80-60q40-120 80 10V670Z',
    '#3d2478',
  ),
  cloud(250, 385, 0.7, '#c79be8') + cloud(815, 385, 0.6, '#c79be8'),
);

const lantern = (x: number, y: number) =>
  stroke(`M${x} ${y - 60}v120`, GOLD, 4) +
  solid(round(x, y, 36, 30), '#ff5a48', 5, stroke(round(x, y, 18, 30), '#ffb066', 2)) +
  box(x - 15, y - 35, 30, 9, 3, GOLD) +
  box(x - 15, y + 26, 30, 9, 3, GOLD);

const gate =
  mirrored(500, solid(slab(26, 230, 48, 450), RED, 8) + lantern(118, 385)) +
  solid(
    'M-10 150Q60 190 130 120H870Q940 190 1010 150Q980 236 900 236H100Q20 236-10 150Z',
    '#1f8a86',
    8,
    repeat(26, (i) => stroke(`M${i * 40} 120l${(i - 12.5) * 1.6} 120`, '#166b6e', 5)),
  ) +
  solid(slab(40, 232, 920, 104), RED, 0) +
  box(56, 256, 888, 70, 8, '#160f2e') +
  repeat(30, (i) => disc(65 + i * 30, 336, 6, neon(i))) +
  solid('M290 172H710l18 38l-18 38H290l-18-38Z', GOLD, 0) +
  solid('M297 180H703l14 30l-14 30H297l-14-30Z', '#8f1f2c', 0) +
  label('西游演唱会', 436, 228, 48, '#ffe9a0') +
  label('第81站', 636, 222, 32, '#fff');

const speaker =
  solid(slab(22, 570, 132, 220), '#3a3350', 8) +
  repeat(2, (i) => {
    const y = 628 + i * 102;
    return disc(88, y, 45, '#1d1830') + disc(88, y, 34, '#585072') + disc(88, y, 14, GOLD);
  });

/** The pig's rake, and the luggage that the porter has put down. */
const belongings =
  stroke('M330 700L312 500', '#8a6248', 7) +
  stroke(
    `M280 503L344 497${repeat(9, (i) => `M${280 + i * 8} ${503 - i * 0.75}l-2-20`)}`,
    '#c9cfdd',
    4,
  ) +
  solid(
    slab(650, 640, 74, 58),
    '#b9783f',
    5,
    stroke('M650 656H724M668 640V698M706 640V698', '#7d4a22', 3),
  ) +
  solid(round(687, 622, 28, 20), '#4f8fd6', 4);

const boards =
  shape('M40 660H960L1000 812H0Z', '#e3a565') +
  repeat(13, (i) => stroke(`M${40 + i * 76.7} 662L${i * 83.3} 812`, '#c98748', 3)) +
  box(40, 660, 920, 12, 0, '#b87440') +
  faint(0.35, oval(500, 765, 380, 42, '#fff3c4')) +
  belongings +
  mirrored(500, speaker) +
  note(100, 660, -6, '严禁点播', '紧箍咒') +
  note(902, 660, 5, '返场加收', '斋饭一顿') +
  box(0, 812, 1000, 80, 0, '#8f1f2c') +
  box(0, 808, 1000, 14, 0, GOLD) +
  repeat(
    10,
    (i) => shape(`M${i * 100} 822q50 50 100 0Z`, RED) + disc(i * 100 + 50, 815, 9, '#fffbe6'),
  );

const ground =
  box(0, 890, 1000, 444, 0, '#544584') +
  repeat(40, (i) => {
    const [row, column] = [Math.floor(i / 8), i % 8];
    return box(column * 140 - (row % 2) * 70 + 4, 1010 + row * 66, 132, 58, 14, '#5e4f90');
  }) +
  repeat(70, (i) =>
    moved(
      `translate(${(i * 379) % 1000} ${1030 + ((i * 137) % 300)}) rotate(${i * 50})`,
      box(0, 0, 11, 5, 1, neon(i)),
    ),
  );

/** Ears, horns and hats that tell the fans apart from behind. */
const HEADS: [fur: string, top: (fur: string) => string][] = [
  ['#b5773f', (fur) => mirrored(0, solid(round(-34, 2, 13), fur, 0))],
  ['#f3eef6', (fur) => mirrored(0, solid(round(-15, -46, 9, 27), fur, 0))],
  ['#4a3a48', (fur) => solid(round(0, -38, 15), fur, 0) + stroke('M-24-40H24', GOLD, 4)],
  ['#6fb58a', () => mirrored(0, solid('M-26-16L-32-52L-10-28Z', '#fff0cf', 0))],
  ['#f0954a', (fur) => mirrored(0, solid('M-31-8L-30-48L-4-28Z', fur, 0))],
  ['#ffd6b8', (fur) => mirrored(0, solid(round(-32, 6, 7, 11), fur, 0))],
  ['#5a5470', (fur) => mirrored(0, solid(round(-24, -26, 13), fur, 0))],
];
const COATS = ['#8a4a9e', '#3f6fb0', '#b0486a', '#2f8a86', '#a8743a'];

function fan(x: number, y: number, n: number): string {
  const [fur, top] = HEADS[n % HEADS.length] as (typeof HEADS)[number];
  const coat = COATS[n % COATS.length] as string;
  const side = n % 2 ? 1 : -1;
  const stick = `M${side * 44}-6l${side * 10}-46`;
  return moved(
    `translate(${x} ${y})`,
    faint(0.35, stroke(stick, neon(n), 18)) + stroke(stick, lighter(neon(n), 0.4), 8),
    stroke(`M${side * 28} 44L${side * 44} 0`, coat, 16) + disc(side * 44, -4, 9, fur),
    solid('M-36 92Q-42 26 0 26Q42 26 36 92Q0 102-36 92Z', coat, 6),
    top(fur) + solid(round(0, 0, 32), fur, 5),
  );
}

const placard = (words: string, x: number, y: number, turn: number, colour: string) =>
  moved(
    `translate(${x} ${y}) rotate(${turn})`,
    stroke('M0 0V80', '#8a6248', 6),
    box(-70, -24, 140, 48, 10, colour) + box(-66, -20, 132, 40, 7, '#241a4d'),
    label(words, 0, 11, 30, colour),
  );

const fans = (count: number, from: number, first: number) =>
  repeat(count, (i) => fan(from + i * 92, 110 + ((i * 7) % 3) * 7, first + i * 3));

const basket =
  repeat(3, (i) => place(thing('peach', { size: 54 }), 252 + i * 40, 30 - (i % 2) * 18)) +
  solid('M250 70H392L380 104H262Z', '#d9a55c', 4, stroke('M250 82H392M256 93H386', '#b9843f', 3));

const COAT = { fill: '#fff', shade: '#dcd8f0', line: '#8a80b0' };

/** From the front, with sunglasses, and a raised hoof on either side. */
const horse =
  mirrored(
    0,
    stroke('M-20 118L-46 92', COAT.line, 17) +
      stroke('M-20 118L-46 92', '#fff', 13) +
      disc(-48, 88, 9, '#5a5470'),
  ) +
  solid('M-22 70H22L30 136Q0 146-30 136Z', COAT, 5) +
  mirrored(0, solid('M-26 32Q-36 14-28 2Q-14 10-12 24Z', COAT, 0)) +
  solid('M-28 40Q-28 16 0 16Q28 16 28 40L23 80H-23Z', COAT, 4) +
  solid(round(0, 86, 27, 19), '#ffd9d9', 3) +
  solid('M-14 20Q-10 0 8 4Q20 12 14 34Q8 24 2 34Q-4 24-12 30Z', '#6fc8f0', 2) +
  mirrored(
    0,
    shape('M-30 40H0V46H-4Q-6 60-17 60Q-28 60-30 40Z', '#241a2d') + disc(-10, 81, 3, '#a85a62'),
  ) +
  stroke('M-12 93Q0 101 12 93', '#a85a62', 2.5);

export default pictures({
  stage: { ...combine(1000, 1334, sky, screen, gate, boards, ground), scale: 1.25 },
  backRow: combine(
    1000,
    220,
    placard('猴哥最帅', 300, 36, -7, neon(1)),
    placard('师父看我', 790, 48, 6, neon(0)),
    fans(11, 40, 0),
  ),
  frontRow: combine(1000, 220, placard('少吃点吧', 75, 44, 5, neon(2)), fans(12, -6, 4)),
  stall: combine(
    420,
    240,
    oval(210, 226, 205, 14, '#00000033'),
    place(thing('dango', { size: 70, turn: -40 }), 4, 34) +
      place(thing('teapot', { size: 74 }), 54, 36),
    basket,
    solid(slab(16, 112, 388, 114), '#b9783f', 8),
    solid(
      'M40 118H380V196l-21 14l-21-14l-22 14l-21-14l-21 14l-21-14l-22 14l-21-14l-21 14l-21-14l-22 14l-21-14l-21 14l-21-14l-22 14l-21-14Z',
      RED,
      0,
    ),
    solid(slab(4, 100, 412, 20), '#e3a565', 4),
    label('火焰山小吃', 244, 156, 36, '#ffe9a0') + label('本店不卖唐僧肉', 244, 191, 30, '#fff'),
  ),
  lowTable: combine(
    170,
    80,
    oval(85, 68, 82, 11, '#00000033'),
    place(thing('mouse', { size: 44 }), 62, 32),
    mirrored(85, solid(slab(22, 24, 16, 44), '#b9783f', 3)),
    solid(round(85, 22, 80, 19), '#e3a565', 4),
  ),
  board: combine(
    130,
    150,
    stroke('M30 90L20 146M100 90L110 146', '#8a6248', 8),
    solid(slab(4, 4, 122, 104), '#f6e3b4', 4),
    label('黄牛票', 65, 48, 34, RED) + label('只收金子', 65, 86, 24, '#5a4038'),
  ),
  cloud: combine(130, 70, cloud(68, 48, 0.75, '#e6d4fa')),
  /** The white horse, who is the band's drummer. */
  drummer: combine(
    220,
    180,
    moved('translate(110 0)', horse),
    repeat(6, (i) => disc(35 + i * 30, 152 + (i % 2) * 4, i % 5 ? 23 : 18, '#e6d4fa')),
    place(thing('drum', { size: 64 }), 14, 84),
    place(thing('drum', { size: 64, flip: true }), 142, 84),
  ),
  'soft/beam': {
    ...combine(
      260,
      480,
      shape('M108 0H152L250 440H10Z', down('#fff6c8cc', '#fff6c844')),
      oval(130, 442, 122, 30, '#fff6c8aa'),
    ),
    scale: 0.5,
  },
});
