/*
 * Builds the level's drawings from strings of SVG: the hall, a rack for each outfit, a robe in
 * flight and a supper table. Garments are drawn around a local origin, and `onRack` then hangs
 * them on a common stand. `spread` makes the wide-sleeved robes with cloth and trim from
 * `COLOURS`, while the quilted coat and the hen costume bring their own outlines. Later pieces
 * paint over earlier ones, so the order of arguments is the stacking order.
 */
import { room, rug } from '../../../../../art/backdrops';
import { centred, combine, pictures, place } from '../../../../../art/drawing';
import { fluff } from '../../../../../art/fabrics';
import { casement } from '../../../../../art/furniture';
import { plaque } from '../../../../../art/notices';
import { GOLD, moved, round, slab, solid } from '../../../../../art/people/part';
import { item } from '../../../../../art/people/photo';
import { box, disc, mirrored, oval, repeat, shape, stroke } from '../../../../../art/shapes';
import { COLOURS, type Outfit } from './colours';

const LACQUER = '#b8322c';
/**
 * Reflects about x = 500, the middle of the page: a pillar from 150 to 210 gets a twin from 790 to
 * 850.
 */
const both = (svg: string) => svg + mirrored(500, svg);

/**
 * Painted back to front, so the windows and blossom come before the pillars and the throne before
 * the rug. The eleven scallops under the beam are 100 wide and start at -50, so the row runs from
 * -50 to 1050 and leaves no gap at either edge.
 */
const hall = room(
  { wall: '#2f6468', paper: 'damask', floor: '#d8a468', boards: 'checks', line: 620 },
  place(casement(130, 230, { look: 'dusk', frame: LACQUER, arched: true }), 226, 270),
  place(casement(130, 230, { look: 'dusk', frame: LACQUER, arched: true }), 644, 270),
  repeat(5, (i) => item('cherry-blossom', 250 + ((i * 37) % 90), 370 + i * 26, 46, i * 30)),
  item('crescent-moon', 706, 352, 64),
  both(solid(slab(150, 0, 60, 640), LACQUER, 10) + solid(slab(138, 612, 84, 36), '#e8dcc8')),
  solid(slab(-10, -10, 1020, 140), '#7c2226', 0),
  repeat(11, (i) => solid(`M${i * 100 - 50} 120h100q0 44-50 44t-50-44Z`, LACQUER, 4)),
  stroke('M0 122H1000', GOLD, 8),
  plaque('摘星楼', 500, 132, 42, '#26345c'),
  both(item('red-paper-lantern', 290, 208, 100)),
  solid(round(500, 400, 150), GOLD, 6) + solid(round(500, 400, 132), '#8c2630', 0),
  solid(slab(330, 596, 340, 40), '#efe2cc') + solid(slab(290, 634, 420, 40), '#efe2cc'),
  shape('M420 596H580L720 1334H280Z', LACQUER),
  both(stroke('M428 598L296 1334', GOLD, 6)),
  stroke('M414 635H586M407 674H593', '#8c2226', 5),
  solid(slab(396, 450, 208, 90), '#3c8c74', 5) + solid(slab(388, 530, 224, 68), '#2c6c5c', 5),
  both(solid(slab(376, 490, 28, 108), GOLD, 4) + solid(round(390, 484, 19), GOLD, 3)),
  rug(500, 1050, 360, '#f0c060', '#fff3da'),
  both(solid('M196 1230H324Q320 1296 260 1296T196 1230Z', '#4c9c8c', 7)),
  both(oval(260, 1230, 64, 15, '#a8dce8') + item('lotus', 260, 1192, 104)),
);

/**
 * Symmetrical about x = 0. The shoulders lie at y -150, which `onRack` relies on, and the hem bows
 * from 110 at its ends to 118 in the middle.
 */
const ROBE =
  'M-20-150L0-138L20-150L90-142L94-52Q66-40 44-62L40-84L64 110Q0 126-64 110L-40-84L-44-62Q-66-40-94-52L-90-142Z';

