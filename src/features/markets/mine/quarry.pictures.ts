import { backdrop } from '../../../../art/backdrops';
import { centred, combine, pictures } from '../../../../art/drawing';
import { sparkle, tuft } from '../../../../art/goods/kit';
import { at, inked, rod, scatter, shadow, slab, spot } from '../../../../art/map';
import { part } from '../../../../art/people/part';
import { box, disc, label, oval, repeat, shape, stroke } from '../../../../art/shapes';

const GROUND = '#d4b07c';
const TIMBER = '#a8703c';
const ROCK = '#948880';

const nugget = (x: number, y: number, scale: number) =>
  at(
    x,
    y,
    scale,
    inked('M-18 8L-20-6L-8-16L10-15L20-3L15 11L-4 15Z', '#fcc430'),
    shape('M-16-5L-7-13L8-12L0-2Z', '#fff0a0'),
  );

/** Rows of nuggets below (0, 0), each one longer than that above it. */
const heap = (rows: number, first = 0) =>
  repeat(rows - first, (i) => {
    const row = first + i;
    return repeat(row + 1, (n) => nugget((n - row / 2) * 34, row * 21, 1));
  });

/** The track from the adit to the cart. */
const track =
  repeat(6, (i) => stroke(`M${456 + i * 2} ${756 + i * 32}h${88 + i * 15}`, '#8c6038', 9 + i)) +
  rod('M472 740L494 928M528 740L602 928', '#b4bcc8', 7);

const rubble = (x: number, y: number, scale: number) =>
  at(
    x,
    y,
    scale,
    shadow(0, 0, 40, 6),
    inked('M-34 0L-26-24L-4-32L16-20L20 0Z', ROCK),
    inked('M8 2L14-14L32-12L38 2Z', '#b4aca4'),
  );

/** Both halves of the boulder, and all that goes with it, are layers of this size. */
const layer = (...svg: string[]) => combine(300, 220, ...svg);

export default pictures({
  quarry: backdrop(
    box(0, 0, 1000, 720, 0, '#a4d8f4'),
    shape('M0 430q250-50 500 0t500 0V720H0Z', '#d4ecf4'),
    tuft(230, 330, 110, 26, '#fff', 11) + tuft(790, 270, 120, 28, '#fff', 11),
    shape('M0 640L110 520L220 600L500 540L780 600L900 500L1000 590V720H0Z', '#acc4d0'),
    box(0, 690, 1000, 644, 0, GROUND),
    shape('M0 900q250-50 500 0t500 0V1334H0Z', '#c8a06c'),
    repeat(44, (i) =>
      oval(
        scatter(i, 1) * 1000,
        750 + scatter(i, 2) * 580,
        7 + (i % 4) * 3,
        4 + (i % 3),
        '#ac8454',
      ),
    ),
    track,
    shadow(596, 1144, 132, 16),
    rubble(226, 1290, 1.5) +
      rubble(770, 1310, 1.7) +
      rubble(780, 1020, 0.8) +
      rubble(100, 960, 1.4) +
      rubble(910, 1120, 1.5),
  ),
  adit: combine(
    200,
    150,
    shape('M34 150V36H166V150Z', '#34242c'),
    shape('M66 150V70H134V150Z', '#20141c'),
    rod('M78 148L88 112M122 148L112 112', '#7c8490', 4),
    slab(20, 30, 22, 118, TIMBER, 3) +
      slab(158, 30, 22, 118, TIMBER, 3) +
      slab(4, 8, 192, 36, TIMBER, 4),
    label('安全第一', 100, 36, 26, '#fff3da'),
    stroke('M56 44v12', '#444', 2) + spot(56, 66, 10, '#ffe08c'),
  ),
  cart: combine(
    220,
    200,
    shadow(110, 190, 104, 10),
    inked('M14 74L30 56H190L206 74Z', '#3c4450'),
    spot(60, 170, 25, '#4c4858') +
      spot(160, 170, 25, '#4c4858') +
      disc(60, 176, 7, '#b4bcc8') +
      disc(160, 176, 7, '#b4bcc8'),
    inked('M12 80H208L188 164H32Z', '#5c84ac'),
    slab(4, 70, 212, 18, '#84a8cc', 6),
    label('顾氏矿业', 110, 136, 32, '#fff3da'),
  ),
  load: combine(220, 200, at(110, -22, 1, heap(5, 2))),
  glint: centred(40, 40, sparkle(0, 0, 18)),
  gold: layer(at(150, 110, 1.35, heap(4)), sparkle(132, 92, 14) + sparkle(190, 150, 12)),
  left: layer(
    inked('M152 30L96 38L48 90L34 160L54 214H150L164 160L138 116L162 76Z', ROCK),
    shape('M140 38L100 44L58 90L104 80Z', '#b4aca4'),
    nugget(92, 150, 0.6),
  ),
  right: layer(
    inked('M152 30L212 48L256 104L266 170L248 214H150L164 160L138 116L162 76Z', '#80746c'),
    nugget(212, 112, 0.5) + nugget(200, 178, 0.7),
  ),
  crack: layer(
    stroke(
      'M152 34L162 76L138 116L164 160L150 210M138 116L100 108L84 124M164 160L206 146',
      '#ffe45c',
      7,
    ),
  ),
  pickaxe: part(
    140,
    rod('M0 22V-112', TIMBER, 8),
    inked('M-62-86Q-34-126 0-126T62-86Q30-106 0-106T-62-86Z', '#c4ccd8'),
  ),
});
