/*
 * Draws what the result screens and their confetti show: rays, two podiums, a ribbon, a cloud and
 * an alarm clock among them. The podiums come from one function and differ only in their colours.
 */
import { combine, jointed, pictures, place } from '../../../../art/drawing';
import { thing } from '../../../../art/emoji';
import { box, disc, oval, repeat, shape } from '../../../../art/shapes';
import { ribbon } from '../../../../art/ui';

/** A round stage seen from above its rim, with lamps along its side. */
const podium = (top: string, rim: string, side: string, lamp: string) =>
  combine(
    520,
    160,
    oval(260, 100, 258, 58, side),
    box(2, 60, 516, 40, 0, side),
    oval(260, 60, 258, 58, rim),
    oval(260, 58, 240, 49, top),
    repeat(9, (i) => {
      // Dividing by 4.5 rather than 4 keeps the outer lamps off the very edge, where the side
      // turns away. For i = 0, across is about -0.89, which puts the lamp near (31, 107); the
      // middle one is at (260, 138).
      const across = (i - 4) / 4.5;
      return disc(260 + across * 258, 80 + 58 * Math.sqrt(1 - across ** 2), 7, lamp);
    }),
  );

/**
 * Twelve rays at steps of 30 degrees close the circle.
 */
const ray = (i: number) => `<path d="M0 0L-38-290H38Z" fill="#fff" transform="rotate(${i * 30})"/>`;

export default pictures({
  rays: { ...jointed(296, repeat(12, ray)), scale: 0.8 },
  brightPodium: podium('#e8564a', '#ffd05a', '#b8322c', '#ffe9a0'),
  darkPodium: podium('#6c7f9c', '#9fb0c8', '#46556e', '#35425a'),
  blueRibbon: ribbon('#5f7fb4'),
  confetti: combine(16, 26, box(0, 0, 16, 26, 3, '#fff')),
  cloud: combine(
    230,
    120,
    ...[
      ['#5d6b85', 8],
      ['#8e9db6', 0],
    ].map(([fill, y]) =>
      shape(
        `M45 ${y}m0 110a38 38 0 0 1-2-76a42 42 0 0 1 70-18a40 40 0 0 1 68 16a39 39 0 0 1 4 78Z`,
        `${fill}`,
      ),
    ),
  ),
  alarm: combine(190, 190, place(thing('alarm-clock', { size: 190 }), 0, 0)),
  ghost: thing('ghost', { size: 150 }),
});
