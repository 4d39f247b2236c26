/*
 * Draws the household things and the foods they pass for. Scene, cover and level look pictures up
 * by these keys, and `skewer` does so with the name of whatever was dropped, so each key of
 * `STEPS` needs a picture here. A thing that changes has one picture for each state, such as the
 * umbrella shut and open, or the mop before and after the cut.
 */
import { centred, combine, pictures } from '../../../../../art/drawing';
import { thing } from '../../../../../art/emoji';
import { fluff } from '../../../../../art/fabrics';
import { hen } from '../../../../../art/hen';
import { inked, rod, slab, spot } from '../../../../../art/map';
import { round, solid } from '../../../../../art/people/part';
import { box, disc, label, oval, repeat, stroke } from '../../../../../art/shapes';

const WOOD = '#b8804c';
/**
 * Six strands start 6 apart, from x -15 to 15, and bend outwards by their distance from the
 * middle, 2.5: the first leans by -22.5, the last by 22.5. Mop and squid share them, so what is
 * cut off looks like what hung there.
 */
const STRANDS = repeat(6, (i) =>
  rod(
    `M${-15 + i * 6}-24q${(i - 2.5) * 9} 20 ${(i - 2.5) * 5} 34t${(i - 2.5) * 3} 22`,
    '#f4c8d0',
    6,
  ),
);

/**
 * Pictures that replace or overlie one another must keep their boxes in step. Both mops are 80 by
 * 220 with the same pole, so `redraw` changes the head and nothing shifts. The strands, moved down
 * by 76, begin at 52, where the cropped mop has its stub. In the potted plant the middle tuft
 * comes last to lie over the side ones, and its x of 0 picks the higher place, -36. The carpet's
 * 33 dots are three rows of eleven, the middle row 5 to the right. The stick is drawn 40 high and
 * stretched by `skewer` to 210 in the back row or 130 in front.
 */
