/** A northern village in winter: snow on things, and the harvest that hangs from a nail at (x, y). */
import type { Colour } from './colour';
import { at, bush, inked, roof, shadow } from './map';
import { moved } from './people/part';
import { disc, repeat, shape, stroke } from './shapes';

/** Snow by day. */
export const SNOW = '#f8fbff';
const SNOW_EDGE = '#98acd0';

/** Snow with a wavy lower edge; (x, y) is its top left corner. */
export function snowCap(x: number, y: number, w: number, h: number, snow: Colour = SNOW) {
  const waves = Math.max(Math.round(w / 44), 1);
  const inset = h * 0.5;
  const edge = repeat(waves, () => `q${-w / waves / 2} ${Math.min(h * 0.6, 16)} ${-w / waves} 0`);
  return `<path d="M${x} ${y + h}q0 ${-h} ${inset} ${-h}h${w - h}q${inset} 0 ${inset} ${h}${edge}Z" fill="${snow}" stroke="${SNOW_EDGE}" stroke-width="2" stroke-linejoin="round"/>`;
}

/** A shape of snow with the edge that all snow on things has. */
export const drift = (path: string, snow: Colour = SNOW) =>
  stroke(path, SNOW_EDGE, 3.4) + shape(path, snow);

/** A tiled roof as `roof` draws it, snowed in from above; its eaves still show their colour. */
export function snowyRoof(x: number, y: number, w: number, h: number, colour: Colour): string {
  const inset = h * 0.3;
  return roof(x, y, w, h, colour) + snowCap(x + inset, y - h - 6, w - 2 * inset, h * 0.34 + 6);
}

export const snowyBush = (x: number, y: number, scale = 1) =>
  bush(x, y, scale, '#5a9c78') +
  at(
    x,
    y,
    scale,
    drift('M-15-14a8 8 0 0 1 5-4a11 11 0 0 1 17-3a9 9 0 0 1 9 5q-4 5-8 1q-5 6-10 0q-6 6-13 1Z'),
  );

/** A tree by a river that doesn't freeze: its mist covers every twig with rime. */
export const rimeTree = (x: number, y: number, scale = 1) =>
  at(
    x,
    y,
    scale,
    shadow(3, 0, 22, 6),
    inked('M-4 0l2-26h5l2 26Z', '#8a6450'),
    drift(
      'M-16-17a13 13 0 0 1-7-25a17 17 0 0 1 32-15a14 14 0 0 1 14 19a11 11 0 0 1-8 21Z',
      '#e4eefb',
    ),
    shape('M-20-21q26 5 43-14a10 10 0 0 1-8 17h-31Z', '#c4d6f0'),
    stroke('M0-24V-46M0-30l-12-12M0-34l12-11', '#a4b8dc', 2),
    disc(-8, -53, 5, '#fff') + disc(-17, -38, 3, '#fff'),
  );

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
