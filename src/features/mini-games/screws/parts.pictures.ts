/*
 * Builds the body of each part as SVG text, from paths that small helpers compute. A path goes
 * through `solid` or `stroke` to get its colours, the pieces of one part are joined in painting
 * order, and `part` puts them on a canvas of one common size. The origin is the middle and y grows
 * downward, just as in `HOLES`, so a hole's coordinates can be read straight off a drawing.
 * Whoever moves a surface here has to check the holes that lie on it.
 */
import { type Colour, darker, lighter } from '../../../../art/colour';
import { centred, type Drawing, pictures } from '../../../../art/drawing';
import { box, disc, faint, label, mirrored, repeat, shape, stroke } from '../../../../art/shapes';
import { type PartName, ring } from './parts';

// The things that are assembled, without their holes. Each is drawn about its middle.

const STEEL = '#b9c6d6';
const BRASS = '#f4bc48';
const RED = '#ea5c4c';
const BLUE = '#58a4e4';
const WOOD = '#d8945c';
const DARK = '#4c4a60';
const GLASS = '#c4ecf8';

/** A flat piece with a thickness, an outline and a lit edge. */
const solid = (path: string, colour: Colour) =>
  `<g transform="translate(0 7)">${stroke(path, darker(colour, 0.62), 7)}</g>` +
  stroke(path, darker(colour, 0.62), 7) +
  shape(path, colour) +
  stroke(path, lighter(colour, 0.35), 2);

/**
 * Two half circles, from the left end to the right and back, because SVG draws nothing for an arc
 * that ends where it starts. The radius comes first: `circle(15, 0, -138)` starts at -15, -138 and
 * goes 30 across.
 */
const circle = (r: number, x = 0, y = 0) =>
  `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0Z`;

/**
 * Runs clockwise from the end of the upper left corner. The plate, 280 by 200 with corners of 26,
 * starts at -114, -100 and has straight runs of 228 and 148. The corner may be at most half of the
 * shorter side, or the straight runs turn back on themselves.
 */
const rounded = (x: number, y: number, w: number, h: number, r: number) =>
  `M${x + r} ${y}h${w - 2 * r}q${r} 0 ${r} ${r}v${h - 2 * r}q0 ${r} ${-r} ${r}` +
  `h${2 * r - w}q${-r} 0 ${-r} ${-r}v${2 * r - h}q0 ${-r} ${r} ${-r}Z`;

const block = (x: number, y: number, w: number, h: number, r: number, colour: Colour) =>
  solid(rounded(x, y, w, h, r), colour);

/** Corners on circles of the given radii in turn: teeth, or the points of a star. */
const toothed = (teeth: number, radii: number[], y = 0) => {
  // The gear's four radii give 48 corners, 7.5 degrees apart: two far out and two further in,
  // which makes flat teeth. Two radii give the points of a star, and a single one a plain polygon.
  const count = teeth * radii.length;
  // Corner i is point i on a circle of its own radius, so all corners keep equal angles. The first
  // one points straight up.
  return `M${repeat(count, (i) => `${ring(count, radii[i % radii.length] as number, 0, y)[i]} `)}Z`;
};

/**
 * Turns copies about the origin, so the piece has to be drawn where it stands at the top. With a
 * count of 4 the copies stand at 0, 90, 180 and 270 degrees, which is also where the fan's holes
 * are.
 */
const around = (count: number, svg: string) =>
  repeat(count, (i) => `<g transform="rotate(${(i * 360) / count})">${svg}</g>`);

/**
 * A ring without thickness. The darker stroke below is 7 wider and so shows 3.5 on either side.
 * The steering wheel's band of 54 at radius 120 covers 93 to 147, with its eight holes along the
 * middle.
 */
const band = (r: number, width: number, colour: Colour) =>
  stroke(circle(r), darker(colour, 0.62), width + 7) + stroke(circle(r), colour, width);

/**
 * The canvas reaches 205 to each side and 165 up and down. The underside and half the outline add
 * 10.5 below a solid piece, so the clock with its radius of 150 goes down to 160.5.
 */
