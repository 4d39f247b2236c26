/** The car faces left. Its flaws and loose parts are each drawn about their own middle. */
import { centred, combine, pictures, place } from '../../../../../art/drawing';
import { at, inked, rod, shadow, slab, spot } from '../../../../../art/map';
import { solid } from '../../../../../art/people/part';
import { face } from '../../../../../art/people/still';
import { box, disc, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';
import { BUYER } from './cast';

/**
 * The bonnet, the fallen door and the torn roof use it too, so that loose parts match the body
 * they came from.
 */
const PAINT = '#e84840';
/**
 * Also the wider, darker stroke beneath the white one in the scratch, which makes it look cut into
 * the paint.
 */
const SEAM = '#982828';
/**
 * The dark seen through any opening: the two front windows, the wheel arches, the doorway, the
 * hole in the roof and the broken lamp.
 */
const CABIN = '#3c3440';
/**
 * The films and the real rear window share this tint, so the films pass for glass until they are
 * pulled off.
 */
const TINT = '#78b8e0';
const CHROME = '#dce4ec';
const SEAT = '#d8a068';

/**
 * The body, the film and the shards all use this one outline, so they coincide when laid on each
 * other. The film's white corner starts at 58, -52, the outline's own top right point; move that
 * point and the corner must follow.
 */
const WINDSCREEN = 'M-56 52L6-52H58L40 52Z';
/**
 * Drawn dark in the body and tinted as a film. Its loose corner is a triangle of 32 by 32 at the
 * top right.
 */
const SIDE_WINDOW = 'M-56 52L-38-52H56V52Z';
/**
 * Only the body uses this one: it is real glass, with no film to pull away.
 */
const REAR_WINDOW = 'M-62 52V-52H36Q70-10 86 52Z';

/**
 * Its last two hex digits are the opacity, so the tint shows through. It lies on the films and on
 * the rear window alike.
 */
const gleam = stroke('M-6 30L22-26M14 30L28 2', '#ffffffb0', 6);
/** A film that passes for glass, with the corner by which it can be pulled off. */
const film = (path: string, corner: string) =>
  centred(120, 110, inked(path, TINT), gleam, inked(corner, '#fff'));

/**
 * The five bolts sit on a circle of radius 18, and 1.257 is a fifth of a full turn in radians. The
 * first, at i = 0, lies at 0, y + 18. The argument lowers the whole hub: a sound tyre passes 0,
 * the burst one 16.
 */
const hub = (y: number) =>
  spot(0, y, 30, CHROME) +
  repeat(5, (i) => disc(18 * Math.sin(i * 1.257), y + 18 * Math.cos(i * 1.257), 5, '#7c8898'));
/**
 * The body paints this at its front arch only, at x -220, which is 64 in from the arch's edge at
 * -284. The rear wheel is a picture of its own, because it has to be squashed and then replaced by
 * luntaiPo.
 */
const tyre = spot(0, 0, 54, '#38343c') + hub(0);

/**
 * Coordinates count from the middle, so the body's 720 by 340 runs from -360 to 360 across, and
 * its front bumper starts at -356. Keep new shapes within such bounds. Turning, squashing or
 * swapping a part then happens about its own centre.
 */
export default pictures({
  body: centred(
    720,
    340,
    shadow(0, 154, 350, 14),
    solid(
      'M-348 96V20Q-348-8-320-10H-184L-104-140Q-98-150-84-150H186Q240-110 262-28L326-22Q348-18 348 10V96Q348 110 334 110H-334Q-348 110-348 96Z',
      PAINT,
      9,
    ),
    box(-320, -18, 140, 14, 4, CABIN),
    at(-106, -82, 1, inked(WINDSCREEN, CABIN)),
    at(6, -82, 1, inked(SIDE_WINDOW, CABIN)),
    at(142, -82, 1, inked(REAR_WINDOW, TINT), gleam),
    stroke('M-62-24V96H204Q204 40 232 24V-24M71-140V96', SEAM, 3),
    slab(24, -14, 34, 10, CHROME, 5) + slab(180, -14, 34, 10, CHROME, 5),
    // The rear door is only taped on.
    rod('M56 30l32 12M56 70l32-10', '#f0dca0', 12),
    slab(-356, 76, 62, 24, CHROME, 10) + slab(318, 76, 38, 24, CHROME, 10),
    slab(330, 2, 18, 34, '#f8b040', 5) + inked('M-346 14Q-290 0-288 30T-346 50Z', '#fff8d0'),
    shape('M-284 110a64 64 0 0 1 128 0ZM204 110a62 62 0 0 1 124 0Z', CABIN),
    at(-220, 106, 1, tyre),
  ),
  tyre: centred(116, 116, tyre),
  luntaiPo: centred(
    170,
    116,
    inked('M-78 54Q-84 34-54 24Q-52-34 0-34T54 24Q84 34 78 54Z', '#38343c'),
    hub(16),
    inked('M36 6L62-12L56 8L78 6L60 22L70 36L42 30Z', '#fff3da'),
  ),
  yingqingai: centred(180, 60, solid('M-82 22Q-78-8-40-12L84-22L72 22Z', PAINT, 5)),
  motor: centred(
    140,
    96,
    slab(-44, 0, 62, 44, CHROME, 14) + rod('M-44 22H-56', '#7c8898', 5),
    inked('M-58 22Q-76-14-58-14Q-46-8-58 22Q-72 46-58 46Q-46 44-58 22Z', '#68c868'),
    slab(28, -26, 34, 70, '#f8c838', 5) + slab(38, -34, 14, 8, CHROME),
    label('5', 45, 22, 34, '#4a2c1a'),
    stroke('M-10 0Q0-56 44-34', '#e84838', 4) + stroke('M6 0Q14-18 28 30', '#3878d8', 4),
  ),
  qianBoli: film(WINDSCREEN, 'M58-52L28-50L50-18Z'),
  qianBoli2: film(SIDE_WINDOW, 'M56-52H24L56-20Z'),
  shards: centred(
    120,
    110,
    shape(WINDSCREEN, '#d0f0fc'),
    shape('M-24 34L-10 12L-16-2L4-8L12-38L26-16L46-24L34 4L38 34L14 24L2 44L-6 28Z', CABIN),
    stroke('M-24 34L-44 48M12-38L16-50M46-24L54-44M38 34L40 48', '#5890b0', 3),
  ),
  tornSeat: centred(
    110,
    106,
    slab(2, -48, 44, 26, SEAT, 10) + slab(-30, -24, 80, 74, SEAT, 16),
    inked('M-18 8L-6-10L8-2L26-12L28 8L40 22L20 28L10 42L-2 28L-18 30Z', '#fff3c0'),
    rod('M10 16q-16-16-12 0t-16-10t-14-6t-12-12', '#a8b0bc', 4),
  ),
  wetPaint: centred(
    130,
    90,
    stroke('M-60 8l16-6M44-6l16-8', '#fff', 4),
    shape('M-48-28Q0-40 48-28V14q-4 22-10 0H14q-6 40-12 0H-22q-6 26-12 0H-48Z', '#ff8878'),
    label('未干', 0, 4, 30, '#fff'),
  ),
  huaheng: centred(
    130,
    90,
    ...[SEAM, '#fff'].map((colour, i) =>
      stroke('M-58 0L-24-22L-28-4L54-30M-52 22L0 0L-2 14L56-8M-20 34L44 18', colour, 9 - i * 4),
    ),
  ),
  chedengSui: centred(
    84,
    84,
    inked('M-30-18Q28-32 30 0T-30 20Z', CABIN),
    shape('M-30-18L-8-22L-18-4ZM30 0L10-2L22-18ZM-30 20L-20 6L-6 22Z', '#fff8d0'),
    rod('M0 0q14 10 0 20', '#f8b040', 3) + spot(-2, 28, 11, '#ffe860'),
  ),
  chekaideng: centred(100, 100, disc(0, 0, 46, '#ffe86050') + disc(0, 0, 28, '#ffe86080')),
  houchemen1: centred(
    170,
    240,
    inked('M-76 114V-114H30Q72-64 82 0V40Q56 60 54 114Z', CABIN),
    slab(14, -56, 44, 120, SEAT, 16) + slab(-62, 46, 112, 40, SEAT, 14),
  ),
  houchemen2: centred(
    220,
    90,
    shadow(0, 34, 108, 10),
    solid('M-104 34L-70-34H80L104 34Z', PAINT, 5),
    inked('M20-24H72L88 24H20Z', TINT) + slab(-10, -16, 9, 28, CHROME, 4),
  ),
  passenger: combine(120, 120, place(face({ ...BUYER, mood: 'shocked' }), 0, 0, { width: 120 })),
  roofHole: centred(
    170,
    90,
    oval(0, 14, 68, 16, CABIN),
    inked('M-78 22L-70-22L-52 6L-36-30L-22 2L-40 26ZM78 22L72-26L52 4L34-20L24 6L42 26Z', PAINT),
  ),
});
