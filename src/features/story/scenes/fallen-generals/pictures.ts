/*
 * Draws the garden at sunset and the separate pictures laid over it: flag, pole, drum, pall,
 * shadow, petal, lantern and the clue icons. Later shapes cover earlier ones, and the backdrop
 * relies on it. Its four sky bands are each 420 high but start only 95 apart, so the first three
 * show as strips and the last runs on behind the wall. The flag and the pall take their colours
 * from the same house, so they belong together on sight.
 */
import { backdrop } from '../../../../../art/backdrops';
import { centred, combine, type Drawing, pictures } from '../../../../../art/drawing';
import { icon } from '../../../../../art/icons';
import { at, inked, rod, scatter, shadow, spot, sweptRoof } from '../../../../../art/map';
import { plaque } from '../../../../../art/notices';
import { face } from '../../../../../art/people/still';
import { box, disc, faint, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';
import { ANCIENT, GENERALS } from '../../../../people/cast';
import { QIN } from '../../../../people/houses';

/**
 * BLOSSOM colours the bough, the petals on the ground and the falling petal alike; change it here
 * and they still match.
 */
const [BLOSSOM, GROUND] = ['#f4e8ec', '#84747c'] as const;

/** One of the enemy's, stuck at (x, y). */
const arrow = (x: number, y: number, turn: number) =>
  `<g transform="translate(${x} ${y}) rotate(${turn})">${
    rod('M0 0V-70', '#a88460', 3) +
    stroke(
      repeat(3, (i) => `M-8 ${-62 - i * 8}l8 9 8-9`),
      '#e4dcf4',
      3,
    )
  }</g>`;

/**
 * The branches are drawn first and the 34 blossoms over them.
 */
const pearBough =
  rod(
    'M120 400Q200 330 260 300T400 220M260 300Q270 240 240 200M310 274Q360 300 420 296',
    '#4c3844',
    7,
  ) +
  repeat(34, (i) => {
    // The second argument of scatter differs for x and y, so that the two do not move in step and
    // line the blossoms up.
    const [x, y] = [200 + scatter(i, 5) * 220, 190 + scatter(i, 6) * 130];
    // Five petals sit 6 units from the middle. A step of 1.26 radians is about 72 degrees, so five
    // of them close the circle. Neighbours are about 7 apart with a radius of 4.6, so they
    // overlap, and the yellow heart is drawn last, on top.
    return (
      repeat(5, (n) => disc(x + 6 * Math.cos(n * 1.26), y + 6 * Math.sin(n * 1.26), 4.6, BLOSSOM)) +
      disc(x, y, 2.6, '#e8b070')
    );
  });

/** The garden's moon gate at sunset, after the battle. The ground begins at y = 700. */
const garden = (): Drawing =>
  backdrop(
    ['#54486c', '#7c5874', '#b07478', '#dc9c7c']
      .map((sky, i) => box(0, i * 95, 1000, 420, 0, sky))
      .join(''),
    pearBough,
    box(0, 390, 1000, 310, 0, '#bcacb0') + box(0, 660, 1000, 40, 0, '#948890'),
    at(-100, 396, 2, sweptRoof(0, 0, 600, 18, '#54506c')),
    spot(500, 580, 160, '#948890') + disc(500, 580, 144, '#f4c08c') + disc(500, 650, 70, '#ffe4ac'),
    shape('M372 648Q430 610 490 660Q560 618 630 644L590 700H410Z', '#b08078'),
    plaque('御花园', 716, 414, 28, '#54506c'),
    stroke('M700 410l-14 40 20 24-12 44M230 560l22 30-10 34', '#8c7c84', 3),
    arrow(250, 540, -64) + arrow(760, 530, 58) + arrow(780, 600, 70),
    box(0, 700, 1000, 634, 0, GROUND),
    faint(0.3, shape('M410 700H590L760 1200H240Z', '#ffd09c')),
    stroke('M0 770H1000M0 870H1000M0 1000H1000M380 700L200 1200M620 700L800 1200', '#74646e', 3),
    arrow(410, 960, -20) + arrow(440, 1000, -12) + arrow(596, 970, 16),
    repeat(60, (i) => oval(scatter(i, 3) * 1000, 730 + scatter(i, 4) * 440, 7, 3.5, BLOSSOM)),
  );

/** Its left edge belongs on the pole. */
const flag = combine(
  230,
  170,
  inked(
    'M4 8Q70-4 120 12T224 12l-22 30 20 22-34 14 30 26-16 18 18 32Q170 172 120 154T4 156Z',
    QIN.cloth,
  ),
  stroke('M16 22Q70 10 118 26T190 30M16 142Q70 128 118 140T186 148', QIN.metal, 4),
  label('秦', 100, 114, 84, QIN.letter),
);

/**
 * The six studs run from x = 36 to 136. The sine lowers the middle ones: the outer two are at y =
 * 62, the third at about 71.5, which gives the row the curve of the drum's belly. The torn skin
 * comes after the oval it is torn from.
 */
const drum = combine(
  190,
  150,
  shadow(92, 132, 84, 12),
  inked('M26 36Q8 84 30 122Q86 146 142 122Q164 84 146 36Z', '#b83c38'),
  repeat(6, (i) => disc(36 + i * 20, 62 + 10 * Math.sin((i / 5) * Math.PI), 3.5, QIN.metal)),
  oval(86, 36, 62, 24, '#ecd8b4'),
  shape('M52 34l20-4 4-12 14 10 24-6-10 14 16 10-26-2-12 10-6-12Z', '#44303c'),
  rod('M112 142L176 118', '#c8a070', 6) + spot(178, 117, 9, QIN.cloth),
);

/**
 * Sizes here are tied to the scene. The flag is 230 by 170 and its tap area in garden is 236 by
 * 170, so resize them together. The centred pictures are drawn around (0, 0): the shade's half
 * width of 156 just fits its 320. The lantern's two faint discs add up, to roughly 39 percent
 * cover within radius 48 and 19 percent outside it. The three faces wear the moods their owners
 * have when the scene opens.
 */
export default pictures({
  garden: garden(),
  flag,
  pole: combine(
    60,
    630,
    shadow(30, 622, 28, 6),
    rod('M30 30V620', '#7a4a34', 9),
    inked('M30 2L41 34H19Z', QIN.metal),
  ),
  drum,
  /** The colours, spread over one who lies. */
  pall: combine(
    200,
    100,
    inked('M12 22Q30 2 70 12T130 12Q170 2 188 22L196 94Q100 100 4 94Z', QIN.cloth),
    stroke('M24 26L18 84H182L176 26', QIN.metal, 3),
    label('秦', 100, 70, 44, QIN.letter),
  ),
  /** Beneath one who lies. */
  shade: centred(320, 60, shadow(0, 0, 156, 26)),
  petal: centred(20, 12, oval(0, 0, 9, 5, BLOSSOM)),
  skyLantern: centred(
    130,
    130,
    disc(0, 0, 62, '#ffe0a030') + disc(0, 0, 48, '#ffe0a040'),
    inked('M-20 34L-30-16Q0-52 30-16L20 34Z', '#ffd890') + oval(0, 18, 12, 14, '#fff8dc'),
  ),
  xianYing: icon(face({ ...GENERALS.冼英, mood: 'sleeping' })),
  hongYu: icon(face({ ...GENERALS.红玉, mood: 'tired' })),
  hero: icon(face({ ...ANCIENT.HERO, mood: 'sad' })),
});