const part = (...svg: string[]): Drawing => centred(410, 330, ...svg);

/**
 * Later pieces cover earlier ones, so their order matters. The surfaces leave room for the holes:
 * the gear's wide stroke spans 61 to 115 around holes at 88, and the clock's lie at 116, between
 * the face at 84 and the rim at 150. The star is moved down by 12 since its top point reaches
 * further than its lower ones; its holes in `HOLES` carry the same 12. The type demands a drawing
 * for every part name.
 */
const parts: Record<PartName, Drawing> = {
  plate: part(block(-140, -100, 280, 200, 26, STEEL), disc(0, 0, 30, DARK)),
  gear: part(
    solid(toothed(12, [148, 148, 124, 124]), BRASS),
    stroke(circle(88), darker(BRASS, 0.1), 54),
    solid(circle(44), STEEL),
    disc(0, 0, 22, DARK) + box(-7, -31, 14, 16, 2, DARK),
  ),
  hinge: part(
    mirrored(0, block(10, -130, 176, 260, 26, STEEL) + box(34, -118, 8, 236, 4, '#dfe7f0')),
    solid(circle(15, 0, -138), BRASS) + solid(circle(15, 0, 136), BRASS),
    repeat(5, (i) => block(-23, -130 + i * 52, 46, 48, 8, i % 2 ? STEEL : BRASS)),
  ),
  toolbox: part(
    stroke('M-66-80v-28q0-22 22-22h88q22 0 22 22v28', DARK, 22),
    block(-186, -6, 372, 146, 16, RED),
    block(-192, -80, 384, 76, 18, lighter(RED, 0.12)),
    block(-24, -30, 48, 46, 8, BRASS),
    label('工具箱', 0, 66, 38, '#fff3da'),
  ),
  fan: part(
    band(148, 8, STEEL) + around(12, stroke('M0 0V-146', STEEL, 3)),
    around(4, solid('M-16-20Q-62-80-42-126Q0-160 44-126Q58-84 16-20Z', '#5cc8b0')),
    solid(circle(34), '#fff3da'),
  ),
  clock: part(
    solid(circle(150), RED),
    solid(circle(84), '#fff8e8'),
    around(12, stroke('M0-66v-9', DARK, 4)),
    stroke('M-34-24L0 0L44-40', DARK, 8) + stroke('M0 0L-12 60', RED, 3) + disc(0, 0, 9, BRASS),
  ),
  star: part(
    solid(toothed(5, [168, 88], 12), BRASS),
    shape(toothed(5, [142, 73], 12), lighter(BRASS, 0.3)),
    shape(toothed(5, [20, 9], 12), RED),
  ),
  window: part(
    block(-192, -148, 384, 294, 10, WOOD),
    box(-128, -84, 256, 168, 4, GLASS),
    disc(78, -44, 22, '#ffe08c') + shape('M-128 84V50q60-50 130 0t126-10v44Z', '#8fcc88'),
    stroke('M0-84V84M-128 0H128', WOOD, 12),
    stroke(rounded(-128, -84, 256, 168, 4), darker(WOOD, 0.5), 4),
  ),
  chair: part(
    mirrored(0, block(66, -140, 48, 250, 8, darker(WOOD, 0.14))),
    block(-124, -144, 248, 54, 20, WOOD) + block(-120, -74, 240, 46, 10, WOOD),
    block(-100, 88, 200, 22, 4, darker(WOOD, 0.14)),
    mirrored(0, solid('M76 40h58l-8 110h-44Z', WOOD)),
    block(-142, -2, 284, 52, 10, WOOD) + block(-134, -22, 268, 22, 10, RED),
  ),
  safe: part(
    block(-174, -146, 348, 290, 22, '#6c94a8'),
    block(-104, -78, 208, 152, 12, '#94b8c8'),
    around(3, stroke('M0-56V56', darker(BRASS, 0.5), 14) + stroke('M0-56V56', BRASS, 9)),
    band(38, 9, BRASS) + disc(0, 0, 14, DARK),
  ),
  signboard: part(
    block(-196, -118, 392, 236, 18, '#b8483c'),
    block(-126, -52, 252, 98, 8, '#3c3448'),
    label('生意兴隆', 0, 18, 56, BRASS),
  ),
  carBody: part(
    solid('M-194 78V-14q0-28 40-30l44-72q6-8 20-8H40q14 0 22 10l50 68q84 4 84 52v72Z', RED),
    shape('M-126-48l34-58h56v58ZM-22-106H40l44 58H-22Z', GLASS),
    box(176, 8, 20, 26, 8, '#ffe08c') + box(-198, 58, 396, 20, 10, STEEL),
    mirrored(0, solid(circle(54, 112, 88), DARK) + disc(112, 88, 34, STEEL)),
  ),
  engine: part(
    repeat(4, (i) => block(-123 + i * 70, -140, 36, 60, 8, STEEL)),
    block(-192, -10, 60, 76, 10, BRASS) + block(130, -20, 62, 30, 8, DARK),
    block(-144, -40, 288, 176, 20, STEEL),
    block(-152, -96, 304, 66, 16, RED),
    repeat(5, (i) => box(-64, -8 + i * 15, 128, 8, 4, darker(STEEL, 0.35))),
  ),
  steeringWheel: part(
    solid('M-110-24H110V38H28V110H-28V38H-110Z', STEEL),
    band(120, 54, '#9c6448'),
    solid(circle(32, 0, 6), RED) + shape(toothed(5, [20, 9], 6), '#fff3da'),
  ),
  wheel: part(
    solid(circle(148), DARK),
    around(24, stroke('M-5-146l8 12l-6 10', '#34324a', 6)),
    solid(circle(106), STEEL) + disc(0, 0, 42, RED),
  ),
  robotHead: part(
    stroke('M0-100v-34', DARK, 8) + solid(circle(15, 0, -140), RED),
    block(-176, -24, 352, 80, 16, BRASS),
    block(-142, -100, 284, 238, 44, BLUE),
    mirrored(0, disc(72, 12, 38, DARK) + disc(72, 12, 27, '#b8f8f0') + disc(64, 4, 8, '#fff')),
    box(-56, 76, 112, 36, 14, '#fff') + stroke('M-28 77v34M0 77v34M28 77v34', BLUE, 4),
  ),
  robotArms: part(
    block(-100, -112, 200, 38, 10, STEEL),
    mirrored(
      0,
      solid('M104 70q-58 14-44 74l26-6q-6-34 18-36q24 2 18 36l26 6q14-60-44-74Z', BRASS) +
        solid('M88-92h56l14 72-24 98H72L94-20Z', BLUE) +
        solid(circle(34, 126, -20), STEEL) +
        solid(circle(48, 112, -92), RED),
    ),
  ),
  robotLegs: part(
    mirrored(
      0,
      block(32, -90, 68, 180, 12, BLUE) +
        solid(circle(42, 66, 0), STEEL) +
        solid('M24 140V92q0-18 20-18h60q52 6 52 66Z', RED),
    ),
    block(-116, -142, 232, 66, 20, STEEL) + block(-20, -126, 40, 32, 6, BRASS),
  ),
  robotHeart: part(
    solid(toothed(10, [150]), STEEL),
    solid(circle(74), DARK),
    faint(0.35, disc(0, 0, 62, '#ff9c94')),
    shape('M0 48C-84-8-34-66 0-24C34-66 84-8 0 48Z', RED),
  ),
  robotBody: part(
    block(-36, -152, 72, 40, 8, STEEL),
    mirrored(0, block(110, -132, 84, 78, 30, RED)),
    block(-128, -130, 256, 270, 26, BLUE),
    block(-54, -60, 108, 80, 10, DARK),
    stroke('M-42-18h20l10-24l16 46l10-22h28', '#8cf0b8', 5),
    [RED, BRASS, '#8cf0b8'].map((colour, i) => disc(-34 + i * 34, 50, 12, colour)).join(''),
  ),
};

/**
 * The part names stay the keys, by which `part()` looks up the body.
 */
export default pictures(parts);
