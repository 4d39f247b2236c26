/** The gate between the two ages: a ring of stone, and the light that fills it. */
import { combine } from './drawing';
import { inked } from './map';
import { glow } from './paint';
import { disc, repeat, shape, stroke } from './shapes';

export const STONE = '#cfc6bd';
export const LIGHT = '#8ff5d2';

const turned = (count: number, x: number, y: number, svg: string) =>
  repeat(count, (i) => `<g transform="rotate(${(i * 360) / count} ${x} ${y})">${svg}</g>`);

/** Its middle is at (78, 78). */
export const ring = combine(
  156,
  160,
  inked('M30 158l8-30h80l8 30Z', '#a79c98'),
  `<g fill="none">${['#5c4a48" stroke-width="23', `${STONE}" stroke-width="18`]
    .map((pen) => `<circle cx="78" cy="78" r="64" stroke="${pen}"/>`)
    .join('')}</g>`,
  turned(10, 78, 78, stroke('M98 17l3-8M98 17l-3 8', '#a79c98', 2) + disc(78, 14, 4, '#2fc49a')),
);

export const swirl = combine(
  116,
  116,
  disc(58, 58, 58, '#1fa98c'),
  turned(5, 58, 58, shape('M58 58Q92 46 78 4Q66 0 54 1Q82 34 58 58Z', LIGHT)),
  disc(58, 58, 34, glow('#ffffffff', '#ffffffcc', '#ffffff00')),
);
