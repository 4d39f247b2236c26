import { backdrop } from '../../../../../art/backdrops';
import { placard } from '../../../../../art/clutter';
import { centred, combine, pictures, place } from '../../../../../art/drawing';
import { thing, thingAt } from '../../../../../art/emoji';
import { halo } from '../../../../../art/furniture/lights';
import {
  awning,
  bunting,
  inked,
  litWindows,
  rod,
  scatter,
  slab,
  spot,
} from '../../../../../art/map';
import { face } from '../../../../../art/people/still';
import { box, disc, faint, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';
import { zombie } from '../../../../people/undead';
import { messyHair } from '../../../../people/wardrobe/hair';

/** Rows of bricks between two heights, some of them darker. */
const bricks = (top: number, bottom: number, colour: string, joint: string, dark: string) => {
  const rows = Math.ceil((bottom - top) / 44);
  return (
    box(0, top, 1000, bottom - top, 0, colour) +
    repeat(16, (i) => {
      const row = Math.floor(scatter(i, 5) * rows);
      const column = Math.floor(scatter(i, 6) * 10);
      return box(column * 100 + (row % 2) * 50, top + row * 44, 100, 44, 0, dark);
    }) +
    stroke(
      repeat(
        rows,
        (row) =>
          `M0 ${top + row * 44}H1000${repeat(11, (i) => `M${i * 100 + (row % 2) * 50} ${top + row * 44}v44`)}`,
      ),
      joint,
      3,
    )
  );
};
const RUINS = '#6c4068';
const ruin = (x: number, top: number, width: number, salt: number) =>
  shape(`M${x} 480V${top + 34}l${width * 0.3}-34l${width * 0.2} 26l${width * 0.5}-14V480Z`, RUINS) +
  litWindows(x + 12, top + 50, 3, 5, 24, salt);
const sitter = (x: number, y: number, clothes: string) =>
  box(x - 12, y + 9, 24, 21 - y, 5, clothes) +
  disc(x, y - 2, 12, '#4a3838') +
  disc(x, y + 2, 10, '#fcd8bc');
const sash = centred(
  116,
  126,
  slab(-54, -58, 108, 116, '#e8dcc8', 3),
  box(-45, -49, 90, 98, 0, '#a8d8f0'),
  stroke('M-24 6l30-34M-14 26l44-48', '#fff', 5),
);
const sausage = (x: number, y: number) =>
  rod(`M${x} ${y}q5 22 0 44`, '#e0603c', 13) + stroke(`M${x - 2} ${y + 8}q3 10 1 20`, '#f8a07c', 3);

/** What the things of the street leave behind: a pipe, wires, rubbish, an open sewer. */
const REMAINS = [
  slab(344, 984, 24, 26, '#a83c38', 3),
  slab(232, 988, 28, 20, '#3c4c58', 3),
  thingAt('banana', 716, 950, 46) +
    oval(752, 1008, 40, 10, '#3c3c50') +
    thingAt('bone', 752, 966, 42),
  stroke('M700 640q-10 24 4 40M722 640q14 20 2 48M714 640q-4 30 0 34', '#e8b040', 5),
  oval(470, 1196, 62, 24, '#1c1c2c'),
];

export default pictures({
  street: backdrop(
    box(0, 0, 1000, 220, 0, '#7c4c80'),
    box(0, 190, 1000, 110, 0, '#b8606c'),
    box(0, 290, 1000, 190, 0, '#f09860'),
    disc(392, 330, 92, '#f8b070') + disc(392, 330, 68, '#ffe4a0'),
    shape('M180 176q60-22 120 0q50-10 90 6H170Z M560 152q70-16 110 4H540Z', '#98587c'),
    ruin(170, 290, 100, 1) + ruin(286, 380, 84, 2) + ruin(424, 350, 92, 4),
    // The house on the safe side.
    box(532, 196, 400, 284, 0, '#f0d0a0') + inked('M500 202L560 122H900L960 202Z', '#b84c48'),
    stroke(
      repeat(6, (i) => `M534 ${236 + i * 40}H930`),
      '#e0b888',
      3,
    ),
    slab(632, 254, 116, 124, '#f8d878', 3) + rod('M530 382H756', '#fff0d8', 8),
    slab(548, 394, 240, 50, '#3c9c68', 6) + label('安全区', 668, 430, 36, '#fff'),
    bricks(470, 1000, '#7c7898', '#64607f', '#706c8c'),
    box(0, 466, 1000, 34, 0, '#c8a8a4') + box(0, 466, 1000, 8, 0, '#e8c0a0'),
    box(0, 500, 1000, 14, 0, '#5c5878'),
    faint(0.7, label('此路', 300, 580, 60, '#fff3da'), label('不通', 634, 580, 60, '#fff3da')),
    stroke('M716 640V500', '#3c3848', 7),
    placard('禁止攀爬', 620, 800, -4),
    stroke('M200 470l26 60l-18 40l30 52M800 760l-30 44l16 50', '#54506c', 5),
    box(0, 1000, 1000, 334, 0, '#4c4c64') + box(0, 990, 1000, 50, 0, '#9490a4'),
    stroke(
      repeat(10, (i) => `M${i * 110} 992l-8 44`),
      '#747088',
      3,
    ) + box(0, 1040, 1000, 14, 0, '#3c3c50'),
    faint(
      0.5,
      repeat(6, (i) => shape(`M${i * 190 - 30} 1262h110l-12 18h-110Z`, '#f8f0c0')),
    ),
    stroke('M560 1066l40 30l-16 30l44 34M210 1110l44 18', '#3c3c50', 4),
    ...REMAINS,
  ),
  灯光: centred(260, 400, shape('M-28-180H28L120 176Q0 220-120 176Z', '#ffe89038')),
  窗扇: sash,
  玻璃窗: sash,
  相册: centred(
    100,
    84,
    slab(-46, -38, 92, 76, '#a8683c', 3),
    box(-38, -30, 76, 60, 0, '#d8ecf8'),
    sitter(-20, -10, '#4c78c8') + sitter(20, -10, '#e8587c') + sitter(0, 6, '#f8c040'),
  ),
  路灯: centred(
    90,
    380,
    rod('M0 184V-130', '#48606c', 13),
    slab(-20, 158, 40, 28, '#48606c', 4),
    inked('M-34-174H34L20-124H-20Z', '#ffe890'),
    inked('M-42-174L0-188L42-174Z', '#48606c'),
  ),
  配电箱: centred(
    130,
    110,
    slab(-60, -50, 120, 100, '#d0d8d8', 6),
    inked('M0-36L38 32H-38Z', '#f8d030'),
    shape('M4-18L-9 8H0L-4 26L11 1H2Z', '#3c3848'),
  ),
  电火花: centred(80, 80, inked('M6-34L-20 4H-4L-12 34L22-8H4L16-34Z', '#fff08c')),
  水洼: centred(190, 50, oval(0, 0, 90, 20, '#78a8d0'), oval(-10, -3, 60, 11, '#a4d0ec')),
  垃圾桶: centred(
    110,
    150,
    inked('M-44-50H44L36 70H-36Z', '#4c9c64'),
    slab(-50, -68, 100, 22, '#5cb474', 8),
    label('其他', 0, 22, 30, '#fff'),
  ),
  消防栓: centred(
    80,
    120,
    slab(-36, -14, 72, 22, '#c8302c', 8),
    slab(-22, -36, 44, 90, '#e8403c', 6),
    inked('M-26-34Q0-72 26-34Z', '#e8403c'),
    spot(0, -2, 11, '#f0c8b8'),
  ),
  石墩: centred(
    120,
    96,
    slab(-44, 24, 88, 20, '#a8a4ac', 4),
    spot(0, -6, 40, '#c4c0c8'),
    oval(-12, -22, 12, 7, '#e4e0e8'),
  ),
  井盖子: centred(
    140,
    62,
    oval(0, 4, 66, 26, '#3c3848'),
    oval(0, 0, 66, 25, '#a49ca8'),
    stroke('M-40-8H40M-48 2H48M-36 12H36', '#5c5464', 3),
  ),
  铁桶: centred(
    120,
    100,
    inked('M-38-44H38L54 42H-54Z', '#b8c4d0'),
    stroke('M-42-20H42M-50 20H50', '#8894a8', 4),
  ),
  /** Looks out of the open sewer. */
  邻居: combine(
    130,
    104,
    place(face(zombie(messyHair('#8c7454'))), 9, 0, { width: 112 }),
    repeat(4, (i) => slab(2 + i * 11, 82, 10, 20, '#a8cc98', 5)),
    repeat(4, (i) => slab(86 + i * 11, 82, 10, 20, '#a8cc98', 5)),
  ),
  报纸: centred(
    140,
    120,
    inked('M-64-50L0-42L64-50V46L0 54L-64 46Z', '#f4f0e4'),
    stroke('M0-42V54', '#c8c0b4', 3),
    label('猜谜中', 0, -6, 32, '#3c3848'),
    label('勿扰', 0, 34, 36, '#c8302c'),
  ),
  /** Over the other side of the wall. */
  夜空: centred(
    1000,
    300,
    halo(210, 0, 110) +
      disc(210, 0, 52, '#fff0c0') +
      disc(194, -12, 9, '#f0dca0') +
      disc(226, 16, 13, '#f0dca0'),
    repeat(35, (i) => disc(scatter(i, 1) * 980 - 490, scatter(i, 2) * 280 - 140, 3, '#fff8d8')),
  ),
  /** The other side of the wall. Its sky is left out, for those who look over the top. */
  camp: combine(
    1000,
    850,
    bricks(16, 420, '#b87858', '#a06448', '#ac6c50'),
    box(0, 0, 1000, 26, 0, '#f0c898') + box(0, 26, 1000, 10, 0, '#8c5440'),
    box(0, 410, 1000, 440, 0, '#688c58') + box(0, 410, 1000, 12, 0, '#4c7048'),
    shape('M120 850Q300 560 480 500T640 412H760Q700 560 820 850Z', '#d8b480'),
    bunting(180, 66, 320, 24) + bunting(500, 66, 320, 24),
    // A tent, and the stall with what was promised to the dog.
    inked('M150 440L290 180L430 440Z', '#4c9cb8') + inked('M250 440L290 250L330 440Z', '#2c5468'),
    slab(212, 128, 156, 48, '#3c9c68', 6) + label('安全区', 290, 164, 36, '#fff'),
    halo(700, 250, 130, 0.2),
    slab(592, 190, 216, 240, '#8c5440', 3) + slab(580, 330, 240, 110, '#e8b070', 4),
    repeat(6, (i) => sausage(618 + i * 34, 262)),
    awning(570, 170, 260, 60, '#e8504c'),
    label('火腿肠', 700, 400, 50, '#a82c28'),
    place(thing('sunflower', { size: 60 }), 206, 470) +
      place(thing('sunflower', { size: 48 }), 740, 470),
  ),
});
