/*
 * Draws the barrel, parachute, suitcase, flag and wish of the castaways, and a shark made of
 * layers. The shark's layers share one canvas of 340 by 290, so body, eyes, mouth and swim ring
 * fit when laid over one another without offsets, and one set of eyes or teeth can take the place
 * of another. The other pictures have sizes of their own.
 */
import { centred, combine, pictures, place } from '../../../../../art/drawing';
import { thing } from '../../../../../art/emoji';
import { inked, rod, slab } from '../../../../../art/map';
import { inside, moved, round, solid } from '../../../../../art/people/part';
import { box, disc, faint, label, oval, repeat, shape, stroke } from '../../../../../art/shapes';

const INK = '#2e3448';
/**
 * Shared by body, fin, tail and flipper, so that the separate layers look like one animal.
 */
const SKIN = '#6c94bc';
const GOLD = '#ffcf40';

/** A layer of the shark, who looks out of the water. */
const shark = (...svg: string[]) => combine(340, 290, ...svg);

/**
 * A row of triangles, 22 wide each, hanging from y; a negative length makes them stand up. Six
 * from x 64 end at 196: length 34 from y 132 puts the tips at 166, and -30 from y 222 puts them at
 * 192.
 */
const teeth = (x: number, y: number, count: number, length: number, colour: string) =>
  inked(`M${x} ${y}${`l11 ${length}l11 ${-length}`.repeat(count)}Z`, colour);
/**
 * The contents are cut off at the outline, so teeth may run past it, and the stroke comes last to
 * cover the cut edges. The tongue is the first of the contents, so teeth lie over it.
 */
const mouth = (outline: string, ...within: string[]) =>
  shark(
    shape(outline, '#8c2440'),
    inside(outline, oval(130, 226, 38, 30, '#f0708a'), ...within),
    stroke(outline, INK, 3),
  );
const GAPE = 'M68 206Q70 124 128 122Q190 124 196 206Q130 246 68 206Z';
/**
 * Used for the gaps and for the gold teeth, so the smile keeps its shape when the gold goes in.
 */
const GRIN = 'M66 138Q130 156 196 138Q190 214 130 214Q74 214 66 138Z';
/**
 * Goes with the meek eyes and the shades, not with the glare.
 */
const BLUSH = faint(0.7, oval(76, 118, 14, 8, '#ff9ab0'), oval(184, 118, 14, 8, '#ff9ab0'));

/**
 * The barrel's halves share a size of 230 by 210, so that a person fits between them. The back is
 * an ellipse round 115, 30 with radii 96 and 24, from x 19 to 211; the front's upper edge starts
 * and ends there and sags to y 54, the ellipse's lowest point, which closes the rim. Gold teeth
 * are 21 wide from x 68, so the sixth, i = 5, runs from 173 to 194, just short of the grin's
 * corner at 196.
 */
