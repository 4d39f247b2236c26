import { backdrop } from '../../../../art/backdrops';
import { darker, lighter } from '../../../../art/colour';
import { pictures } from '../../../../art/drawing';
import { thingAt } from '../../../../art/emoji';
import { at, bush, slab, sweptRoof } from '../../../../art/map';
import { platform } from '../../../../art/platform';
import { box, disc, mirrored, oval, repeat, shape } from '../../../../art/shapes';

/** A row of clipped tea bushes that sags across the slope. */
const hedge = (y: number, scale: number, leaves: string) =>
  repeat(Math.ceil(42 / scale), (i) => {
    const x = i * 25 * scale;
    return bush(x, y + 26 * Math.sin(x / 210 + y), scale, leaves);
  });

export default pictures({
  /** Tea terraces in the morning. */
  terraces: backdrop(
    box(0, 0, 1000, 600, 0, '#c8ecec'),
    disc(700, 270, 56, '#fff6d0'),
    shape('M0 420L130 250L250 360L380 270L560 420L820 240L1000 400V620H0Z', '#9cd0c0'),
    oval(300, 410, 260, 22, '#e8f8f0') + oval(800, 380, 200, 18, '#e8f8f0'),
    shape('M0 480Q240 370 500 470T1000 430V800H0Z', '#a8d478'),
    at(
      236,
      368,
      1.5,
      slab(12, 0, 5, 42, '#c8402f'),
      slab(53, 0, 5, 42, '#c8402f'),
      sweptRoof(-6, 4, 82, 24, '#5a7a8a'),
    ),
    hedge(530, 1.6, lighter('#62b552', 0.25)),
    hedge(610, 2.2, '#62b552'),
    shape('M0 690H1000V1334H0Z', '#d8b880'),
    hedge(716, 3, darker('#62b552', 0.12)),
    platform('#e8d8a8', '#a8885a'),
    mirrored(500, thingAt('basket', 190, 720, 104) + thingAt('herb', 214, 712, 60)),
  ),
});
