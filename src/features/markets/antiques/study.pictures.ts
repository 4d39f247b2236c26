/*
 * Draws the artwork for the antiques appraisal: the study with its shelves and moon window, the
 * table, crumbs, seals, rays, cloth and lens. Small helpers return pieces of drawing as strings,
 * which are joined and handed to pictures under the keys that the scene reads from the default
 * export. The backdrop is laid out 1000 units across, and the smaller pictures have frames of
 * their own.
 */
import { room } from '../../../../art/backdrops';
import { centred, combine, jointed, pictures, place } from '../../../../art/drawing';
import { halo } from '../../../../art/furniture';
import { ANTIQUE_PIECES } from '../../../../art/goods/antiques';
import { icon, ring } from '../../../../art/goods/kit';
import { inked, rod, scatter, slab } from '../../../../art/map';
import { plaque } from '../../../../art/notices';
import { box, disc, faint, label, oval, repeat, shape, stroke } from '../../../../art/shapes';

const ROSEWOOD = '#7a3c2c';
const FELT = '#2f6e5c';

/** A shelf of the appraiser's own pieces, which stay in the shade. */
const curios = (x: number, ...names: string[]) =>
  slab(x, 250, 150, 460, ROSEWOOD, 4) +
  names
    .map((name, i) => {
      // Compartments are 136 tall on a pitch of 148, which leaves 12 between them. Three fill a
      // shelf: they start at 262, 410 and 558, and the last ends at 694, inside the shelf's lower
      // edge at 710. A fourth name would stick out below.
      const y = 262 + i * 148;
      const piece = icon(...(ANTIQUE_PIECES[name] ?? []));
      return (
        box(x + 12, y, 126, 136, 0, '#4a2820') +
        place(piece, x + 20, y + 28, { width: 110, opacity: 0.6 })
      );
    })
    .join('');

/** A round window with a lattice. */
const moonWindow =
  disc(500, 480, 190, ROSEWOOD) +
  disc(500, 480, 174, '#f8e4b0') +
  faint(
    0.35,
    stroke('M340 420H660M340 540H660M440 320V640M560 320V640', ROSEWOOD, 6),
    ring(500, 480, 130, ROSEWOOD, 6),
  );

/**
 * The shelves mirror each other around x 500, with the outer ones at -40 and 890 running past the
 * edges. The gap from 280 to 720 leaves room for the window, which spans 310 to 690.
 */
const study = room(
  { wall: '#b08c64', paper: 'planks', floor: '#5c4038', boards: 'planks', line: 900 },
  box(0, 0, 1000, 100, 0, '#4a2820'),
  halo(500, 480, 330, 0.14),
  curios(-40, '陶俑', '小口罐', '面具') + curios(130, '青花瓷瓶', '唐三彩', '白菜'),
  curios(720, '青花瓷盘', '琉璃瓶', '金身') + curios(890, '佛像', '手镯', '俑头'),
  moonWindow,
  plaque('鉴宝堂', 500, 122, 56, '#243c38'),
);

const table = combine(
  1000,
  700,
  inked('M110 4H890L1010 270H-10Z', '#9a5438'),
  inked('M220 22H780L850 252H150Z', FELT) + stroke('M230 32H770L835 242H165Z', '#d8b060', 3),
  faint(0.16, oval(500, 176, 250, 66, '#ffe08c'), oval(500, 176, 190, 48, '#ffe08c')),
  slab(-10, 270, 1020, 26, '#b0684a') + slab(-10, 296, 1020, 410, '#5c2c22'),
  stroke('M30 320H190V620H30ZM810 320H970V620H810Z', ROSEWOOD, 8),
);

/** Crumbs of earth on the felt. */
const debris = (salt: number, count: number) =>
  combine(
    520,
    90,
    repeat(count, (i) => {
      // Odd crumbs scatter from x 20 and even ones from 370, so they form two heaps and leave the
      // middle to the piece.
      const x = i % 2 ? 20 + scatter(i, salt) * 110 : 370 + scatter(i, salt) * 110;
      // A higher salt gives finer crumbs: r runs from 11 to 15 for salt 1 and from 5 to 9 for salt
      // 3. From salt 5 on it would drop below zero for some.
      const [y, r] = [30 + scatter(i, salt + 5) * 44, 14 - salt * 3 + (i % 3) * 2];
      return inked(
        `M${x} ${y}l${r * 0.5} ${-r}l${r} ${-r * 0.2}l${r * 0.6} ${r}l${-r} ${r * 0.5}Z`,
        '#a87a50',
      );
    }),
  );

const seal = (letter: string, ink: string) =>
  centred(
    150,
    150,
    disc(0, 0, 72, '#fff6e0'),
    ring(0, 0, 64, ink, 8),
    label(letter, 0, 31, 86, ink),
  );

export default pictures({
  study,
  table,
  suixie1: debris(1, 8),
  suixie2: debris(2, 10),
  suixie3: debris(3, 12),
  genuine: seal('真', '#d88a10'),
  fake: seal('假', '#d0302c'),
  rays: jointed(
    130,
    repeat(
      12,
      (i) => `<g transform="rotate(${i * 30})">${shape('M0 0L-17 -124L17 -124Z', '#ffe27a')}</g>`,
    ),
  ),
  cloth: combine(
    130,
    110,
    inked('M6 50Q30 36 56 14q30 16 66 22q-14 28 -18 62q-26 -8 -50 4Q36 68 6 50Z', '#f6d860'),
    stroke(
      'M30 42q26 20 42 52M46 28q26 20 42 64M24 60q40 -14 66 -32M40 76q44 -14 72 -26',
      '#e09838',
      3,
    ),
    inked('M122 36q-14 28 -18 62q-16 -22 -22 -46Z', '#fff0b0'),
  ),
  lens: jointed(
    84,
    rod('M0 12V-26', ROSEWOOD, 8),
    faint(0.55, disc(0, -52, 25, '#d8f4ff')),
    ring(0, -52, 26, '#e2ae48', 6),
    stroke('M-14 -56q2 -10 12 -12', '#fff', 4),
  ),
});
