/*
 * Draws the places at and beyond the city wall: a tomb, a tribe's tea hill, the rampart and its
 * gate. The hill and the gate are functions of one flag, and both results are exported under their
 * own names, so a scene can change state by choosing another picture. Both states share one canvas
 * size, so nothing shifts when they are exchanged. Rampart and gate are built from the same brick
 * helpers.
 */
import { darker, LAMPLIGHT } from '../../../../art/colour';
import { combine, pictures, place } from '../../../../art/drawing';
import { thing } from '../../../../art/emoji';
import {
  at,
  crate,
  inked,
  lantern,
  pine,
  rod,
  shadow,
  slab,
  spot,
  sweptRoof,
  wall,
} from '../../../../art/map';
import { box, disc, label, mirrored, repeat, shape, stroke } from '../../../../art/shapes';
import { LACQUER } from './colours';

/**
 * Shared by merlons, rampart and gate, with the joints as a darker shade of it, so the gate blends
 * into the wall.
 */
const BRICK = '#a89c98';
const CLAY = '#c89468';
const THATCH = '#e8c068';

/**
 * (x, y) is the point between the feet. The spear is drawn first so that it stands behind the
 * body, and the head covers the lower edge of the topknot.
 */
const clayGuard = (x: number, y: number) =>
  at(
    x,
    y,
    1,
    rod('M11 0V-44', '#8a6848', 1.6),
    inked('M-9 0l2-24h14l2 24Z', CLAY),
    stroke('M-6-17h12M-7-11h14', darker(CLAY, 0.3), 1.5),
    spot(2, -41, 3.5, darker(CLAY, 0.2)) + spot(0, -31, 8, CLAY),
    stroke('M-5-32h3M2-32h3', '#5a3828', 1.5),
  );

/**
 * The tiers of the mound go from the top down and overlap by 2 (the first ends at 46, the second
 * starts at 44), so no gap shows between them. The guards come last because they stand in front.
 */
const tomb = () =>
  combine(
    176,
    146,
    shadow(88, 138, 86, 8),
    pine(18, 104, 0.85) + pine(158, 104, 0.85),
    inked('M58 46L68 16h40l10 30Z', '#a8b470') + inked('M36 82L48 44h80l12 38Z', '#94a468'),
    inked('M10 134L26 80H150l16 54Z', '#849460'),
    shape('M106 18l10 26h-9ZM126 46l12 34h-12ZM149 82l15 51h-17Z', '#3c4c3030'),
    slab(76, 24, 24, 40, '#d8d0c4', 8) + label('秦', 88, 51, 19, '#8a3028'),
    slab(62, 88, 52, 46, '#b8b0ac') + inked('M73 134V112a15 15 0 0 1 30 0v22Z', '#244848'),
    shape('M81 133V116a7 8 0 0 1 14 0v17Z', '#6ce8c0'),
    sweptRoof(48, 92, 80, 14, '#68707c'),
    clayGuard(20, 140) + clayGuard(46, 142) + clayGuard(128, 142) + clayGuard(154, 140),
  );

/** A round hut on stilts, which stands on (x, y). */
const hut = (x: number, y: number, scale: number, isLit: boolean) =>
  at(
    x,
    y,
    scale,
    rod('M-24 0V-14M24 0V-14M-6 0V-12M6 0V-12M-6-5H6', '#8a5634', 3),
    wall(-28, -48, 56, 36, '#c8905c'),
    inked('M-9-12V-30a9 9 0 0 1 18 0v18Z', isLit ? LAMPLIGHT : '#5c3c34'),
    rod('M-8-92L4-76M8-92L-4-76', '#8a5634', 2),
    inked('M0-82Q14-56 42-44q-42 12-84 0Q-14-56 0-82Z', THATCH),
    stroke('M-2-72L-20-44M2-72L20-44M0-70V-42', darker(THATCH, 0.22), 1.8),
  );

