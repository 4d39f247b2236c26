import { drawingOf, pictures, place } from '../../../../../art/drawing';
import { chest, GOLD, head, moved, part, round, SKIN, solid } from '../../../../../art/people/part';
import { disc, faint, mirrored, oval, repeat, stroke } from '../../../../../art/shapes';
import items from './items.pictures';

const RAINBOW = ['#ff6f6f', '#ffd24a', '#5fd3a0', '#6fa8ff'];

/** An item at a width, with its middle at a point. */
function small(item: keyof typeof items, x: number, y: number, width: number): string {
  const drawing = drawingOf(items[item]);
  return place(drawing, x - width / 2, y - (width * drawing.height) / drawing.width / 2, { width });
}

export default pictures({
  // The fans
  horns: head(
    mirrored(2, solid('M-34-50Q-92-46-86-108Q-70-74-26-72Z', '#fff0cf', 4)),
    solid('M-52-8Q-90-26-92-2Q-76 16-52 10Z', '#d9a04a', 3),
  ),
  muzzle: head(
    solid(round(22, 21, 23, 13), '#f3cf9a', 3),
    disc(14, 19, 3.5, '#7d4a22'),
    disc(31, 19, 3.5, '#7d4a22'),
    stroke('M16 24a8 8 0 1 0 13 0', '#d99a1c', 3.5),
  ),
  palmLeaf: part(
    120,
    solid(
      'M0-16C-52-30-46-100 0-112C46-100 52-30 0-16Z',
      '#5fb356',
      5,
      stroke('M0-16V-108M0-36L-30-58M0-36L30-58M0-62L-26-84M0-62L26-84', '#3d8a44', 2.5),
    ),
    stroke('M0 12V-20', '#8a6248', 6),
  ),
  microphone: part(44, stroke('M0 10V-18', '#3a3350', 9), solid(round(0, -26, 11), '#c9cfdd', 3)),
  // What the songs leave behind
  apple: head(small('PingGuo', 2, -102, 50)),
  wings: part(
    190,
    mirrored(
      0,
      repeat(4, (i) =>
        moved(
          `rotate(${40 - i * 23} -8 -66)`,
          solid(round(-66 + i * 6, -66, 58 - i * 6, 15), RAINBOW[i] as string, 3),
        ),
      ),
    ),
  ),
  cup: part(50, small('KaFei', 6, -16, 56)),
  hoops: part(
    90,
    repeat(5, (i) =>
      repeat(2, (n) =>
        stroke(`M-40 ${i * 11 - 16}c-34 22 114 22 80 0`, n ? '#ffd95a' : '#9a6a1c', n ? 4 : 7),
      ),
    ),
  ),
  watch: chest(small('ShouBiao', 4, -36, 48)),
  plum: head(
    repeat(5, (i) =>
      solid(
        round(-40 + 13 * Math.sin(i * 1.257), -44 - 13 * Math.cos(i * 1.257), 11),
        '#ff8fb0',
        0,
      ),
    ),
    disc(-40, -44, 6, '#ffe066'),
  ),
  plumes: part(
    190,
    repeat(2, (i) =>
      mirrored(10, stroke('M4-66Q-4-170-76-140Q-96-128-98-104', i ? '#ff6a4a' : GOLD, i ? 4 : 9)),
    ),
  ),
  bowl: part(60, small('LuoShiFen', 4, -22, 76)),
  card: head(moved('rotate(-16 -22 -80)', small('HeiTaoA', -22, -80, 40))),
  flush: head(
    faint(0.6, oval(-18, 26, 14, 9, '#f0483e'), oval(46, 26, 9, 8, '#f0483e')),
    solid(round(18, 22, 6), { ...SKIN, fill: '#f0685a' }, 0),
  ),
});
