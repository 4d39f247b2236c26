/*
 * Draws the parts from which the gate between the two ages is put together: dais, glowing slot and
 * jade, along with the ring and swirl taken from the shared art.
 */
import { combine, pictures, place } from '../../../../../art/drawing';
import { jade } from '../../../../../art/jade';
import { inked, shadow, spot } from '../../../../../art/map';
import { glow } from '../../../../../art/paint';
import { LIGHT, ring, STONE, swirl } from '../../../../../art/portal';
import { disc, oval, stroke } from '../../../../../art/shapes';

/**
 * The dais and `JADE_Y` in the portal's script depend on each other: the recess is centred at 38
 * from the top of a drawing 84 high, so 46 above its lower edge, where slot and jade are placed.
 */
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
  ring,
  swirl: { ...swirl, scale: 2 },
});