/** The tea terraces are withered until the plantation is leased. */
function tribe(isOwned: boolean) {
  const [hill, leaves] = isOwned ? ['#9cd070', '#3c9c58'] : ['#ecd08c', '#b4b060'];
  const hedge = (left: number, right: number, y: number) => {
    // The control point is 22 above the ends, which lifts the middle of the curve by half of that:
    // a hedge from 62 to 124 at y 50 crests at (93, 39).
    const arc = `M${left} ${y}Q${(left + right) / 2} ${y - 22} ${right} ${y}`;
    // Dashes of length 1 with round caps show as dots, 12 apart. They take the colour of the hill
    // to stand out against the leaves, and sit 2 higher than the hedge's centre line.
    const shoots = `<path d="${arc}" fill="none" stroke="${hill}" stroke-width="4" stroke-linecap="round" stroke-dasharray="1 11" transform="translate(0 -2)"/>`;
    // A leased hedge is 15 thick, a withered one 10.
    return rod(arc, leaves, isOwned ? 15 : 10) + shoots;
  };
  // Hedges run from the top of the hill down, so a nearer row lies over the one behind it. The
  // empty string stands in for the crates and the lantern while the hill is not owned.
  return combine(
    216,
    172,
    shadow(108, 163, 106, 9),
    inked('M4 160Q10 30 92 22Q170 26 206 160Z', hill),
    hedge(62, 124, 50) + hedge(40, 150, 76) + hedge(26, 168, 102) + hedge(18, 180, 128),
    hut(166, 160, 1.15, isOwned),
    slab(14, 150, 104, 12, '#b97c48', 3),
    place(thing('teapot', { size: 62, tint: isOwned ? '#e8583c' : '#c8a888' }), 14, 96),
    rod('M110 162V84', '#8a5634', 3),
    inked('M82 88h28v44l-14-8l-14 8Z', '#fff8e4') + label('茶', 96, 114, 22, '#2c7c48'),
    isOwned ? crate(78, 138, 22) + crate(120, 146, 22) + lantern(204, 122) : '',
  );
}

/**
 * Merlons are 15 wide and start 24 apart, which leaves gaps of 9. The rampart's 42 run from -4 to
 * 995.
 */
const battlements = (x: number, y: number, count: number) =>
  repeat(count, (i) => slab(x + i * 24, y, 15, 13, BRICK));

/**
 * Odd rows shift their upright joints by 15, half a brick. Rounding down the number of joints
 * keeps even the shifted ones inside `w`: a width of 134 gets 4, the last at 113 from the left.
 */
const courses = (x: number, y: number, w: number, rows: number) =>
  stroke(
    repeat(
      rows,
      (row) =>
        `M${x} ${y + row * 12}h${w}` +
        repeat(Math.floor(w / 30), (i) => `M${x + 8 + i * 30 + (row % 2) * 15} ${y + row * 12}v12`),
    ),
    darker(BRICK, 0.16),
    1.5,
  );

/**
 * The slab runs past both sides of the picture, so its ends stay out of sight. Four courses from y
 * 16 end at 64, exactly its lower edge. The pale band is painted last, over the seam below the
 * merlons.
 */
const rampart = combine(
  1000,
  66,
  battlements(-4, 2, 42),
  slab(-4, 13, 1008, 51, BRICK),
  courses(0, 16, 1000, 4),
  box(0, 14, 1000, 4, 0, '#c8bcb4'),
);

/**
 * Just one half of the doorway's contents is given, and `mirrored` supplies the other about x 85.
 * An open gate has a narrow door leaf and a lantern on either side, while a shut one has studs and
 * a bar across both halves.
 */
const gate = (isOpen: boolean) =>
  combine(
    170,
    132,
    wall(42, 26, 86, 32, LACQUER) + repeat(4, (i) => slab(50 + i * 19, 36, 12, 12, LAMPLIGHT)),
    sweptRoof(18, 30, 134, 22, '#5c6478'),
    battlements(17, 50, 6),
    inked('M16 61H154l8 69H8Z', BRICK) + courses(18, 68, 134, 5),
    inked('M55 130V100a30 30 0 0 1 60 0v30Z', '#d8ccc4'),
    inked('M62 130V100a23 23 0 0 1 46 0v30Z', isOpen ? '#fbe8bc' : '#8c3030'),
    mirrored(
      85,
      isOpen
        ? inked('M62 130V98l9-12v40Z', LACQUER) + lantern(36, 86, 1.2)
        : repeat(6, (i) => disc(71 + (i % 2) * 8, 96 + Math.floor(i / 2) * 12, 2, '#ffd05a')),
    ),
    isOpen ? '' : slab(58, 106, 54, 7, '#6a4a38'),
  );

/** The wall, and what lies outside it. */
export default pictures({
  tomb: tomb(),
  chuTribe: tribe(false),
  qinTribe: tribe(true),
  rampart,
  shutGate: gate(false),
  openGate: gate(true),
});
