/*
 * Draws the office and its loose things, and exports them in one table keyed by name. Both the
 * scene and the record look pictures up by these keys, so a renamed key has to be changed there
 * too. What never moves is painted into room; whatever can be taken, opened or swapped has a
 * picture of its own. Small helpers draw the key tags and the battery, so that their variants
 * differ only in what is passed in.
 */
import { room, rug } from '../../../../../art/backdrops';
import { onFloor, placard } from '../../../../../art/clutter';
import { centred, combine, pictures, place } from '../../../../../art/drawing';
import { thing, thingAt } from '../../../../../art/emoji';
import { mobile } from '../../../../../art/furniture/mobile';
import { safe } from '../../../../../art/furniture/safe';
import { goldenToad, thickChain } from '../../../../../art/jewellery';
import { at, inked, rod, slab, spot } from '../../../../../art/map';
import { endingBanner, note, paper } from '../../../../../art/notices';
import { box, disc, label, repeat, stroke } from '../../../../../art/shapes';
import type { Colour } from '../../../../people/colour';
import { CODE } from './record';

/**
 * Shared by the tank's pipe, the pennants, the chair's studs, the keys, the tea tin and the carp,
 * so a change here shows on them all.
 */
const GOLD = '#f0c040';

/**
 * The room shifts it by -16, which puts the glass at x 660 to 868. Its middle is then 764, exactly
 * where the scene hangs 黄金锦鲤, so tank and fish must be moved together.
 */
const tank =
  slab(670, 640, 220, 110, '#8c5838', 4) +
  stroke('M780 650v90M766 684v22M794 684v22', GOLD, 4) +
  slab(676, 490, 208, 150, '#a8e0f0', 8) +
  box(680, 618, 200, 18, 4, '#e8d8a8') +
  stroke('M700 620q-12-30 2-60M716 620q12-24 0-44M864 620q-12-30 0-56', '#48a858', 7);

/** Pennants of honour, which he has had made himself. */
const pennants = ['良心', '守信', '慈善', '首善', '模范', '厚道', '大方'].map((words, i) =>
  at(
    110 + i * 130,
    96,
    1,
    inked('M-44 0H44V90L0 116L-44 90Z', '#c83038') + stroke('M-44 90L0 116L44 90', GOLD, 7),
    rod('M-52 0H52', GOLD, 6),
    label(words, 0, 58, 34, '#ffe070') + label('本人赠', 0, 86, 17, '#ffe070'),
  ),
);

/**
 * The studs stand in two columns and three rows: the remainder of i picks the column and its half
 * the row. For i = 3 that gives x 456 + 168 = 624 and y 690 + 56 = 746.
 */
const armchair =
  slab(420, 610, 240, 300, '#5c3038', 56) +
  slab(438, 628, 204, 270, '#7c4048', 44) +
  repeat(6, (i) => disc(456 + (i % 2) * 168, 690 + Math.floor(i / 2) * 56, 6, GOLD));

/** A key on a tag that shows what it is for. */
const key = (emoji: string) =>
  combine(
    84,
    88,
    slab(3, 26, 48, 48, '#fffaf0', 10),
    thingAt(emoji, 6, 29, 42),
    rod('M64 30V80M64 64h12M64 78h14', GOLD, 8),
    spot(64, 20, 16, GOLD) + disc(64, 17, 6, '#6c4428'),
  );

/**
 * The charge grows upwards from a fixed bottom at y 16, because the top is 16 - level. At level 5
 * it fills 11 to 16, and at 32 it fills -16 to 16. The case reaches up to -20, so a level above 36
 * would stick out of it.
 */
const battery = (charge: Colour, level: number) =>
  stroke('M-10-20h20v38h-20ZM-4-24h8', '#fff', 3) + box(-8, 16 - level, 16, level, 0, charge);

/**
 * Order matters within a picture, since later shapes are painted over earlier ones: the armchair
 * comes before the rug, and the money bag after the open safe. charging is never placed by the
 * scene; it is swapped in for shoujiSpine, and both come from mobile so that the phone keeps its
 * shape. The close-up prints CODE from the record, so the digits shown are the ones the keypad is
 * given.
 */
