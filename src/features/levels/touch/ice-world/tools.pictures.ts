import { centred, pictures } from '../../../../../art/drawing';
import { thing } from '../../../../../art/emoji';
import { inked, rod, slab, spot } from '../../../../../art/map';
import { box, disc, oval, repeat, stroke } from '../../../../../art/shapes';

const STEEL = '#c4ccd8';
const WOOD = '#c08850';
const BULBS = ['#ff5a6a', '#ffd84a', '#5ce08c', '#c880ff'];

const bucket = (inside: string) =>
  centred(
    110,
    120,
    stroke('M-40-16Q0-92 40-16', '#8c98a8', 5),
    inked('M-42-18L-32 50Q0 60 32 50L42-18Z', '#e8503c'),
    oval(0, -18, 43, 14, '#ff8c70') + oval(0, -18, 36, 10, inside),
  );

export default pictures({
  切割机: centred(
    150,
    110,
    slab(-20, 0, 90, 28, STEEL, 14),
    stroke(
      repeat(7, (i) => `M${-4 + i * 11} -3l4 4M${-4 + i * 11} 31l4-4`),
      '#4a5060',
      4,
    ),
    rod('M-60 0V-30H-24V-8', '#4a5060', 7),
    slab(-70, -12, 66, 50, '#f8882c', 12),
    spot(-38, 13, 13, '#4a5060'),
  ),
  凿冰器: centred(
    90,
    150,
    rod('M0-60V20M-32-62H32', WOOD, 11),
    inked('M-13 0H13V34L0 72L-13 34Z', STEEL),
  ),
  棉衣: thing('coat', { size: 110, tint: '#4c8048' }),
  钢架: centred(
    270,
    440,
    rod(
      `M-122 212V-212H122V212${repeat(3, (i) => `M-122 ${212 - i * 141}H122L-122 ${71 - i * 141}`)}`,
      '#e0603c',
      13,
    ),
  ),
  冰块: centred(
    130,
    120,
    inked('M-58-30L-34-54H60V28L36 54H-58Z', '#84c4ec'),
    inked('M-58-30L-34-54H60L36-30Z', '#f0fbff'),
    slab(-58, -30, 94, 84, '#c0e8fc', 3),
    stroke('M-44 10l24-26M-42 30l42-44', '#fff', 5),
  ),
  水桶: bucket('#8c2820'),
  装水水桶: bucket('#48b0f8'),
  锤子: thing('hammer', { size: 130 }),
  铲子: centred(
    100,
    150,
    rod('M0-46V20M-16-68H16L0-44Z', WOOD, 8),
    inked('M-34 10H34V44Q26 64 0 72Q-26 64-34 44Z', STEEL),
    stroke('M0 12V44', '#8c98a8', 4),
  ),
  打磨机: centred(
    140,
    110,
    slab(-20, -18, 86, 36, '#30a898', 12),
    box(24, -8, 30, 6, 3, '#1c6860'),
    spot(-26, 4, 40, '#d8c8a8'),
    inked('M-68 0A42 42 0 0 1 16 0Z', '#4a5060'),
    spot(-26, 4, 9, STEEL),
  ),
  灯条: centred(
    120,
    120,
    stroke('M0-42A42 42 0 1 0 42 0A32 32 0 1 0 0 26', '#3c6450', 5),
    repeat(8, (i) =>
      spot(42 * Math.cos(i * 0.785), 42 * Math.sin(i * 0.785), 11, BULBS[i % 4] as string),
    ),
  ),
  彩球: centred(
    130,
    130,
    inked('M-10 10L-46 58L-24 52L-14 62L0 20L14 62L24 52L46 58L10 10Z', '#d82c30'),
    repeat(8, (i) => spot(30 * Math.cos(i * 0.785), 30 * Math.sin(i * 0.785) - 10, 19, '#f04440')),
    spot(0, -10, 24, '#ff6c5c') + disc(0, -10, 10, '#ffd84a'),
  ),
});
