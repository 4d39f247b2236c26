import { icicles } from '../ice';
import { inked, slab, spot } from '../map';
import { disc, shape } from '../shapes';
import { GOLD } from './gold';

const FROST = '#bfe2f6';

/** The Lin family's throne, in a backdrop's coordinates: about x = 500, with its foot at y = 624. */
export const frostThrone = [
  inked('M400 560V400Q400 350 446 340Q500 270 554 340Q600 350 600 400V560Z', FROST),
  shape('M424 540V410Q424 372 460 364Q500 316 540 364Q576 372 576 410V540Z', '#8cc0e4'),
  spot(500, 420, 34, GOLD) + disc(500, 420, 16, '#e8f8ff'),
  slab(378, 520, 244, 40, FROST, 10) + slab(392, 558, 216, 66, '#8cc0e4'),
  slab(366, 470, 36, 154, FROST, 14) + slab(598, 470, 36, 154, FROST, 14),
  icicles(410, 558, [26, 44, 22, 50, 28, 40]),
].join('');
