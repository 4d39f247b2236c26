/*
 * Draws the houses as strings of shapes, filed under the names by which `housePicture` finds them.
 * Small functions make the doors, windows, gables and furniture, measured from a ground line at y
 * = 0, so that what stands higher has a more negative y. `plot` lays such parts on a strip of
 * ground; `flat` first builds rooms from a list of storeys and scales them to fit. Parts are
 * painted in the order given, so a later one covers an earlier one.
 */
import type { Colour } from '../../../../art/colour';
import { combine, pictures } from '../../../../art/drawing';
import {
  at,
  awning,
  bunting,
  bush,
  inked,
  lantern,
  pane,
  pine,
  rod,
  roof,
  slab,
  spot,
  sweptRoof,
  tree,
  wall,
} from '../../../../art/map';
import { box, disc, label, mirrored, oval, repeat, shape, stroke } from '../../../../art/shapes';

/** A house on its plot. It is drawn about the middle of its foot, at most 190 wide and 130 high. */
const plot = (ground: Colour, ...parts: string[]) =>
  combine(200, 150, at(100, 134, 1, slab(-96, -6, 192, 18, ground, 9), ...parts));

const [EARTH, LAWN, PAVING] = ['#c8a470', '#86c868', '#b8bcc8'];
const WOOD = '#9a6238';

/**
 * `x` is the door's middle and its foot stands on y = 0: `door(44)` reaches from 35 to 53, with
 * the knob at 48. Put it after the wall, or the wall hides it.
 */
const door = (x: number, colour: Colour = WOOD) =>
  slab(x - 9, -28, 18, 28, colour, 2) + disc(x + 4, -13, 1.6, '#ffe08c');

/**
 * `x` and `y` are the top left corner of the first pane. The panes are counted row by row, and
 * `pitch` is the step both across and down. In `windows(-49, -106, 4, 3)` pane 5 falls in column 1
 * of row 1, so at -23, -80. A pitch below 16 would make neighbours overlap.
 */
const windows = (x: number, y: number, columns: number, rows: number, pitch = 26) =>
  repeat(columns * rows, (i) =>
    pane(x + (i % columns) * pitch, y + Math.floor(i / columns) * pitch, 16, 15),
  );

/** A narrow house with its gable to the street. */
const gabled = (x: number, width: number, plaster: Colour, tiles: Colour) =>
  wall(x - width / 2, -72, width, 72, plaster) +
  inked(`M${x - width / 2 - 5}-70L${x}-110L${x + width / 2 + 5}-70Z`, tiles) +
  spot(x, -84, 6, '#aee3f5') +
  pane(x - 12, -62, 24, 20) +
  door(x);

/**
 * Here `x` is the left edge, not the middle. The white glint begins 8 further in and is 14 long,
 * so a pool needs a width of more than 22 to hold it.
 */
const pool = (x: number, y: number, width: number) =>
  slab(x, y, width, 10, '#5cc8f0', 5) + stroke(`M${x + 8} ${y + 5}h14`, '#fff', 2);

/** Furniture, about the middle of a room's floor. */
const bed = (quilt: Colour) =>
  slab(-21, -24, 5, 24, WOOD) + slab(-17, -14, 38, 11, quilt, 3) + slab(-16, -19, 12, 7, '#fff', 3);
/**
 * Like the bed it is centred on x = 0 and ends near y = 0, which lets `flat` drop either into a
 * room without knowing its size. The seat is painted over the back, and the line parts the
 * cushions.
 */
const sofa = (cloth: Colour) =>
  slab(-18, -23, 36, 16, cloth, 5) +
  slab(-22, -13, 44, 12, cloth, 4) +
  stroke('M0-21v9', '#0003', 1.5);
const table =
  slab(-16, -19, 32, 4, WOOD) +
  rod('M0-14V-1M-22-22V-1M22-22V-1M-22-9h8M22-9h-8', WOOD, 1.5) +
  spot(0, -24, 4, '#e8584a');

/**
 * Wallpaper and furniture, in that order, since `flat` takes the pair apart by position. The keys
 * are also the type of a room's name, so a misspelt room in a flat doesn't compile. `as const`
 * keeps each entry a pair instead of a loose array.
 */
const ROOMS = {
  bedroom: ['#ffe4e8', bed('#f2688c')],
  guestRoom: ['#e0f0ff', bed('#5aa8e0')],
  lounge: ['#fff4d0', sofa('#f0904a')],
  diner: ['#e4f6dc', table],
} as const;

