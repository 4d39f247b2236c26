/*
 * Draws the finds of the negotiation map, the props its people hold or wear, and the closing
 * banner. Small helpers return drawing fragments as strings, which are joined with `+` or passed
 * as parts, and later parts paint over earlier ones. The cloud helper draws about its own middle,
 * so each picture that uses it moves it into a box whose corner is 0, 0, as `translate(62 50)`
 * does in the 150 by 100 kouqi. Repeated parts take their place from the index: the radiator ribs
 * start at x 16 and follow every 27 units.
 */
import { combine, pictures, place } from '../../../../../art/drawing';
import { thing } from '../../../../../art/emoji';
import { plaque } from '../../../../../art/notices';
import { head, moved, part, slab, solid } from '../../../../../art/people/part';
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

/**
 * Here x and y give the top left corner, not the middle. In kouqi, `garlic(38, 26, 46)` has its
 * middle at 38 + 23 = 61 and 26 + 23 = 49, which is almost exactly the middle of the cloud at 62,
 * 50. A change of size therefore needs new coordinates as well, or the garlic drifts off centre.
 */
const garlic = (x: number, y: number, size: number) => place(thing('garlic', { size }), x, y);
/**
 * Left unplaced, so each use positions it for itself: the draggable potato is the bare drawing at
 * 96, the bitten one is shifted by -26, -44 at 60, and the banner sets it near its right end at
 * 80.
 */
const potato = (size: number) => thing('roasted-sweet-potato', { size });

/** A cloud of 120 × 90 about its middle. */
const cloud = (colour: string, curl: string) =>
  solid(
    'M-38 32a21 21 0 0 1-8-40a24 24 0 0 1 36-24a24 24 0 0 1 42 8a21 21 0 0 1 16 38a22 22 0 0 1-38 22a28 28 0 0 1-48-4Z',
    colour,
    5,
  ) + stroke('M-34 4a10 10 0 1 1 14 8M22-12a9 9 0 1 1 10 14', curl, 3);

/**
 * The point given is the middle of the body; the wings sit 4 to either side and 5 higher. `fly(16,
 * 18)` puts them at 12, 13 and 20, 13. They are painted first, so the body covers their inner
 * edges. Leave some room above and beside the point, or the wings are cut by the edge of the
 * picture.
 */
const fly = (x: number, y: number) =>
  oval(x - 4, y - 5, 4, 3, '#fff') + oval(x + 4, y - 5, 4, 3, '#fff') + disc(x, y, 4, '#3a3350');

/**
 * The dagger is drawn upright around its guard at 0, 0, with the blade reaching up to -46 and the
 * grip down to 14. The turn is written after the shift, so it happens about the guard, and x and y
 * stay where the guard is whatever the angle. Negative turns lean the tip to the left: `dagger(56,
 * 130, -40)` has its tip near 26, 95. In shaqi that pair is mirrored about 130, the middle of the
 * 260 wide picture, which puts the matching tip near 234.
 */
const dagger = (x: number, y: number, turn: number) =>
  moved(
    `translate(${x} ${y}) rotate(${turn})`,
    solid('M-7 0V-30L0-46L7-30V0Z', '#e8eef8', 3) + stroke('M-11 0H11M0 0V14', '#f4c24f', 6),
  );

