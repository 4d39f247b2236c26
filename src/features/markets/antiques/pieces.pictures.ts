/*
 * Builds the large pictures of the pieces, keyed by the name under which PieceView looks them up.
 */
import { type Drawing, pictures } from '../../../../art/drawing';
import { ANTIQUE_PIECES } from '../../../../art/goods/antiques';
import { emoji, icon, PAPER, turned } from '../../../../art/goods/kit';
import { box, label, repeat, stroke } from '../../../../art/shapes';

/**
 * The recipe book has its drawing here. The four binding marks sit 22 apart, at y = 14, 36, 58 and
 * 80.
 */
const recipeBook = turned(
  -6,
  [box(16, 6, 72, 90, 3, PAPER)],
  [
    box(12, 2, 72, 90, 3, '#3f6cb0'),
    stroke(`M21 3V91${repeat(4, (i) => `M13 ${14 + i * 22}h8`)}`, PAPER, 1.5),
    box(25, 10, 55, 32, 2, '#fff8e0'),
    label('食谱', 52.5, 35, 25, '#b02c20'),
  ],
  emoji('steaming-bowl', 52, 64, 38),
);

/** Sharp on the appraiser's table, where the icons of the goods would blur. */
const large = (drawing: Drawing): Drawing => ({ ...drawing, scale: 3.2 });

/**
 * The key has to equal the goodName of RECIPE_BOOK, or its picture is not found.
 */
const pieces = Object.entries({ ...ANTIQUE_PIECES, 老食谱: [recipeBook] });

export default pictures(
  Object.fromEntries(pieces.map(([name, parts]) => [name, large(icon(...parts))])),
  { onDemand: true },
);
