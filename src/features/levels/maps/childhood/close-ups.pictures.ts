/** What a tap holds up to be read. */
import { centred, combine, pictures } from '../../../../../art/drawing';
import { thingAt } from '../../../../../art/emoji';
import { inked, slab } from '../../../../../art/map';
import { box, label, repeat, shape } from '../../../../../art/shapes';
import type { Colour } from '../../../../people/colour';

/** A close-up of a sheet: a heading and its rows. None may be wider than the wall between bed and ad. */
const sheet = (colour: Colour, heading: string, ...rows: string[]) =>
  combine(
    300,
    420,
    slab(4, 4, 292, 412, colour, 10),
    label(heading, 150, 70, 46, '#a82820'),
    ...rows.map((row, i) => label(row, 150, 140 + i * 54, 33, '#4a2c1a')),
  );

/**
 * The script asks for these by name, so a key must change together with its use there. A sheet
 * sets row i at 140 + i * 54: the fifth row stands at 356, and a sixth would stand at 410, on the
 * lower edge of the paper at 416. The empty row in the ad keeps its place and so makes a gap
 * before the last line. 裂口 is laid over sizhi while it tears; it is drawn around its middle and
 * runs from -206 to 206, nearly the sheet's whole height of 420.
 */
export default pictures({
  游乐园门票: combine(
    300,
    300,
    inked('M4 4H296V190a20 20 0 0 0 0 40V296H4V230a20 20 0 0 0 0-40Z', '#ffd0dc'),
    box(18, 18, 264, 166, 10, '#b4e4f8') + box(18, 154, 264, 30, 10, '#98d878'),
    thingAt('ferris-wheel', 18, 38, 136) + thingAt('carousel-horse', 168, 72, 104),
    label('生日快乐', 212, 58, 32, '#e8486c') +
      repeat(11, (i) => box(36 + i * 21, 208, 12, 4, 2, '#c8708c')),
    label('游乐园门票', 150, 272, 48, '#a82820'),
  ),
  手机放大: combine(
    300,
    420,
    slab(4, 4, 292, 412, '#4a5060', 30),
    box(22, 34, 256, 350, 10, '#fffaf0'),
    thingAt('mahjong-red-dragon', 90, 56, 120),
    label('王阿姨', 150, 240, 38, '#a82820'),
    label('三缺一，', 150, 296, 38, '#4a2c1a'),
    label('就等你了！', 150, 348, 38, '#4a2c1a'),
  ),
  招生广告放大: sheet(
    '#ffe070',
    '兴趣班',
    '奥数 编程 书法',
    '围棋 芭蕾 马术',
    '不感兴趣也得上',
    '',
    '报名电话：问你妈',
  ),
  sizhi: sheet(
    '#ffffff',
    '学习计划',
    '5点 起床背书',
    '12点 边吃边算',
    '19点 边洗边背',
    '23点 梦里听写',
    '全年无休',
  ),
  裂口: centred(
    70,
    420,
    shape(
      'M-14-206L12-140L-16-70L14 0L-14 70L12 140L-10 206H14L34 140L10 70L34 0L8-70L34-140L12-206Z',
      '#54485a',
    ),
  ),
  kechenbiao: combine(
    260,
    108,
    slab(4, 4, 252, 100, '#cfe8f8', 10),
    label('课程表 · 收起', 130, 45, 35, '#2c5c84'),
    label('天天都是数学', 130, 90, 33, '#4a2c1a'),
  ),
});