/** The ten kinds of 气, and what people hold. */
export default pictures({
  jiaoqi: combine(
    104,
    104,
    moved('translate(52 48) scale(.82)', cloud('#b8cc5c', '#7f9a34')),
    place(thing('foot-light-skin-tone', { size: 70 }), 18, 26),
    fly(16, 18),
  ),
  footCloud: combine(
    110,
    100,
    faint(0.85, moved('translate(55 56) scale(.85)', cloud('#b8cc5c', '#7f9a34'))),
    fly(16, 22),
    fly(92, 14),
  ),
  nvqi: combine(
    110,
    110,
    solid(
      'M22 104Q-4 74 16 42Q20 56 30 58Q26 22 54 4Q54 30 72 40Q80 32 80 20Q122 70 88 104Z',
      '#f0512c',
      0,
    ),
    shape('M34 104Q16 80 38 66Q44 50 56 40Q62 60 80 60Q94 86 76 104Z', '#ffd24a'),
    label('怒', 56, 96, 36, '#b8231c'),
  ),
  kouqi: combine(
    150,
    100,
    solid('M100 34Q126 52 148 50Q126 62 96 72Z', '#a8e0a0', 0),
    moved('translate(62 50)', cloud('#a8e0a0', '#5fa868')),
    garlic(38, 26, 46),
  ),
  anqi: combine(
    140,
    110,
    solid('M90 60L138 104L72 84Z', '#ecc850', 0),
    moved('translate(62 50)', cloud('#ecc850', '#b8902c')),
    label('噗', 62, 66, 36, '#8a5a1c'),
  ),
  qishui: combine(
    64,
    124,
    solid(
      'M24 14H40V34Q54 48 54 64V114Q54 121 46 121H18Q10 121 10 114V64Q10 48 24 34Z',
      '#ff9a2e',
      4,
      box(0, 10, 64, 30, 0, '#d8f1ff'),
      box(0, 70, 64, 32, 0, '#fff'),
      repeat(6, (i) => disc(20 + ((i * 11) % 26), 46 + i * 4, 2.2, '#fff3c4')),
    ),
    solid(slab(21, 6, 22, 10), '#d8322e', 0),
    label('橘子', 32, 93, 19, '#e8702c'),
  ),
  zhengqi: combine(
    130,
    120,
    stroke('M44 116q-10-12 0-24M66 116q-10-12 0-24M88 116q-10-12 0-24', '#fff', 8),
    moved('translate(65 48)', cloud('#f4f8ff', '#b4c4dc')),
  ),
  nuanqi: combine(
    220,
    130,
    stroke('M6 36H214M6 104H214', '#8a94a4', 12),
    repeat(7, (i) =>
      solid(`M${16 + i * 27} 24a12 12 0 0 1 25 0V114a12 12 0 0 1-25 0Z`, '#eef0f4', 5),
    ),
    disc(208, 36, 11, '#d8322e'),
    repeat(2, (i) =>
      solid(
        `M${34 + i * 34} 12h20v52q0 16-18 20q-16 0-12-12l10-10Z`,
        '#ffd24a',
        0,
        box(0, 22, 220, 8, 0, '#e8587a'),
      ),
    ),
    repeat(3, (i) => stroke(`M${136 + i * 27} 96q-8-10 0-20t0-20`, '#ff8a5c', 4)),
  ),
  wuqi: combine(
    236,
    186,
    box(0, 0, 236, 186, 0, '#c4d8e8'),
    repeat(5, (i) =>
      moved(
        `translate(${20 + i * 50} ${i % 2 ? 150 : 40})`,
        faint(0.5, oval(0, 0, 52, 30, '#eef6fc')),
      ),
    ),
    // What a finger has drawn, and the drops that run from it.
    stroke(
      'M42 72v10M70 72v10M34 98q22 22 46 0M56 112v34M176 70c-20-30-48 6 0 34c48-28 20-64 0-34M176 104v46M110 20v30',
      '#7f9cc0',
      5,
    ),
  ),
  ranqi: combine(
    96,
    150,
    stroke('M28 40V10H68V40', '#5a7a9a', 7),
    box(41, 18, 14, 22, 2, '#f4c24f') + box(33, 16, 30, 7, 3, '#d8322e'),
    solid(slab(20, 132, 56, 15), '#5a7a9a', 0),
    solid('M8 70Q8 36 48 36Q88 36 88 70V116Q88 138 48 138Q8 138 8 116Z', '#7fb0d8', 8),
    place(thing('fire', { size: 40 }), 28, 54),
    label('严禁烟火', 48, 118, 17, '#b8231c'),
  ),
  shaqi: combine(
    260,
    260,
    faint(
      0.9,
      solid(
        'M130 258Q4 244 20 130Q32 150 42 150Q18 90 56 44Q62 70 78 72Q84 26 130 4Q126 34 156 52Q170 42 172 24Q222 70 212 140Q226 134 236 112Q262 244 130 258Z',
        '#6a2f9e',
        0,
      ),
      shape('M130 244Q30 210 76 110Q100 70 130 56Q250 180 130 244Z', '#9a4ad0'),
    ),
    mirrored(130, dagger(56, 130, -40) + dagger(48, 200, -65)),
    label('杀', 130, 72, 44, '#ffe066'),
  ),

  hongshu: potato(96),
  bittenPotato: part(50, place(potato(60), -26, -44)),

  garlic: part(50, garlic(-22, -42, 50)),
  garlicHair: head(
    stroke('M0-96Q-4-116-20-122M2-96Q8-118 22-120', '#5fb356', 7),
    solid(
      'M-56 6Q-76-56-14-76Q-4-84-6-104L8-98Q10-82 22-76Q74-58 58-8Q50-34 14-36Q-36-38-44 8Z',
      '#f6f0f4',
      5,
      stroke('M-4-80Q-44-60-40-22M4-80Q-8-56-6-36M12-78Q36-60 34-32', '#c8a8cc', 3),
    ),
  ),
  // Mirrored, because the landlady faces left.
  bill: part(
    110,
    moved(
      'translate(4 0) scale(-1 1)',
      solid('M-58-52H-2V70l-9-6l-10 6l-9-6l-9 6l-10-6l-9 6Z', '#fffbe8', 0),
      label('账单', -32, -30, 19, '#b8231c'),
      ...['白开水', '白开水', '白开水', '共0元'].map((row, i) =>
        label(row, -34, -6 + i * 19, 14, '#5a3420'),
      ),
    ),
  ),
  rollingPin: part(90, solid(slab(-7, -80, 14, 92), '#d9a05c', 3)),
  buns: combine(
    120,
    54,
    repeat(
      3,
      (i) =>
        solid(
          `M${6 + i * 34} 50Q${2 + i * 34} 16 ${26 + i * 34} 10Q${50 + i * 34} 16 ${46 + i * 34} 50Z`,
          '#fffaf0',
          3,
        ) + stroke(`M${26 + i * 34} 12l-8 12m8-12v14m0-14l8 12`, '#d8c4a8', 2),
    ),
  ),
  banner: combine(
    620,
    150,
    plaque('蒜蓉烤红薯 合伙开张', 310, 20, 48, '#cf3b35'),
    garlic(0, 70, 76),
    place(potato(80), 540, 68),
  ),
});