/** A flat with its front taken off: its rooms, storey by storey from the ground. */
function flat(front: Colour, ...storeys: (keyof typeof ROOMS)[][]) {
  // The fullest storey sets the number of columns. At least one storey is needed, as the maximum
  // of nothing is -Infinity.
  const columns = Math.max(...storeys.map(({ length }) => length));
  // A column takes 58 and a storey 52, plus a margin; the tighter of the two directions decides.
  // One room gives min(176 / 68, 118 / 66), about 1.79. Three columns on two storeys give min(176
  // / 184, 118 / 118), about 0.96.
  const scale = Math.min(176 / (columns * 58 + 10), 118 / (storeys.length * 52 + 14));
  const rooms = storeys.flatMap((storey, level) =>
    storey.map((kind, n) => {
      const [paper, furniture] = ROOMS[kind];
      // A storey with fewer rooms stretches them to the full width. With three columns the flat is
      // 174 wide, so two rooms get 87 each and have their middles at -43.5 and 43.5.
      const width = (columns * 58) / storey.length;
      // Each room is drawn about the middle of its own floor, a little above the ground and 52
      // higher for every storey. The furniture comes last, to stand in front of paper and window.
      return at(
        (n + 0.5) * width - columns * 29,
        -4 - level * 52,
        1,
        slab(2 - width / 2, -48, width - 4, 48, paper),
        box(3 - width / 2, -5, width - 6, 4, 0, '#d8a870'),
        pane(-9, -43, 22, 14),
        furniture,
      );
    }),
  );
  // The front reaches 4 beyond the rooms on the left and, as it is symmetric, on the right too,
  // hence the width of -2 * `left`. Three columns give `left` = -91 and a front 182 wide.
  const [left, top] = [-columns * 29 - 4, -storeys.length * 52 - 6];
  // The scaling is about 0, 0, the middle of the foot, so a flat of whatever scale still stands on
  // the ground.
  return plot(
    PAVING,
    at(
      0,
      0,
      scale,
      slab(left, top, -2 * left, -top, front),
      slab(left - 3, top - 6, 6 - 2 * left, 8, '#6a7490', 2),
      ...rooms,
    ),
  );
}

/**
 * A key has to equal the house's `FangChanName`: `housePicture` casts what it finds, so the
 * compiler won't report a name that has no drawing.
 */
