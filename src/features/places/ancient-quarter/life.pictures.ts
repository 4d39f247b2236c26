/*
 * Draws what moves about the quarter: people on foot, a crane in three wing positions, two leaves
 * and a boat. The pictures are exported under names that life.ts picks out to make its frames, so
 * a renamed picture must be renamed there too.
 */
import { combine, pictures } from '../../../../art/drawing';
import { inked, rod, slab, spot, walker } from '../../../../art/map';
import { disc, shape, stroke } from '../../../../art/shapes';
import { LIN_SOLDIER, QIN_SOLDIER } from '../../../people/houses';
import { strawHat } from '../../../people/wardrobe/accessories';
import { officialHat, robe, tunic } from '../../../people/wardrobe/ancient';
import { shoes, shortHair, trousers } from '../../../people/wardrobe/basics';
import { twinBuns } from '../../../people/wardrobe/hair';
import { GINKGO, MAPLE } from './colours';

/** `lift` is how far the wing's tip is above the back. */
const crane = (lift: number) =>
  combine(
    64,
    48,
    stroke('M20 27L2 31M40 24q8 0 12-5', '#3c3448', 2),
    inked('M14 26q14-9 28-2q-12 10-28 2Z', '#fff'),
    inked(`M24 24L18 ${24 - lift}q14 ${lift * 0.2} 18 ${lift}Z`, '#fff'),
    disc(53, 18, 3, '#fff') + disc(53, 16, 2, '#e0382c') + stroke('M56 19h6', '#c89030', 1.6),
  );

const leaf = (colour: string) => combine(14, 14, shape('M1 12Q0 2 13 1Q13 13 1 12Z', colour));

/**
 * The crane's wing tip lies at 24 minus the lift, so lifts of 20, 7 and -16 put it at 4, 17 and
 * 40, inside the picture's height of 48. In the boat, the pole and the boatman come before the
 * hull, which hides their lower parts.
 */
export default pictures({
  ...walker('linGuard', LIN_SOLDIER),
  ...walker('qinGuard', QIN_SOLDIER),
  ...walker('maid', { woman: true, wears: [twinBuns(), robe('#ffb6c8'), shoes()] }),
  ...walker('official', { wears: [shortHair(), officialHat(), robe('#3c78c0'), shoes()] }),
  ...walker('farmer', {
    wears: [shortHair(), strawHat(), tunic('#7c9a78'), trousers('#6a5c54'), shoes()],
  }),
  craneUp: crane(20),
  craneLevel: crane(7),
  craneDown: crane(-16),
  mapleLeaf: leaf(MAPLE),
  ginkgoLeaf: leaf(GINKGO),
  boat: combine(
    76,
    42,
    rod('M8 8L2 40', '#b07844', 1.4),
    slab(11, 16, 11, 16, '#5c84a8', 4) +
      spot(16, 13, 5, '#ffdcb8') +
      inked('M6 11l10-8l10 8Z', '#e8c068'),
    inked('M30 32a15 16 0 0 1 32 0Z', '#6c5448'),
    inked('M3 28q35 8 70-2q-4 13-18 13H18Q6 39 3 28Z', '#b07844'),
  ),
});
