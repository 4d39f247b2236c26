import { room } from '../../../../../art/backdrops';
import { centred, pictures } from '../../../../../art/drawing';
import { chandelier } from '../../../../../art/furniture/lights';
import { at, bunting, inked, rod, shadow, slab, spot } from '../../../../../art/map';
import { endingBanner, note, paper } from '../../../../../art/notices';
import { moved, part } from '../../../../../art/people/part';
import { box, disc, label, oval, repeat, stroke } from '../../../../../art/shapes';

const FUR = '#9c6840';
const TRIM = '#d8a868';
const RED = '#d83838';

/** Clockwise from the pointer. A spin rests on the last one, and then creeps on by one. */
const PRIZES = ['半价', '送油', '五折', '送房', '减10', '免单'];
const SECTOR_COLOURS = ['#ffe8a0', '#ff9878', '#fff8e8', '#88d0f0', '#b8e8a0', '#ffc838'];

const wheel = (hasWords: boolean) =>
  spot(0, 0, 226, RED) +
  repeat(6, (i) =>
    moved(
      `rotate(${i * 60})`,
      inked('M0 0L-102-177A204 204 0 0 1 102-177Z', SECTOR_COLOURS[i] as string),
      hasWords ? label(PRIZES[i] as string, 0, -126, 54, '#8c2020') : '',
      disc(0, -215, 7, '#fff3b0') + disc(107, -186, 7, '#fff3b0'),
    ),
  );

const TUFT = 'M0-15L5-9L14-10L11-2L16 5L8 7L5 16L-1 10L-10 13L-9 4L-16-2L-8-6Z';
/** Tufts of fur from one point to another. */
const tufts = (x: number, y: number, toX: number, toY: number, r: number) =>
  repeat(5, (i) => at(x + ((toX - x) * i) / 4, y + ((toY - y) * i) / 4, r / 10, inked(TUFT, TRIM)));

/** The first letter of "honest" has come loose. */
const shopName =
  moved('rotate(-24 366 524)', label('诚', 360, 546, 52, '#fff3da')) +
  label('信二手车', 496, 532, 52, '#fff3da');
const notes =
  note(62, 250, -4, '售后须知', '出门以后', '互不认识') +
  note(62, 400, 3, '上任车主', '已经出院') +
  note(938, 250, 4, '招聘', '推车师傅', '要跑得快') +
  note(812, 388, 3, '好评返现', '差评放狗');
const tyres = (x: number, y: number) =>
  shadow(x, y + 4, 58, 12) +
  repeat(4, (i) => slab(x - 50 + (i % 2) * 6, y - 30 - i * 28, 96, 32, '#48444c', 14));
const paintPot =
  oval(80, 1118, 56, 10, RED) +
  slab(12, 1052, 96, 66, '#dce4ec', 6) +
  inked('M12 1052h96v14q-8 14-14 0h-52q-8 16-14 0h-16Z', RED) +
  label('翻新漆', 60, 1106, 28, '#4a2c1a');
const odometer =
  shadow(938, 1150, 60, 8) +
  slab(882, 1082, 112, 68, '#485060', 8) +
  box(890, 1089, 96, 26, 3, '#b8e8a0') +
  label('000008', 938, 1111, 24, '#242838') +
  label('调表神器', 938, 1142, 24, '#fff');

const rating =
  slab(706, 206, 156, 170, '#fff', 10) +
  label('本店评分', 784, 248, 32, '#4a2c1a') +
  label('4', 736, 346, 76, RED) +
  label('9', 832, 346, 76, RED);
const lotteryStand =
  rod('M216 470L180 610M216 470L252 610', '#8c5838', 8) +
  at(216, 480, 0.33, wheel(false)) +
  spot(216, 480, 12, RED) +
  slab(160, 562, 112, 44, RED, 8) +
  label('抽奖', 216, 596, 32, '#fff');

export default pictures({
  showroom: room(
    { wall: '#5c8cac', paper: 'tiles', floor: '#d8d4d0', boards: 'checks', line: 580 },
    at(0, 150, 2.5, bunting(0, 0, 400)),
    oval(500, 926, 430, 74, '#8890b0') + oval(500, 914, 430, 70, '#f4f0f8'),
    stroke('M560 0V200', '#f0dca0', 5),
    slab(304, 396, 440, 66, '#c8d0dc', 10) + box(310, 402, 428, 54, 6, '#242838'),
    shopName + rating + notes + lotteryStand,
    tyres(60, 700) + tyres(940, 720) + paintPot + odometer,
  ),
  jiangJiaArea: centred(
    310,
    160,
    slab(-150, -74, 300, 148, '#ffe060', 12),
    box(-140, -64, 280, 48, 8, RED) + label('镇店神车 售价', 0, -28, 34, '#fff'),
    label('129', -88, 48, 56, RED) + label('9800', 68, 48, 56, RED),
  ),
  xiaoshudian: centred(80, 80, spot(0, 0, 16, RED), disc(-5, -6, 4, '#fff')),
  chandelier: chandelier(20, true),
  paperCorner: centred(
    60,
    40,
    inked('M-24 16L-14-16L26-4L22 16Z', '#fff'),
    stroke('M-8-2l20 6', RED, 4),
  ),
  report: paper('#fff', '事故单', '撞18次'),
  yaogang: centred(
    150,
    100,
    rod('M-64-24H-6V24H30', '#8c98a8', 12),
    slab(22, 10, 48, 28, '#b87848', 12),
    slab(-72, -36, 20, 24, '#5c6878', 3),
  ),
  yaogang2: centred(
    130,
    100,
    rod('M-56 0H16M-50 0V18M-32 0V14', '#f0b838', 11),
    spot(32, -21, 24, '#f0b838') + spot(32, 21, 24, '#f0b838'),
    spot(34, -22, 9, '#fff3da') + spot(34, 22, 9, '#fff3da'),
  ),
  toolBench: centred(
    270,
    190,
    shadow(0, 82, 130, 10),
    slab(-116, 40, 16, 44, '#344874') + slab(100, 40, 16, 44, '#344874'),
    inked('M-112-66H112L128 14H-128Z', '#6888b8') + slab(-128, 14, 256, 42, '#486898', 4),
    label('试车工具', 0, 46, 30, '#fff'),
  ),
  貂皮: centred(
    130,
    120,
    inked('M-18-50L-44-38L-62 24L-42 30L-38 10L-42 50H42L38 10L42 30L62 24L44-38L18-50Z', FUR),
    tufts(-20, -44, 0, 6, 11) + tufts(20, -44, 0, 6, 11) + tufts(-36, 46, 36, 46, 11),
  ),
  furCollar: part(130, tufts(-24, -92, -2, -30, 12), tufts(28, -92, 14, -30, 11)),
  转盘: { ...centred(460, 460, wheel(true)), scale: 0.8 },
  pointer: centred(
    150,
    230,
    inked('M-26-50L0-112L26-50Z', '#344874'),
    spot(0, 0, 66, '#344874') + label('抽奖', 0, 16, 46, '#fff'),
  ),
  banner: endingBanner('一百块提车'),
});
