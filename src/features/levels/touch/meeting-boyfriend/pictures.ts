import { centred, combine, pictures, place } from '../../../../../art/drawing';
import { thing } from '../../../../../art/emoji';
import { hen } from '../../../../../art/hen';
import { tights } from '../../../../../art/hosiery';
import { inked, rod, slab, spot } from '../../../../../art/map';
import { round, solid } from '../../../../../art/people/part';
import { pimples } from '../../../../../art/people/pimples';
import { tuftOfHair } from '../../../../../art/people/tuft';
import { disc, faint, label, oval, repeat, stroke } from '../../../../../art/shapes';

const peony = (x: number, y: number) =>
  oval(x + 9, y + 7, 8, 4, '#48a858') +
  repeat(5, (i) => disc(x + Math.cos(i * 1.26) * 6, y + Math.sin(i * 1.26) * 6, 5, '#ffb8c8')) +
  disc(x, y, 3.5, '#ffe08c');

export default pictures({
  鸡: hen,
  鸡蛋: centred(64, 68, solid(round(0, 0, 22, 28), '#fff0dc', 5)),
  窗帘: centred(
    110,
    220,
    inked('M-48-104H48Q40 0 14 30L36 104H-48Z', '#f8d048'),
    stroke('M-24-100V98M4-100Q4 0-6 30l10 68', '#e0b030', 3),
  ),
  假发: centred(
    110,
    150,
    solid(
      'M0-68Q52-66 46-6Q60 14 46 32Q58 56 32 70Q14 58 0 68Q-14 58-32 70Q-58 56-46 32Q-60 14-46-6Q-52-66 0-68Z',
      '#b8683c',
      6,
      stroke('M0-66Q-34-40-28-4T-32 56M0-66Q34-40 28-4T32 56', '#8c4828', 3),
      stroke('M-28-46q10-12 20-12', '#f0b080', 5),
    ),
    solid('M0-38Q22-24 20 6Q16 30 0 32Q-16 30-20 6Q-22-24 0-38Z', '#f4e8dc', 0),
    stroke('M-13-2q4 4 8 0M5-2q4 4 8 0M-4 16q4 3 8 0', '#8c6c60', 2),
    inked('M26-50l-16-12v22ZM26-50l18-8l-4 22Z', '#f890b4'),
  ),
  绳子: centred(
    90,
    160,
    stroke('M-24 30Q-34-76 0-74T24 30', '#f068a0', 5),
    rod('M-24 30V70M24 30V70', '#58a8e0', 13),
  ),
  洗发水: centred(
    66,
    100,
    rod('M0-26V-42H18', '#fff', 7),
    slab(-25, -26, 50, 72, '#68b8f0', 12),
    label('洗', 0, 6, 24, '#fff'),
    label('发', 0, 34, 24, '#fff'),
  ),
  面膜: centred(
    100,
    96,
    inked('M-44-20Q0-64 44-20Q48 44 0 44Q-48 44-44-20Z', '#f4fcf8'),
    oval(-18, -6, 11, 7, '#a8c4b8') +
      oval(18, -6, 11, 7, '#a8c4b8') +
      oval(0, 24, 10, 5, '#a8c4b8'),
  ),
  剪刀: thing('scissors', { size: 84 }),
  脱毛膏: centred(
    120,
    64,
    slab(40, -12, 16, 24, '#fff', 3),
    inked('M-54-26L42-16V16L-54 26Z', '#f890b4'),
    label('脱毛膏', -6, 9, 25, '#fff'),
  ),
  直板夹: centred(
    120,
    70,
    rod('M-50 4L50-22M-50 6L50 22', '#54485a', 14),
    stroke('M14-6L50-14M14 10L50 14', '#ff7c3c', 5),
  ),
  丝袜脱: combine(
    90,
    130,
    place(tights('#c89c80'), 0, 0),
    oval(30, 60, 4, 9, '#6c584c') + oval(61, 84, 4, 8, '#6c584c') + oval(54, 30, 7, 5, '#6c584c'),
  ),
  套头的丝袜: centred(
    170,
    190,
    faint(
      0.75,
      inked('M-66 60Q-84-60-10-64Q10-92 60-86Q30-76 26-60Q84-40 70 60Q0 92-66 60Z', '#a88068'),
    ),
  ),
  地上丝袜: tights(),
  毛线针: centred(
    90,
    90,
    rod('M-34 36L30-34M34 36L-30-34', '#f0dcb0', 5),
    spot(30, -34, 7, '#e8403c'),
    spot(-30, -34, 7, '#e8403c'),
  ),
  腋毛: tuftOfHair,
  痘痘: pimples,
  外套脱1: centred(
    130,
    110,
    inked(
      'M-20-44H20Q44-42 52-20Q66 10 60 30L50 32Q56 48 44 50Q0 58-44 50Q-60 46-54 20Q-56-40-20-44Z',
      '#d84444',
    ),
    peony(-30, -14) + peony(32, -16) + peony(-12, 14) + peony(-36, 34) + peony(34, 30),
    stroke('M10-36V52M46-8Q50 14 50 32', '#a02c2c', 2.5),
    stroke('M3-20H17M3 2H17M3 24H17', '#ffd860', 4),
    slab(-24, -50, 52, 15, '#fff3e4', 7),
    faint(0.7, oval(-8, 38, 13, 8, '#6c4828')),
  ),
  外套脱2: centred(
    120,
    100,
    inked('M-46-36H46Q58 0 38 38H8Q2 14 0 0Q-2 14-8 38H-38Q-58 0-46-36Z', '#5c8c54'),
    stroke('M-48-6Q-26 2-4-4M48-6Q26 2 4-4M-45 16Q-26 22-5 16M45 16Q26 22 5 16', '#446c40', 2),
    slab(-40, 34, 34, 11, '#fff3e4', 5) + slab(6, 34, 34, 11, '#fff3e4', 5),
    slab(-36, 2, 20, 18, '#d8b070', 2) + faint(0.7, oval(26, 12, 11, 8, '#4c4028')),
  ),
});
