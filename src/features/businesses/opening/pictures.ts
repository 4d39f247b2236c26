import { combine, pictures } from '../../../../art/drawing';
import { thingAt } from '../../../../art/emoji';
import { at, bunting, inked, lantern, rod, slab, spot, sweptRoof } from '../../../../art/map';
import { plaque } from '../../../../art/notices';
import { box, disc, label, mirrored, oval, repeat, shape, stroke } from '../../../../art/shapes';

const RED = '#e0382e';
const GOLD = '#f8c84c';

/** What stands at both sides of the door, drawn for the left one. */
const pair = (...svg: string[]) => ({
  ...combine(580, 420, mirrored(290, svg.join(''))),
  scale: 1.2,
});

const firecrackers =
  stroke('M66 10V330', GOLD, 4) +
  repeat(10, (i) =>
    mirrored(
      66,
      `<g transform="rotate(-28 66 ${50 + i * 27})">${slab(24, 42 + i * 27, 42, 18, RED, 4)}${box(30, 43 + i * 27, 6, 16, 0, GOLD)}</g>`,
    ),
  ) +
  thingAt('collision', 16, 306, 100);

const flowers =
  rod('M70 250L36 406M70 250L104 406M50 350H90', '#c8904c', 6) +
  disc(70, 200, 64, '#4c9c54') +
  repeat(7, (i) =>
    thingAt(
      i % 2 ? 'sunflower' : 'hibiscus',
      44 + 40 * Math.cos(i * 0.9),
      172 + 40 * Math.sin(i * 0.9),
      54,
    ),
  ) +
  thingAt('rosette', 44, 174, 52) +
  inked('M56 256h28v96l-14-12-14 12Z', RED);

const drum =
  rod('M30 406L110 330M110 406L30 330', '#8a5634', 8) +
  inked('M14 262q-12 40 0 80a56 18 0 0 0 112 0q12-40 0-80Z', RED) +
  inked('M14 262a56 20 0 0 1 112 0a56 20 0 0 1-112 0Z', '#fbeac0') +
  repeat(5, (i) => disc(26 + i * 22, 296 - Math.abs(i - 2) * 4, 4, GOLD)) +
  rod('M40 196L66 252M112 200L82 252', '#f4d8a4', 6) +
  lantern(70, 90, 4);

const balloons = repeat(14, (i) => {
  const [x, y] = [48 + (i % 2) * 42, 378 - i * 24];
  const colour = [RED, GOLD, '#fff3dc', '#f890b0', GOLD][i % 5] as string;
  return spot(x, y, 30, colour) + oval(x - 10, y - 11, 7, 5, '#ffffffb0');
});

const packet = (colour: string, flap: string) =>
  combine(
    260,
    380,
    slab(2, 2, 256, 376, GOLD, 24),
    box(8, 8, 244, 364, 19, colour),
    shape('M8 27q0-19 19-19H233q19 0 19 19V84Q130 150 8 84Z', flap),
    stroke('M8 84Q130 150 252 84', GOLD, 4),
    spot(130, 112, 42, GOLD),
    label('福', 130, 129, 48, '#b8281e'),
  );

export default pictures({
  door: combine(
    580,
    600,
    slab(110, 170, 360, 330, '#b8402f'),
    box(160, 230, 260, 270, 0, '#ffd88a'),
    oval(290, 370, 120, 120, '#ffeab0'),
    mirrored(290, slab(118, 170, 36, 330, RED)),
    slab(30, 498, 520, 34, '#d8c8b8', 6),
    slab(6, 530, 568, 34, '#bca898', 6),
    inked('M176 498H404L430 566H150Z', RED),
    at(160, 232, 2, bunting(0, 0, 130, 5)),
    sweptRoof(50, 150, 480, 100, '#e8a83c'),
    plaque('开业大吉', 290, 140, 52, '#a82c28'),
  ),
  firecrackers: pair(firecrackers),
  flowers: pair(flowers),
  drums: pair(drum),
  balloons: pair(balloons),
  packet: packet(RED, '#f0584a'),
  largePacket: packet('#c8202c', '#f08a2c'),
});
