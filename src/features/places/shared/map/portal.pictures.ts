import { combine, pictures, place } from '../../../../../art/drawing';
import { jade } from '../../../../../art/jade';
import { inked, shadow, spot } from '../../../../../art/map';
import { glow } from '../../../../../art/paint';
import { disc, oval, repeat, shape, stroke } from '../../../../../art/shapes';

const STONE = '#cfc6bd';
const LIGHT = '#8ff5d2';

const turned = (count: number, x: number, y: number, svg: string) =>
  repeat(count, (i) => `<g transform="rotate(${(i * 360) / count} ${x} ${y})">${svg}</g>`);

export default pictures({
  dais: combine(
    140,
    84,
    shadow(70, 66, 70, 18),
    inked('M6 54a64 20 0 0 1 128 0v6a64 20 0 0 1-128 0Z', '#a79c98'),
    oval(70, 54, 62, 18, STONE),
    inked('M42 58V34a28 28 0 0 1 56 0V58q-28 8-56 0Z', STONE),
    disc(70, 37, 20, '#8d8385') + disc(70, 39, 17, '#a79c98') + disc(70, 38, 5, STONE),
    stroke('M14 54q6-7 12 0t10 1M126 54q-6-7-12 0t-10 1', '#a79c98', 2.5),
  ),
  slot: combine(
    88,
    88,
    disc(44, 44, 44, glow('#8ff5d2ff', '#8ff5d2aa', '#8ff5d200')),
    spot(44, 44, 23, '#f5c04a'),
    disc(44, 44, 18, '#1f7a68'),
    stroke('M44 28a8 8 0 0 1 0 16a8 8 0 0 0 0 16', LIGHT, 3),
  ),
  jade: { ...combine(60, 60, place(jade(), 0, 0, { width: 60 })), scale: 2 },
  ring: combine(
    156,
    160,
    inked('M30 158l8-30h80l8 30Z', '#a79c98'),
    `<g fill="none">${['#5c4a48" stroke-width="23', `${STONE}" stroke-width="18`]
      .map((pen) => `<circle cx="78" cy="78" r="64" stroke="${pen}"/>`)
      .join('')}</g>`,
    turned(10, 78, 78, stroke('M98 17l3-8M98 17l-3 8', '#a79c98', 2) + disc(78, 14, 4, '#2fc49a')),
  ),
  swirl: {
    ...combine(
      116,
      116,
      disc(58, 58, 58, '#1fa98c'),
      turned(5, 58, 58, shape('M58 58Q92 46 78 4Q66 0 54 1Q82 34 58 58Z', LIGHT)),
      disc(58, 58, 34, glow('#ffffffff', '#ffffffcc', '#ffffff00')),
    ),
    scale: 2,
  },
});