export default pictures({
  room: room(
    {
      wall: '#b8d0e0',
      paper: 'damask',
      floor: '#d8bc90',
      boards: 'planks',
      wainscot: '#a8744c',
      line: 720,
    },
    ...pennants,
    armchair,
    slab(136, 226, 196, 200, '#7c98a8', 8),
    slab(656, 400, 220, 14, '#8c5838'),
    at(-16, 0, 1, tank),
    rod('M370 740V450M340 740h60M350 470l20 14 20-14', '#6c4428', 8),
    placard('工资下月再说', 530, 420, 3) +
      note(60, 400, 4, '迟到一次', '罚款五百') +
      note(940, 340, -5, '公司是我家'),
    rug(510, 1090, 640, '#a83838', '#f0d8a0'),
    thingAt('potted-plant', 880, 700, 130),
    onFloor('luggage', 62, 900, 140) + placard('跑路用', 64, 930, -5),
    onFloor('wastebasket', 936, 1120, 110) + placard('意见箱', 946, 1150, 4),
  ),
  字画: combine(
    290,
    110,
    slab(3, 3, 284, 104, '#8c5838', 4),
    box(14, 14, 262, 82, 0, '#fff8e0'),
    label('诚信为本', 145, 76, 58, '#2c2420'),
  ),
  自行车钥匙: key('bicycle'),
  电动车钥匙: key('motor-scooter'),
  钥匙模型: key('teddy-bear'),
  '60车钥匙': key('delivery-truck'),
  大衣: thing('coat', { size: 160 }),
  欧买尬包: thing('handbag', { size: 104 }),
  茶: centred(
    84,
    104,
    slab(-34, -38, 68, 86, '#3c3038', 10),
    slab(-28, -49, 56, 16, GOLD, 4),
    spot(0, 6, 25, '#c82c30'),
    label('茶', 0, 18, 34, '#ffe070'),
  ),
  鱼: centred(
    150,
    84,
    inked('M30 0L70-26Q60 0 70 26Z', '#f89030'),
    inked('M-20-20L4-38L20-14Z', '#f89030'),
    inked('M-68 2Q-20-48 42 0Q-20 46-68 2Z', GOLD),
    stroke(
      repeat(4, (i) => `M${-28 + i * 14} -12q10 12 0 24`),
      '#d89020',
      3,
    ),
    disc(-48, -3, 5, '#3c3038'),
  ),
  冰箱内: centred(
    70,
    110,
    inked('M-10-52H10V-26Q28-16 28 0V50H-28V0Q-28-16-10-26Z', '#58a868'),
    box(-26, 2, 52, 36, 0, '#fffaf0'),
    label('82', 0, 32, 32, '#c82c30'),
  ),
  大蛤蟆: goldenToad,
  电脑: thing('laptop', { size: 124 }),
  shoujiSpine: mobile('#2c303c', battery('#e8403c', 5)),
  charging: mobile('#2c5c44', battery('#58e878', 32)),
  金项链: thickChain,
  抽屉开: paper('#f0786c', '房产证'),
  银行卡: thing('credit-card', { size: 90 }),
  placard: combine(
    170,
    110,
    stroke('M40 46L70 4M130 46L104 4', '#e8d8a8', 4),
    slab(3, 43, 164, 64, '#fffaf0', 4),
    label('还我工资', 85, 89, 37, '#c82c30'),
  ),
  shutSafe: safe(false),
  保险开: combine(190, 170, place(safe(true), 0, 0), thingAt('money-bag', 43, 28, 104)),
  wages: combine(
    330,
    130,
    repeat(3, (i) => thingAt('money-bag', i * 100, (i % 2) * 10, 120)),
  ),
  banknote: thing('dollar-banknote', { size: 70 }),
  充电器: thing('electric-plug', { size: 90 }),
  changyinpai: centred(
    84,
    150,
    rod('M0 0V68', '#48a858', 8),
    slab(-32, -70, 64, 76, '#78d088', 12),
    stroke(
      repeat(3, (i) => `M${-16 + i * 16} -64v64M-26 ${-50 + i * 18}h52`),
      '#388848',
      2,
    ),
  ),
  手机特写: combine(
    300,
    400,
    slab(4, 4, 292, 392, '#4a5060', 30),
    box(22, 34, 256, 330, 10, '#fff8d0'),
    label('备忘录', 150, 96, 40, '#a82820'),
    label('保险柜密码', 150, 180, 40, '#4a2c1a'),
    label(CODE, 150, 290, 88, '#4a2c1a'),
  ),
  banner: endingBanner('工资结清！'),
});
