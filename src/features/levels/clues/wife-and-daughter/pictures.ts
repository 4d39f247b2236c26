import { backdrop, room, rug } from '../../../../../art/backdrops';
import { centred, combine, pictures, place } from '../../../../../art/drawing';
import { thing, thingAt } from '../../../../../art/emoji';
import { halo } from '../../../../../art/furniture/lights';
import { casement, curtains } from '../../../../../art/furniture/windows';
import { headIcons } from '../../../../../art/icons';
import { inked, rod, slab, spot } from '../../../../../art/map';
import { paper, plaque } from '../../../../../art/notices';
import { face } from '../../../../../art/people/still';
import { box, disc, label, oval, repeat, stroke } from '../../../../../art/shapes';
import { LOOKS } from './looks';

const PIGGY = '#f8b0b8';

export default pictures({
  ...headIcons(LOOKS),
  饭桌: room(
    { wall: '#d8c8a0', floor: '#9c8068', boards: 'planks', wainscot: '#8ca890', line: 740 },
    halo(500, 380, 260) + stroke('M500 220V330', '#4a3c40', 4) + spot(500, 350, 24, '#fff0b0'),
    place(casement(170, 200, { look: 'night' }), 220, 300),
    place(paper('#fff3da', '家和', '万事兴'), 650, 320),
  ),
  房间: room(
    { wall: '#f8dce0', paper: 'stripes', floor: '#d8b490', boards: 'planks', line: 740 },
    place(casement(200, 210), 240, 290) + place(curtains(260, 250, '#a8c8f0'), 210, 270),
    plaque('小提琴一等奖', 640, 340, 34, '#c8483c'),
    rug(490, 1060, 480, '#b8d8f0', '#fff'),
  ),
  街头: backdrop(
    box(0, 0, 1000, 720, 0, '#28305c'),
    slab(280, 380, 620, 340, '#58608c') +
      repeat(5, (i) => box(320 + i * 112, 520, 80, 200, 30, '#f8d878')),
    plaque('火车站', 560, 410, 54, '#a83040'),
    box(0, 720, 1000, 614, 0, '#c4cce8') + oval(480, 1030, 340, 130, '#f4e8c8'),
    rod('M216 790V330h50', '#3c4458', 12) +
      halo(280, 350, 130, 0.3) +
      spot(280, 346, 22, '#fff0b0'),
  ),
  病房: room(
    { wall: '#e4f4f0', floor: '#b8d4cc', boards: 'checks', wainscot: '#a8d4c8', line: 740 },
    slab(206, 340, 300, 170, '#d8b488', 6),
    plaque('住院部', 360, 256, 38, '#48a078'),
  ),
  白水面: centred(
    116,
    90,
    rod('M6-8L50-38M12-4L54-30', '#b8844c', 4),
    inked('M-50-6Q-46 40 0 40T50-6Z', '#a8c4dc'),
    oval(0, -6, 48, 14, '#f8f4e4'),
    stroke('M-34-6q8-10 16 0t16 0t16 0t16 0M-22 2q8-8 16 0t16 0t14-2', '#d8c490', 3),
  ),
  空首饰盒: centred(
    110,
    100,
    slab(-44, -44, 88, 50, '#a82c3c', 6),
    slab(-48, 2, 96, 44, '#c83848', 6),
    '<ellipse cy="-18" rx="26" ry="14" fill="none" stroke="#f8d8a0" stroke-width="3" stroke-dasharray="6 5"/>',
  ),
  创可贴: thing('adhesive-bandage', { size: 70 }),
  止痛药: centred(
    70,
    92,
    slab(-20, -42, 40, 16, '#fff', 3),
    slab(-30, -28, 60, 70, '#f0a040', 8),
    label('止痛', 0, 16, 24, '#fff'),
  ),
  碎存钱罐: centred(
    170,
    110,
    slab(-54, 24, 18, 24, PIGGY, 5) + slab(30, 24, 18, 24, PIGGY, 5),
    inked('M-52-24L-50-48L-30-34Z', PIGGY),
    inked('M-10-36Q-68-40-68 2Q-66 36-12 36L-22 18L-6 2L-22-14Z', PIGGY),
    inked('M14-32Q68-34 68 4Q66 38 12 38L2 20L18 4L2-12Z', PIGGY),
    slab(-82, -8, 20, 24, '#f08ca0', 8) + disc(-48, -10, 4, '#2c2428'),
    inked('M-8 50l8-12l10 12ZM58 50l10-14l12 14Z', PIGGY),
  ),
  空琴盒: centred(
    110,
    230,
    inked('M-16-110H16V-30Q48-24 40 16Q58 104 0 108Q-58 104-40 16Q-48-24-16-30Z', '#4a3c48'),
    inked('M-6-100H6V-20Q36-16 28 18Q44 94 0 96Q-44 94-28 18Q-36-16-6-20Z', '#b8485c'),
  ),
  日记: paper('#ffe4ec', '日记', '还差三万'),
  红薯炉: centred(
    180,
    250,
    slab(-76, -70, 152, 170, '#5c6470', 12),
    oval(0, -70, 76, 18, '#3c3848'),
    thingAt('roasted-sweet-potato', -66, -124, 70),
    thingAt('roasted-sweet-potato', -4, -124, 70),
    box(-62, -20, 124, 50, 4, '#fff3da'),
    label('烤红薯', 0, 18, 36, '#a82820'),
    spot(-50, 102, 20, '#3c3848') + spot(50, 102, 20, '#3c3848'),
  ),
  钱盒: centred(
    110,
    84,
    repeat(5, (i) => spot(-32 + i * 16, -14 - (i % 2) * 8, 13, '#d8dce4')),
    slab(-50, -10, 100, 48, '#5c94d0', 5),
    disc(0, 14, 8, '#f8d060'),
  ),
  作业本: paper('#dcf0d0', '作业'),
  诊断书: paper('#ffffff', '诊断书', '需要', '手术'),
  缴费单: paper('#fff4c8', '缴费单', '已经', '交齐'),
  小提琴: thing('violin', { size: 130 }),
  全家福: combine(
    230,
    140,
    slab(3, 3, 224, 134, '#c89058', 6),
    box(14, 14, 202, 112, 0, '#cfe8f8'),
    ...(['老周', '妻子', '女儿'] as const).map((name, i) =>
      place(face({ ...LOOKS[name], mood: 'happy' }), [8, 122, 68][i] ?? 0, i < 2 ? 14 : 34, {
        width: 100,
      }),
    ),
  ),
});
