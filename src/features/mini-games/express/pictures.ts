/*
 * Draws the parcels, the counter and the till from strings of SVG. Shelf parcels share one frame
 * of 92 by 94 with a blank label, while the unclaimed ones are drawn around their foot and then
 * framed by onFoot, once small and once enlarged for the close-up. Later parts cover earlier ones,
 * so the order of the strings matters.
 */
import { darker, lighter } from '../../../../art/colour';
import { combine, pictures } from '../../../../art/drawing';
import { at, inked, rod, shadow, slab } from '../../../../art/map';
import { box, disc, label, oval, repeat, shape, stroke } from '../../../../art/shapes';

const CARTON = '#dca564';
const OLD_CARTON = '#c48e56';
const TAPE = '#f6dfa4';
const OLD_BAG = '#77708c';
const BLUE = '#2f8fd8';

/** A parcel of the shelf, with a blank label for its number. */
const labelled = (...svg: string[]) => combine(92, 94, ...svg, slab(9, 46, 74, 36, '#fff', 4));

/**
 * The lid starts at top, the body 12 lower with a height of 80 - top, so each carton stands on the
 * same line: top 14 gives 26 + 66 = 92, and top 2 gives 14 + 78 = 92.
 */
const carton = (top: number, colour: string, tape: string) =>
  labelled(
    inked(`M3 ${top + 12}l8-12h70l8 12Z`, lighter(colour, 0.3)),
    slab(3, top + 12, 86, 80 - top, colour, 2),
    shape(`M39 ${top + 1}h14l2 11v18l-5-4-4 4-4-4-5 4v-18Z`, tape),
  );

const bag = (colour: string) =>
  labelled(
    inked('M6 16q40 8 80 0q-2 14 2 34q4 26-2 42H6q-6-16-2-42q4-20 2-34Z', colour),
    stroke('M9 27q37 8 74 0', darker(colour, 0.25), 3) +
      stroke('M16 38h22', lighter(colour, 0.5), 4),
  );

// The unclaimed are drawn about their foot, 104 units wide.
const boxFront = [
  slab(-50, -70, 100, 68, OLD_CARTON, 2),
  shape('M38-69h11v66H-49v-7H38Z', darker(OLD_CARTON, 0.14)),
  label('?', 0, -14, 52, '#fff3da'),
  slab(-43, -28, 22, 15, '#efe4cc') + stroke('M-39-23h14M-39-18h8', '#9a8468', 1.5),
  stroke('M26-16v-14m-5 5l5-5 5 5', '#8c3c2c', 2.4),
].join('');
/**
 * The tape runs over the edge between lid and front, so it has to follow boxFront.
 */
const oldBox = [
  inked('M-50-70l10-16h80l10 16Z', lighter(OLD_CARTON, 0.3)),
  boxFront,
  shape('M-7-85h14l2 15v10l-5-3-4 3-4-3-5 3v-10Z', TAPE),
  stroke('M-49-69l26 2M-49-69l20 16M-49-69l4 24M-36-68q-2 8-11 12M-27-67q-2 16-19 19', '#fff', 1),
].join('');
const oldBoxOpen = [
  inked('M-40-86l-6-26h92l-6 26Z', OLD_CARTON),
  inked('M-50-70l10-16h80l10 16Z', '#ffe9a0'),
  inked('M-50-70l-22-18 12-14 20 16ZM50-70l22-18-12-14-20 16Z', lighter(OLD_CARTON, 0.3)),
  boxFront,
].join('');

const bagBody = [
  inked('M-44-74q44 10 88 0q0 16 6 34q4 22-4 38h-92q-8-16-4-38q6-18 6-34Z', OLD_BAG),
  stroke('M-36-56q-6 16-5 30', lighter(OLD_BAG, 0.35), 4),
  stroke('M30-10q8-4 10-16M-24-8l-12-4', darker(OLD_BAG, 0.3), 2),
  label('?', 0, -14, 52, '#ffe45c'),
].join('');
const oldBag =
  inked('M-44-72l-4-16q48 8 96 0l-4 16q-44 12-88 0Z', lighter(OLD_BAG, 0.2)) +
  bagBody +
  rod('M-42-73q42 10 84 0', '#f0c04a', 5);
/**
 * The body comes last and covers the lower part of the pale oval, so that only the mouth of the
 * bag shows.
 */
const oldBagOpen =
  inked('M-44-72l-10-26 18 8 10-14 12 12 14-14 12 14 14-12 8 14 20-8-10 26Z', OLD_BAG) +
  oval(0, -74, 42, 11, '#ffe9a0') +
  bagBody;

/**
 * Moves the foot, at 0,0 in the drawing, to the middle of the bottom edge. A close-up of 106 by 90
 * at 2.8 becomes 296.8 by 252, with the foot at 148.4,252.
 */
const onFoot = (width: number, height: number, scale: number, svg: string) =>
  combine(width * scale, height * scale, at((width * scale) / 2, height * scale, scale, svg));

const counter = combine(
  480,
  170,
  shadow(240, 156, 236, 13),
  slab(14, 44, 452, 114, BLUE, 4) + box(15, 52, 450, 12, 0, darker(BLUE, 0.2)),
  inked('M22 6H458L476 40H4Z', '#fff6e6') + slab(4, 38, 472, 14, '#e6d4b4', 4),
  slab(130, 70, 236, 54, '#ffd84e', 6),
  repeat(2, (i) => disc(142 + i * 212, 82, 3.5, '#9a6238')),
  label('无人认领区', 248, 110, 36, '#8c3c2c'),
);

/** The stand with the code that customers scan to pay. */
const till = combine(
  64,
  84,
  slab(2, 74, 60, 8, '#54608a', 3) +
    slab(6, 4, 52, 72, '#4cb484', 5) +
    box(12, 12, 40, 40, 2, '#fff'),
  repeat(25, (i) =>
    (i * i + i) % 7 < 3
      ? box(14.5 + (i % 5) * 7, 14.5 + Math.floor(i / 5) * 7, 7, 7, 0, '#2c2434')
      : '',
  ),
  label('¥', 32, 70, 18, '#fff'),
);

/**
 * The opened pictures are larger than the small closed ones, 150 by 116 against 106 by 90, so a
 * node that changes from one to the other needs the new size too.
 */
export default pictures({
  carton: carton(14, CARTON, TAPE),
  tallCarton: carton(2, '#e8bc80', '#e2574c'),
  foamBox: carton(18, '#d8ecf0', '#5cb87c'),
  blueBag: bag('#6cb0e8'),
  pinkBag: bag('#f79ab4'),
  oldBox: onFoot(106, 90, 1, oldBox),
  oldBoxClose: onFoot(106, 90, 2.8, oldBox),
  oldBoxOpen: onFoot(150, 116, 1, oldBoxOpen),
  oldBag: onFoot(106, 90, 1, oldBag),
  oldBagClose: onFoot(106, 90, 2.8, oldBag),
  oldBagOpen: onFoot(150, 116, 1, oldBagOpen),
  counter,
  till,
});
