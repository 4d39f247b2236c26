import { combine, pictures } from '../../../../art/drawing';
import { thing } from '../../../../art/emoji';
import { SNOW } from '../../../../art/farmyard';
import { box, disc, shape, stroke } from '../../../../art/shapes';

/** An open door with a winter's day outside, and an arrow that leads through it. */
const door = () =>
  combine(
    92,
    92,
    box(12, 0, 68, 92, 8, '#fff3da'),
    box(16, 4, 60, 86, 5, '#7a4a2a'),
    box(22, 10, 48, 80, 2, '#9edcff') + box(22, 64, 48, 26, 0, SNOW),
    disc(58, 24, 7, '#ffe066'),
    shape('M22 10L42 18V84L22 90Z', '#d08a48') + disc(37, 54, 3, '#ffe08c'),
    stroke('M50 50H70V39L89 58L70 77V66H50Z', '#fff', 6),
    shape('M50 50H70V39L89 58L70 77V66H50Z', '#f58a2a'),
  );

export default pictures({
  dock: {
    ...combine(8, 164, box(0, 0, 8, 164, 0, '#3b2318d0'), box(0, 0, 8, 4, 0, '#c8935a')),
    scale: 1,
  },
  door: door(),
  home: thing('house-with-garden', { size: 92 }),
  diary: thing('closed-book', { size: 92, tint: '#6a5a9a' }),
  bell: thing('bell', { size: 92 }),
  gift: thing('wrapped-gift', { size: 92 }),
});
