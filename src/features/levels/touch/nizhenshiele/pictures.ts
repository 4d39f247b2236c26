/*
 * Draws the rooms and props of the story. Home and wedding hall are exported whole, while the
 * garret, the mansion and the stripped house are cut to half a room, 500 wide, so their furniture
 * is kept to the side that survives the cut. The rooms share one floor line and one sofa position,
 * which lets the halves stand side by side and lets the stripped house recall the rich one. The
 * remaining pictures are props, and two pieces that are worn on the chest.
 */
import { room, rug } from '../../../../../art/backdrops';
import { centred, combine, type Drawing, pictures, place } from '../../../../../art/drawing';
import { thingAt } from '../../../../../art/emoji';
import { GOLD } from '../../../../../art/furniture/gold';
import { chandelier, floorLamp } from '../../../../../art/furniture/lights';
import { painting } from '../../../../../art/furniture/walls';
import { casement } from '../../../../../art/furniture/windows';
import { inked, lantern, rod, scatter, shadow, slab, spot } from '../../../../../art/map';
import { chest, moved } from '../../../../../art/people/part';
import { box, disc, faint, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';
import { snapshot } from '../../../../../art/snapshot';
import { sofa } from '../../../../props/furniture/seats';

/**
 * Shared by all five rooms, so that their floors meet at one height. The wedding carpet repeats
 * the number 680 in its own path and has to follow any change.
 */
const line = 680;

/** The half of a room from `x` on. */
const half = (whole: Drawing, x: number) => combine(500, whole.height, place(whole, -x, 0));
/**
 * The sofa is a game prop, so it is turned into a drawing by snapshot first. It spans x 520 to
 * 860, inside the right half of a room, and lands at 20 to 360 once that half is cut out.
 */
const couch = (colour: `#${string}`) =>
  place(snapshot(sofa('', { colour })), 520, 540, { width: 340 });
/**
 * Runs down 114 in three strokes, then goes back to the last bend, 70 below the start, and sends a
 * short branch to the left.
 */
const crack = (x: number, y: number) =>
  stroke(`M${x} ${y}l18 40l-22 30l26 44m-26-44l-30 12`, '#585860', 4);

/**
 * The photo is tilted about its own middle, 560 + 90 = 650 and 250 + 80 = 330, so it turns in
 * place. Moving the frame means changing the pivot too.
 */
const home = room(
  { wall: '#dce8cc', paper: 'stripes', floor: '#c8986c', boards: 'planks', line },
  place(casement(220, 280), 230, 220),
  // The wedding photo, torn through the heart.
  moved(
    'rotate(7 650 330)',
    slab(560, 250, 180, 160, '#a87040', 6),
    box(574, 264, 152, 132, 0, '#fff4e8'),
    thingAt('broken-heart', 596, 276, 108),
  ),
  place(floorLamp('#f8d8a0'), 60, 340),
  couch('#88a8c8'),
  rug(500, 1100, 760, '#c87060', '#f0d0a0'),
);

/**
 * Only the left half is exported, so window and cracks stay below x 500.
 */
const garret = room(
  { wall: '#a8b0bc', paper: 'bricks', floor: '#8c8478', boards: 'planks', line },
  place(casement(170, 210, { look: 'night' }), 270, 230),
  crack(230, 460) + crack(460, 130),
);

/**
 * Only the right half is exported, so lamp, painting and sofa all begin beyond x 500.
 */
const mansion = room(
  {
    wall: '#f4cc68',
    paper: 'damask',
    floor: '#fff0d4',
    boards: 'checks',
    wainscot: '#b8803c',
    line,
  },
  place(chandelier(110, true), 540, 0, { width: 230 }),
  place(painting(200, 140), 556, 310),
  couch('#c02c48'),
  rug(700, 1080, 520, '#b82c44', GOLD),
);

/**
 * The strip is drawn around zero, so the turn happens about its middle before it is moved to 650,
 * 280.
 */
const seal = (turn: number) =>
  moved(
    `translate(650 280) rotate(${turn})`,
    slab(-120, -24, 240, 48, '#fffaf0'),
    label('法院查封', 0, 13, 36, '#c8282c'),
  );

/**
 * The faint box covers x 540 to 840, within the 520 to 860 where the mansion has its sofa, and so
 * reads as the mark that it left on the wall. Like the mansion, this room is seen only from x 500
 * on.
 */
const stripped = room(
  { wall: '#b4aca0', floor: '#948878', line },
  faint(0.3, box(540, 560, 300, 90, 20, '#fff')),
  seal(-12) + crack(540, 130) + crack(770, 440),
  stroke('M660 0V170', '#484040', 4) + spot(660, 186, 18, '#e8e4d0'),
);

/**
 * Besides the whole hall, a strip from x 150 to 650 is exported. The big medallion, 388 to 612
 * with its rim, fits inside it. The petals come from scatter, which is given the index and a
 * second number, 1 for across and 2 for down, so the two coordinates don't move together.
 */
const hall = room(
  { wall: '#ffd4d8', floor: '#f8e4d4', boards: 'checks', line },
  repeat(5, (i) => oval(100 + i * 200, 60, 130, 110, '#e0404c')),
  spot(500, 340, 112, GOLD) +
    disc(500, 340, 102, '#d8303c') +
    label('囍', 500, 394, 150, '#ffe890'),
  [230, 770].map((x) => stroke(`M${x} 140V260`, '#a82830', 4) + lantern(x, 280, 5)).join(''),
  shape('M400 680H600L760 1334H240Z', '#d8404c'),
  repeat(8, (i) => thingAt('bouquet', 30 + i * 120, 590, 100)),
  repeat(30, (i) => oval(scatter(i, 1) * 1000, 720 + scatter(i, 2) * 600, 9, 5, '#ff9cb4')),
);

/**
 * Each line runs right through the hub, so four of them make eight spokes. The rim is two half
 * circles, because a single arc can't return to its own starting point.
 */
const wheel = (x: number, y: number, r: number) =>
  stroke(
    repeat(4, (i) => {
      // 0.785 is about an eighth of a turn. With r = 48 and i = 1 both offsets are about 34, which
      // gives the diagonal spoke.
      const [dx, dy] = [r * Math.cos(i * 0.785), r * Math.sin(i * 0.785)];
      return `M${x - dx} ${y - dy}L${x + dx} ${y + dy}`;
    }),
    '#c4ccd8',
    2.5,
  ) + rod(`M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0`, '#484858', 7);

/**
 * Chair and wheel have the same size and the same origin, so they line up when both are put at one
 * point with the wife between them. Changing the size or origin of one without the other would
 * pull the wheelchair apart.
 */
export default pictures({
  home,
  hall,
  garret: half(garret, 0),
  hallHalf: half(hall, 150),
  mansion: half(mansion, 500),
  stripped: half(stripped, 500),
  // Both about the point on the floor beneath the seat.
  chair: centred(
    220,
    400,
    shadow(0, 0, 90, 12) + rod('M-88-178H-58L-48-62H46L66-16H98', '#a8b4c4', 7),
    rod('M-54-160L-46-74H40', '#4870b0', 16) + wheel(58, -12, 11),
  ),
  wheel: centred(220, 400, wheel(-26, -52, 48)),
  agreement: centred(
    170,
    210,
    slab(-80, -100, 160, 200, '#fffaf0', 4) + label('离婚', 0, -52, 42, '#c8282c'),
    label('协议书', 0, -12, 34, '#40343c'),
    stroke('M-56 14H56M-56 36H56M-56 76H0', '#b4acb0', 4) + spot(40, 70, 18, '#f08080'),
  ),
  plan: centred(
    150,
    170,
    rod('M-40 80L0-60L40 80', '#a87040', 7) + slab(-70, -80, 140, 124, '#fff', 6),
    thingAt('full-moon', -62, -72, 64) +
      stroke('M-46-68v56M-30-72v64M-14-68v56M-60-50H0M-60-30H0', '#fff', 2),
    stroke('M6-10L26-34L38-22L58-64', '#e0383c', 6) + label('月球瓷砖', 0, 30, 28, '#40343c'),
  ),
  fur: chest(
    repeat(9, (i) =>
      spot(2 + 40 * Math.cos(i * 0.39), -100 + 30 * Math.sin(i * 0.39), 14, '#fffaf0'),
    ),
  ),
  jewel: chest(
    stroke('M-16-96Q4-40 22-96', GOLD, 4),
    inked('M-14-62l8-10h20l8 10L4-38Z', '#48c8f0'),
  ),
  tag: centred(
    120,
    76,
    inked(
      'M-42-34H42Q56-34 56-20V6Q56 20 42 20H12L0 34L-12 20H-42Q-56 20-56 6V-20Q-56-34-42-34Z',
      '#ffe45c',
    ),
  ),
});