export default pictures({
  窗帘: centred(
    210,
    200,
    inked('M-100-94H100V88q-25 14-50 0q-25 14-50 0q-25 14-50 0q-25 14-50 0Z', '#f4d070'),
    stroke(
      repeat(9, (i) => `M${-80 + i * 20}-90V84M-96 ${-74 + i * 19}H96`),
      '#e0b44c',
      2,
    ),
  ),
  西蓝花: centred(
    96,
    124,
    solid('M-8 24L-22-14H22L8 24Z', '#a8d878', 3),
    [-20, 20, 0].map((x) => solid(fluff(x, x ? -20 : -36, 19, 15, 7), '#3c9848', 4)).join(''),
    solid('M-24 24H24L18 58H-18Z', '#d8744c', 4) + slab(-28, 18, 56, 12, '#e88c60', 3),
  ),
  油漆桶: centred(
    90,
    96,
    stroke('M-34-20Q0-70 34-20', '#6c7480', 4),
    slab(-36, -24, 72, 66, '#c4ccd8', 6),
    oval(0, -24, 36, 10, '#e02c1c'),
    stroke('M-22-20v20M14-18v12', '#e02c1c', 9),
    label('红漆', 0, 32, 26, '#a82820'),
  ),
  围巾: centred(
    70,
    140,
    inked(
      'M-10-64Q-30-30-20 0T-28 62H-4Q4 30-2 0T6-40Q14-10 8 14T12 52H32Q34 20 28 0T12-64Z',
      '#6cbc50',
    ),
  ),
  地毯: centred(
    200,
    80,
    inked('M-80-32H80L96 32H-96Z', '#8c8488'),
    repeat(33, (i) =>
      disc(
        -72 + (i % 11) * 14.4 + (Math.floor(i / 11) % 2) * 5,
        -18 + Math.floor(i / 11) * 18,
        4,
        '#b8b0b0',
      ),
    ),
  ),
  马桶: combine(
    150,
    330,
    box(0, 0, 150, 330, 0, '#c4e0e4'),
    stroke(
      repeat(8, (i) => `M0 ${i * 40 + 10}H150`) + repeat(3, (i) => `M${36 + i * 40} 0V290`),
      '#a8c8d0',
      2,
    ),
    box(0, 290, 150, 40, 0, '#8cacb8') + stroke('M95 0V30', '#a82820', 3),
    slab(8, 180, 60, 66, '#fff', 8),
    inked('M6 256H72Q72 286 54 292L58 316H20L24 292Q6 286 6 256Z', '#f4f8fc'),
    slab(2, 246, 74, 13, '#dce8f0', 6),
  ),
  挂钩: centred(90, 60, stroke('M0-28V-4L-38 18H38L0-4', '#dce4ec', 4)),
  灯笼: thing('red-paper-lantern', { size: 96 }),
  拖把: centred(
    80,
    220,
    rod('M0-104V60', WOOD, 8),
    `<g transform="translate(0 76)">${STRANDS}</g>`,
  ),
  秃拖把: centred(80, 220, rod('M0-104V60', WOOD, 8), slab(-18, 50, 36, 12, '#f4c8d0', 4)),
  鱿鱼: centred(84, 80, STRANDS, slab(-18, -32, 36, 12, '#e8a0b0', 5)),
  皮衣: centred(
    160,
    170,
    solid('M-20-72L-54-58L-74 48L-52 52L-42-10V76H42V-10L52 52L74 48L54-58L20-72Z', '#c88048', 7),
    inked('M-20-74L0-24L-34-44ZM20-74L0-24L34-44Z', '#e8b080'),
    stroke('M0-24V76M-32 36l18-8M32 36l-18-8', '#74401c', 3),
  ),
  雨伞: centred(
    80,
    150,
    rod('M0 68V-56q0-14 12-14t12 12', '#fff3da', 6),
    inked('M-22-34q11 8 22 0q11 8 22 0L3 58H-3Z', '#e8403c'),
    disc(-8, -16, 5, '#fff') + disc(7, 0, 4, '#fff') + disc(-2, 22, 4, '#fff'),
  ),
  蘑菇伞: centred(
    130,
    140,
    rod('M0-10V48q0 12 10 12t10-10', '#fff3da', 13),
    inked('M-60 0Q-56-62 0-62T60 0q-15-10-30 0q-15-10-30 0q-15-10-30 0q-15-10-30 0Z', '#e8403c'),
    disc(-32, -24, 10, '#fff') + disc(2, -42, 11, '#fff') + disc(32, -22, 9, '#fff'),
  ),
  秋葵: centred(
    110,
    64,
    inked('M-40-12Q10-26 52 14Q6 18-40 14Z', '#64b848'),
    stroke('M-36 0Q10-8 44 10', '#3c8c34', 2),
    slab(-52, -8, 16, 18, '#3c8c34', 4),
  ),
  猪: thing('pig', { size: 90 }),
  母鸡: hen,
  鸡蛋: centred(64, 68, solid(round(0, 0, 23, 30), '#fff0dc', 5)),
  篮球: thing('basketball', { size: 80 }),
  烤鸡: centred(
    100,
    80,
    rod('M16-4l24-20M20 12l26-10', '#fff3da', 8),
    inked('M-44 10Q-44-26-4-26Q30-26 30 6Q30 32-8 32Q-44 32-44 10Z', '#d8883c'),
    inked('M-16 4q16-18 38-6q-6 24-38 6Z', '#b8682c'),
  ),
  微波炉: combine(
    150,
    96,
    slab(2, 2, 146, 92, '#e8ecf0', 8),
    slab(12, 14, 100, 68, '#4a5060', 6),
    spot(130, 28, 8, '#8c98a8'),
    spot(130, 58, 8, '#f0883c'),
  ),
  剪刀: thing('scissors', { size: 72 }),
  签子: combine(8, 40, box(1, 0, 6, 40, 0, '#fff0c4')),
});
