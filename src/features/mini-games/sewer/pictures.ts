/*
 * Draws the sewer's movable pictures: tools, clog, jet, rat and small props. A tool is a function
 * of where its handle ends, so one drawing serves both the long picture in the scene and a short,
 * tilted icon. The handle's end is negative because y grows downwards and the tool stands on 0.
 */
import { darker, lighter } from '../../../../art/colour';
import { centred, combine, pictures, place } from '../../../../art/drawing';
import { thing } from '../../../../art/emoji';
import { inked, rod, shadow, slab, spot } from '../../../../art/map';
import { moved, round } from '../../../../art/people/part';
import { box, disc, oval, repeat, shape, stroke } from '../../../../art/shapes';
import { edged } from '../../../../art/tones';

const STEEL = '#b8c4d4';
const MUCK = '#7c6440';
const SLUDGE = '#9cc858';
const IRON = '#6c7484';

/** The tools stand on 0 0, with a handle of the given length. */
const TOOLS = {
  stick: (top: number) =>
    rod(`M0-6L3-70L-2 ${top}`, '#b07840', 12) +
    rod('M3-60l26-30M1-34l-24 24', '#b07840', 8) +
    inked('M28-90q2-26 26-26q0 24-26 26Z', '#6cbc58'),
  // A turn of the coil goes down 24 and back up 4, so it gains 20. Five turns lead from -112 to
  // -12, and the last v6 ends at -6, just above the ground.
  spring: (top: number) =>
    rod(`M0-110V${top}`, '#3c8cd8', 10) +
    rod(`M0-112${repeat(5, () => 'c34 2 34 22 0 24c-34 0-34-12 0-4')}v6`, STEEL, 5) +
    slab(-14, -124, 28, 16, '#ffd05a', 4),
  vacuum: (top: number) =>
    rod(`M0-20V${top}`, STEEL, 11) +
    inked('M-10-40H10L44-16V-2H-44V-16Z', '#54485a') +
    slab(-30, -140, 60, 88, '#e8484c', 22) +
    slab(-19, -112, 38, 46, '#c8ecf8', 10) +
    stroke('M-10-98h20M-7-88h14M-3-78h6', '#6c94b4', 3) +
    spot(0, -126, 5, '#ffe45c'),
  // The nine tines start at -57 and the last ends at 47 + 10 = 57, so they are centred. The bar
  // comes after them to cover their upper ends.
  rake: (top: number) =>
    rod(`M0-50V${top}`, '#c8383c', 12) +
    repeat(9, (i) => inked(`M${i * 13 - 57}-44h10l-5 42Z`, '#f0f4fc')) +
    slab(-60, -64, 120, 24, '#ffc83c', 8) +
    spot(0, -52, 8, '#e8484c') +
    slab(-11, -88, 22, 24, '#ffc83c', 4),
};
type Tool = keyof typeof TOOLS;

/**
 * The foot lands at 382 and the handle's end at 382 - 372 = 10, inside the 384. The scene places
 * this picture by its top edge, so a new height needs new TOOL_TOP values there.
 */
const whole = (tool: Tool) => combine(130, 384, moved('translate(65 382)', TOOLS[tool](-372)));
/**
 * The shift applies before the turn: a tool from -160 to 0 moves to -82 to 78, and so turns about
 * its middle.
 */
const icon = (tool: Tool) =>
  centred(170, 140, moved('rotate(50) translate(0 78)', TOOLS[tool](-160)));

/**
 * The 4 units on each side leave room for the edging: a size of 60 makes a picture of 68.
 */
const junk = (name: string, size: number, turn = 0) =>
  combine(size + 8, size + 8, edged(place(thing(name, { size, turn }), 4, 4)));

/**
 * The order buries things: boot and bone come before the muck, which hides part of them, while
 * gem, coin and key come last and lie on top.
 */
const clog = combine(
  290,
  150,
  place(junk('hiking-boot', 70, -30), 30, 30) + place(junk('bone', 60), 196, 34),
  inked('M4 146q0-50 46-62q14-46 62-44q36-30 72 0q44 4 54 46q46 10 48 60Z', MUCK),
  shape('M6 144q60-30 130-12t148 12Z', darker(MUCK, 0.2)),
  shape(
    'M84 52q14-12 30-10q34-28 68 0q22 2 34 16q-8 24-18 4q-8 34-20 4q-20 10-30-4q-10 36-22 2q-24 10-42-12Z',
    SLUDGE,
  ),
  stroke('M44 112q20-24 34-4t28-8M196 112q14-20 26-4t24 0', '#3c3030', 3),
  place(junk('gem-stone', 42, 20), 140, 78) +
    place(junk('coin', 34), 58, 92) +
    place(junk('old-key', 44, 40), 208, 84),
);

const geyser = combine(
  210,
  410,
  inked(
    'M66 408Q84 240 74 90Q30 110 10 76q-8-36 34-38q10-36 52-26q40-22 62 14q48 0 44 44q-16 40-66 20Q126 240 144 408Z',
    SLUDGE,
  ),
  stroke(
    'M96 390Q104 240 94 90Q80 56 46 62M118 330Q112 200 118 84q16-34 48-26',
    lighter(SLUDGE, 0.55),
    8,
  ),
);

const rat = combine(
  130,
  92,
  stroke('M96 80q34 2 26-34', '#f0a8b0', 5),
  inked(round(72, 62, 34, 26), '#a8a4b4') +
    spot(52, 20, 14, '#a8a4b4') +
    disc(52, 20, 8, '#f8c4c8'),
  inked('M6 50Q26 22 52 28q22 14 6 36q-26 8-52-14Z', '#b8b4c4') + spot(7, 49, 5, '#f08090'),
  disc(33, 42, 6.5, '#fff') + disc(31, 42, 3.6, '#2c2434') + box(16, 57, 7, 8, 1, '#fff'),
  oval(54, 87, 11, 4, '#f0a8b0') + oval(86, 87, 11, 4, '#f0a8b0'),
);

/**
 * The cover gets its thickness from a darker oval 6 units below the lighter one.
 */
export default pictures({
  stick: whole('stick'),
  spring: whole('spring'),
  vacuum: whole('vacuum'),
  rake: whole('rake'),
  stickIcon: icon('stick'),
  springIcon: icon('spring'),
  vacuumIcon: icon('vacuum'),
  clog,
  geyser,
  rat,
  duck: junk('duck', 60),
  tin: junk('canned-food', 44),
  sock: junk('socks', 48),
  glint: centred(36, 36, shape('M0-17Q2-2 17 0Q2 2 0 17Q-2 2-17 0Q-2-2 0-17Z', '#fff8c8')),
  cover: centred(
    160,
    56,
    inked(round(0, 4, 76, 20), darker(IRON, 0.3)) + inked(round(0, -2, 76, 20), IRON),
    stroke(`${round(0, -2, 58, 13)}M-40-2H40M-20-11v18M0-13v22M20-11v18`, lighter(IRON, 0.3), 3),
  ),
  bucket: combine(
    84,
    80,
    shadow(42, 73, 38, 6),
    slab(10, 14, 64, 58, '#4c94d8', 8) + stroke('M12 36H72M12 54H72', '#3470b0', 3),
    inked(round(42, 14, 34, 9), '#284c78'),
  ),
});
