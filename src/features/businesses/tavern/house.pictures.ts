/*
 * Draws the building that the tavern scene stacks up: a room for each storey, the roof above, the
 * street below and the evening sky behind. The pictures are put together from nested pieces when
 * the module loads: a hanging and a set of windows go into `storey`, which is called with the
 * colours and the view of each room. One half of a room's pillars and hangings is drawn and
 * `mirrored` supplies the other, so a change there shows on both sides.
 */
import { type Colour, darker, lighter } from '../../../../art/colour';
import { combine, pictures } from '../../../../art/drawing';
import { thingAt } from '../../../../art/emoji';
import { at, inked, lantern, rod, slab, spot, sweptRoof } from '../../../../art/map';
import { plaque } from '../../../../art/notices';
import { down } from '../../../../art/paint';
import { box, disc, mirrored, oval, repeat, shape, stroke } from '../../../../art/shapes';
import { GOLD } from '../../../../art/ui';

/**
 * Shared by the pillars and beams of the storeys and by the wall under the roof, so that the house
 * matches from top to bottom.
 */
const LACQUER = '#b8322c';
/**
 * The default of `storey`. Only storey8 passes another colour, the same gold that the roof above
 * it has.
 */
const TILES = '#3c7078';
const WOOD = '#7c4428';

/** What hangs from the ceiling, drawn about the point where it is fixed. */
const HANGINGS = {
  lantern: lantern(0, 34, 2.8),
  chillies:
    stroke('M0 0V84', '#c89858', 3) +
    repeat(5, (i) => thingAt('hot-pepper', i % 2 ? -6 : -30, 2 + i * 16, 36)),
  willow: repeat(3, (i) => {
    // Three stems, at -16, 0 and 16, so that the willow hangs evenly about the point where it is
    // fixed.
    const x = i * 16 - 16;
    // The outer stems have six leaves and the middle one four, lying left and right of the stem in
    // turn. They are 14 apart, so the last ones sit at 82 and 54, just above the stem ends at 84
    // and 56.
    const leaves = repeat(6 - (i % 2) * 2, (n) =>
      oval(x + (n % 2 ? 4 : -4), 12 + n * 14, 4, 9, '#62b552'),
    );
    // The stem comes before the leaves, which are painted over it.
    return stroke(`M${x} 0V${84 - (i % 2) * 28}`, '#4c8c44', 2) + leaves;
  }),
  cage:
    stroke('M0 0V22', WOOD, 3) +
    thingAt('bird', -17, 40, 34) +
    stroke('M-22 76V44a22 22 0 0 1 44 0V76ZM-8 76V24M8 76V24', '#c8862c', 3),
  palaceLamp:
    stroke('M0 0V96M-20 66V88M20 66V88', '#dc4a3f', 3) +
    inked('M-26 18H26L20 66H-20Z', '#ffe9a0') +
    stroke('M-9 18L-7 66M9 18L7 66', WOOD, 2) +
    rod('M-30 16H30M-22 66H22', WOOD, 5),
};

/** A round window with a landscape, and a latticed one on each side of it. */
const windows = (wall: Colour, view: string) =>
  mirrored(
    400,
    slab(196, 96, 108, 92, '#fff0c4', 4) +
      stroke(
        `${repeat(4, (i) => `M${218 + i * 21.5} 98V186`)}M198 119H302M198 165H302`,
        darker(wall, 0.4),
        2.5,
      ) +
      stroke('M196 96H304V188H196Z', WOOD, 6),
  ) +
  spot(400, 138, 66, WOOD) +
  disc(400, 138, 58, '#d8f0f4') +
  thingAt(view, 358, 94, 84);

/** The room of a storey under its eaves, 800 wide; the walls are at 100 and 700. */
const storey = (
  wall: Colour,
  floor: Colour,
  view: string,
  hanging: keyof typeof HANGINGS,
  tiles = TILES,
) =>
  combine(
    800,
    320,
    box(100, 0, 600, 320, 0, wall),
    box(100, 206, 600, 56, 0, darker(wall, 0.28)),
    repeat(8, (i) => box(110 + i * 74, 216, 62, 36, 3, darker(wall, 0.16))),
    box(100, 262, 600, 58, 0, floor),
    stroke('M100 276H700M100 296H700', darker(floor, 0.14), 2),
    windows(wall, view),
    box(100, 44, 600, 18, 0, '#3a1a1028'),
    mirrored(
      400,
      at(152, 52, 1, HANGINGS[hanging]) +
        slab(84, 40, 28, 280, LACQUER) +
        box(89, 44, 5, 276, 0, lighter(LACQUER, 0.2)) +
        slab(80, 304, 36, 16, '#b8b0a8', 3) +
        inked('M112 52H146Q136 74 112 82Z', GOLD),
    ),
    slab(84, 38, 632, 16, LACQUER),
    inked('M24 14Q70 24 96 1H704Q730 24 776 14Q768 42 740 42H60Q32 42 24 14Z', tiles),
    stroke(
      repeat(31, (i) => `M${100 + i * 20} 8L${85 + i * 21} 38`),
      darker(tiles, 0.22),
      3,
    ),
    repeat(33, (i) => spot(64 + i * 21, 42, 6, lighter(tiles, 0.2))),
    slab(84, 0, 632, 9, WOOD),
  );

/**
 * A room is looked up as `storey` plus the `IndustryId`, so another restaurant needs a key here
 * and a dish under the same id. The sky is a narrow strip that the scene stretches over the whole
 * screen; its `scale` stands after the spread so that it wins over a value from there.
 */
export default pictures({
  storey0: storey('#d4ecd8', '#c8965c', 'sailboat', 'willow'),
  storey1: storey('#ffe4b0', '#4ca08c', 'teapot', 'cage'),
  storey2: storey('#f8c0a0', '#a8683c', 'maple-leaf', 'chillies'),
  storey3: storey('#f0f0ec', '#80848c', 'mountain', 'lantern'),
  storey4: storey('#f8d8e4', '#b88c6c', 'lotus', 'willow'),
  storey5: storey('#bce0f4', '#d88c64', 'water-wave', 'lantern'),
  storey6: storey('#e8d4a8', '#8c5c44', 'snow-capped-mountain', 'palaceLamp'),
  storey7: storey('#f09880', '#6c5458', 'panda', 'chillies'),
  storey8: storey('#ffd868', '#c8383c', 'dragon', 'palaceLamp', '#f0b030'),
  roof: combine(
    800,
    300,
    slab(190, 150, 420, 150, LACQUER),
    mirrored(400, lantern(228, 226, 3)),
    at(0, 0, 3, sweptRoof(38, 56, 190, 36, '#f0b030')),
    spot(400, 46, 16, GOLD),
    plaque('顾氏酒楼', 400, 196, 52, '#3a2428'),
  ),
  street: combine(
    1000,
    270,
    box(0, 20, 1000, 250, 0, '#8c8490'),
    slab(160, 1, 680, 74, '#c4bab0'),
    stroke(`M162 38H838${repeat(8, (i) => `M${200 + i * 86} 3v35m43 0v35`)}`, '#a0968c', 2),
    plaque('顾氏酒楼', 500, 8, 38, '#3a2428'),
    mirrored(500, shape('M232 14h58l-8 54h-42Z', '#8a5230') + thingAt('bouquet', 232, 2, 58)),
  ),
  'soft/dusk': {
    ...combine(8, 256, box(0, 0, 8, 256, 0, down('#3c3c7c', '#c8709c', '#ffb878'))),
    scale: 1,
  },
});
