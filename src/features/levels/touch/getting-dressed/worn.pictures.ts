/**
 * The coverings on the girl, about a point 20 units below her neck. Each leaves another part of the
 * pile beneath it free, so that it shows what she wears in any order.
 */
import { centred, type Drawing, pictures } from '../../../../../art/drawing';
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
  repeat,
  shape,
  stroke,
} from '../../../../../art/shapes';

/** Drawn finely, as the outer layers are shown at up to twice this size. */
const layer = (...svg: string[]): Drawing => ({ ...centred(180, 200, ...svg), scale: 1.7 });

const BUNDLE = 'M-22-24Q-50-22-58 14Q-66 50-54 70Q0 82 54 70Q66 50 58 14Q50-22 22-24L0 0Z';
const rope = (path: string) => stroke(path, '#8a6238', 5) + stroke(path, '#e0b878', 2.5);
const sleeves = (colour: string, cuff: string) =>
  mirrored(0, solid(round(-70, 46, 9), cuff, 2) + solid('M-34-20Q-70-12-82 38L-56 46Z', colour, 3));
const bunny = (x: number) =>
  solid(round(x - 8, -22, 6, 14) + round(x + 8, -22, 6, 14), '#fff', 0) +
  solid(`M${x - 26} 14Q${x - 28}-14 ${x}-14T${x + 26} 14Q${x} 21 ${x - 26} 14Z`, '#ff9fbd', 3) +
  mirrored(x, disc(x - 8, 0, 2.4, '#543')) +
  disc(x, 6, 3, '#e8486e');

