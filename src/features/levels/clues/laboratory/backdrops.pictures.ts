/*
 * Paints the places of the story: the road by night, the gate, the yard with its door shut or
 * open, the laboratory, and the gate again at dawn. The sky, the building and the grounds are
 * separate pieces, so that night and dawn differ in colour but not in layout. Night scenes pass
 * their pieces through a tint, while dawn uses them untinted. Positions matter beyond these
 * drawings, because the scenes place people and clues on them by number.
 */
import { backdrop, room } from '../../../../../art/backdrops';
import { type Colour, LAMPLIGHT, underLight } from '../../../../../art/colour';
import { pictures } from '../../../../../art/drawing';
import { halo } from '../../../../../art/furniture';
import { plaque } from '../../../../../art/notices';
import { moved, slab, solid } from '../../../../../art/people/part';
import { item } from '../../../../../art/people/photo';
import { box, disc, faint, oval, repeat, shape, stroke } from '../../../../../art/shapes';

const NIGHT = '#222c54';
const MOONLIGHT = '#94a0d4';
/**
 * The same green for the puddles in the yard and the light that falls from the open door.
 */
const GLOW = '#a8f060';

/**
 * Halo and orb share a centre that does not depend on the colours, so the moon stays where it is
 * while the gate fades in over the road.
 */
const sky = (colour: Colour, orb: Colour) =>
  box(0, 0, 1000, 1334, 0, colour) + halo(720, 200, 130, 0.08) + disc(720, 200, 56, orb);

/** Its door stands on y = 800. */
const institute = (windows: Colour) =>
  solid(slab(330, 380, 620, 420), '#d0d4d0', 12) +
  solid(slab(310, 356, 660, 30), '#8c949c') +
  repeat(5, (i) => solid(slab(366 + i * 116, 410, 76, 76), i % 2 ? windows : '#4c5c78', 0)) +
  plaque('生物实验室', 590, 506, 40, '#34605c') +
  solid(slab(490, 590, 200, 210), '#7c8c9c', 6) +
  stroke('M590 590V800', '#3c4858', 5) +
  item('biohazard', 410, 660, 84);

/**
 * The scene at the gate places its crow at (330, 452) by number, so moving these boughs means
 * moving the crow.
 */
const deadTree =
  stroke('M236 900Q256 700 226 520L190 400', '#6c5448', 44) +
  stroke('M236 560Q300 520 390 520M230 640L130 540M206 450L270 350', '#6c5448', 17);

/**
 * The path is 200 wide at the top, from 490 to 690, to meet the foot of the institute's door at y
 * = 800. The tufts step by 283 and wrap at 1000, which spreads them: 0, 283, 566, 849, then 132.
 */
const grounds =
  box(0, 790, 1000, 544, 0, '#7ca068') +
  shape('M490 800H690L860 1334H280Z', '#d0bc98') +
  repeat(12, (i) =>
    stroke(`M${(i * 283) % 1000} ${850 + i * 38}l-8-22m8 22l4-28m-4 28l16-20`, '#5c8450', 4),
  ) +
  deadTree;

/**
 * The building is the full-size one shrunk to 0.34, so its door stands at y = 800 × 0.34 + 290 =
 * 562, with its middle near x = 601. The road starts there, from 586 to 616. The trees alternate
 * between the two sides, and each is lower and larger than the one before, for depth.
 */
const road = backdrop(
  sky(NIGHT, '#fdf3c8'),
  shape('M0 760Q300 500 640 540T1000 700V1334H0Z', '#34486c'),
  moved('translate(400 290) scale(0.34)', underLight(MOONLIGHT, institute(LAMPLIGHT))),
  shape('M0 900Q400 760 1000 880V1334H0Z', '#405c64'),
  shape(
    'M586 562H616Q700 680 560 790Q480 900 780 1334H240Q340 880 520 770Q650 680 586 562Z',
    '#74749c',
  ),
  underLight(
    '#6c84b4',
    repeat(6, (i) =>
      item('evergreen-tree', i % 2 ? 770 + i * 12 : 330 - i * 36, 620 + i * 56, 150 + i * 24),
    ),
  ),
);

/**
 * The doorway is passed in and painted over the striped surround, so the shut and open yards
 * differ in nothing else. Both callers fill the same opening, 196 by 318 from (402, 302), which
 * ends on the floor line at 620.
 */
const yard = (doorway: string) =>
  room(
    { wall: '#5c5474', paper: 'bricks', floor: '#54586c', boards: 'checks', line: 620 },
    solid(
      slab(380, 280, 240, 340),
      '#e8c040',
      0,
      stroke(
        repeat(12, (i) => `M370 ${250 + i * 50}l260-120`),
        '#3c3444',
        18,
      ),
    ),
    doorway,
    stroke('M0 300H200Q240 300 240 260V0M1000 340H800Q770 340 770 300V0', '#7c84a0', 22),
    item('biohazard', 290, 390, 80),
    faint(0.4, oval(420, 960, 120, 22, GLOW), oval(720, 700, 70, 12, GLOW)),
    faint(0.14, oval(500, 1200, 420, 130, '#fff3c8')),
  );

/**
 * The door is centred on x = 700, where the scene puts its picture of the open door. The shelves
 * are 820 apart, which leaves 10 at either wall.
 */
const lab = room(
  { wall: '#5c9494', paper: 'tiles', floor: '#48687c', boards: 'checks', line: 740 },
  stroke('M0 130H1000M290 130V440', '#3c6470', 24),
  solid(slab(420, 250, 160, 14), '#e0fff0', 0) + stroke('M440 250V140M560 250V140', '#2c4450', 4),
  faint(0.1, shape('M420 264H580L800 1150H200Z', '#e0ffd0')),
  solid(slab(612, 400, 176, 342), '#8c9cac', 6) + solid(slab(628, 416, 144, 326), '#64788c', 6),
  disc(648, 590, 9, '#e8c040') + item('biohazard', 702, 500, 70),
  repeat(
    2,
    (i) =>
      solid(slab(10 + i * 820, 480, 160, 14), '#8c9cac') +
      item('test-tube', 50 + i * 820, 446, 70) +
      item('alembic', 124 + i * 820, 444, 76),
  ),
);

/**
 * At dawn a dark box covers the door of the institute, set in by 8 at the sides and the top and
 * ending at y = 800, so the door appears open.
 */
export default pictures({
  road,
  gate: backdrop(sky(NIGHT, '#fdf3c8'), underLight(MOONLIGHT, institute(LAMPLIGHT) + grounds)),
  yard: yard(solid(slab(402, 302, 196, 318), '#7c8c9c', 6) + stroke('M500 302V620', '#3c4858', 5)),
  openYard: yard(
    box(402, 302, 196, 318, 0, '#d8ffb0') + faint(0.3, shape('M402 620H598L800 1334H200Z', GLOW)),
  ),
  lab,
  dawn: backdrop(
    sky('#ffd8a8', '#ff9c54'),
    institute('#bfe4f4'),
    grounds,
    box(498, 598, 184, 202, 0, '#4c5c78'),
  ),
});
