/** The five secrets, as they look from close by. */
import { combine, pictures, place } from '../../../../../art/drawing';
import { thingAt } from '../../../../../art/emoji';
import { at, inked, rod, slab, spot } from '../../../../../art/map';
import { face, posed } from '../../../../../art/people/still';
import { box, disc, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';
import type { Colour } from '../../../../people/colour';
import { run } from '../../../../people/movements/basics';
import { HUSBAND, SISTER } from './cast';

const [INK, RED] = ['#4a2c1a', '#a82820'];

const closeUp = (...parts: string[]) => combine(340, 400, ...parts);

/** Keeps the wall from showing around a thing that isn't square. */
const backing = slab(3, 3, 334, 394, '#fff3da', 26);

/** A phone with a chat open: who writes, the photo that was sent, and two lines under it. */
const chat = (colour: Colour, sender: string, photo: string, ...lines: string[]) =>
  closeUp(
    slab(24, 3, 292, 394, colour, 34),
    box(38, 18, 264, 364, 22, '#e8ecf0') + box(136, 14, 68, 14, 7, colour),
    label(sender, 170, 62, 30, INK) + stroke('M66 42l-10 10l10 10', INK, 4),
    photo,
    slab(46, 274, 248, 90, '#fff', 14),
    ...lines.map((words, i) => label(words, 170, 310 + i * 40, 32, INK)),
    box(130, 371, 80, 5, 3, '#8c98a8'),
  );

const football =
  box(52, 78, 236, 186, 10, '#b4e0f4') +
  box(52, 190, 236, 74, 10, '#78c060') +
  stroke('M232 200v-80h50M248 120v76M266 120v76M232 146h50M232 172h50', '#fff', 3) +
  stroke('M64 150h30M60 176h36M68 202h26', '#fff', 4) +
  at(140, 254, 0.54, posed({ ...HUSBAND, mood: 'laughing' }, { play: run, time: 0.1 })) +
  thingAt('soccer-ball', 190, 210, 44);

const selfie =
  box(52, 78, 236, 186, 10, '#ffe0c8') +
  place(face(SISTER), 52, 90, { width: 160 }) +
  oval(234, 236, 48, 14, '#fff') +
  rod('M246 210q22-8 14-38l14 2', '#c86c30', 10) +
  inked('M196 222q0-28 34-28t34 28q-4 18-34 18t-34-18Z', '#c86c30') +
  stroke('M210 210q10-8 24-6', '#f0a860', 4) +
  stroke('M216 184q-8-10 0-20t0-20M236 180q-8-10 0-20', '#fff', 4);

const banknote = (turn: number) =>
  `<g transform="rotate(${turn} 170 240)">${slab(142, 104, 56, 110, '#f08890', 3) + label('100', 170, 134, 24, RED)}</g>`;

export default pictures({
  shouJi1: chat('#4a5060', '球友老李', football, '昨晚你跑得真快', '今晚还踢吗？'),
  shouJi2: chat('#f890b4', '妹妹', selfie, '姐，我到楼下了', '给姐夫带了烤鸭'),
  diQiuYi: closeUp(
    backing,
    rod('M170 310v30', '#b8804c', 16),
    // The northern half is a lid.
    at(
      176,
      96,
      1,
      '<g transform="rotate(12)">',
      inked('M-124 0a124 88 0 0 1 248 0Z', '#58a8e8'),
      shape('M-84-44q30-36 70-26l10 30l-36 26ZM30-60q44 4 62 40l-50 6Z', '#78c860'),
      oval(0, 0, 124, 18, '#2c5078'),
      '</g>',
    ),
    oval(170, 200, 126, 22, '#2c5078'),
    repeat(5, (i) => banknote(-48 + i * 24)),
    inked('M44 200q126 40 252 0a126 120 0 0 1-252 0Z', '#58a8e8'),
    shape('M76 228l60 10l-8 54q-40-20-52-64ZM190 250l64-14q-4 40-48 52Z', '#78c860'),
    slab(56, 336, 228, 56, '#b8804c', 12) + label('私房钱八千', 170, 377, 36, '#fff3da'),
  ),
  dianNao: closeUp(
    rod('M170 330v50M110 388h120', '#5a5560', 18),
    slab(3, 20, 334, 316, '#5a5560', 16) + box(16, 33, 308, 286, 6, '#fffaf0'),
    box(16, 33, 308, 48, 6, '#4c88c8') + label('学习资料', 100, 68, 30, '#fff'),
    spot(298, 57, 11, '#e8403c'),
    ...['装瘸', '装晕', '装睡'].map((lesson, i) =>
      at(
        30 + i * 96,
        98,
        1,
        inked('M0 0h34l8 10h46v62H0Z', '#f8cc58'),
        label(lesson, 44, 54, 30, INK),
      ),
    ),
    label('装病一百招', 170, 214, 34, RED),
    slab(36, 232, 268, 26, '#d8dce4', 13) + box(39, 235, 236, 20, 10, '#58c868'),
    label('正在发给家族群', 170, 298, 32, INK),
  ),
  huiYuanKa: closeUp(
    backing,
    inked(
      'M60 230H280V392l-22-12l-22 12l-22-12l-22 12l-22-12l-22 12l-22-12l-22 12l-22-12l-22 12Z',
      '#fff',
    ),
    label('昨天刚消费', 170, 316, 34, RED) + label('跑步机两小时', 170, 358, 30, INK),
    slab(3, 40, 334, 230, '#f0c040', 20) + box(5, 58, 330, 52, 0, '#7a3420'),
    label('一池春水洗浴', 170, 97, 36, '#ffe9a0'),
    place(face({ ...HUSBAND, mood: 'happy' }), 30, 112, { width: 116 }),
    inked('M22 216H154q-4 42-40 42H62q-36 0-40-42Z', '#c89058'),
    repeat(7, (i) => disc(30 + i * 19, 214 + (i % 2) * 4, 13, '#fff')),
    label('VIP', 244, 186, 64, '#7a3420') + label('至尊会员', 244, 238, 34, '#7a3420'),
  ),
});