export default pictures({
  suitcase: centred(
    300,
    170,
    oval(0, 62, 146, 18, '#0003'),
    solid('M-122-20l10-56h224l10 56Z', '#8a5236', 0),
    shape('M-110-22l8-44h204l8 44Z', '#a83448'),
    solid('M-122-22h244l16 68v22h-276v-22Z', '#a8683e', 4),
    shape('M-112-14h224l12 56h-248Z', '#6e2034'),
    slab(-84, 48, 22, 16, GOLD, 3),
    slab(62, 48, 22, 16, GOLD, 3),
    rod('M-26 58q0 18 26 18t26-18', '#5a3826', 6),
  ),
  parachute: combine(
    300,
    250,
    stroke('M14 100L110 246M286 100L190 246M104 92L110 246M196 92L190 246', '#fff', 3),
    solid('M10 102Q20 6 150 6T290 102q-46-26-94-6q-46-22-92 0q-48-20-94 6Z', '#ff8f9c', 8),
    label('¥100', 150, 70, 52, '#fff'),
  ),

  barrelBack: combine(230, 210, solid(round(115, 30, 96, 24), '#5a3a28', 0)),
  barrel: combine(
    230,
    210,
    solid(
      'M19 30Q115 78 211 30Q232 120 204 196Q115 216 26 196Q-2 120 19 30Z',
      '#c08a52',
      12,
      stroke(
        'M56 44q-14 80 2 160M96 52q-5 80 0 156M138 52q5 80 0 156M176 44q14 80-2 160',
        '#8c5c36',
        3,
      ),
      stroke('M8 64Q115 112 222 64M10 158Q115 200 220 158', '#6c6a74', 14),
      shape('M170 104l14 8l-6 10l12 12l-16-4l-6-14Z', '#3c281c'),
    ),
    moved(
      'rotate(-12 80 128)',
      slab(46, 116, 70, 24, '#e0b880', 2),
      disc(54, 128, 2.5, INK),
      disc(108, 128, 2.5, INK),
    ),
  ),
  flag: combine(
    150,
    330,
    rod('M140 326L132 8', '#9a6c44', 7),
    solid('M132 16Q70 2 8 22l14 18l-14 14l16 14l-8 22Q76 72 134 88Z', '#f6f0e0', 4),
    label('救命', 78, 63, 42, '#d8453e'),
  ),
  /** What the old woman longs for. */
  wish: combine(
    130,
    130,
    solid(round(18, 118, 8), '#ffffff', 0),
    solid(round(34, 98, 12), '#ffffff', 0),
    solid(round(74, 50, 52, 46), '#ffffff', 0),
    place(thing('woman-dancing', { size: 76 }), 36, 12),
  ),

  tail: shark(
    solid(
      'M256 290Q292 240 286 196Q262 176 258 140Q294 148 306 178Q318 160 336 158Q336 196 316 212Q320 256 304 290Z',
      SKIN,
      6,
    ),
  ),
  flipper: shark(solid('M60 190Q22 190 4 156Q0 222 56 240Z', SKIN, 5)),
  shark: shark(
    solid('M190 96Q230 60 264 60Q246 112 234 190Z', SKIN, 6),
    solid(
      'M40 290Q28 124 106 24Q128 0 150 24Q240 112 242 290Z',
      SKIN,
      10,
      shape('M54 290Q44 140 128 100Q214 140 212 290Z', '#f4f6f4'),
      stroke('M214 176l14-4M218 192l14-4M220 208l14-4', '#44648c', 3),
    ),
    oval(120, 40, 2.5, 4, INK),
    oval(136, 40, 2.5, 4, INK),
  ),
  glare: shark(
    repeat(2, (i) => inked(round(100 + i * 60, 82, 16), '#fff6c8') + disc(94 + i * 60, 85, 7, INK)),
    stroke('M82 60l36 16M180 60l-38 16', INK, 8),
  ),
  meekEyes: shark(
    BLUSH,
    repeat(
      2,
      (i) =>
        inked(round(100 + i * 60, 84, 18), '#ffffff') +
        disc(100 + i * 60, 85, 13, INK) +
        disc(95 + i * 60, 79, 5, '#fff'),
    ),
    stroke('M86 62l20-7M174 62l-20-7', INK, 4),
  ),
  shades: shark(
    BLUSH,
    shape('M68 66H192v10q-2 28-28 28q-24 0-28-24h-12q-4 24-28 24q-26 0-28-28Z', INK),
    stroke('M68 66H192', GOLD, 5),
    stroke('M84 90l12-14M152 90l12-14', '#8aa0c8', 4),
  ),
  fangs: mouth(
    GAPE,
    teeth(64, 132, 6, 34, '#ffffff'),
    box(60, 118, 140, 16, 0, '#fff'),
    teeth(64, 222, 6, -30, '#ffffff'),
  ),
  gaps: mouth(
    GRIN,
    slab(88, 140, 20, 28, '#f4ecd0', 5),
    inked('M148 140h20v18l-7-5l-5 9l-8-5Z', '#b8ac8c'),
  ),
  goldTeeth: mouth(
    GRIN,
    repeat(
      6,
      (i) =>
        slab(68 + i * 21, 136, 21, 38, GOLD, 6) +
        slab(68 + i * 21, 190, 21, 30, GOLD, 6) +
        stroke(`M${75 + i * 21} 154v10`, '#fffbe0', 4),
    ),
  ),
  swimRing: shark(
    solid(
      'M40 216Q140 256 242 216Q272 226 264 256Q140 312 18 256Q10 226 40 216Z',
      '#ff8fb4',
      6,
      stroke('M66 226l-12 50M140 236v56M214 226l14 50', '#fff', 22),
    ),
  ),
  drumstick: shark(place(thing('poultry-leg', { size: 84, turn: 40 }), -4, 92)),
});