export default pictures({
  穿着的军大衣: layer(
    sleeves('#587a3e', '#8a5a3a'),
    solid(BUNDLE, '#668a48', 6, box(-70, 44, 140, 10, 0, '#4a6634')),
    stroke('M0 0V76', '#3e562c', 2),
    mirrored(0, disc(-14, 18, 4, '#ffd05a') + disc(-14, 34, 4, '#ffd05a')),
    mirrored(0, solid('M0 4Q-44 4-42-22Q-32-30-20-25Z', '#8a5a3a', 3)),
  ),
  穿着的羽绒服: layer(
    sleeves('#f07a34', '#fff'),
    solid(
      BUNDLE,
      '#ff9142',
      6,
      stroke(
        repeat(3, (i) => `M-70 ${i * 22 + 6}q70 14 140 0`),
        '#d9682a',
        2.5,
      ),
    ),
    stroke('M0 0V75', '#fff', 3),
    mirrored(0, moved('rotate(36 -18 -12)', solid(fluff(-18, -12, 18, 3, 8), '#fff', 2))),
  ),
  穿着的猫窝: layer(
    rope('M-40 44L-24-20M40 44L24-20'),
    solid('M-72 40Q0 62 72 40Q84 70 56 76Q0 88-56 76Q-84 70-72 40Z', '#45b8b0', 4),
    solid('M-66 32Q0 54 66 32Q82 38 74 48Q0 70-74 48Q-82 38-66 32Z', '#74d6cc', 2),
    paw(0, 71, '#fff'),
  ),
  穿着的宠物衣服: layer(
    solid(
      'M-12-14Q0-6 12-14L36-4L30 9L21 5V28H-21V5L-30 9L-36-4Z',
      '#e8484e',
      3,
      stroke('M-40 4H40', '#fff', 5),
      zigzag(-27, 21, 3, '#ffe066'),
    ),
  ),
  穿着的枕头: layer(
    rope('M-46 30Q0 42 46 30'),
    moved(
      'translate(0 36) rotate(-7)',
      solid('M-38-24Q0-17 38-24Q33 0 38 24Q0 19-38 24Q-33 0-38-24Z', '#ffc2d4', 4),
      shape('M0 12C-26-5-9-19 0-7C9-19 26-5 0 12Z', '#f0587c'),
    ),
  ),
  穿着的床单: layer(
    solid(
      'M-24-24Q-56-20-64 16Q-70 52-58 74Q0 86 58 72Q66 56 60 38Q4 26-24-24Z',
      '#fff',
      5,
      moved('rotate(-38)', STRIPES),
    ),
    solid('M-34-18l-20-14l2 18ZM-34-18l-2-20l14 8Z', '#fff', 0) +
      solid(round(-34, -17, 7), '#5a9be0', 2),
  ),
  穿着的地毯: layer(
    rope('M-36 26L-22-20M36 26L22-20'),
    stroke(
      repeat(13, (i) => `M${-60 + i * 10} 66V${84 - Math.abs(i - 6) * 1.4}`),
      '#ffe2a0',
      3,
    ),
    solid(
      'M-58 18Q0 32 58 18L66 68Q0 84-66 68Z',
      '#8e54b0',
      5,
      zigzag(-72, 39, 8, '#ffd05a'),
      repeat(3, (i) => shape(`M${-58 + i * 40} 57l18-10l18 10l-18 10Z`, '#5fd0c0')),
    ),
  ),
  穿着的窗帘: layer(
    mirrored(
      0,
      solid(
        'M-18-24Q-62-24-72 18Q-82 56-76 78Q-64 84-56 76Q-46 82-38 74Q-44 20-8-10Z',
        '#ffc83c',
        4,
        DOTS,
        stroke('M-36-16Q-62 24-56 76', '#dc9a20', 2.5),
      ),
    ),
    repeat(3, (i) => stroke(round(-10 + i * 10, -9, 6, 4), '#7a6a66', 2.2)),
  ),
  穿着的桌布: layer(
    solid(
      'M-22-24Q-52-20-72 20L-34 24L0 48L34 24L72 20Q52-20 22-24Q0 2-22-24Z',
      '#fff',
      3,
      moved('rotate(45) scale(.7)', CHECKS),
    ),
  ),
  穿着的窗户薄膜: layer(
    faint(
      0.45,
      solid(
        'M-26-24Q-84-14-78 40Q-74 80 0 82Q74 80 78 40Q84-14 26-24Q0 0-26-24Z',
        '#bfeaff',
        0,
        BUBBLES,
      ),
    ),
    stroke('M-66 30Q-66 2-46-8M64 48Q60 64 46 68', '#fff', 4),
    stroke('M38 2l14 14M52 2l-14 14', '#f0b040', 6),
  ),
  穿着的被子: layer(
    mirrored(
      0,
      solid('M-28-26Q-74-26-84 22Q-92 76-52 80Q-24 82-22 74Q-60 34-28-26Z', '#e63946', 5, PEONIES) +
        solid('M-28-26Q-60 34-24 78Q-14 78-15 70Q-48 32-20-20Z', '#fffaf0', 2),
    ),
  ),
  穿着的墙皮: layer(
    solid(
      'M24-24L52-20L70 8L64 24L72 46L44 52L30 44L8 56L-14 50L-22 34L4 12Z',
      WALLPAPER,
      4,
      SPRIGS,
    ),
    solid('M72 46L44 52Q52 40 50 28Q62 34 64 24Z', '#fff', 0),
  ),
  穿着的猫毛: layer(
    solid(fluff(22, 14, 7, 20, 8), '#f7ae5c', 3, stroke('M10 14h24M10 26h24', '#d97f35', 4)),
    mirrored(
      0,
      moved(
        'rotate(20 -22 -10)',
        solid(
          fluff(-22, -10, 25, 6, 10),
          '#f7ae5c',
          3,
          stroke('M-36-22v24M-22-22v24M-8-22v24', '#d97f35', 4),
        ),
      ),
    ),
  ),
  穿着的报纸: layer(
    mirrored(
      0,
      moved(
        'translate(-32 58) rotate(20)',
        solid('M-17-20H17V20H-17Z', '#f7f4ec', 2),
        print(-12, -12, 24, 5),
      ),
    ),
    solid('M-22 42H22L25 82H-25Z', '#f7f4ec', 2),
    label('寒潮', 0, 63, 17, '#3c3638') + print(-18, 69, 36, 2),
    rope('M-44 35Q0 48 44 35'),
  ),
  '拖鞋2（穿脚上的）': layer(bunny(-25), bunny(27)),
  纸箱帽: layer(
    mirrored(0, solid('M-64-4L-86 26L-70 34L-56 2Z', '#c8945a', 0)),
    solid('M-62-62H62L66 2H-66Z', '#dba868', 6, box(-9, -62, 18, 18, 0, '#f6dca8')),
    moved('rotate(180 0 -22)', label('易碎', 0, -12, 28, '#b8402e')),
  ),
});