/** A robe with its sleeves spread. */
const spread = (outfit: Outfit, ...marks: string[]) => {
  const { cloth, trim } = COLOURS[outfit];
  // One stroke path covers the bottom of the skirt and both cuffs, so they share a width and a
  // colour.
  const hems = stroke('M-70 104Q0 120 70 104M-90-150V-40M90-150V-40', trim, 16);
  // The second strip runs on to y -74 and crosses the first, so the collar overlaps; the sash
  // begins at -72 and hides its end.
  const collar = stroke('M-20-150L4-112M20-150L-22-74', trim, 10) + box(-42, -72, 84, 18, 0, trim);
  // The marks come last, so a motif lies over the trim instead of being cut by it.
  return solid(ROBE, cloth, 8, hems, collar, ...marks);
};

/**
 * The stand is drawn first and the garment over it. Moving the garment down by 28 brings shoulders
 * at -150 to -122, the top of the rail.
 */
const onRack = (...garment: string[]) =>
  centred(
    220,
    440,
    oval(0, 204, 74, 13, '#b07c4c'),
    solid(slab(-6, -170, 12, 366), '#6a3a2c', 2) + solid(slab(-52, 188, 104, 16), '#6a3a2c', 2),
    solid(slab(-100, -122, 200, 11), '#6a3a2c', 2) + disc(0, -172, 11, GOLD),
    moved('translate(0 28)', ...garment),
  );

/**
 * Four motifs zigzag down the body, then one sits on each sleeve at a fixed height. With a top of
 * -24 the four fall at y -24, 6, 36 and 66, on the left first.
 */
const strewn = (name: string, size: number, top: number) =>
  repeat(4, (i) => item(name, i % 2 ? 22 : -22, top + i * 30, size, i * 40)) +
  item(name, -62, -104, size) +
  item(name, 62, -104, size);

const { quilted, hen } = COLOURS;
/**
 * Shared by the rack and the flying robe, so that both show the same garment.
 */
const phoenixRobe = spread(
  'phoenix',
  item('phoenix', 0, 34, 116),
  solid(fluff(0, -140, 58, 30, 10), COLOURS.phoenix.trim, 3),
);

/**
 * The five racks carry the outfit names that the level script offers. In `quilted` the trousers go
 * in before the coat, which overlaps their waist, and in `hen` the legs go in before the body for
 * the same reason.
 */
export default pictures({
  hall,
  quilted: onRack(
    solid('M-50-10H50L60 124H14L0 40L-14 124H-60Z', quilted.trim, 6),
    solid(
      'M-20-150H20L92-142V-84L56-80L64 10Q0 26-64 10L-56-80L-92-84V-142Z',
      quilted.cloth,
      8,
      strewn('hibiscus', 44, -110),
      stroke('M0-150V20M-90-150V-80M90-150V-80', quilted.trim, 10),
    ),
  ),
  peach: onRack(spread('peach', strewn('cherry-blossom', 40, -24))),
  moon: onRack(
    spread(
      'moon',
      item('crescent-moon', 0, 30, 84),
      item('star', -62, -104, 30),
      item('star', 62, -104, 30),
    ),
  ),
  hen: onRack(
    stroke('M-24 20V110m-20 12l20-12l16 14M24 20V110m-16 14l16-14l20 12', hen.trim, 11),
    solid(fluff(0, -112, 94, 30, 12), hen.cloth, 5),
    solid(fluff(0, -40, 72, 88, 14), hen.cloth, 8, oval(0, -24, 38, 50, '#fff6ea')),
    item('chicken', 0, -172, 112),
  ),
  phoenix: onRack(phoenixRobe),
  flyingRobe: centred(200, 320, phoenixRobe),
  supper: combine(
    300,
    210,
    oval(150, 196, 140, 13, '#8c2226'),
    solid(slab(30, 130, 22, 68) + slab(248, 130, 22, 68), '#6a3a2c', 3),
    solid('M26 84H274L296 122V140H4V122Z', '#8a4c34', 4),
    item('pot-of-food', 150, 62, 120),
    item('poultry-leg', 56, 84, 70) + item('dumpling', 246, 88, 66),
  ),
});