export default pictures({
  茅草屋: plot(
    EARTH,
    tree(70, 0, 0.9),
    wall(-56, -46, 96, 46, '#d8b078'),
    door(-26),
    pane(4, -34, 20, 16, '#6a5444'),
    inked('M-72-40L-40-92H24L56-40l-16-4-14 6-16-6-18 6-16-6-16 6-16-6Z', '#e8c460'),
    stroke(
      repeat(7, (i) => `M${-36 + i * 9}-86L${-54 + i * 15}-50`),
      '#c49a3c',
      2,
    ),
    rod('M-88 0v-20M-76 0v-20M-92-12h22', WOOD, 2),
  ),
  旧平房: plot(
    EARTH,
    slab(36, -98, 14, 30, '#a8644c'),
    wall(-72, -52, 144, 52, '#c88468'),
    roof(-82, -50, 164, 32, '#7c808c'),
    slab(-40, -74, 26, 16, '#5aa8e0'),
    door(0, '#5c8468'),
    pane(-56, -38, 26, 20),
    pane(30, -38, 26, 20),
    rod('M27-36l32 16', '#d8b078', 3),
    stroke('M-22-48l6 12-6 8 4 10', '#6a4030', 2),
  ),
  安置房: plot(
    PAVING,
    wall(-62, -118, 124, 118, '#e8dcc4'),
    slab(-66, -124, 132, 8, '#9a8c7c'),
    windows(-49, -106, 4, 3),
    door(0, '#5c84b0'),
    bush(-76, 0),
    bush(76, 0),
  ),
  自建房: plot(
    EARTH,
    slab(20, -122, 30, 16, '#c8d4e0', 7),
    wall(-56, -98, 112, 98, '#fff'),
    roof(-64, -94, 128, 16, '#d8604a'),
    windows(-42, -82, 3, 1, 33),
    slab(-60, -60, 120, 14, '#f0b8a0'),
    door(0, '#c8402f'),
    lantern(-20, -30),
    lantern(20, -30),
    tree(76, 0, 0.8),
  ),
  城中村房: plot(
    PAVING,
    wall(-84, -96, 56, 96, '#d8a890'),
    wall(30, -106, 56, 106, '#a8c4b8'),
    wall(-30, -126, 62, 126, '#e4d098'),
    windows(-78, -84, 2, 2),
    windows(-21, -114, 2, 3),
    windows(36, -94, 2, 2),
    door(0),
    door(-56),
    awning(30, -36, 56, 12, '#e8584a'),
    bunting(-82, -62, 164, 5),
  ),
  样板间: plot(
    LAWN,
    wall(-70, -70, 140, 70, '#fff6e6'),
    slab(-78, -80, 156, 12, '#f0904a', 3),
    slab(-58, -56, 76, 50, '#d4f0fa'),
    at(-20, -6, 1.2, sofa('#e8584a')),
    door(44),
    slab(-42, -112, 84, 30, '#e8584a', 5),
    label('样板间', 0, -89, 22, '#fff'),
    stroke('M84 0v-70', '#888', 1.4),
    spot(84, -80, 11, '#ffd04a'),
  ),
  单间: flat('#a8b4cc', ['guestRoom']),
  小复式: flat('#c8a8d8', ['lounge'], ['bedroom']),
  一室一厅: flat('#8cc4b4', ['lounge', 'bedroom']),
  两室一厅: flat('#e8b078', ['lounge'], ['bedroom', 'guestRoom']),
  三室两厅: flat('#84acdc', ['lounge', 'diner'], ['bedroom', 'guestRoom', 'bedroom']),
  四室一厅: flat('#e8c460', ['guestRoom', 'lounge', 'bedroom'], ['bedroom', 'guestRoom']),
  中式别墅: plot(
    LAWN,
    wall(-36, -98, 72, 44, '#fffaf0'),
    sweptRoof(-56, -96, 112, 24, '#56607c'),
    windows(-22, -88, 2, 1, 28),
    wall(-70, -48, 140, 48, '#fffaf0'),
    sweptRoof(-90, -46, 180, 20, '#56607c'),
    door(0, '#c8402f'),
    mirrored(0, spot(-48, -22, 11, '#aee3f5') + lantern(-22, -30)),
  ),
  空中别墅: plot(
    '#fff',
    wall(-44, -56, 88, 56, '#6c9cd0'),
    windows(-34, -46, 3, 2),
    slab(-84, -66, 168, 12, '#e8ecf4', 3),
    pool(26, -74, 52),
    wall(-56, -108, 78, 42, '#fff'),
    slab(-48, -98, 58, 28, '#aee3f5'),
    slab(-64, -116, 96, 9, '#f0904a', 2),
    tree(-72, -66, 0.6),
    mirrored(
      0,
      oval(-62, -8, 30, 14, '#fff') + disc(-54, -22, 15, '#fff') + oval(-20, -2, 26, 10, '#fff'),
    ),
  ),
  独栋别墅: plot(
    LAWN,
    tree(-76, 0),
    wall(4, -46, 72, 46, '#fff0d4'),
    roof(-2, -44, 86, 22, '#4a7cc0'),
    slab(28, -32, 38, 32, '#d8dde4'),
    gabled(-20, 74, '#fff0d4', '#4a7cc0'),
    pool(-70, 0, 40),
  ),
  双拼别墅: plot(LAWN, mirrored(0, gabled(-35, 70, '#ffe0c4', '#c8543c') + pine(-82, 0, 0.8))),
  联排别墅: plot(
    LAWN,
    ...['#ffd8d0', '#fff0b8', '#d0ecd8', '#d4e4ff'].map((plaster, i) =>
      gabled(-66 + i * 44, 44, plaster, '#7c6494'),
    ),
  ),
  欧式别墅: plot(
    LAWN,
    wall(-56, -72, 112, 72, '#fff6e6'),
    roof(-60, -70, 120, 26, '#4a6cb0'),
    mirrored(
      0,
      wall(-86, -84, 32, 84, '#fff6e6') +
        inked('M-91-82L-70-124L-49-82Z', '#4a6cb0') +
        spot(-70, -125, 3, '#f5c04a') +
        windows(-78, -70, 1, 2, 30) +
        windows(-50, -56, 1, 2),
    ),
    inked('M-32-58L0-84L32-58Z', '#f5d88c'),
    mirrored(0, slab(-26, -58, 8, 58, '#fff')),
    door(0, '#c8922e'),
    shape('M-9 0h18l6 11h-30Z', '#dc4a3f'),
  ),
});
