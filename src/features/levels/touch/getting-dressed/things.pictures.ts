/** The sixteen coverings as they lie about the room. */
import { centred, pictures } from '../../../../../art/drawing';
import {
  BUBBLES,
  CHECKS,
  DOTS,
  fluff,
  PEONIES,
  paw,
  print,
  SPRIGS,
  STRIPES,
  TORN_SHEET,
  WALLPAPER,
  zigzag,
} from '../../../../../art/fabrics';
import { moved, round, solid } from '../../../../../art/people/part';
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

const hanger = (y: number) => stroke(`M0 ${y + 20}V${y + 10}a6 6 0 1 0-6-6`, '#7a6a66', 3);
const slipper = (x: number, y: number) =>
  moved(
    `translate(${x} ${y})`,
    solid(round(4, -22, 5, 13) + round(17, -21, 5, 13), '#fff', 0),
    solid('M-30 12Q-32 0-8 0Q0-16 16-14Q34-10 32 12Q0 19-30 12Z', '#ff9fbd', 3),
    disc(13, -2, 2, '#543') + disc(24, -2, 2, '#543'),
  );
const knit = stroke('M-40-6H40', '#fff', 7) + zigzag(-45, 15, 5, '#ffe066');

export default pictures({
  军大衣: centred(
    124,
    220,
    hanger(-108),
    mirrored(0, solid('M-30-84Q-52-78-58 22L-38 26Z', '#587a3e', 3)),
    solid('M-32-86H32L48 100Q0 110-48 100Z', '#668a48', 6, box(-50, 4, 100, 11, 0, '#4a6634')),
    stroke('M0-60V104', '#3e562c', 2),
    mirrored(
      0,
      repeat(3, (i) => disc(-13, -44 + i * 19, 4, '#ffd05a')),
    ),
    mirrored(0, solid('M0-56Q-38-58-36-86Q-20-98 0-88Z', '#8a5a3a', 3)),
  ),
  羽绒服: centred(
    124,
    156,
    hanger(-76),
    mirrored(
      0,
      solid(
        'M-30-44Q-62-36-58 50L-36 52Z',
        '#f07a34',
        3,
        stroke('M-62-6h30M-62 22h30', '#c85a22', 2),
      ),
    ),
    solid(
      'M-34-46H34Q50 10 42 68Q0 76-42 68Q-50 10-34-46Z',
      '#ff9142',
      6,
      stroke(
        repeat(4, (i) => `M-50 ${i * 22 - 20}q50 10 100 0`),
        '#d9682a',
        2.5,
      ),
    ),
    stroke('M0-36V70', '#fff', 3),
    solid(fluff(0, -46, 26, 8, 9), '#fff', 3),
  ),
  猫窝: centred(
    150,
    84,
    solid('M-70-8Q-76 36 0 38Q76 36 70-8Z', '#45b8b0', 5),
    solid(round(0, -10, 70, 26), '#74d6cc', 3),
    solid(round(0, -8, 50, 15), '#fff0d2', 0),
    paw(0, 27, '#fff'),
  ),
  宠物衣服1: centred(
    76,
    68,
    solid('M-16-30Q14-30 28-20Q38 2 28 22Q0 32-30 22Q-6 6-16-30Z', '#e8484e', 4, knit),
  ),
  宠物衣服2: centred(
    76,
    68,
    solid('M-12-26Q0-18 12-26L36-10L28 4L22 0V28H-22V0L-28 4L-36-10Z', '#e8484e', 4, knit),
  ),
  枕头: centred(
    104,
    70,
    solid('M-48-30Q0-22 48-30Q42 0 48 30Q0 24-48 30Q-42 0-48-30Z', '#ffc2d4', 5),
    shape('M0 14C-30-6-10-22 0-8C10-22 30-6 0 14Z', '#f0587c'),
  ),
  床单: centred(
    250,
    96,
    solid(
      'M-108-44H106L122-10V34Q90 46 60 36Q30 48 0 38Q-30 48-60 36Q-90 46-122 34V-10Z',
      '#fff',
      4,
      STRIPES,
      faint(0.14, box(-125, -10, 250, 60, 0, '#224')),
    ),
  ),
  地毯: centred(
    330,
    120,
    stroke(
      repeat(20, (i) => `M${-152 + i * 16} 46v11`),
      '#ffe2a0',
      4,
    ),
    solid(
      'M-126-54H126L160 48H-160Z',
      '#8e54b0',
      0,
      zigzag(-162, -32, 18, '#ffd05a') + zigzag(-162, 36, 18, '#ffd05a'),
      repeat(3, (i) => shape(`M${-118 + i * 84}-4l34-18l34 18l-34 18Z`, '#5fd0c0')),
    ),
  ),
  窗帘: centred(
    96,
    290,
    solid(
      'M-44-134H42Q38 0 44 138Q28 146 16 136Q0 146-12 136Q-24 144-34 136Q-22 20-44-134Z',
      '#ffc83c',
      5,
      DOTS,
      stroke('M-18-134Q-4 20-12 136M14-134Q18 20 16 136', '#dc9a20', 3),
    ),
    repeat(4, (i) => stroke(round(-34 + i * 22, -136, 5, 7), '#7a6a66', 2.5)),
  ),
  桌布: centred(
    170,
    100,
    solid(
      'M-60-46H60L78-14L82 26L44 18L0 46L-44 18L-82 26L-78-14Z',
      '#fff',
      0,
      CHECKS,
      faint(0.14, box(-85, -14, 170, 70, 0, '#402')),
    ),
  ),
  拖鞋1: centred(104, 76, slipper(14, -1), slipper(-16, 18)),
  纸箱: centred(
    130,
    96,
    solid('M-46-24L-36-44H36L46-24Z', '#a87442', 0),
    mirrored(0, solid('M-46-24L-63-36L-50-46L-36-42Z', '#e8bc80', 0)),
    solid('M-46-24H46V44H-46Z', '#dba868', 5, box(-8, -24, 16, 24, 0, '#f6dca8')),
    label('易碎', 0, 30, 24, '#b8402e'),
  ),
  窗户薄膜: centred(
    190,
    210,
    faint(
      0.72,
      solid('M-86-94Q0-84 86-94Q78 0 88 84L60 98Q0 86-86 96Q-76 0-86-94Z', '#bfeaff', 0, BUBBLES),
    ),
    stroke('M-56 30L10-56M-30 48L40-44', '#fff', 6),
    solid('M88 84Q66 78 50 60Q52 84 60 98Z', '#fff', 0),
    stroke('M-88-78l20-20M88-78l-20-20M-88 78l20 20', '#f0b040', 12),
  ),
  棉被1: centred(
    140,
    90,
    ...[14, -12, -38].map((y) =>
      solid(`M-52 ${y}H52a14 14 0 0 1 0 28H-52a14 14 0 0 1 0-28Z`, '#e63946', 3, PEONIES),
    ),
  ),
  棉被2: centred(
    170,
    150,
    solid(
      'M-74-66Q0-78 74-66Q86 0 76 66Q0 76-76 66Q-86 0-74-66Z',
      '#e63946',
      6,
      PEONIES,
      box(-90, -80, 180, 32, 0, '#fffaf0'),
    ),
  ),
  剪下来的墙皮: centred(
    130,
    124,
    solid(TORN_SHEET, WALLPAPER, 4, SPRIGS),
    solid('M58-56L20-50Q34-36 30-18Q48-24 54-6Z', '#fff', 0),
  ),
  猫毛: centred(
    104,
    76,
    solid(
      fluff(0, 2, 38, 22, 17),
      '#f7ae5c',
      5,
      stroke('M-26 2q2-12 12-10M-8 14q0-12 12-10M2-6q4-12 14-6M18 12q4-10 12-6', '#d97f35', 3),
    ),
  ),
  报纸: centred(
    104,
    120,
    moved(
      'rotate(6)',
      solid('M-44-52H44V52H-44Z', '#f7f4ec', 3),
      label('寒潮', 0, -20, 28, '#3c3638'),
      box(-36, -10, 32, 30, 0, '#9cc4e4') + oval(-20, 5, 9, 9, '#fff'),
      print(3, -8, 33, 5) + print(-36, 28, 72, 3),
      disc(0, -50, 5, '#e2413c'),
    ),
  ),
});
