/** A northern village in winter: snow on things, and the harvest that hangs from a nail at (x, y). */
import type { Colour } from './colour';
import { at, inked } from './map';
import { moved } from './people/part';
import { repeat, stroke } from './shapes';

/** Snow with a wavy lower edge; (x, y) is its top left corner. */
export function snowCap(x: number, y: number, w: number, h: number, snow: Colour = '#f8fbff') {
  const waves = Math.max(Math.round(w / 44), 1);
  const inset = h * 0.5;
  const edge = repeat(waves, () => `q${-w / waves / 2} ${Math.min(h * 0.6, 16)} ${-w / waves} 0`);
  return `<path d="M${x} ${y + h}q0 ${-h} ${inset} ${-h}h${w - h}q${inset} 0 ${inset} ${h}${edge}Z" fill="${snow}" stroke="#98acd0" stroke-width="2" stroke-linejoin="round"/>`;
}

const string = (x: number, y: number, count: number, gap: number, fruit: string) =>
  at(
    x,
    y,
    1,
    stroke(`M0-6V${count * gap}`, '#8a6238', 3),
    repeat(count * 2, (i) =>
      moved(`translate(0 ${(i * gap) / 2}) rotate(${i % 2 ? 28 : -28})`, fruit),
    ),
  );

export const corn = (x: number, y: number) =>
  string(
    x,
    y,
    4,
    26,
    inked('M-7 4h14q3 32-7 36q-10-4-7-36Z', '#f8c838') + stroke('M-2 8v24M3 8v22', '#d89820', 1.4),
  );

export const chillies = (x: number, y: number) =>
  string(x, y, 6, 17, inked('M-4 2h8q3 18-6 28q2-14-2-28Z', '#e0382c'));
