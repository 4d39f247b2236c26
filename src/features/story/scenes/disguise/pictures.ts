/*
 * Draws the dressing room and the "not bought" label of the tray. Shapes are strings joined with
 * +, and what comes later in a string is painted over what comes before, so the mirror's glass
 * lies on its frame and the bulbs on both.
 */
import { room, rug } from '../../../../../art/backdrops';
import { combine, pictures } from '../../../../../art/drawing';
import { GOLD, GOLD_SHADE } from '../../../../../art/furniture/gold';
import { halo } from '../../../../../art/furniture/lights';
import { rod, slab, spot } from '../../../../../art/map';
import { box, faint, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';

const VELVET = '#a83a64';

/**
 * The halo goes first so that the bright spot stays on top.
 */
const bulb = (x: number, y: number) => halo(x, y, 26) + spot(x, y, 10, '#fff6c8');

/** A mirror with a ring of bulbs, as behind a stage. */
const mirror =
  slab(352, 350, 296, 520, GOLD, 40) +
  box(378, 376, 244, 480, 24, '#d4eef4') +
  faint(0.6, shape('M378 560L540 376H590L378 620ZM378 660L622 400V424L378 686Z', '#fff')) +
  repeat(6, (i) => bulb(365, 400 + i * 84) + bulb(635, 400 + i * 84)) +
  repeat(3, (i) => bulb(430 + i * 70, 363));

/**
 * The gold lines and the lettering follow the velvet, or it would hide them.
 */
const banner =
  shape('M206 262H794L774 296L794 330H206L226 296Z', VELVET) +
  stroke('M226 269H774M226 323H774', GOLD, 2) +
  label('王后宫健美大赛 · 今日报名', 500, 309, 36, '#ffe9a0');

/**
 * x is the middle of the bar. At x = 440 the bar runs from 406 to 474, and the weights, 396 to 418
 * and 462 to 484, cover its ends.
 */
const dumbbell = (x: number, y: number) =>
  rod(`M${x - 34} ${y}h68`, '#b8c0d0', 8) +
  slab(x - 44, y - 20, 22, 40, '#565068', 7) +
  slab(x + 22, y - 20, 22, 40, '#565068', 7);

/**
 * The pedestal's top is centred at y = 990, and dressingRoom stands the hero at 996; move both
 * together.
 */
export default pictures({
  room: room(
    { wall: '#7cb8b0', paper: 'damask', floor: '#b87848', boards: 'planks', line: 860 },
    mirror,
    banner,
    rug(500, 1090, 760, VELVET, GOLD),
    oval(500, 1016, 156, 40, GOLD_SHADE) + box(344, 990, 312, 26, 0, GOLD_SHADE),
    oval(500, 990, 156, 40, GOLD) + oval(500, 988, 144, 33, '#fff3da'),
    dumbbell(440, 1110) + dumbbell(550, 1150),
  ),
  missing: combine(
    104,
    36,
    slab(2, 2, 100, 32, '#d8453e', 16),
    label('未购买', 52, 27, 25, '#fff'),
  ),
});
